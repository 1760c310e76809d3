/** The flat at noon, after three days with dad. What can be moved, opened or found lies over it. */
import { Letters, Portrait, Prop, Room, Shadow, scene } from '#art';
import { dad, mum } from './people.ts';

export const flat = {
  wall: {
    colour: '#ffe39a',
    motif: 'stripes',
    motifColour: '#ffd97f',
    dado: { kind: 'boards', colour: '#fffaf0', height: 0.2 },
  },
  floor: { kind: 'planks', colour: '#dba566' },
  skirting: '#ffffff',
} as const;

/** He never remembers the day. */
const WeddingPhoto = () => (
  <g transform="translate(348 40)">
    <rect x="-2" y="5" width="124" height="132" rx="8" fill="#5a3a10" opacity=".16" />
    <rect width="122" height="130" rx="8" fill="#e46a7c" />
    <rect x="8" y="8" width="106" height="82" rx="4" fill="#fff4e8" />
    <Portrait look={dad} feels="happy" at={[38, 50]} size={54} ground="#9fd4f0" />
    <Portrait look={mum} feels="happy" at={[84, 50]} size={54} ground="#ffc2cf" />
    <Letters at={[61, 108]} size={25} fill="#fff">
      05月20日
    </Letters>
  </g>
);

const crayons = ['#ee5f5b', '#3f8fd0', '#4cae5c', '#a46be8'];
const Scrawl = ({ at: [x, y], colour }: { at: [number, number]; colour: number }) => (
  <path
    d={`M${x} ${y}q14-26 22 0t20-4 18 8 22-12`}
    fill="none"
    stroke={crayons[colour]}
    stroke-width="5"
    stroke-linecap="round"
    opacity=".75"
  />
);

/** Comes from the dog. */
const PaperTrail = () => (
  <g>
    <path
      d="M196 872q60-26 40-60t40-40q60-8 80-34"
      fill="none"
      stroke="#7a5030"
      stroke-width="24"
      opacity=".12"
      transform="translate(0 5)"
    />
    <path d="M196 872q60-26 40-60t40-40q60-8 80-34" fill="none" stroke="#fff" stroke-width="22" />
    <path
      d="M196 872q60-26 40-60t40-40q60-8 80-34"
      fill="none"
      stroke="#d5dde6"
      stroke-width="22"
      stroke-dasharray="2 26"
    />
  </g>
);

export const room = scene(
  <Room place={flat} horizon={0.44}>
    <WeddingPhoto />
    <Scrawl at={[180, 360]} colour={0} />
    <Scrawl at={[270, 330]} colour={1} />
    <Scrawl at={[560, 350]} colour={2} />
    <Prop art="ceiling-lamp" at={[300, -76]} size={150} />
    <Shadow at={[92, 414]} radius={92} height={36} />
    <Shadow at={[664, 414]} radius={84} height={34} />
    <Prop art="dining-table" stands={[500, 414]} size={[196, 104]} />
    <ellipse cx="372" cy="742" rx="326" ry="86" fill="#58b6b0" />
    <ellipse
      cx="372"
      cy="742"
      rx="304"
      ry="75"
      fill="none"
      stroke="#fff3d0"
      stroke-width="6"
      stroke-dasharray="16 12"
    />
    <PaperTrail />
    <Prop art="teddy-bear" at={[40, 486]} size={70} turn={-80} />
    <Prop art="soccer-ball" stands={[704, 690]} size={50} />
    <Prop art="dining-table" stands={[590, 606]} size={[240, 124]} />
  </Room>,
);
