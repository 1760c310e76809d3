/** Trunk, neck and legs, each with its joint at 0, 0 and y down. */
import type { Element } from '#engine/jsx-runtime';
import { darker, mix } from '../palette.ts';
import type { Part } from '../people/part.tsx';
import { ankleOf, isFar, share } from './joints.ts';
import type { Animal, Coat } from './kinds.ts';

/** Between two round joints, so that it never gapes when it bends. */
export const tube = (length: number, top: number, bottom: number) =>
  `M${-top} 0A${top} ${top} 0 0 1 ${top} 0L${bottom} ${length}A${bottom} ${bottom} 0 0 1 ${-bottom} ${length}z`;

/**
 * Left, top, width and height around a tube: the round ends reach one radius beyond both joints,
 * and 4 units are left free on each side.
 */
const boxOf = (length: number, radius: number) =>
  [-radius - 4, -radius - 4, 2 * radius + 8, length + 2 * radius + 8] as const;

/**
 * Reaches about 50 units from its middle, which is why `Marks` divides by 50.
 */
const blotch = 'M-50 4C-54-30-26-46 4-48 36-50 56-26 48 6 44 34 22 50-6 46-32 44-48 30-50 4z';

/**
 * The hip joint is at 0, 0 and the chest joint at `length`, 0. The line starts at the rump, runs
 * along the back, round the chest and home along the belly, so the body reaches from `-hips` to
 * `length + chest`.
 */
function outline([length, hips, chest]: Animal['trunk']): string {
  const end = length + chest;
  return [
    `M${-hips} 0C${-hips} ${-hips * 0.72} ${-hips * 0.6} ${-hips} 0 ${-hips}`,
    `C${length * 0.3} ${-hips * 0.94} ${length * 0.6} ${-chest * 0.96} ${length} ${-chest}`,
    `C${length + chest * 0.62} ${-chest} ${end} ${-chest * 0.6} ${end} 0`,
    `C${end} ${chest * 0.62} ${length + chest * 0.55} ${chest} ${length} ${chest}`,
    `C${length * 0.66} ${chest * 1.08} ${length * 0.3} ${hips * 1.06} 0 ${hips}`,
    `C${-hips * 0.6} ${hips} ${-hips} ${hips * 0.6} ${-hips} 0z`,
  ].join('');
}

/**
 * The whole shape is painted in the belly's colour first. A huge circle in the coat's colour then
 * covers all but the underside: its lowest point is 0.62 of the radius below the joints, so 31 for
 * a radius of 50. The clip keeps circle and marks inside the outline.
 */
export function trunk({ trunk: measures, coat }: Animal): Part {
  const [length, hips, chest] = measures;
  const radius = Math.max(hips, chest);
  const shape = outline(measures);
  const belly = coat.light && !coat.patches ? mix(coat.colour, coat.light, 0.7) : darker(coat.colour, 0.09);
  return {
    box: [-hips - 4, -radius - 12, length + hips + chest + 8, 2 * radius + 30],
    drawing: (
      <g>
        <defs>
          <clipPath id="flank">
            <path d={shape} />
          </clipPath>
        </defs>
        <path d={shape} fill={belly} />
        <g clip-path="url(#flank)">
          <circle cx={length * 0.56} cy={-length * 2} r={length * 2 + radius * 0.62} fill={coat.colour} />
          <Marks coat={coat} length={length} radius={radius} />
        </g>
      </g>
    ),
  };
}

/**
 * Patches are placed by shares of the trunk, x of its length, y and size of its radius: size 0.5
 * on a radius of 60 scales the blotch by 0.6. Each is turned 70 degrees further than the last, so
 * one shape does not look repeated. Stripes begin above the back and rely on the clip around them.
 */
const Marks = ({ coat, length, radius }: { coat: Coat; length: number; radius: number }) => (
  <g>
    {coat.patches?.map(([x, y, size], i) => (
      <path
        d={blotch}
        transform={`translate(${x * length} ${y * radius}) scale(${(size * radius) / 50}) rotate(${i * 70})`}
        fill={coat.patch}
      />
    ))}
    {coat.stripes &&
      [0.1, 0.42, 0.74].map(x => (
        <path
          d={`M${x * length - 14} ${-radius - 10}h28q-2 ${radius * 0.6}-14 ${radius * 0.86}q-12-${radius * 0.3}-14-${radius * 0.86}z`}
          fill={coat.dark}
        />
      ))}
  </g>
);

/** Points up. */
export const neck = ({ neck: [length, , thick], trunk: [, , chest], coat }: Animal): Part => ({
  box: [-chest - 4, -length - chest - 4, 2 * chest + 8, length + 2 * chest + 8],
  drawing: <path d={tube(length, chest * 0.86, thick * 0.8)} fill={coat.colour} transform="scale(1 -1)" />,
});

/** Along the back of the neck, in tufts. */
export function mane({ neck: [length, , thick], coat }: Animal): Part {
  // Shares of the neck's thickness and length. The parameter hides the `share` imported from the
  // joints, which is something else.
  const [x, y] = [(share: number) => thick * share, (share: number) => length * share];
  // The nape is at negative x and the top of the neck at negative y. The small relative curves at
  // the ends of the first two strings are the tips of the tufts.
  const tufts = [
    `M0 ${-length - 50}C${x(-1.1)} ${-length - 50} ${x(-1.3)} ${y(-0.8)} ${x(-1.3)} ${y(-0.62)}q8 2 14-4`,
    `C${x(-1.2)} ${y(-0.42)} ${x(-1.3)} ${y(-0.3)} ${x(-1.42)} ${y(-0.2)}q10 2 18-4`,
    `C${x(-1.2)} ${y(-0.04)} ${x(-1.2)} 6 ${x(-1.2)} 14`,
    `C${x(-0.7)} 0 ${x(-0.36)} ${y(-0.4)} ${x(-0.2)} ${y(-0.7)}z`,
  ];
  return {
    box: [-thick * 2.2, -length - 80, thick * 3, length + 110],
    drawing: <path d={tufts.join('')} fill={coat.dark} />,
  };
}

// ---- legs

const farther = (colour: string) => darker(colour, 0.2);
/**
 * Near legs are a little darker than the trunk they lie on, so they can still be told from it.
 */
const nearer = (colour: string) => darker(colour, 0.045);

/** Length as a share of the leg, and half the thickness at both ends as shares of the limb. */
const pieces = {
  thigh: [share.thigh, 2.5, 1.12],
  shin: [share.shin, 1.12, 0.82],
  heel: [share.heel, 0.82, 0.78],
  fore: [share.fore, 1.5, 1],
  arm: [share.arm, 1, 0.8],
} as const;

export type LegPiece = keyof typeof pieces;

/**
 * The length uses the same shares and ankle as the bones in `joints.ts`, so a piece ends where the
 * next joint sits: legs 100 and limb 10 leave 91, of which a fore piece takes about 46. Each piece
 * is also as thick at its end as the next one at its start.
 */
export function legPiece(animal: Animal, piece: LegPiece, leg: string): Part {
  const { coat, limb, legs, trunk } = animal;
  const [part, top, bottom] = pieces[piece];
  const length = part * (legs - ankleOf(animal));
  // A thick thigh must not outgrow the hips: with hips 40 and limb 12 it gets 26.4 instead of 30.
  const upper = piece === 'thigh' ? Math.min(trunk[1] * 0.66, limb * top) : limb * top;
  return {
    box: boxOf(length, Math.max(upper, limb * bottom)),
    drawing: <path d={tube(length, upper, limb * bottom)} fill={(isFar(leg) ? farther : nearer)(coat.colour)} />,
  };
}

/**
 * Feet are drawn in hundredths of the limb. Their soles lie at 90, which matches the ankle's
 * height of 0.9 limbs, so changing one without the other lifts the feet or sinks them.
 */
export function paw({ feet, limb: size, coat }: Animal, leg: string): Part {
  const tone = (colour: string) => (isFar(leg) ? farther(colour) : colour);
  const colour = tone(coat.light ? mix(coat.light, coat.colour, isFar(leg) ? 0.3 : 0) : coat.colour);
  return {
    box: [-size * 1.6, -size * 1.6, size * 4, size * 2.9],
    drawing: (
      <g transform={`scale(${size / 100})`}>
        {feet === 'paw' ? <Toes colour={colour} /> : <Hoof colour={tone(coat.hoof!)} />}
      </g>
    ),
  };
}

const Toes = ({ colour }: { colour: string }): Element => (
  <g>
    <path d="M-94 90C-110 10-90-70-10-70 70-70 170-20 156 90z" fill={colour} />
    <path d="M50 84v-50M102 84v-44" stroke={darker(colour, 0.28)} stroke-width="13" stroke-linecap="round" />
  </g>
);

/**
 * The shape ends at 80, and half of the 20 wide stroke brings the sole to 90, like that of the
 * toes.
 */
const Hoof = ({ colour }: { colour: string }): Element => (
  <path d="M-78-30H78L110 80H-86z" fill={colour} stroke={colour} stroke-width="20" stroke-linejoin="round" />
);
