/** The room with a view of the sea, at five in the afternoon. What changes in it lies over it: see things.tsx. */
import { darker, Glow, lighter, Prop, Room, Shadow, scene } from '#art';

const white = '#fdfbf4';
const teak = '#b9794a';

const style = {
  wall: {
    colour: '#a9dcd6',
    motif: 'stripes',
    motifColour: '#9ad2cc',
    dado: { kind: 'boards', colour: white, height: 0.2 },
  },
  floor: { kind: 'planks', colour: '#dfb98a' },
  skirting: white,
} as const;

const Window = () => (
  <g transform="translate(372 70)">
    <rect x="-14" y="-14" width="328" height="318" rx="10" fill={darker(white, 0.2)} />
    <rect x="-14" y="-16" width="328" height="314" rx="10" fill={white} />
    <rect width="300" height="284" fill="#7fc4e0" />
    <rect x="-26" y="296" width="352" height="18" rx="6" fill={lighter(teak, 0.25)} />
  </g>
);

const Curtain = ({ x, side }: { x: number; side: 1 | -1 }) => (
  <g transform={`translate(${x} 40) scale(${side} 1)`}>
    <path d="M0 0h78q-6 150-30 214-10 30 2 136H0z" fill="#f4a15f" />
    <path d="M22 0h16q0 170-14 350H10Q24 170 22 0zM56 0h14q-8 130-28 200 6-80 14-200z" fill={darker('#f4a15f', 0.14)} />
    <path d="M0 206q30 14 56 4l-6 20q-26 8-50-4z" fill="#fff0d2" />
  </g>
);

const Cupboard = () => (
  <g>
    <Shadow at={[176, 640]} radius={170} height={36} />
    <rect x="22" y="530" width="308" height="104" rx="10" fill={darker(teak, 0.2)} />
    <rect x="22" y="530" width="308" height="92" rx="10" fill={teak} />
    <rect x="12" y="518" width="328" height="20" rx="8" fill={lighter(teak, 0.28)} />
    <path d="M176 542v76" stroke={darker(teak, 0.3)} stroke-width="5" />
    <circle cx="158" cy="580" r="7" fill="#ffe08a" />
    <circle cx="194" cy="580" r="7" fill="#ffe08a" />
  </g>
);

/** For the telephone. */
const Bedside = () => (
  <g>
    <Shadow at={[416, 668]} radius={66} />
    <rect x="358" y="560" width="116" height="102" rx="8" fill={darker(teak, 0.12)} />
    <rect x="350" y="548" width="132" height="18" rx="8" fill={lighter(teak, 0.28)} />
    <rect x="372" y="580" width="88" height="32" rx="6" fill={lighter(teak, 0.1)} />
    <circle cx="416" cy="596" r="6" fill="#ffe08a" />
  </g>
);

const Bed = () => (
  <g>
    <Shadow at={[640, 800]} radius={180} height={46} />
    <rect x="492" y="440" width="300" height="220" rx="26" fill={darker(teak, 0.1)} />
    <rect x="504" y="452" width="276" height="190" rx="20" fill={lighter(teak, 0.14)} />
    <rect x="488" y="600" width="300" height="190" rx="18" fill={darker(white, 0.12)} />
    <path d="M488 620q0-28 30-28h270v170H488z" fill={white} />
    <Prop art="pillow" at={[584, 592]} size={[146, 94]} colour="#ffffff" />
    <Prop art="pillow" at={[716, 592]} size={[130, 90]} colour="#ffffff" />
    <path d="M484 656q150-26 304-6v132H498q-14 0-14-16z" fill="#2f9fb0" />
    <path d="M484 656q150-26 304-6v26q-152-20-304 6z" fill="#d9f3f4" />
    {[530, 600, 670, 740].map(x => (
      <path d={`M${x} 728q18-26 36 0-18 26-36 0zM${x} 728l-12-12v24z`} fill="#7fd0d8" />
    ))}
  </g>
);

const Table = () => (
  <g transform="translate(0 -26)">
    <Shadow at={[182, 876]} radius={120} height={34} />
    <path d="M96 800l-12 72M268 800l12 72" stroke={darker(teak, 0.3)} stroke-width="14" stroke-linecap="round" />
    <ellipse cx="182" cy="800" rx="150" ry="40" fill={darker(teak, 0.22)} />
    <ellipse cx="182" cy="790" rx="150" ry="40" fill={lighter(teak, 0.2)} />
  </g>
);

export const hotel = scene(
  <Room place={style} horizon={0.65}>
    <Window />
    <Glow at={[522, 200]} radius={300} colour="#fff6c8" strength={0.4} />
    <Prop art="five-oclock" at={[176, 190]} size={124} />
    <Cupboard />
    <Bedside />
    <Bed />
    <g>
      <ellipse cx="330" cy="752" rx="150" ry="46" fill="#f6e2b8" />
      <ellipse
        cx="330"
        cy="770"
        rx="126"
        ry="36"
        fill="none"
        stroke="#f4a15f"
        stroke-width="6"
        stroke-dasharray="16 12"
      />
    </g>
    <Table />
  </Room>,
);

/** Over what is seen through the window. */
export const curtains = { left: <Curtain x={334} side={1} />, right: <Curtain x={712} side={-1} /> };
