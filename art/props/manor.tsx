/** Old and rich houses: splendid by day, and at night rather too quiet. */
import { darker, lighter } from '../palette.ts';
import { Block, Front, Handle, Legs } from './shapes.tsx';

/**
 * The fixed gilt shared across these drawings: as the default `colour` of the candelabra and the
 * gold bars it gives way to whatever is passed to `draw`, but where a drawing names `gold` itself,
 * as on the throne's frame or the clock's rim, it stays put when the object is recoloured.
 */
const gold = '#f2bd4e';

/**
 * Each `draw` paints from its argument and never reads the `colour` beside it, so a caller has to
 * pass one. Shapes are placed with plain numbers inside a box of `width` by `height`, with y
 * growing downwards; changing the box alone rescales nothing. What comes later in the markup
 * covers what came before.
 */
export const manorThings = {
  'grandfather-clock': {
    width: 120,
    height: 360,
    colour: '#8a5538',
    // The parts overlap so that no gap opens between them: the head ends at 148 and the trunk
    // starts at 146, the trunk ends at 310 and the base starts at 306. The pendulum rod stops at
    // 252, inside the bob, which spans 245 to 279 and so hides its end.
    draw: (colour: string) => (
      <g>
        <path d="M10 60Q10 0 60 0t50 60z" fill={lighter(colour, 0.15)} />
        <Block x={4} y={52} width={112} height={96} colour={colour} radius={8} />
        <circle cx="60" cy="98" r="38" fill={gold} />
        <circle cx="60" cy="98" r="31" fill="#fff6e2" />
        <path d="M60 98V76M60 98l13 9" stroke="#4a3428" stroke-width="6" stroke-linecap="round" />
        <Block x={18} y={146} width={84} height={164} colour={colour} radius={4} />
        <rect x="30" y="160" width="60" height="136" rx="5" fill={darker(colour, 0.5)} />
        <path d="M60 160v92" stroke={gold} stroke-width="5" />
        <circle cx="60" cy="262" r="17" fill={gold} />
        <circle cx="55" cy="257" r="5" fill="#fff3c8" />
        <Block x={2} y={306} width={116} height={52} colour={colour} radius={7} />
      </g>
    ),
  },
  fireplace: {
    width: 300,
    height: 260,
    colour: '#d9cfc2',
    // Two nested arches make the opening: the outer runs from x 66 to 234, the inner from 78 to
    // 222, which leaves a rim of 12 at each side. The logs follow the flames so that they lie
    // across their feet, crossing at x 150. The mantel comes last, covering the top 10 units of
    // the body and jutting out 16 at both ends.
    draw: (colour: string) => (
      <g>
        <Block x={16} y={24} width={268} height={234} colour={colour} radius={6} />
        <path d="M66 258V120q0-50 84-50t84 50v138z" fill="#5a3a34" />
        <path d="M78 258V124q0-42 72-42t72 42v134z" fill="#3c2630" />
        <path
          d="M150 138c44 46 52 64 52 84a52 38 0 0 1-104 0c0-20 8-38 20-50 4 14 10 20 16 20-2-20 4-38 16-54z"
          fill="#ff8a3a"
        />
        <path
          d="M152 180c24 26 28 38 28 48a28 22 0 0 1-58 0c0-14 8-22 14-28 2 8 6 10 8 10 0-10 2-20 8-30z"
          fill="#ffd65a"
        />
        <path d="M92 250l116-14M92 236l116 14" stroke="#8a5538" stroke-width="14" stroke-linecap="round" />
        <Block x={0} y={0} width={300} height={34} colour={lighter(colour, 0.3)} radius={8} />
      </g>
    ),
  },
  candelabra: {
    width: 130,
    height: 190,
    colour: gold,
    // The arms are a single curve whose second half mirrors the first, ending at x 17 and 113 on
    // height 82. The candles use the same x values, and the outer two are shifted down by 12,
    // which puts their saucers at 76 to 85, over the ends of the arms. The middle one is not
    // shifted, and its saucer at 64 to 73 covers the top of the stem at 70. Move an arm and its
    // candle together.
    draw: (colour: string) => (
      <g>
        <path
          d="M65 70v104M17 82q0 40 48 40t48-40"
          fill="none"
          stroke={darker(colour, 0.14)}
          stroke-width="9"
          stroke-linecap="round"
        />
        <path d="M36 186q0-16 29-18 29 2 29 18z" fill={colour} />
        {[17, 65, 113].map((x, i) => (
          <g transform={`translate(${x} ${i === 1 ? 0 : 12})`}>
            <path d="M0 0q12 16 0 26-12-10 0-26z" fill="#ff9d2e" />
            <path d="M0 10q6 8 0 14-6-6 0-14z" fill="#fff2a8" />
            <rect x="-8" y="26" width="16" height="40" rx="3" fill="#fff6e2" />
            <rect x="-14" y="64" width="28" height="9" rx="4.5" fill={colour} />
          </g>
        ))}
      </g>
    ),
  },
  column: {
    width: 100,
    height: 480,
    colour: '#f0e6d6',
    // The lit face of the shaft is narrower than the shaded one beneath it, leaving a strip of 4
    // on the left and about 20 on the right, so the light seems to come from the left. The flutes
    // stop at 430, where the foot begins, while the shaft itself runs on to 436 behind it. The
    // gold band hides the shaft's top edge at 44.
    draw: (colour: string) => (
      <g>
        <path d="M18 44h64l-4 392H22z" fill={darker(colour, 0.12)} />
        <path d="M22 44h40l-3 392H26z" fill={colour} />
        <path d="M36 50v380M50 50v380M64 50v380" stroke={darker(colour, 0.14)} stroke-width="4" />
        <Block x={2} y={0} width={96} height={26} colour={colour} radius={5} />
        <Block x={12} y={24} width={76} height={24} colour={gold} radius={8} />
        <Block x={10} y={430} width={80} height={22} colour={colour} radius={8} />
        <Block x={0} y={450} width={100} height={30} colour={colour} radius={5} />
      </g>
    ),
  },
  throne: {
    width: 190,
    height: 300,
    colour: '#b83a52',
    // Built from back to front: the backrest, its upholstery and studs, then the legs, the seat
    // and the arms. The seat reaches down to 244 and so covers the tops of the legs at 240, and
    // the arms in turn overlap the ends of the seat. Only the upholstery, studs and seat follow
    // `colour`; the frame is gold whatever is passed.
    draw: (colour: string) => (
      <g>
        <path d="M30 200V60Q30 4 95 0q65 4 65 60v140z" fill={darker(gold, 0.2)} />
        <path d="M30 194V58Q30 4 95 0q65 4 65 58v136z" fill={gold} />
        <path d="M46 190V66q0-44 49-48 49 4 49 48v124z" fill={colour} />
        {[
          [70, 70],
          [120, 70],
          [95, 110],
          [70, 150],
          [120, 150],
        ].map(([x, y]) => (
          <circle cx={x} cy={y} r="6" fill={lighter(colour, 0.35)} />
        ))}
        <Legs at={[26, 164]} y={240} height={58} colour={gold} width={20} />
        <Block x={14} y={190} width={162} height={54} colour={colour} radius={14} />
        <Block x={0} y={150} width={28} height={96} colour={gold} radius={12} />
        <Block x={162} y={150} width={28} height={96} colour={gold} radius={12} />
        <circle cx="95" cy="6" r="11" fill="#ee5f5b" />
      </g>
    ),
  },
  'folding-screen': {
    width: 290,
    height: 330,
    colour: '#c75a4a',
    // The panels are 98 wide but only 96 apart, so neighbours overlap by 2 and the third ends at
    // 192 + 98 = 290, the full width. The index also varies the painting: the branch starts 6
    // further right and the blossoms sit 6 higher on each next panel, so the first blossom goes
    // from 118 to 112 to 106. The `!` speaks only to the type checker, as the pairs are inferred
    // as arrays of numbers.
    draw: (colour: string) => (
      <g>
        {[0, 1, 2].map(i => (
          <g transform={`translate(${i * 96} ${i === 1 ? 8 : 0})`}>
            <Block x={0} y={0} width={98} height={318} colour={colour} radius={6} />
            <rect x="11" y="12" width="76" height="288" rx="4" fill="#fbe9c8" />
            <path
              d={`M${20 + i * 6} 290q30-90 12-170 30 20 40 60M50 180q16-20 30-20`}
              fill="none"
              stroke="#8a6a4a"
              stroke-width="7"
              stroke-linecap="round"
            />
            {[
              [40, 118],
              [66, 156],
              [74, 186],
              [32, 214],
            ].map(([x, y]) => (
              <circle cx={x} cy={y! - i * 6} r="10" fill="#f08fa4" />
            ))}
          </g>
        ))}
      </g>
    ),
  },
  'treasure-cabinet': {
    width: 230,
    height: 330,
    colour: '#8a4f36',
    // One path cuts four niches, and the shelves are simply what is left between them: 100 to 114
    // on the left, 138 to 152 on the right. The ornaments have their bottom edges on the niche
    // floors at 100, 138 and 208, so a moved shelf needs its ornament moved too. The handles sit
    // 10 in from the inner edges of the doors.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={230} height={326} colour={colour} radius={8} />
        <path d="M14 16h94v84H14zM122 16h94v122h-94zM14 114h94v94H14zM122 152h94v56h-94z" fill="#f3dcb0" />
        <path d="M44 60q16-6 32 0l-3 12c16 8 14 22 4 28H43c-10-6-12-20 4-28z" fill="#5f9fd0" />
        <path d="M150 138c-16-30 0-50 6-58h26c6 8 22 28 6 58z" fill="#e0655a" />
        <path d="M34 208q0-34 27-34t27 34z" fill="#6fbf9a" />
        <path d="M144 208q6-30 25-30t25 30z" fill={gold} />
        <Front x={14} y={222} width={96} height={88} colour={colour} />
        <Front x={120} y={222} width={96} height={88} colour={colour} />
        <Handle x={100} y={264} long />
        <Handle x={130} y={264} long />
      </g>
    ),
  },
  'gold-bars': {
    width: 170,
    height: 100,
    colour: gold,
    // Row 0 is the bottom one, with three bars, then two, then one. A row is shifted by 28, half
    // the bar spacing of 56, so that a bar rests over the joint below. The last bar of row 0
    // starts at 112, 66 and, being 58 by 34, ends exactly at 170, 100. Rows rise by 32, less than
    // the height of a bar, and the later, upper ones overlap the lower.
    draw: (colour: string) => (
      <g>
        {[0, 1, 2].flatMap(row =>
          Array.from({ length: 3 - row }, (_, i) => (
            <g transform={`translate(${row * 28 + i * 56} ${66 - row * 32})`}>
              <path d="M8 2h42l8 32H0z" fill={darker(colour, 0.25)} />
              <path d="M8 0h42l3 12H5z" fill={lighter(colour, 0.55)} />
              <path d="M5 12h48l5 18H0z" fill={colour} />
            </g>
          )),
        )}
      </g>
    ),
  },
  'rocking-chair': {
    width: 180,
    height: 260,
    colour: '#a86b43',
    // The slats move right by 6 for every 40 they go down, which keeps pace with the left post,
    // leaning 22 over 150. The rocker's control point lies 56 below its ends, but such a curve
    // sinks only half as far, to 254; half the stroke brings it to about the bottom of the box.
    // The cushion keeps its red.
    draw: (colour: string) => (
      <g>
        <path d="M34 20l22 150M128 20l-6 150" stroke={darker(colour, 0.2)} stroke-width="12" stroke-linecap="round" />
        {[40, 80, 120].map((y, i) => (
          <path
            d={`M${40 + i * 6} ${y}q42-12 84 0`}
            fill="none"
            stroke={colour}
            stroke-width="15"
            stroke-linecap="round"
          />
        ))}
        <path
          d="M56 168l-12 70M130 168l16 70M24 136h40M122 136h38"
          stroke={darker(colour, 0.2)}
          stroke-width="11"
          stroke-linecap="round"
        />
        <Block x={34} y={160} width={118} height={24} colour="#c75a6a" radius={11} />
        <path d="M4 226q84 56 172 0" fill="none" stroke={colour} stroke-width="13" stroke-linecap="round" />
      </g>
    ),
  },
  'rocking-horse': {
    width: 200,
    height: 190,
    colour: '#f4dcb4',
    // Legs and tail come before the body so that it hides where they join: the legs start at 116,
    // and the belly reaches 120. The saddle must follow the body or it would vanish beneath it.
    // `colour` reaches only the body and legs.
    draw: (colour: string) => (
      <g>
        <path d="M70 116l-20 50M134 116l22 50" stroke={darker(colour, 0.16)} stroke-width="16" stroke-linecap="round" />
        <path d="M30 94q-26 6-24 40 20 0 36-24z" fill="#a8623f" />
        <path d="M30 84q44-16 84 0 12-56 44-72l10 14q22 18 20 36-16 8-30 0 0 40-22 58H46Q26 110 30 84z" fill={colour} />
        <path d="M118 70q4-40 36-60-10-10-26 0-24 20-28 62z" fill="#a8623f" />
        <circle cx="162" cy="38" r="5" fill="#4b2422" />
        <path d="M56 80q26-8 50 0v26q-25 8-50 0z" fill="#ee5f5b" />
        <path d="M4 158q96 46 192 0" fill="none" stroke="#5f9fd0" stroke-width="14" stroke-linecap="round" />
      </g>
    ),
  },
  'cracked-mirror': {
    width: 130,
    height: 190,
    colour: '#9c7a4a',
    // The side branches of the crack start exactly at corners of the long one, at 66,76, at 60,106
    // and at 98,96, so a moved corner must take its branch along. The dark ellipse lies 4 lower
    // than the frame and shows as a rim under it.
    draw: (colour: string) => (
      <g>
        <ellipse cx="65" cy="97" rx="64" ry="92" fill={darker(colour, 0.3)} />
        <ellipse cx="65" cy="93" rx="64" ry="92" fill={colour} />
        <ellipse cx="65" cy="93" rx="50" ry="78" fill="#bcd9e0" />
        <path d="M36 40q14-18 30-20L30 120q-8-40 6-80z" fill="#fff" opacity=".45" />
        <path
          d="M78 20L66 76l32 20-38 10 10 62M66 76L22 66M60 106L28 134M98 96l16-22"
          fill="none"
          stroke="#5f7f8c"
          stroke-width="4"
          stroke-linejoin="round"
        />
      </g>
    ),
  },
  'boarded-window': {
    width: 210,
    height: 250,
    colour: '#a9794f',
    // A board is tilted about its own centre, x 105 and its `y`, so the angle never shifts it from
    // its place; a positive turn lowers the right end. The nails are in the same group and turn
    // with the wood. At 218 long, an untilted board would overhang the window by 4 on both sides.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={210} height={240} colour="#6f5a52" radius={6} />
        <rect x="16" y="16" width="178" height="204" fill="#2a2f55" />
        <circle cx="146" cy="70" r="22" fill="#f3e9b8" />
        <path d="M105 16v204M16 118h178" stroke="#6f5a52" stroke-width="10" />
        {[
          [50, -9],
          [118, 7],
          [186, -5],
        ].map(([y, turn]) => (
          <g transform={`rotate(${turn} 105 ${y})`}>
            <Block x={-4} y={y! - 17} width={218} height={34} colour={colour} radius={3} />
            <circle cx="14" cy={y} r="4" fill={darker(colour, 0.5)} />
            <circle cx="196" cy={y} r="4" fill={darker(colour, 0.5)} />
          </g>
        ))}
      </g>
    ),
  },
  'stone-lion': {
    width: 150,
    height: 230,
    colour: '#b9bcc4',
    // The mane is a ring of circles centred on the edge of the face, at distance 42 from 75,58.
    // The sine is subtracted because y grows downwards, so that positive angles go up: turn 0
    // gives 117,58 and turn 180 gives 33,58. Steps of 35 or 40 degrees close the full circle. The
    // face is painted afterwards and hides the inner part of the curls.
    draw: (colour: string) => (
      <g>
        <path d="M40 170q-14-60 20-92h40q30 40 20 92z" fill={colour} />
        <path d="M46 170v-46M104 170v-46" stroke={lighter(colour, 0.2)} stroke-width="24" stroke-linecap="round" />
        {[-70, -35, 0, 35, 70, 105, 140, 180, 220, 255].map(turn => (
          <circle
            cx={75 + Math.cos((turn * Math.PI) / 180) * 42}
            cy={58 - Math.sin((turn * Math.PI) / 180) * 42}
            r="17"
            fill={darker(colour, 0.15)}
          />
        ))}
        <circle cx="75" cy="58" r="42" fill={lighter(colour, 0.15)} />
        <circle cx="59" cy="52" r="8" fill="#4a4d5c" />
        <circle cx="91" cy="52" r="8" fill="#4a4d5c" />
        <path
          d="M64 68h22l-11 10zM54 82q21 20 42 0"
          fill="#7a7d8c"
          stroke="#4a4d5c"
          stroke-width="4"
          stroke-linecap="round"
          stroke-linejoin="round"
        />
        <Block x={6} y={168} width={138} height={60} colour={darker(colour, 0.08)} radius={7} />
      </g>
    ),
  },
};
