/** The hottest day, with one wall that is cold. */
import { Prop, picture, Room, Shadow, scene, sceneSize } from '#art';

const Frost = () => (
  <g>
    <path
      d="M520 150q30-50 80-36 50-30 90 16 40 40 14 96 24 70-36 104-46 42-98 6-60 0-66-60-30-66 16-126z"
      fill="#dff4ff"
      opacity=".85"
    />
    <path
      d="M540 170q30-40 70-24 50-20 70 24 26 40 4 80 10 50-40 70-40 22-74-6-46-6-44-54-16-50 14-90z"
      fill="#f6fdff"
    />
    {[
      [560, 190, 1],
      [660, 170, 0.8],
      [590, 300, 0.8],
      [672, 284, 1],
    ].map(([x, y, size]) => (
      <path
        d="M0-16V16M-14-8L14 8M-14 8L14-8"
        transform={`translate(${x} ${y}) scale(${size})`}
        stroke="#9ad4ee"
        stroke-width="5"
        stroke-linecap="round"
      />
    ))}
  </g>
);

const Meter = () => (
  <g>
    <rect x="22" y="18" width="300" height="86" rx="18" fill="#8a5a3a" opacity=".3" />
    <rect x="18" y="12" width="300" height="86" rx="18" fill="#5d7390" />
    <rect x="26" y="20" width="284" height="70" rx="12" fill="#2f4058" />
  </g>
);

export const room = scene(
  <Room place="living-room">
    <Meter />
    <Frost />
    <Prop art="window-day" at={[150, 260]} size={[180, 200]} />
    <Prop art="wall-socket" at={[300, 486]} size={56} />
    <Prop art="wall-socket" at={[512, 486]} size={56} />
    <Shadow at={[128, 806]} radius={130} height={34} opacity={0.28} />
    <Prop art="armchair" stands={[128, 806]} size={240} />
    <Prop art="rug" stands={[310, 900]} size={[420, 120]} />
    <Prop art="dining-table" stands={[640, 770]} size={[210, 160]} />
  </Room>,
);

/** All that is left of a family without power. */
const eyes: [number, number][] = [
  [128, 590],
  [300, 734],
  [530, 660],
  [400, 478],
];

export const blackout = picture(
  sceneSize.width,
  sceneSize.height,
  <g transform="translate(0 145)">
    <rect y="-145" width="750" height="1210" fill="#0d0b18" />
    {eyes.map(([x, y], i) => (
      <g transform={`translate(${x} ${y})`}>
        <ellipse cx="-20" rx="14" ry="17" fill="#fff" />
        <ellipse cx="20" rx="14" ry="17" fill="#fff" />
        <circle cx={-20 + (i % 2 ? 5 : -5)} cy="2" r="6" fill="#0d0b18" />
        <circle cx={20 + (i % 2 ? 5 : -5)} cy="2" r="6" fill="#0d0b18" />
      </g>
    ))}
  </g>,
);
