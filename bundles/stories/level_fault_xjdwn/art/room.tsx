/** Their living room. What hangs and stands in it changes overnight. */
import { darker, lighter, Prop, Room, Shadow, scene } from '#art';

const wood = '#b9764c';

const style = {
  wall: { colour: '#f6d9c6', motif: 'stripes', motifColour: '#efc9b2' },
  floor: { kind: 'planks', colour: '#b87a52' },
  skirting: '#fff4e6',
} as const;

const drawer = { width: 148, height: 62 };

/** Two drawers, with room for a lamp on it. */
const Chest = () => (
  <g transform="translate(318 470)">
    <Shadow at={[0, 168]} radius={104} height={32} />
    <path d="M-74 150v16M74 150v16" stroke={darker(wood, 0.4)} stroke-width="12" stroke-linecap="round" />
    <rect x="-90" y="0" width="180" height="156" rx="10" fill={darker(wood, 0.12)} />
    <rect x="-100" y="-12" width="200" height="20" rx="8" fill={lighter(wood, 0.24)} />
    {[14, 84].map(y => (
      <g transform={`translate(-74 ${y})`}>
        <rect {...drawer} rx="7" fill={lighter(wood, 0.1)} />
        <circle cx="74" cy="32" r="7" fill="#ffe08a" />
      </g>
    ))}
  </g>
);

/** Pulled out, with something in it. */
export const openDrawer = (
  <g>
    <rect width="160" height="64" rx="6" fill="#4a2a1c" />
    <rect x="8" y="6" width="144" height="52" rx="4" fill="#6b3f2a" />
    <rect x="-6" y="44" width="172" height="62" rx="9" fill={darker(wood, 0.2)} />
    <rect x="-6" y="42" width="172" height="58" rx="9" fill={lighter(wood, 0.2)} />
    <circle cx="80" cy="72" r="8" fill="#ffe08a" />
  </g>
);

export const home = scene(
  <Room place={style}>
    <Chest />
    <Prop art="table-lamp" stands={[266, 462]} size={132} />
    <Prop art="rug" at={[400, 826]} size={[660, 200]} colour="#c9657a" />
    <Prop art="sofa" stands={[570, 728]} size={[460, 320]} colour="#6f8fc9" />
    <g>
      <Shadow at={[142, 846]} radius={124} height={36} />
      <path d="M58 772l-10 70M226 772l10 70" stroke={darker(wood, 0.36)} stroke-width="13" stroke-linecap="round" />
      <rect x="22" y="756" width="242" height="22" rx="10" fill={darker(wood, 0.14)} />
      <rect x="22" y="746" width="242" height="22" rx="10" fill={lighter(wood, 0.22)} />
    </g>
  </Room>,
);
