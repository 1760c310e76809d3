/** The report in her bag, and what the list shows. */
import { Letters, type Look, type Picture, Portrait, Prop, picture, prop } from '#art';
import { inTheGorge } from './gorge.tsx';
import { pupil, wife } from './looks.ts';

const pink = '#ee8fa4';

export const report = picture(
  540,
  700,
  <g>
    <rect x="10" y="14" width="530" height="686" rx="10" fill="#1a0e16" opacity=".3" />
    <rect width="530" height="686" rx="10" fill="#fffaf2" />
    <rect width="530" height="92" rx="10" fill={pink} />
    <Letters at={[265, 48]} size={50} fill="#ffffff">
      体检报告
    </Letters>
    <rect x="60" y="122" width="410" height="290" rx="12" fill="#2b3148" />
    <path d="M265 132L440 390Q265 440 90 390z" fill="#5f6a8c" />
    <ellipse cx="262" cy="320" rx="92" ry="66" fill="#2b3148" />
    <circle cx="226" cy="314" r="29" fill="#dfe6f4" />
    <path d="M246 334q30-32 56 0 12 28-24 30-28 0-32-30z" fill="#dfe6f4" />
    <path d="M262 338q-4-20 18-28" fill="none" stroke="#b9c4da" stroke-width="8" stroke-linecap="round" />
    <Letters at={[265, 462]} size={46}>
      怀孕16周
    </Letters>
    <Letters at={[265, 524]} size={37} fill="#6d5a64">
      宝宝一切正常！
    </Letters>
    <Prop art="red-heart" at={[430, 606]} size={80} />
    <Letters at={[220, 606]} size={33} fill="#c9566e">
      晚上再告诉他！
    </Letters>
  </g>,
);

const bust = (look: Look, ground: string) =>
  picture(80, 80, <Portrait look={look} at={[40, 40]} size={78} ground={ground} />);

const rapids = picture(
  130,
  130,
  <g>
    <circle cx="65" cy="65" r="62" fill="#bfe0f4" />
    <Prop art="water-wave" at={[65, 65]} size={100} />
  </g>,
);

const belly = picture(
  130,
  130,
  <g>
    <circle cx="65" cy="65" r="62" fill="#ffe3c4" />
    <ellipse cx="65" cy="70" rx="42" ry="40" fill="#f2a05c" />
    <Prop art="high-voltage" at={[66, 66]} size={62} />
  </g>,
);

/** In the order of the clues. */
export const clueIcons: Picture[] = [
  prop('automobile'),
  prop('mobile-phone'),
  picture(110, 140, <g transform="scale(.2)">{report.drawing}</g>),
  prop('handshake'),
  bust(wife, '#f6d3b8'),
  inTheGorge['image/branch'],
  belly,
  rapids,
  bust(pupil, '#bfe3d4'),
  inTheGorge['image/test'],
  inTheGorge['image/basket'],
  prop('crutch'),
];
