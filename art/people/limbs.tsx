/** Arms and legs, each hanging down from its joint at 0, 0; the left ones are the right ones mirrored. */
import type { Element } from '#engine/jsx-runtime';
import { darker, lighter } from '../palette.ts';
import { ankle, armRadius, type Build, foreshortened, hipShare } from './build.ts';
import type { Part } from './part.tsx';

/** A limb between two round joints, so that it never gapes when it bends. */
const tube = (length: number, top: number, bottom: number) =>
  `M${-top} 0A${top} ${top} 0 0 1 ${top} 0L${bottom} ${length}A${bottom} ${bottom} 0 0 1 ${-bottom} ${length}z`;

/**
 * x, y, width and height around a tube whose widest half width is radius: both round ends stick
 * out by a radius, and 2 more stay free on every side. Length 100 and radius 30 reach from -32
 * down to 132.
 */
const box = (length: number, radius: number) =>
  [-radius - 2, -radius - 2, 2 * radius + 4, length + 2 * radius + 4] as const;

/**
 * One shape for arms and legs, of which each function reads its own share: short and bands count
 * for arms, socks for a bare shin.
 */
export interface Cover {
  /** Sleeve or trouser leg; nothing where the limb is bare. */
  cloth?: string;
  /**
   * Needed under cloth as well: the wrist shows below a long sleeve, the arm below a short one.
   */
  skin: string;
  /** Ends half way to the joint. */
  short?: boolean;
  /** Colour of bands around the sleeve. */
  bands?: string;
  socks?: string;
}

/**
 * Two stripes, each a fifth of the length high, drawn wider than the sleeve and cut to its outline
 * by the clip path. At length 100 they cover 12 to 32 and 56 to 76.
 */
const Bands = ({ shape, length, colour }: { shape: string; length: number; colour: string }) => (
  <g>
    <defs>
      <clipPath id="sleeve">
        <path d={shape} />
      </clipPath>
    </defs>
    <g clip-path="url(#sleeve)" fill={colour}>
      {[0.12, 0.56].map(share => (
        <rect x="-60" y={length * share} width="120" height={length * 0.2} />
      ))}
    </g>
  </g>
);

/**
 * A long sleeve just recolours the tube. A short one is painted over the skin, 3 wider on each
 * side at its lower edge, and the 6 added to the radius of the box leave room for it.
 */
export function upperArm({ upperArm: length, limb }: Build, { cloth, skin, short, bands }: Cover): Part {
  const [top, bottom] = [armRadius * limb, 29 * limb];
  return {
    box: box(length, top + 6),
    drawing: (
      <g>
        <path d={tube(length, top, bottom)} fill={cloth && !short ? cloth : skin} />
        {bands && <Bands shape={tube(length, top, bottom)} length={length} colour={bands} />}
        {cloth && short && (
          <path
            d={`M${-top} 0A${top} ${top} 0 0 1 ${top} 0L${top + 3} ${length * 0.5}q${-top - 3} 16 ${-2 * top - 6} 0z`}
            fill={cloth}
          />
        )}
        {cloth && short && (
          <path
            d={`M${-top - 3} ${length * 0.5}q${top + 3} 16 ${2 * top + 6} 0v-12q${-top - 3} 16 ${-2 * top - 6} 0z`}
            fill={darker(cloth, 0.16)}
          />
        )}
      </g>
    ),
  };
}

export function lowerArm({ lowerArm: length, limb }: Build, { cloth, skin, short, bands }: Cover): Part {
  // The 29 must match the bottom of upperArm: both round ends sit on the elbow, and with different
  // sizes the joint would show a step.
  const [top, bottom] = [29 * limb, 24 * limb];
  const wide = bottom + 5;
  // Stops 6 short of the wrist, and the curve sags by half of its 12, so the middle of the edge
  // comes down to the full length.
  const sleeve = `M${-top} 0A${top} ${top} 0 0 1 ${top} 0L${wide} ${length - 6}q${-wide} 12 ${-2 * wide} 0z`;
  // Under a sleeve only the wrist: skin must not shine through along its edges.
  const wrist = `M${-bottom} ${length - 24}h${2 * bottom}v24a${bottom} ${bottom} 0 0 1 ${-2 * bottom} 0z`;
  // Retraces the lower edge of the sleeve and returns 16 higher, so the two paths have to change
  // together.
  const cuff = `M${-wide} ${length - 6}q${wide} 12 ${2 * wide} 0v-16q${-wide} 12 ${-2 * wide} 0z`;
  return {
    box: box(length, top),
    drawing:
      !cloth || short ? (
        <path d={tube(length, top, bottom)} fill={skin} />
      ) : (
        <g>
          <path d={wrist} fill={skin} />
          <path d={sleeve} fill={cloth} />
          {bands && <Bands shape={sleeve} length={length} colour={bands} />}
          <path d={cuff} fill={darker(cloth, 0.18)} />
        </g>
      ),
  };
}

/** Hands hang down from the wrist, with the thumb towards the body. */
const handShapes = {
  relaxed: (
    <path d="M-22-8C-30 16-28 46-8 54c18 6 32-6 33-26 1-16-1-28-6-38zM-20 2c-14 8-20 22-14 32 8 4 16-4 20-14z" />
  ),
  open: (
    <g>
      <path d="M-20-8C-28 14-24 36-6 42c18 4 30-6 31-20 1-12-1-22-6-32z" />
      <g stroke-linecap="round" fill="none">
        <path d="M-18 14L-38 26M-12 34L-18 60M3 38L3 68M17 32L24 57" stroke-width="15" />
      </g>
    </g>
  ),
  fist: <path d="M-24-6C-34 14-30 42-10 48c24 6 40-6 40-26 0-18-6-28-12-34z" />,
  point: (
    <g>
      <path d="M-22-8C-30 14-28 40-8 46c20 4 32-8 33-24 1-14-1-24-6-34z" />
      <path d="M-10 30L-11 80" stroke-width="17" stroke-linecap="round" />
    </g>
  ),
} satisfies Record<string, Element>;

export type HandShape = keyof typeof handShapes;

/** With a dark rim below the wrist, or nobody would see it before a face. */
export function hand({ limb }: Build, skin: string, shape: HandShape): Part {
  // Hands shrink less than limbs do: limb 1 gives 1, limb 0.6 gives 0.82.
  const size = 0.55 + limb * 0.45;
  const edge = darker(skin, 0.2);
  // The shape is drawn twice, first spread by 3 in the dark colour, then in skin on top. The
  // filter region starts at y 6, which keeps the rim off the wrist. Fingers are strokes with
  // widths of their own; the 0 on the group leaves the other outlines without one.
  return {
    box: [-54, -14, 108, 110],
    drawing: (
      <g transform={`scale(${size})`} stroke-width="0">
        <defs>
          <filter id="wider" filterUnits="userSpaceOnUse" x="-60" y="6" width="120" height="100">
            <feMorphology operator="dilate" radius="3" />
          </filter>
        </defs>
        <g fill={edge} stroke={edge} filter="url(#wider)">
          {handShapes[shape]}
        </g>
        <g fill={skin} stroke={skin}>
          {handShapes[shape]}
        </g>
      </g>
    ),
  };
}

/** Of a pig. */
export const trotter = ({ limb }: Build, skin: string): Part => ({
  box: [-50, -14, 100, 106],
  drawing: (
    <g transform={`scale(${0.55 + limb * 0.45})`}>
      <path d="M-24-8C-32 14-30 34-20 44h42c10-10 10-34 2-52z" fill={skin} />
      <path d="M-28 34q28 10 56 0l-2 24q-4 12-14 12-8 0-12-14-4 14-12 14-10 0-14-12z" fill={darker(skin, 0.4)} />
    </g>
  ),
});

/**
 * Half widths shared by the leg parts, so that thigh and shin meet in the same knee. Trousers
 * follow the hem up to a cap: with limb 1, hem 100 gives 46, but hem 120 gives 52 instead of 55.2.
 */
const legWidths = ({ hem, limb }: Build, cloth?: string) => {
  const thigh = cloth ? Math.min(hem * 0.46, 52 * limb) : 36 * limb;
  return { thigh, knee: cloth ? thigh * 0.86 : 31 * limb, foot: cloth ? thigh * 0.76 : 25 * limb };
};

export function thigh(build: Build, { cloth, skin }: Cover): Part {
  // These are half widths, while build.thigh is the length of the same part.
  const { thigh, knee } = legWidths(build, cloth);
  return { box: box(build.thigh, thigh), drawing: <path d={tube(build.thigh, thigh, knee)} fill={cloth ?? skin} /> };
}

/** Under the cloth of a skirt that lies on it. */
export function coveredThigh(build: Build, { cloth, skin }: Cover, skirt: string): Part {
  const { thigh, knee } = legWidths(build, cloth);
  // This hem is half the skirt's width at its lower edge, not build.hem; 16 more than the knee
  // keeps the leg inside.
  const [hip, hem] = [build.hem * hipShare + 6, knee + 16];
  // Ends before the knee: of a thigh of 100 the skirt takes 84, and 7 more in the middle, where
  // its edge sags.
  const length = build.thigh * 0.84;
  return {
    box: box(build.thigh, hip),
    drawing: (
      <g>
        <path d={tube(build.thigh, thigh, knee)} fill={cloth ?? skin} />
        <path d={`M${-hip} 0A${hip} ${hip} 0 0 1 ${hip} 0L${hem} ${length}q${-hem} 14 ${-2 * hem} 0z`} fill={skirt} />
        <path
          d={`M${-hem} ${length}q${hem} 14 ${2 * hem} 0v-12q${-hem} 14 ${-2 * hem} 0z`}
          fill={darker(skirt, 0.14)}
        />
      </g>
    ),
  };
}

/**
 * Trousers run 8 past the ankle joint and sag 5 more, with a curved edge in place of the round end
 * of a bare leg.
 */
export function shin(build: Build, { cloth, skin, socks }: Cover): Part {
  const { knee, foot } = legWidths(build, cloth);
  const length = build.shin;
  return {
    box: [-knee - 2, -knee - 2, 2 * knee + 4, length + knee + 24],
    drawing: cloth ? (
      <g>
        <path
          d={`M${-knee} 0A${knee} ${knee} 0 0 1 ${knee} 0L${foot} ${length + 8}q${-foot} 10 ${-2 * foot} 0z`}
          fill={cloth}
        />
        <path
          d={`M${-foot} ${length + 8}q${foot} 10 ${2 * foot} 0v-14q${-foot} 10 ${-2 * foot} 0z`}
          fill={darker(cloth, 0.2)}
        />
      </g>
    ) : (
      <g>
        <path d={tube(length, knee, foot)} fill={skin} />
        {socks && (
          <Sock from={length * 0.52} to={length} wide={(knee + foot) / 2 + 2} narrow={foot + 2} colour={socks} />
        )}
      </g>
    ),
  };
}

/**
 * Lengths run down from the knee, and wide and narrow are half widths. With limb 1 shin asks for
 * 30 at the top, where the leg itself has about 28, so no skin sticks out beside the wool.
 */
interface SockProps {
  from: number;
  to: number;
  wide: number;
  narrow: number;
  colour: string;
}

/** Thick wool, with a band at the top. */
const Sock = ({ from, to, wide, narrow, colour }: SockProps) => (
  <g>
    <path d={`M${-wide} ${from}H${wide}L${narrow} ${to}a${narrow} ${narrow} 0 0 1 ${-2 * narrow} 0z`} fill={colour} />
    <rect x={-wide - 3} y={from - 6} width={2 * wide + 6} height="20" rx="9" fill={darker(colour, 0.16)} />
    <path d={`M${-wide + 2} ${from + 34}H${wide - 2}`} stroke={lighter(colour, 0.5)} stroke-width="8" />
  </g>
);

/** A thigh that points at us: the knee is near and large, and shades the shin below it. */
export function lap(build: Build, { cloth, skin }: Cover, skirt?: string): Part {
  const { thigh } = legWidths(build, cloth);
  const colour = skirt ?? cloth ?? skin;
  const length = build.thigh * foreshortened;
  // Unlike a standing thigh, this one widens towards the knee: a thigh of 40 gets a knee of 47.
  // Under a skirt both ends come from the hem, whatever the leg measures.
  const [hip, knee] = skirt ? [build.hem * hipShare + 4, build.hem * hipShare + 10] : [thigh, thigh * 1.1 + 3];
  const below = skirt ? 26 : 0;
  return {
    box: [-knee - 4, -hip - 4, 2 * knee + 8, length + hip + knee + below + 20],
    drawing: (
      <g>
        <path d={tube(length + below + 12, hip * 0.7, knee * 0.74)} fill="#2a1020" opacity=".2" />
        <path d={tube(length, hip, knee)} fill={colour} />
        {skirt && <path d={`M${-knee} ${length}v${below}q${knee} 22 ${2 * knee} 0v${-below}z`} fill={colour} />}
        {skirt && (
          <path
            d={`M${-knee} ${length + below}q${knee} 22 ${2 * knee} 0v-10q${-knee} 22 ${-2 * knee} 0z`}
            fill={darker(colour, 0.14)}
          />
        )}
        <path d={tube(length * 0.7, hip * 0.62, knee * 0.7)} fill={lighter(colour, 0.1)} />
      </g>
    ),
  };
}

/** Bare feet where there are no shoes. */
export function foot({ limb }: Build, skin: string, shoes?: string): Part {
  const colour = shoes ?? skin;
  // Feet shrink less than limbs: limb 0.5 gives 0.7. The drawing is scaled around the height of
  // the sole, so the sole stays on the ground at any size.
  const size = 0.4 + limb * 0.6;
  return {
    box: [-50, -26, 130, ankle + 30],
    drawing: (
      <g transform={`translate(0 ${ankle}) scale(${size}) translate(0 ${-ankle})`}>
        <path d={`M-34 ${ankle}C-44-4-26-22 0-22c18 0 26 10 38 20 14 10 30 14 32 36z`} fill={colour} />
        {shoes && <path d={`M-36 ${ankle}v-11H70q2 5 1 11z`} fill={darker(shoes, 0.32)} />}
      </g>
    ),
  };
}
