/** The bank of clouds that closes between two levels. Its pieces repeat downwards; some of them have a face. */
import { type Picture, picture } from '#art';
import { bankPitch, bankSize } from '../screens/hidden/cloud-size.ts';

const shade = '#cfe4f5';

/** Middle and radius, from the rim inwards: each lies over the one before. */
const puffs = [
  [352, 44, 92],
  [338, 168, 102],
  [356, 292, 88],
  [236, 104, 104],
  [216, 238, 112],
  [250, 346, 84],
  [112, 40, 96],
  [84, 168, 110],
  [116, 296, 100],
] as const;

/** What leaves it below comes in again above. */
const Repeated = ({ puff: [x, y, radius] }: { puff: (typeof puffs)[number] }) => (
  <g>
    {[y - bankPitch, y, y + bankPitch].map(middle => (
      <g>
        <circle cx={x + 5} cy={middle + 12} r={radius} fill={shade} />
        <circle cx={x} cy={middle} r={radius} fill="#fff" />
      </g>
    ))}
  </g>
);

const ink = { fill: 'none', stroke: '#6b7f95', 'stroke-width': 7, 'stroke-linecap': 'round' } as const;

const Face = ({ eyes, mouth }: { eyes: string; mouth: string }) => (
  <g>
    <ellipse cx="18" cy="46" rx="15" ry="10" fill="#ffc4cc" />
    <ellipse cx="122" cy="46" rx="15" ry="10" fill="#ffc4cc" />
    <path d={eyes} {...ink} />
    <path d={mouth} {...ink} />
  </g>
);

export const cloudBank: Record<string, Picture> = {
  'cloud-bank': picture(
    bankSize.width,
    bankSize.height,
    <g>
      <rect width="240" height={bankSize.height} fill="#fff" />
      {puffs.map(puff => (
        <Repeated puff={puff} />
      ))}
    </g>,
  ),
  'cloud-smile': picture(140, 80, <Face eyes="M28 30q12-16 24 0M88 30q12-16 24 0" mouth="M54 46q16 22 32 0" />),
  'cloud-asleep': picture(
    140,
    80,
    <Face eyes="M28 24q12 14 24 0M88 24q12 14 24 0" mouth="M62 54q8-10 16 0q-8 10-16 0" />,
  ),
};
