/** Three toilets, of which one is broken, one leaks, and one is taken. */
import { darker, lighter, Prop, Room, scene } from '#art';

const wood = '#e8b878';
const pipe = '#9fb0bd';

/** Nothing in it: whoever passes can look in. */
const Window = () => (
  <g transform="translate(375 196)">
    <rect x="-124" y="-100" width="248" height="208" rx="8" fill="#31505c" opacity=".25" />
    <rect x="-122" y="-104" width="244" height="204" rx="8" fill={darker(wood, 0.24)} />
    <rect x="-122" y="-104" width="244" height="8" rx="4" fill={lighter(wood, 0.4)} />
    <rect x="-104" y="-86" width="208" height="168" fill="#a5dcf5" />
    <rect x="-136" y="88" width="272" height="26" rx="7" fill={darker(wood, 0.3)} />
    <rect x="-136" y="88" width="272" height="18" rx="7" fill={lighter(wood, 0.1)} />
  </g>
);

const Partition = ({ x }: { x: number }) => (
  <g transform={`translate(${x} 0)`}>
    <path d="M-12 348L14 372V772h-26z" fill={darker(wood, 0.3)} />
    <path d="M-12 348h-12v400h12z" fill={wood} />
    <path d="M-24 348h7v400h-7z" fill={lighter(wood, 0.34)} />
    <path d="M-24 748h12v18h-12zM2 766h10v16H2z" fill="#7c8a94" />
  </g>
);

const Pipes = () => (
  <g fill="none" stroke-linecap="round" stroke-linejoin="round">
    <path d="M-20 520H690V600M400 520v80M126 520v90" stroke={darker(pipe, 0.3)} stroke-width="22" />
    <path d="M-20 517H690V600M397 520v80M123 520v90" stroke={pipe} stroke-width="14" />
    <path d="M-20 513H684" stroke={lighter(pipe, 0.6)} stroke-width="4" />
    <circle cx="250" cy="518" r="17" fill="#e5574f" stroke="#a83a38" stroke-width="6" />
    <path d="M238 518h24M250 506v24" stroke="#fff" stroke-width="5" />
  </g>
);

export const lavatory = scene(
  <Room place="lavatory">
    <Window />
    <Pipes />
    <Prop art="water-closet" at={[90, 236]} size={96} />
    <Prop art="fire-extinguisher" at={[690, 320]} size={80} />
    <Partition x={246} />
    <Partition x={540} />
  </Room>,
);
