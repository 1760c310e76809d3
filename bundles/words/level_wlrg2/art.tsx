import { Garden, Letters, Person, type Picture, Prop, Shadow, scene } from '#art';

const wood = '#a9744a';

/** Rails from `x` on, before the hedge. */
const Fence = ({ x, width }: { x: number; width: number }) => (
  <g transform={`translate(${x} 760)`}>
    <rect y="6" width={width} height="12" rx="6" fill={wood} />
    <rect y="38" width={width} height="12" rx="6" fill={wood} />
    {Array.from({ length: Math.round(width / 84) + 1 }, (_, index) => (
      <g transform={`translate(${index * 84 - 2} 0)`}>
        <rect x="-9" y="-16" width="20" height="92" rx="6" fill="#c8935c" />
        <rect x="3" y="-16" width="8" height="92" rx="4" fill={wood} />
      </g>
    ))}
  </g>
);

const Sign = () => (
  <g transform="translate(6 14)">
    <Shadow at={[150, 908]} radius={70} />
    <rect x="142" y="800" width="18" height="108" rx="5" fill={wood} />
    <g transform="rotate(-3 150 810)">
      <rect x="44" y="776" width="214" height="74" rx="12" fill={wood} />
      <rect x="44" y="770" width="214" height="72" rx="12" fill="#e6b06e" />
      <Letters at={[151, 808]} size={38} fill="#fff6dc" edge="#7d5434" edgeWidth={9}>
        动物不在家
      </Letters>
    </g>
  </g>
);

const Pond = () => (
  <g>
    <ellipse cx="640" cy="930" rx="146" ry="50" fill="#5d9b45" />
    <ellipse cx="640" cy="935" rx="136" ry="43" fill="#4fb0da" />
    <ellipse cx="640" cy="942" rx="124" ry="34" fill="#7fd0ee" />
    <path d="M556 930h44M670 954h52M640 918h30" stroke="#d6f1fb" stroke-width="5" stroke-linecap="round" />
    <path d="M742 930q-8-60 4-104M724 932q-10-40-4-80" stroke="#4f9d48" stroke-width="7" stroke-linecap="round" />
  </g>
);

export default {
  'image/meadow': scene(
    <Garden horizon={0.71}>
      <Fence x={-20} width={336} />
      <Fence x={470} width={336} />
      <Pond />
      <Sign />
      <Person look="littleGirl" does="lookAbout" height={214} at={[398, 990]} />
      <Prop art="mushroom" stands={[60, 1036]} size={66} />
      <Prop art="tulip" stands={[178, 1020]} size={70} />
      <Prop art="sunflower" stands={[620, 1050]} size={88} />
      <Prop art="blossom" stands={[540, 1030]} size={44} />
    </Garden>,
  ),
} satisfies Record<string, Picture>;
