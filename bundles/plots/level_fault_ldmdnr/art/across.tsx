/** What the binoculars show: a window across the street. */
import { Card, Glow, Letters, type Picture, Prop, picture, scene } from '#art';
import { phoneWith } from './phone.tsx';

const Bricks = () => (
  <g stroke="#4a4f82" stroke-width="4" fill="none">
    {Array.from({ length: 21 }, (_, i) => (
      <path d={`M0 ${-140 + i * 60}h750`} />
    ))}
    {Array.from({ length: 21 }, (_, i) => (
      <path d={`M${i % 2 ? 40 : 90} ${-140 + i * 60}v60m110-60v60m110-60v60m110-60v60m110-60v60m110-60v60m110-60v60`} />
    ))}
  </g>
);

export const across: Picture = scene(
  <g>
    <rect y="-145" width="750" height="1210" fill="#5f659c" />
    <Bricks />
    <rect x="130" y="150" width="490" height="560" rx="10" fill="#fff4e0" />
    <rect x="152" y="172" width="446" height="538" fill="#ffe0a0" />
    <Glow at={[375, 300]} radius={240} />
    <Prop art="bookcase" stands={[530, 690]} size={[130, 330]} />
    <Prop art="floor-lamp" stands={[206, 700]} size={[100, 330]} />
  </g>,
);

/** Hides his legs. */
export const sill: Picture = picture(
  750,
  420,
  <g>
    <rect y="20" width="750" height="400" fill="#5f659c" />
    <path d="M0 90h750M0 150h750M0 210h750M0 270h750M0 330h750" stroke="#4a4f82" stroke-width="4" />
    <rect x="110" width="530" height="34" rx="8" fill="#fff4e0" />
    <rect x="110" y="28" width="530" height="12" rx="6" fill="#3f4474" />
  </g>,
);

/** The two round holes. */
export const lens: Picture = scene(
  <g>
    <path
      d="M0-145H750V1065H0zM375 172A270 300 0 1 0 375 748A270 300 0 1 0 375 172z"
      fill="#0d0f22"
      fill-rule="evenodd"
    />
  </g>,
);

export const phone = phoneWith(
  <g>
    <rect x="12" y="14" width="56" height="90" rx="5" fill="#ffffff" />
    <Letters at={[40, 44]} size={30} fill="#d8434f">
      110
    </Letters>
    <circle cx="40" cy="80" r="14" fill="#3fae5a" />
  </g>,
);

const Sheet = ({ lines }: { lines: string[] }) => (
  <g>
    <Card at={[4, 4]} size={[330, 210]} radius={8} />
    {lines.map((line, i) => (
      <Letters at={[169, 58 + i * 92]} size={i ? 54 : 66} fill={i ? '#3f5f8c' : '#d8434f'}>
        {line}
      </Letters>
    ))}
  </g>
);

export const warning: Picture = picture(342, 224, <Sheet lines={['床下有人！', '已报警，快走']} />);
export const offended: Picture = picture(342, 224, <Sheet lines={['你骂我…', '不比划了！']} />);
