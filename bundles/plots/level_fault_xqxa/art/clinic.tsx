/** The wrong door of the right hospital. */
import { Card, Letters, type Picture, Prop, picture, Room, scene } from '#art';
import { Feather } from './feathers.tsx';

const Plate = ({ children, colour }: { children: string; colour: string }) => (
  <g>
    <rect x="-84" y="-30" width="168" height="66" rx="8" fill="#2a1020" opacity=".2" />
    <rect x="-84" y="-36" width="168" height="66" rx="8" fill={colour} />
    <Letters at={[0, -3]} size={40} fill="#ffffff">
      {children}
    </Letters>
  </g>
);

/** The elder's: she has picked up what the younger one has lost. */
const Bag = () => (
  <g>
    <Feather at={[-26, -66]} turn={-60} size={0.9} />
    <Feather at={[6, -74]} turn={-40} size={0.9} />
    <Feather at={[36, -62]} turn={-10} size={0.9} />
    <Prop art="handbag" stands={[0, 66]} size={150} />
    <Prop art="thread" at={[-24, 20]} size={58} />
    <Prop art="sewing-needle" at={[30, 16]} size={62} />
  </g>
);

export const clinic: Picture = scene(
  <Room place="ward" horizon={0.6}>
    <g transform="translate(206 176)">
      <Plate colour="#f08aa8">产科</Plate>
      <path
        d="M-104-3h-44m18-20l-20 20 20 20"
        fill="none"
        stroke="#f08aa8"
        stroke-width="14"
        stroke-linecap="round"
        stroke-linejoin="round"
      />
    </g>
    <Prop art="ward-door" stands={[626, 566]} size={[190, 350]} />
    <g transform="translate(626 176)">
      <Plate colour="#4a9fd8">牙科</Plate>
    </g>
    <Prop art="tooth" at={[626, 400]} size={84} />
    <Prop art="waiting-bench" stands={[210, 620]} size={[340, 160]} />
    <Prop art="potted-plant" stands={[446, 590]} size={110} />
    <g transform="translate(100 806)">
      <Bag />
    </g>
    <Feather at={[330, 880]} turn={12} />
    <Feather at={[420, 856]} turn={-24} size={0.8} />
    <Feather at={[500, 888]} turn={160} size={0.9} />
    <Feather at={[686, 850]} turn={40} size={0.8} />
  </Room>,
);

/** Taken with a crayon. */
export const scan: Picture = picture(
  140,
  130,
  <g>
    <Card at={[2, 2]} size={[134, 118]} radius={5} fill="#f4f1e8" />
    <rect x="10" y="10" width="118" height="76" fill="#2b3044" />
    <g fill="none" stroke="#ffffff" stroke-width="5" stroke-linecap="round" stroke-linejoin="round">
      <circle cx="56" cy="46" r="24" fill="#ffd9c0" />
      <path d="M38 40h14v10H38zM60 40h14v10H60zM52 43h8M46 59q10 8 20 0" />
      <path d="M82 56q20-10 24 12M84 70q12 10 24 0" />
    </g>
    <path d="M38 40h14v10H38zM60 40h14v10H60z" fill="#1d2233" />
    <Letters at={[69, 103]} size={26} fill="#d8434f">
      宝宝很帅
    </Letters>
  </g>,
);
