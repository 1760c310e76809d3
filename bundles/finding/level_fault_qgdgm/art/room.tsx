/** The flat as it would be on any other night. What can move or change lies over it: see things.tsx. */
import { Glow, Prop, Room, Shadow, scene } from '#art';

export const plum = {
  wall: { colour: '#8d7bb0', motif: 'stars', motifColour: '#a897c9' },
  floor: { kind: 'planks', colour: '#a9683f' },
  skirting: '#f0dcc2',
} as const;

/** The lamp stands here, and its light falls from there. */
export const lamp = [318, 500] as const;

/** A shadow that leans away from the lamp. */
const Cast = ({ at: [x, y], width }: { at: readonly [number, number]; width: number }) => (
  <Shadow
    at={[x + Math.sign(x - lamp[0]) * width * 0.12, y]}
    radius={width * 0.6}
    height={width * 0.24}
    opacity={0.5}
  />
);

const Shelf = () => (
  <g>
    <path d="M52 336h12v15zM182 336h-12v15z" fill="#63402a" />
    <rect x="28" y="322" width="178" height="16" rx="5" fill="#7f5030" />
    <rect x="28" y="322" width="178" height="10" rx="4" fill="#b57a4c" />
  </g>
);

/** Its plug lies on the floor. */
const LampWithoutPower = () => (
  <g>
    <Prop art="wall-socket" at={[404, 492]} size={46} />
    <path
      d="M338 536C372 548 366 584 372 604s20 20 36 12"
      fill="none"
      stroke="#3d3a45"
      stroke-width="6"
      stroke-linecap="round"
    />
    <Cast at={[318, 618]} width={90} />
    <Prop art="bedside-table" at={[318, 580]} size={[92, 92]} />
    <Prop art="electric-plug" at={[404, 612]} size={56} turn={138} />
    <Prop art="table-lamp" at={[318, 484]} size={[84, 118]} colour="#ffb35c" />
  </g>
);

export const room = scene(
  <Room place={plum}>
    <Glow at={lamp} radius={330} colour="#ffcf7a" strength={0.55} />

    <Prop art="window-night" at={[375, 196]} size={[206, 248]} colour="#f4e6d3" />
    <Prop art="framed-picture" at={[112, 108]} size={116} />
    <Prop art="mantelpiece-clock" at={[68, 286]} size={72} />
    <Shelf />
    <path d="M604-111V12" stroke="#cfd9e6" stroke-width="3" />

    <Cast at={[144, 622]} width={250} />
    <Prop art="tv-stand" at={[144, 520]} size={[250, 205]} />
    <LampWithoutPower />
    <Cast at={[582, 646]} width={300} />
    <Prop art="sofa" at={[582, 566]} size={[300, 156]} colour="#3f97a6" />
    <Prop art="rug" at={[400, 806]} size={[540, 140]} colour="#c9893a" />
    <Prop art="cookie" at={[534, 732]} size={34} />

    <Cast at={[130, 866]} width={190} />
    <Prop art="coffee-table" at={[130, 824]} size={[204, 100]} colour="#a86b3f" />
    <Cast at={[286, 878]} width={84} />
    <Prop art="cat" at={[282, 838]} size={92} flip />
    <Cast at={[676, 744]} width={80} />
    <Prop art="potted-plant" at={[676, 688]} size={112} />
  </Room>,
);
