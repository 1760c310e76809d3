/** Torsos: the body in its clothes, from the neck to the hem, with the middle between the hip joints at 0, 0. */
import type { Child } from '#engine/jsx-runtime';
import { darker, lighter } from '../palette.ts';
import { armDrop, armRadius, type Build } from './build.ts';
import type { Part } from './part.tsx';

interface Cloth {
  /** Of the shoulders, which all lengths here are measured from. */
  top: number;
  build: Build;
  /**
   * torsoPart fills the whole outline with it before the details, which therefore paint only what
   * differs.
   */
  colour: string;
  /**
   * The second colour, in a role that each garment picks: the cloth of an apron, the tie of a
   * suit, what shows in the opening of a cardigan.
   */
  trim: string;
  skin: string;
}

interface Garment {
  sleeves: 'long' | 'short' | 'none';
  /** How far it hangs below the hips, and how much wider it gets there: more than 60 is a skirt. */
  hem: number;
  /**
   * Added to the hem on each side; left out, it counts as 0. The gown's 130 on the man's hem of
   * 102 makes half a width of 232.
   */
  flare?: number;
  /** Drawn on the body and cut off at its outline. */
  details: (cloth: Cloth) => Child;
}

/**
 * Spread evenly, the first at `from` and the last at `to`: on a torso of 304 the shirt's run from
 * -234 over -122 to -10. A count of 1 would divide by zero, so there have to be at least two.
 */
const Buttons = ({ from, to, colour, count = 3 }: { from: number; to: number; colour: string; count?: number }) => (
  <g fill={colour}>
    {[...Array(count)].map((_, i) => (
      <circle cy={from + ((to - from) * i) / (count - 1)} r="8" />
    ))}
  </g>
);

/**
 * `open` is how far below the shoulders the V ends; a negative one ends it above them. The tips of
 * the collar hang 22 lower. The second path traces the lower edge alone, so a change to the first
 * has to be made there too.
 */
const Collar = ({ top, colour, open = 40 }: { top: number; colour: string; open?: number }) => (
  <g>
    <path
      d={`M-50 ${top - 46}L0 ${top + open}L50 ${top - 46}l22 14L18 ${top + open + 22}L0 ${top + open}l-18 22L-72 ${top - 32}z`}
      fill={colour}
    />
    <path
      d={`M-72 ${top - 32}L-18 ${top + open + 22}L0 ${top + open}L18 ${top + open + 22}L72 ${top - 32}`}
      fill="none"
      stroke="#000"
      stroke-opacity=".14"
      stroke-width="5"
    />
  </g>
);

/**
 * `depth` sets the control points and not the lowest point, which lies at top - 15 + 0.75 * depth:
 * 22 reaches 1.5 below the shoulders, 50 reaches 22.5. Two of them, the deeper one first, leave a
 * border of the first colour around the second.
 */
const Neckline = ({
  top,
  fill,
  depth = 22,
  width = 54,
}: {
  top: number;
  fill: string;
  depth?: number;
  width?: number;
}) => (
  <path
    d={`M${-width} ${top - 60}C${-width} ${top + depth} ${width} ${top + depth} ${width} ${top - 60}z`}
    fill={fill}
  />
);

/**
 * Runs past the body on both sides, as the clip in torsoPart cuts it to the outline.
 */
const Band = ({ y, height, fill, opacity }: { y: number; height: number; fill: string; opacity?: number }) => (
  <rect x="-260" y={y} width="520" height={height} fill={fill} opacity={opacity} />
);

/**
 * What is worn under it is painted first, and the lapels over its edges. `open` adds a wedge that
 * widens from 130 below the shoulders down to 32 across at y 200, for a garment that isn't closed
 * in front.
 */
const Jacket = ({ top, colour, under, open }: { top: number; colour: string; under: string; open?: boolean }) => (
  <g>
    <path d={`M-46 ${top - 50}L0 ${top + 160}L46 ${top - 50}z`} fill={under} />
    {open && <path d={`M0 ${top + 130}L-16 200h32z`} fill={under} />}
    <path d={`M-46 ${top - 50}L-8 ${top + 150}l-50-62 14-26-34-12z`} fill={darker(colour, 0.2)} />
    <path d={`M46 ${top - 50}L8 ${top + 150}l50-62-14-26 34-12z`} fill={darker(colour, 0.2)} />
    <path d={`M0 ${top + 150}V40`} stroke="#000" stroke-opacity=".2" stroke-width="5" />
  </g>
);

const apron: Garment = {
  sleeves: 'long',
  hem: 70,
  flare: 10,
  // Here `colour` is the dress and `trim` the apron on it. The straps come before the bib so that
  // it covers their ends, and the last strip darkens the dress from 56 down, where it looks out
  // below the apron.
  details: ({ top, trim, colour, skin }) => (
    <g>
      <Neckline top={top} fill={skin} />
      <path
        d={`M-58 ${top - 46}L-52 ${top + 70}M58 ${top - 46}L52 ${top + 70}`}
        stroke={darker(trim, 0.14)}
        stroke-width="14"
      />
      <path
        d={`M-66 ${top + 62}H66C70 ${top + 130} 96 ${top + 170} 112-130V44c-60 26-164 26-224 0V-130C-96 ${top + 170}-70 ${top + 130}-66 ${top + 62}z`}
        fill={trim}
      />
      <path d="M-56-92H56v40c0 30-112 30-112 0z" fill={darker(trim, 0.1)} />
      <path d="M-260-134H260v14H-260z" fill={darker(trim, 0.2)} />
      <path d="M-260 56H260v60H-260z" fill={darker(colour, 0.14)} opacity=".5" />
    </g>
  ),
};

/**
 * The flowers lie on a finished apron. Each pair is an x and a share of `top`, where 1 is the
 * shoulder line and 0 the hips: with a torso of 290, 0.72 is at -208.8, and -0.02 is 5.8 below the
 * hips. The five petals are one ellipse turned by 72 degrees each time.
 */
const FlowerApron = (cloth: Cloth) => (
  <g>
    {apron.details(cloth)}
    {[
      [-30, 0.72],
      [34, 0.6],
      [-66, 0.3],
      [8, 0.36],
      [72, 0.22],
      [-28, -0.02],
      [44, -0.06],
    ].map(([x, share]) => (
      <g transform={`translate(${x} ${cloth.top * share!})`} fill="#e5484f">
        {[0, 72, 144, 216, 288].map(turn => (
          <ellipse cy="-13" rx="9" ry="12" transform={`rotate(${turn})`} />
        ))}
        <circle r="7" fill="#ffffff" />
      </g>
    ))}
  </g>
);

/**
 * `satisfies` checks each entry against Garment but keeps the keys, from which ClothesName is
 * made. Measures from `top` follow the length of the torso, while a fixed y stays with the hips.
 */
export const clothes = {
  dress: {
    sleeves: 'short',
    hem: 96,
    flare: 52,
    // The trim's neckline reaches 15 below the shoulders and the skin's 1.5, which leaves an edge
    // of 13.5 in the middle; in the other order the skin would be hidden.
    details: ({ top, trim, colour, skin }) => (
      <g>
        <Neckline top={top} fill={trim} depth={40} width={66} />
        <Neckline top={top} fill={skin} />
        <path d={`M-200 ${top * 0.42}q200 34 400 0v22q-200 34-400 0z`} fill={darker(colour, 0.22)} />
        <path
          d="M-46-70c-6 60-16 110-30 170M46-70c6 60 16 110 30 170M0-60V110"
          stroke={darker(colour, 0.16)}
          stroke-width="6"
          stroke-linecap="round"
          fill="none"
        />
      </g>
    ),
  },
  gown: {
    sleeves: 'none',
    hem: 330,
    flare: 130,
    // There are no sleeves, so skin is laid over everything above the bodice, from 100 over the
    // shoulders down to a dip 36 below them. The clip gives it the outline of the shoulders.
    details: ({ top, trim, skin }) => (
      <g>
        <path
          d={`M-200 ${top - 100}H200V${top + 14}C110 ${top - 10} 40 ${top + 6} 0 ${top + 36}C-40 ${top + 6}-110 ${top - 10}-200 ${top + 14}z`}
          fill={skin}
        />
        <path d={`M-200 ${top * 0.42}q200 34 400 0v18q-200 34-400 0z`} fill={trim} />
        <path
          d="M-50-70c-10 130-40 260-90 380M50-70c10 130 40 260 90 380M0-60V330"
          stroke={trim}
          stroke-width="9"
          stroke-linecap="round"
          fill="none"
        />
      </g>
    ),
  },
  robe: {
    sleeves: 'long',
    hem: 330,
    flare: 64,
    details: ({ top, trim, skin }) => (
      <g>
        <Neckline top={top} fill={skin} depth={50} />
        <path d={`M-60 ${top - 50}L26 ${top + 130}L60 ${top - 50}`} fill="none" stroke={trim} stroke-width="16" />
        <Band y={top * 0.4} height={26} fill={trim} />
        <path
          d="M-50-60c-10 130-20 260-46 380M56-60c6 130 16 260 40 380"
          stroke={trim}
          stroke-width="9"
          stroke-linecap="round"
          fill="none"
        />
      </g>
    ),
  },
  /** The robe of a mandarin, with a crane on it. */
  official: {
    sleeves: 'long',
    hem: 210,
    flare: 34,
    // The badge hangs from a share of the torso: at 304 it starts at -218.88 and ends 124 lower,
    // at -94.88. The last band goes on to 254 although the hem is 210, because the hem sags in the
    // middle and has to be filled to its edge.
    details: ({ top, trim, colour }) => (
      <g>
        <path d={`M-60 ${top - 60}H60V${top + 6}Q0 ${top + 40}-60 ${top + 6}z`} fill={lighter(colour, 0.75)} />
        <path d={`M0 ${top + 20}V260`} stroke={darker(colour, 0.3)} stroke-width="6" />
        <g transform={`translate(0 ${top * 0.72})`}>
          <rect x="-62" width="124" height="124" rx="10" fill={trim} />
          <rect x="-50" y="12" width="100" height="100" rx="6" fill={lighter(colour, 0.2)} />
          <path d="M-30 84c-10-40 24-60 44-44 18-10 26 12 10 20 4 22-30 36-54 24z" fill="#fff6e4" />
          <circle cx="24" cy="34" r="10" fill="#e2474b" />
        </g>
        <Band y={170} height={16} fill={trim} />
        <Band y={194} height={60} fill={darker(colour, 0.2)} />
      </g>
    ),
  },
  jumper: {
    sleeves: 'long',
    hem: 34,
    details: ({ top, trim, colour, skin }) => (
      <g>
        <path d={`M-62 ${top - 60}L0 ${top + 62}L62 ${top - 60}z`} fill={trim} />
        <Neckline top={top} fill={skin} depth={4} width={40} />
        <Collar top={top} colour={lighter(trim, 0.4)} open={14} />
        <Band y={6} height={60} fill={darker(colour, 0.16)} />
      </g>
    ),
  },
  tee: {
    sleeves: 'short',
    hem: 30,
    // The two layers of the neckline leave a ribbing of 12 in the middle. The star starts 40 above
    // 0.52 of the torso, so that it moves with the chest of each build: -198.08 for 304.
    details: ({ top, trim, skin }) => (
      <g>
        <Neckline top={top} fill={trim} depth={34} width={60} />
        <Neckline top={top} fill={skin} depth={18} width={50} />
        <path d={`M0 ${top * 0.52 - 40}l12 26 28 3-21 19 6 28-25-14-25 14 6-28-21-19 28-3z`} fill={trim} />
      </g>
    ),
  },
  shirt: {
    sleeves: 'long',
    hem: 30,
    details: ({ top, trim, colour, skin }) => (
      <g>
        <Neckline top={top} fill={skin} depth={34} width={50} />
        <path d={`M0 ${top + 24}V60`} stroke={trim} stroke-width="24" />
        <Buttons from={top + 70} to={-10} colour={lighter(colour, 0.7)} />
        <Collar top={top} colour={lighter(colour, 0.2)} open={20} />
        <path d={`M42 ${top + 92}h52v40q-26 20-52 0z`} fill={trim} />
      </g>
    ),
  },
  blouse: {
    sleeves: 'long',
    hem: 22,
    // The buttons begin 130 below the shoulders because the ends of the bow hang down to 102.
    details: ({ top, trim, colour, skin }) => (
      <g>
        <Neckline top={top} fill={skin} depth={40} />
        <Collar top={top} colour={lighter(colour, 0.4)} open={26} />
        <path
          d={`M0 ${top + 44}c-20-26-52-20-48 2s34 20 48-2c14 22 44 24 48 2s-28-28-48-2zl-16 58M0 ${top + 44}l16 58`}
          fill={trim}
          stroke={trim}
          stroke-width="11"
          stroke-linecap="round"
        />
        <Buttons from={top + 130} to={-10} colour={darker(colour, 0.2)} />
      </g>
    ),
  },
  cardigan: {
    sleeves: 'long',
    hem: 44,
    details: ({ top, trim, colour, skin }) => (
      <g>
        <path d={`M-58 ${top - 60}L0 ${top + 120}L58 ${top - 60}z`} fill={trim} />
        <Neckline top={top} fill={skin} depth={8} width={44} />
        <path
          d={`M-58 ${top - 52}L0 ${top + 120}L58 ${top - 52}M0 ${top + 120}V80`}
          fill="none"
          stroke={darker(colour, 0.25)}
          stroke-width="16"
        />
        <Buttons from={top + 160} to={6} colour={lighter(colour, 0.55)} />
        <Band y={22} height={60} fill={darker(colour, 0.16)} />
      </g>
    ),
  },
  suit: {
    sleeves: 'long',
    hem: 44,
    // Shirt, then neck, tie and collar: the collar lies over the upper end of the tie. Its -4 puts
    // the V just above the shoulder line, close to the knot. The two buttons sit at 182 and 232,
    // below 150 where the lapels end.
    details: ({ top, trim, colour, skin }) => (
      <g>
        <Jacket top={top} colour={colour} under="#ffffff" />
        <Neckline top={top} fill={skin} depth={0} width={38} />
        <path d={`M-14 ${top - 6}h28l-7 20 13 92-20 32-20-32 13-92z`} fill={trim} />
        <Collar top={top} colour="#ffffff" open={-4} />
        <Buttons from={top + 182} to={top + 232} count={2} colour={lighter(colour, 0.4)} />
        <path d={`M54 ${top + 84}h44v12H54zM-104-56h54v12h-54zM50-56h54v12H50z`} fill={darker(colour, 0.3)} />
      </g>
    ),
  },
  coat: {
    sleeves: 'long',
    hem: 150,
    flare: 16,
    // Left open, so `trim` is seen from the neck down the middle. The grey tube ends at x -6, 102
    // below the shoulders, behind the disc centred 10 lower; whoever moves one must move the
    // other.
    details: ({ top, trim, colour, skin }) => (
      <g>
        <Jacket top={top} colour={darker(colour, 0.04)} under={trim} open />
        <Neckline top={top} fill={skin} depth={16} width={42} />
        <path d={`M-40 ${top - 30}c-16 90 4 130 34 132s44-40 42-132`} fill="none" stroke="#4a5568" stroke-width="9" />
        <circle cx="-6" cy={top + 112} r="17" fill="#8f9bb0" stroke="#4a5568" stroke-width="6" />
        <path d="M-110-40h62v64h-62zM48-40h62v64H48z" fill={darker(colour, 0.1)} />
        <path d="M0-20V160" stroke={darker(colour, 0.22)} stroke-width="6" />
      </g>
    ),
  },
  /** Shines, and is buttoned to the collar. */
  raincoat: {
    sleeves: 'long',
    hem: 168,
    flare: 30,
    details: ({ top, trim, colour }) => (
      <g>
        <Collar top={top} colour={lighter(colour, 0.18)} open={6} />
        <path d={`M0 ${top + 24}V220`} stroke={darker(colour, 0.22)} stroke-width="8" />
        {[60, 130, 200, 270].map(y => (
          <circle cx="16" cy={top + y} r="8" fill={trim} />
        ))}
        <path d="M-112-30h66v20h-66zM46-30h66v20H46z" fill={darker(colour, 0.16)} />
        <path
          d={`M-96 ${top + 50}q-14 90-8 170M-70 ${top + 60}q-8 50-4 90`}
          fill="none"
          stroke="#fff"
          stroke-opacity=".5"
          stroke-width="9"
          stroke-linecap="round"
        />
      </g>
    ),
  },
  /** Of fur or down, too warm to button up. */
  fur: {
    sleeves: 'long',
    hem: 60,
    flare: 34,
    // The collar is made of six overlapping tufts a side. From the first to the last they move in
    // from 78 to 38, go down from 34 above the shoulders to 116 below, and shrink from 42 to 27.
    // They come last, to lie over the neck and the rows of fur.
    details: ({ top, trim, colour, skin }) => (
      <g>
        <path d={`M-30 ${top - 50}L-18 120h36L30 ${top - 50}z`} fill={darker(colour, 0.4)} />
        <g fill="none" stroke={lighter(colour, 0.28)} stroke-width="11" stroke-linecap="round">
          {[0, 1, 2, 3].map(row => (
            <path
              d={`M-130 ${top + 116 + row * 62}q18 26 36 0q18 26 36 0M58 ${top + 116 + row * 62}q18 26 36 0q18 26 36 0`}
            />
          ))}
        </g>
        <Neckline top={top} fill={skin} depth={20} width={50} />
        <g fill={trim}>
          {[-1, 1].map(side =>
            [0, 1, 2, 3, 4, 5].map(tuft => (
              <circle cx={side * (78 - tuft * 8)} cy={top - 34 + tuft * 30} r={42 - tuft * 3} />
            )),
          )}
        </g>
      </g>
    ),
  },
  uniform: {
    sleeves: 'long',
    hem: 20,
    details: ({ top, trim, colour, skin }) => (
      <g>
        <Neckline top={top} fill={skin} depth={10} width={44} />
        <path d={`M-12 ${top + 6}h24l-5 16 9 86-16 24-16-24 9-86z`} fill={trim} />
        <Collar top={top} colour={lighter(colour, 0.25)} open={8} />
        <path
          d={`M-104 ${top + 82}h60v44q-30 18-60 0zM44 ${top + 82}h60v44q-30 18-60 0z`}
          fill={darker(colour, 0.14)}
        />
        <path d={`M74 ${top + 40}l22 10c0 26-8 40-22 50-14-10-22-24-22-50z`} fill="#ffc23c" />
        <Band y={-30} height={40} fill={trim} />
        <rect x="-24" y="-34" width="48" height="48" rx="8" fill="#ffc23c" />
        <Band y={10} height={60} fill={trim} />
      </g>
    ),
  },
  vest: {
    sleeves: 'long',
    hem: 34,
    details: ({ top, trim, colour, skin }) => (
      <g>
        <path
          d={`M-66 ${top - 60}C-40 ${top + 60}-34-40-36 80H-260V${top - 90}zM66 ${top - 60}C40 ${top + 60} 34-40 36 80H260V${top - 90}z`}
          fill={trim}
        />
        <Neckline top={top} fill={skin} depth={16} width={46} />
        <Collar top={top} colour={lighter(colour, 0.25)} open={10} />
        <path d={`M-260 -84H-35v30H-260zM35-84H260v30H35z`} fill="#fff3a8" />
        <path d="M0-300V60" stroke={darker(colour, 0.2)} stroke-width="6" />
      </g>
    ),
  },
  apron,
  /** Of a cloth that is known again. */
  flowerApron: { ...apron, details: cloth => <FlowerApron {...cloth} /> },
  stripes: {
    sleeves: 'long',
    hem: 30,
    // Six stripes, 62 apart, begin 14 below the shoulders. On a torso of 304 the last one starts
    // at 20; on one of 236 it starts at 88, below the hem, and the clip takes it away.
    details: ({ top, trim, skin }) => (
      <g>
        {[0, 1, 2, 3, 4, 5].map(i => (
          <path d={`M-260 ${top + 14 + i * 62}q260 26 520 0v28q-260 26-520 0z`} fill={trim} />
        ))}
        <Neckline top={top} fill={trim} depth={20} width={60} />
        <Neckline top={top} fill={skin} depth={4} width={48} />
      </g>
    ),
  },
  tracksuit: {
    sleeves: 'long',
    hem: 34,
    details: ({ top, trim, colour, skin }) => (
      <g>
        <Neckline top={top} fill={skin} depth={14} width={44} />
        <path
          d={`M-260 ${top + 70}L0 ${top + 130}L260 ${top + 70}V${top - 120}H62L0 ${top + 20}L-62 ${top - 120}H-260z`}
          fill={trim}
        />
        <path d={`M-56 ${top - 56}L0 ${top + 10}L56 ${top - 56}l18 26L0 ${top + 46}L-74 ${top - 30}z`} fill={colour} />
        <path d={`M0 ${top + 30}V60`} stroke={darker(colour, 0.3)} stroke-width="7" />
        <Band y={10} height={60} fill={darker(colour, 0.2)} />
      </g>
    ),
  },
  /** White, washed often, and too short at the belly. */
  undershirt: {
    sleeves: 'none',
    hem: 26,
    // Cut out the other way round: skin covers the top, and what it leaves free between 58 and 88
    // on each side are straps of cloth, 30 wide. Move one edge and the strap changes its width.
    details: ({ top, trim, colour, skin }) => (
      <g>
        <path
          d={`M-260 ${top - 100}H260V${top + 190}C150 ${top + 170} 96 ${top + 90} 88 ${top - 50}H58C60 ${top + 80}-60 ${top + 80}-58 ${top - 50}H-88C-96 ${top + 90}-150 ${top + 170}-260 ${top + 190}z`}
          fill={skin}
        />
        <path
          d={`M-58 ${top - 50}C-60 ${top + 80} 60 ${top + 80} 58 ${top - 50}`}
          fill="none"
          stroke={trim}
          stroke-width="9"
        />
        {[-96, -48, 0, 48, 96].map(x => (
          <path d={`M${x} ${top + 120}V0`} stroke={darker(colour, 0.08)} stroke-width="5" />
        ))}
        <Band y={2} height={60} fill={darker(colour, 0.12)} />
      </g>
    ),
  },
  /** Flowers, and a gold chain. */
  flowers: {
    sleeves: 'short',
    hem: 40,
    details: ({ top, trim, colour, skin }) => (
      <g>
        <Neckline top={top} fill={skin} depth={66} width={48} />
        {[
          [-96, 0.86],
          [92, 0.8],
          [-40, 0.5],
          [60, 0.42],
          [-118, 0.28],
          [124, 0.2],
          [-20, 0.1],
        ].map(([x, share], i) => (
          <g transform={`translate(${x} ${top * share!})`} fill={i % 2 ? trim : lighter(colour, 0.65)}>
            {[0, 72, 144, 216, 288].map(turn => (
              <ellipse cy="-17" rx="12" ry="16" transform={`rotate(${turn})`} />
            ))}
            <circle r="8" fill="#ffd36b" />
          </g>
        ))}
        <path d={`M0 ${top + 60}V60`} stroke={darker(colour, 0.25)} stroke-width="6" />
        <Collar top={top} colour={lighter(colour, 0.3)} open={44} />
        <path
          d={`M-42 ${top - 36}C-36 ${top + 80} 36 ${top + 80} 42 ${top - 36}`}
          fill="none"
          stroke="#f2b92f"
          stroke-width="11"
          stroke-dasharray="12 5"
        />
      </g>
    ),
  },
  hoodie: {
    sleeves: 'long',
    hem: 40,
    // The dark neckline is the inside of the hood and reaches 30 below the shoulders; the skin on
    // it ends 4.5 above them. The hood's rim, 26 wide around 33.5, hides the lower edge of the
    // dark.
    details: ({ top, trim, colour, skin }) => (
      <g>
        <Neckline top={top} fill={darker(colour, 0.3)} depth={60} width={90} />
        <Neckline top={top} fill={skin} depth={14} width={46} />
        <path
          d={`M-86 ${top - 46}C-76 ${top + 60} 76 ${top + 60} 86 ${top - 46}`}
          fill="none"
          stroke={lighter(colour, 0.2)}
          stroke-width="26"
        />
        <path d={`M-24 ${top + 44}v74M24 ${top + 44}v74`} stroke={trim} stroke-width="9" stroke-linecap="round" />
        <path d="M-70-110H70l26 74V0H-96v-36z" fill={darker(colour, 0.14)} />
        <Band y={12} height={60} fill={darker(colour, 0.2)} />
      </g>
    ),
  },
  overalls: {
    sleeves: 'long',
    hem: 30,
    details: ({ top, trim, skin }) => (
      <g>
        <Neckline top={top} fill={skin} depth={18} width={46} />
        <path
          d={`M-72 ${top - 40}L-58 ${top + 110}M72 ${top - 40}L58 ${top + 110}`}
          stroke={darker(trim, 0.15)}
          stroke-width="26"
        />
        <path d={`M-78 ${top + 96}H78L92-120H260V90H-260V-120H-92z`} fill={trim} />
        <circle cx="-58" cy={top + 112} r="12" fill="#ffd36b" />
        <circle cx="58" cy={top + 112} r="12" fill="#ffd36b" />
        <path d={`M-44 ${top + 144}H44v44q-44 22-88 0z`} fill={darker(trim, 0.16)} />
        <Band y={-30} height={10} fill={darker(trim, 0.2)} />
      </g>
    ),
  },
  /** Silk, closed at the side. */
  qipao: {
    sleeves: 'short',
    hem: 268,
    flare: 4,
    details: ({ top, trim, colour }) => (
      <g>
        <path d={`M-40 ${top - 60}H40V${top - 12}Q0 ${top + 10}-40 ${top - 12}z`} fill={colour} />
        <path
          d={`M-42 ${top - 14}Q0 ${top + 8} 42 ${top - 14}M0 ${top}C10 ${top + 60} 60 ${top + 74} 110 ${top + 84}`}
          fill="none"
          stroke={trim}
          stroke-width="10"
        />
        <g fill={trim}>
          <circle cx="6" cy={top + 24} r="10" />
          <circle cx="46" cy={top + 66} r="10" />
        </g>
        {[
          [-34, -120],
          [44, -20],
          [-44, 90],
          [36, 190],
        ].map(([x, y]) => (
          <g transform={`translate(${x} ${y})`} fill={lighter(colour, 0.28)}>
            {[0, 72, 144, 216, 288].map(turn => (
              <ellipse cy="-15" rx="10" ry="14" transform={`rotate(${turn})`} />
            ))}
          </g>
        ))}
        <path d="M88 110L96 300M-260 262H260" stroke={trim} stroke-width="10" />
      </g>
    ),
  },
  pyjamas: {
    sleeves: 'long',
    hem: 44,
    // The stripes leave out x 0, where the front edge and the buttons go. They start above the
    // neckline, so skin and collar have to be painted after them.
    details: ({ top, trim, colour, skin }) => (
      <g>
        {[-120, -80, -40, 40, 80, 120].map(x => (
          <path d={`M${x} ${top - 60}V90`} stroke={trim} stroke-opacity=".6" stroke-width="9" />
        ))}
        <Neckline top={top} fill={skin} depth={34} />
        <path d={`M0 ${top + 20}V90`} stroke={darker(colour, 0.16)} stroke-width="6" />
        <Buttons from={top + 70} to={10} colour={trim} />
        <Collar top={top} colour={lighter(colour, 0.4)} open={22} />
      </g>
    ),
  },
  /** Wound round and tucked in, from the armpits to the knees. */
  towel: {
    sleeves: 'none',
    hem: 176,
    flare: 18,
    // The lower edge of the skin and the upper edge of the border are the same curve, from 26 with
    // its control at 54; a change to one alone parts them. Odd rows of dots shift by 20, half the
    // distance between two dots.
    details: ({ top, trim, colour, skin }) => (
      <g>
        <path d={`M-260 ${top - 100}H260V${top + 26}Q0 ${top + 54}-260 ${top + 26}z`} fill={skin} />
        <path d={`M-260 ${top + 26}Q0 ${top + 54} 260 ${top + 26}v34Q0 ${top + 88}-260 ${top + 60}z`} fill={trim} />
        <path d="M-260 132Q0 158 260 132v30Q0 188-260 162z" fill={trim} />
        <path
          d={`M30 ${top + 46}C50 ${top + 150} 40-40 62 190`}
          fill="none"
          stroke={darker(colour, 0.16)}
          stroke-width="8"
        />
        <path d={`M14 ${top + 38}l44 0 14 56-40-14z`} fill={darker(trim, 0.1)} />
        <g fill={darker(colour, 0.09)}>
          {[130, 180, 230, 280, 330, 380].flatMap((y, row) =>
            [-96, -56, -16, 24, 64, 104].map(x => <circle cx={x + (row % 2) * 20} cy={top + y} r="5" />),
          )}
        </g>
      </g>
    ),
  },
  bathrobe: {
    sleeves: 'long',
    hem: 198,
    flare: 38,
    // The belt starts at 0.46 of the torso and its knot at 0.4: at 304 that is -139.84 and -121.6,
    // so with its height of 36 the belt lies behind the knot. Both being shares keeps them
    // together on other builds.
    details: ({ top, trim, colour, skin }) => (
      <g>
        <path d={`M-40 ${top - 60}L4 ${top + 92}L44 ${top - 60}z`} fill={skin} />
        <path
          d={`M44 ${top - 60}C36 ${top + 30} 20 ${top + 80}-2 ${top + 110}L-8 ${top + 170}C50 ${top + 120} 84 ${top + 40} 92 ${top - 40}zM-44 ${top - 60}C-36 ${top + 30}-16 ${top + 80} 6 ${top + 116}L-20 ${top + 150}C-60 ${top + 110}-88 ${top + 40}-92 ${top - 40}z`}
          fill={trim}
        />
        <path d="M-6-110C0 0 10 120 4 250" fill="none" stroke={darker(colour, 0.14)} stroke-width="8" />
        <Band y={top * 0.46} height={36} fill={darker(trim, 0.12)} />
        <path
          d={`M4 ${top * 0.4}l-38 108 30 8 20-70 26 62 28-10z`}
          fill={darker(trim, 0.06)}
          stroke={darker(trim, 0.2)}
          stroke-width="4"
        />
        <Band y={164} height={60} fill={trim} />
      </g>
    ),
  },
  /** Quilted down, and a scarf. */
  downJacket: {
    sleeves: 'long',
    hem: 62,
    flare: 26,
    details: ({ top, trim, colour }) => (
      <g>
        {[84, 148, 212, 276, 340].map(y => (
          <g>
            <path d={`M-260 ${top + y}q260 34 520 0v14q-260 34-520 0z`} fill={darker(colour, 0.2)} />
            <path
              d={`M-90 ${top + y - 28}q40 10 76 12M30 ${top + y - 16}q40-2 70-12`}
              fill="none"
              stroke={lighter(colour, 0.35)}
              stroke-width="9"
              stroke-linecap="round"
            />
          </g>
        ))}
        <path d={`M0 ${top}V80`} stroke={darker(colour, 0.34)} stroke-width="8" />
        <path d={`M-90 ${top - 60}H90V${top + 26}Q0 ${top + 62}-90 ${top + 26}z`} fill={trim} />
        <path d={`M18 ${top + 30}l50-8 14 128-56 10z`} fill={darker(trim, 0.08)} />
        <path
          d={`M-86 ${top - 8}q86 40 172 0M32 ${top + 124}l48-8`}
          fill="none"
          stroke={darker(trim, 0.2)}
          stroke-width="7"
        />
      </g>
    ),
  },
} satisfies Record<string, Garment>;

export type ClothesName = keyof typeof clothes;

/** Half the outline runs down the right side; the left one mirrors it. */
function outline({ shoulder, waist, hem, torso, limb }: Build, below: number, flare: number): string {
  const top = -torso;
  // The outline runs into the round top of the arm.
  const cap = top + armDrop - armRadius * limb + 2;
  // Both sides come from one set of numbers, with s as the sign of x. Each curve is two control
  // points and an end, and begins where the one before it ended. For the man `cap` is -320.68, a
  // little above his shoulders at -304, and the first control of `down` lies 60 lower.
  const side = (s: 1 | -1) => ({
    neck: `${44 * s} ${top - 44}`,
    slope: `${64 * s} ${top - 30} ${(shoulder - 16) * s} ${cap} ${(shoulder + 2) * s} ${cap}`,
    down: `${(shoulder + 24) * s} ${cap + 60} ${waist * s} ${top * 0.66} ${waist * s} ${top * 0.44}`,
    hip: `${waist * s} ${top * 0.25} ${(hem + flare * 0.3) * s} 0 ${(hem + flare) * s} ${below}`,
  });
  const [right, left] = [side(1), side(-1)];
  // Six numbers: first control, second control, end. They have to be separated by single spaces
  // for the indices below to hold.
  const back = (curve: string) => curve.split(' ');
  const [a, b, c] = [back(left.hip), back(left.down), back(left.slope)];
  // Clockwise from the left of the neck: across, down the right side, along the hem and up the
  // left side. To draw a cubic backwards its two control points swap places, and it ends where the
  // curve began, which is the end of the one above it: b[4] and b[5] close the hip. The hem's
  // control is 26 lower, so its middle sags by 13.
  return [
    `M${left.neck}L${right.neck}C${right.slope}C${right.down}C${right.hip}`,
    `Q0 ${below + 26} ${a[4]} ${a[5]}`,
    `C${a[2]} ${a[3]} ${a[0]} ${a[1]} ${b[4]} ${b[5]}`,
    `C${b[2]} ${b[3]} ${b[0]} ${b[1]} ${c[4]} ${c[5]}`,
    `C${c[2]} ${c[3]} ${c[0]} ${c[1]} ${left.neck}z`,
  ].join('');
}

/**
 * Paints from back to front: neck, shadow under the chin, the outline in the garment's colour,
 * then inside the clip its details and two soft shadows along the sides. Details may therefore be
 * drawn too large, as nothing of them shows outside the outline.
 */
export function torsoPart(
  build: Build,
  name: ClothesName,
  colours: { colour: string; trim: string; skin: string },
  isSeated = false,
): Part {
  // Widened to Garment, because not every entry has a flare and the exact types would not let it
  // be read.
  const garment: Garment = clothes[name];
  const { details } = garment;
  // Whoever sits gets the same short hem with each garment: the gown's 330 and 130 become 30 and
  // 0, and the clip cuts the details that hang lower.
  const [hem, flare] = isSeated ? [30, 0] : [garment.hem, garment.flare ?? 0];
  const { neck } = build;
  const top = -build.torso;
  const shape = outline(build, hem, flare);
  // The widest of shoulders, hem and waist, and 10 to spare. The man in a gown has 144, 232 and
  // 98, which gives 242; the round build in a jumper has 162, 152 and 188, which gives 198.
  const half = Math.max(build.shoulder + 40, build.hem + flare, build.waist) + 10;
  const { colour, skin } = colours;
  // The box starts 30 above the neck and ends 40 below the hem, enough for its sag of 13. For the
  // man in a gown it goes from -396 over a height of 766 to 370.
  return {
    box: [-half, top - neck - 30, 2 * half, hem + 40 + neck + 30 - top],
    drawing: (
      <g>
        <defs>
          <clipPath id="body">
            <path d={shape} />
          </clipPath>
        </defs>
        <path d={`M-36 ${top - neck - 24}H36V${top - 20}H-36z`} fill={skin} />
        <path d={`M-36 ${top - neck - 24}H36v44c-20 16-52 16-72 0z`} fill={darker(skin, 0.2)} />
        <path d={shape} fill={colour} />
        <g clip-path="url(#body)">
          {details({ top, build, ...colours })}
          <path
            d={`M${-half} ${top - 60}H${-half + 34}C${-build.waist + 30} ${top * 0.6} ${-build.waist + 16} -60 ${-build.hem - flare + 20} ${hem + 30}H${-half}z`}
            fill="#2a1020"
            opacity=".1"
          />
          <path
            d={`M${half} ${top - 60}H${half - 34}C${build.waist - 30} ${top * 0.6} ${build.waist - 16} -60 ${build.hem + flare - 20} ${hem + 30}H${half}z`}
            fill="#2a1020"
            opacity=".1"
          />
        </g>
      </g>
    ),
  };
}
