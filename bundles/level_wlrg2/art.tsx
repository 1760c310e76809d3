import { Garden, type Picture, Prop, scene } from '#art';

export default {
  'image/meadow': scene(
    <Garden horizon={0.71}>
      <ellipse cx="676" cy="930" rx="122" ry="42" fill="#5d9b45" />
      <ellipse cx="676" cy="934" rx="114" ry="36" fill="#6cc3e8" />
      <path d="M600 928h44M690 946h52M660 918h30" stroke="#d6f1fb" stroke-width="5" stroke-linecap="round" />
      <Prop art="mushroom" stands={[70, 1036]} size={66} />
      <Prop art="tulip" stands={[178, 1020]} size={70} />
      <Prop art="sunflower" stands={[620, 1050]} size={88} />
      <Prop art="blossom" stands={[560, 1030]} size={44} />
    </Garden>,
  ),
} satisfies Record<string, Picture>;
