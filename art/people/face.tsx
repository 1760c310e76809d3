/** Eyes, brows, mouths and what else a feeling puts on a face, in the space of the avatars' heads. */
import type { Child, Element } from '#engine/jsx-runtime';
import { avatarLayer } from './avatar.tsx';

/**
 * Pupils, lids and drawn strokes share this colour, so a lid that touches a pupil runs into it
 * without a seam.
 */
const dark = '#4b2422';
/**
 * Eyeballs and teeth both use it; the small glints in the eyes are a purer white, so that they
 * still stand out here.
 */
const white = '#fffaf0';
const inside = '#6b1a20';
const tongue = '#e8695f';

/**
 * Handed to the entries of `eyes` and `brows`: the eyes read just `lashes`, the brows just `hair`.
 * Mouths and signs take no style, so they look the same on everybody.
 */
export interface FaceStyle {
  /**
   * Drawn eyes such as `squeezed`, `dizzy` or `money` ignore it, and `wink` gives lashes to its
   * open eye alone.
   */
  lashes: boolean;
  /** Of brows. */
  hair: string;
}

/** The eye on the left of the picture twice, the second one mirrored; the pupils look the same way in both. */
const Pair = ({ draw }: { draw: (mirrored: boolean) => Child }) => (
  <>
    <g>{draw(false)}</g>
    <g transform="translate(768 0) scale(-1 1)">{draw(true)}</g>
  </>
);

/**
 * Outlines for the eye on the left of the picture; `Pair` turns x into 768 - x for the other, so
 * the two eyes mirror each other about x = 384.
 */
interface EyeShape {
  /**
   * Serves twice, as the filled eyeball and as the clip that keeps the pupil inside it, so it has
   * to be a closed path.
   */
  white: string;
  /**
   * Painted after the pupil. Its lower edge decides how much of the pupil's top is hidden.
   */
  lid: string;
}

const open: EyeShape = {
  white: 'M262 396c14-20 40-24 60-14 20 10 24 28 22 42-4 22-24 28-44 24-26-4-36-26-38-52z',
  lid: 'M258 404c2-28 26-38 48-36 30 2 44 24 42 54-8-26-26-36-48-36-18 0-32 8-42 18z',
};
/**
 * Reaches from about y 362 to 458, while the usual pupil covers 385 to 435: white shows all round
 * it, which makes the stare.
 */
const wide: EyeShape = {
  white: 'M258 406c4-34 28-48 52-44 26 4 40 28 38 56-2 28-22 42-46 40-26-2-44-22-44-52z',
  lid: 'M254 404c2-38 30-54 58-50 28 4 42 30 40 62-8-32-24-44-46-46-22-2-40 12-52 34z',
};
/**
 * The lid falls from y 394 at the outer end to 410 near the nose, and the flat top of the white
 * follows that slope.
 */
const narrow: EyeShape = {
  white: 'M262 404l82 10c0 20-20 30-44 28-24-2-36-16-38-38z',
  lid: 'M256 394l92 16c0 6-1 10-4 14l-84-12c-4-4-6-10-4-18z',
};
/**
 * Lashes at the outer corner, to the left of x 262. They lie outside the eyeball, so they must be
 * painted outside its clip.
 */
const flick = 'M262 396c-12-2-20-8-24-18 8 2 14 2 20 0-4-6-6-12-4-18 8 8 18 12 30 12z';

/**
 * Called as a plain function, not as a tag, so that an entry can pass just the options it changes.
 * `look` counts steps of 15 units to the right of the picture, `down` steps of 10 downwards, and
 * the glint's size follows `radius`.
 */
function Eyes(style: FaceStyle, shape: EyeShape, { look = 0, down = 0, radius = 25 } = {}): Element {
  return (
    <Pair
      draw={mirrored => {
        // The mirrored half flips x again, so the sign is turned beforehand to make both eyes look
        // the same way. With `look` 1 the pupils are drawn at 321 and 291; the second lands at 768
        // - 291 = 477, which is 15 to the right of its middle at 462. The glint's 9 units change
        // sign for the same reason.
        const x = 306 + (mirrored ? -look : look) * 15;
        return (
          <g>
            <defs>
              <clipPath id="white">
                <path d={shape.white} />
              </clipPath>
            </defs>
            <path d={shape.white} fill={white} />
            <g clip-path="url(#white)">
              <circle cx={x} cy={410 + down * 10} r={radius} fill={dark} />
              <circle cx={x + (mirrored ? 9 : -9)} cy={400 + down * 10} r={radius * 0.3} fill="#fff" />
            </g>
            <path d={shape.lid} fill={dark} />
            {style.lashes && <path d={flick} fill={dark} />}
          </g>
        );
      }}
    />
  );
}

/**
 * Spread into paths as attributes. A path that wants another width must set `stroke-width` after
 * the spread, since the later attribute wins.
 */
const line = { fill: 'none', stroke: dark, 'stroke-width': 11, 'stroke-linecap': 'round', 'stroke-linejoin': 'round' };

/**
 * The keys are the tails of the picture names that expression.ts builds, such as `eyes-open`, so
 * renaming one means changing the faces too. `satisfies` checks each entry yet keeps the exact
 * keys.
 */
export const eyes = {
  open: style => Eyes(style, open),
  aside: style => Eyes(style, open, { look: 1 }),
  // Puts the pupil's middle at y 426 and its lower edge at 451, just past the white, where the
  // clip cuts it off.
  down: style => Eyes(style, open, { down: 1.6 }),
  wide: style => Eyes(style, wide),
  // Same white as `wide`, but a pupil of 12 instead of 25, with a glint of 3.6.
  tiny: style => Eyes(style, wide, { radius: 12 }),
  // The white begins lower here, so the pupil goes down by 4 to sit in the slit.
  narrow: style => Eyes(style, narrow, { down: 0.4 }),
  // Also the picture of every blink: `showFace` asks for it by name for 0.12 seconds and then
  // brings back the former eyes.
  closed: style => (
    <Pair
      draw={() => (
        <g>
          <path d="M264 404c18 20 56 24 78 4" {...line} />
          {style.lashes && <path d="M268 410l-14 8M284 420l-8 13" {...line} stroke-width="7" />}
        </g>
      )}
    />
  ),
  // An arch, where `closed` sags: the bend of the line alone tells joy from sleep.
  smiling: style => (
    <Pair
      draw={() => (
        <g>
          <path d="M264 418c12-34 64-36 78 0" {...line} />
          {style.lashes && <path d="M266 410l-15-5" {...line} stroke-width="7" />}
        </g>
      )}
    />
  ),
  // The tip of the angle lies at x 336, towards the nose, so the pair reads as > <.
  squeezed: () => <Pair draw={() => <path d="M268 388l68 22-68 22" {...line} />} />,
  crossed: () => <Pair draw={() => <path d="M274 382l56 56M330 382l-56 56" {...line} stroke-width="13" />} />,
  dizzy: () => (
    <Pair
      draw={() => (
        <path
          d="M303 410c6-8 16 0 12 10-6 14-32 10-34-10 0-26 38-34 52-8 10 30-14 52-40 46"
          {...line}
          stroke-width="8"
        />
      )}
    />
  ),
  /** Nobody is at home. */
  blank: () => (
    <Pair
      draw={() => (
        <g>
          <circle cx="306" cy="406" r="40" fill={white} stroke={dark} stroke-width="9" />
          <circle cx="306" cy="406" r="6" fill={dark} />
        </g>
      )}
    />
  ),
  /** Dark hollows with a cold spark. */
  hollow: () => (
    <Pair
      draw={() => (
        <g>
          <circle cx="306" cy="410" r="56" fill="#3a2238" opacity=".28" />
          <circle cx="306" cy="408" r="42" fill="#2b1a2c" />
          <circle cx="306" cy="410" r="9" fill="#f4f7ff" />
        </g>
      )}
    />
  ),
  /** Wet and round, with a wish in them. */
  pleading: style => (
    <Pair
      draw={mirrored => (
        <g>
          <circle cx="306" cy="412" r="44" fill={dark} />
          <path d="M270 430a44 44 0 0 0 72 0c-20-14-52-14-72 0z" fill="#7fcdf2" />
          <circle cx={mirrored ? 320 : 292} cy="396" r="15" fill="#fff" />
          <circle cx={mirrored ? 294 : 318} cy="420" r="8" fill="#fff" />
          {style.lashes && <path d={flick} fill={dark} />}
        </g>
      )}
    />
  ),
  /** Sees nothing but coins. */
  money: () => (
    <Pair
      draw={mirrored => (
        <g>
          <circle cx="306" cy="408" r="43" fill="#d9962a" />
          <circle cx="306" cy="405" r="41" fill="#ffd04d" />
          <path
            d="M290 382l16 20 16-20M306 402v28M291 406h30M291 419h30"
            fill="none"
            stroke="#a8641a"
            stroke-width="8"
            stroke-linecap="round"
            transform={mirrored ? 'translate(612 0) scale(-1 1)' : undefined}
          />
        </g>
      )}
    />
  ),
  // `Eyes` can only draw both eyes, so the clip starts at the middle line, x 384, and lets just
  // the right one through beside the closed arch.
  wink: style => (
    <g>
      <path d="M264 414c14-26 62-28 78 2" {...line} />
      <defs>
        <clipPath id="half">
          <rect x="384" y="300" width="300" height="200" />
        </clipPath>
      </defs>
      <g clip-path="url(#half)">{Eyes(style, open)}</g>
    </g>
  ),
} satisfies Record<string, (style: FaceStyle) => Element>;

/**
 * Borrowed from the avatar, one feature at a time, with the hair colour passed on. The keys are
 * this module's own and may differ from the avatar's: `up` asks for 'happy', `calm` for 'neutral'.
 */
export const brows = {
  calm: ({ hair }) => avatarLayer({ eyebrows: 'neutral' }, { hair }),
  up: ({ hair }) => avatarLayer({ eyebrows: 'happy' }, { hair }),
  angry: ({ hair }) => avatarLayer({ eyebrows: 'angry' }, { hair }),
  sad: ({ hair }) => avatarLayer({ eyebrows: 'sad' }, { hair }),
  raised: ({ hair }) => avatarLayer({ eyebrows: 'raised' }, { hair }),
} satisfies Record<string, (style: FaceStyle) => Element>;

const lips = { fill: 'none', stroke: '#8a3b36', 'stroke-width': 9, 'stroke-linecap': 'round' };

/**
 * Keys end up in names like `mouth-smile`. `talk` and `small` must stay, because `showFace` falls
 * back on them for speech when a face names no shapes of its own.
 */
export const mouths = {
  smile: () => <path d="M346 506c20 24 56 24 76 0" {...lips} />,
  flat: () => <path d="M356 514h56" {...lips} />,
  sad: () => <path d="M350 526c18-20 50-20 68 0" {...lips} />,
  wavy: () => <path d="M340 518c10-14 20-14 30 0s20 14 30 0 18-14 28 0" {...lips} />,
  // The right end lies 14 units higher than the left one.
  smirk: () => <path d="M350 514c24 10 50 6 68-14" {...lips} />,
  /** Too wide, and it stays. */
  grin: () => (
    <g>
      <path d="M306 492q78 84 156 0-78 34-156 0z" fill={white} />
      <path d="M306 492q78 84 156 0M306 492q78 34 156 0" {...lips} stroke-width="8" stroke-linejoin="round" />
      <path d="M346 506v24M384 512v32M422 506v24" {...lips} stroke-width="4" />
      <path d="M298 500q0-12 12-14M470 500q0-12-12-14" {...lips} stroke-width="7" />
    </g>
  ),
  /** For blood. */
  fangs: () => (
    <g>
      <path d="M316 490q68 26 136 0-8 58-68 58t-68-58z" fill={inside} />
      <path d="M330 495l34 7-13 46zM438 495l-34 7 13 46z" fill={white} />
    </g>
  ),
  // This and the next two come from the avatar, under other names: `teeth` is its 'angry' mouth,
  // `round` its 'agape'.
  laugh: () => avatarLayer({ mouth: 'laugh' }),
  teeth: () => avatarLayer({ mouth: 'angry' }),
  round: () => avatarLayer({ mouth: 'agape' }),
  // While someone talks, the lips go round from the resting mouth to this one to `small` and back,
  // unless the face has its own speech. The shapes sit around the same middle, x 384, so that the
  // mouth doesn't jump sideways.
  talk: () => (
    <g>
      <path d="M352 500c20 6 44 6 64 0 4 22-12 36-32 36s-36-14-32-36z" fill={inside} />
      <path d="M362 526c12-8 32-8 44 0-12 14-32 14-44 0z" fill={tongue} />
    </g>
  ),
  /** The tongue hangs out. */
  tongue: () => (
    <g>
      <path d="M346 500c24 10 52 10 76 0-2 22-16 34-38 34s-36-12-38-34z" fill={inside} />
      <path d="M386 514c18-4 34 2 34 10 2 26-4 46-18 46s-20-24-16-56z" fill={tongue} />
    </g>
  ),
  /** Teeth that will not keep still. */
  chatter: () => (
    <g>
      <path d="M338 500q46-16 92 0 8 20 0 38-46 14-92 0-8-18 0-38z" fill={white} stroke="#8a3b36" stroke-width="8" />
      <path
        d="M338 520l13-7 13 12 13-12 13 12 13-12 13 12 14-6M360 498v40M384 496v46M408 498v40"
        fill="none"
        stroke="#c9a7a0"
        stroke-width="6"
        stroke-linejoin="round"
      />
    </g>
  ),
  /** Full on one side. */
  munch: () => (
    <g>
      <path d="M352 516c14-10 30 8 44-4s22-2 24 4" {...lips} />
      <path d="M436 496c18 6 22 26 8 40" {...lips} />
    </g>
  ),
  small: () => <ellipse cx="384" cy="512" rx="15" ry="11" fill={inside} />,
  // Painted from back to front: the dark opening, the upper teeth, then the tongue at the bottom.
  shout: () => (
    <g>
      <path d="M384 484c34 0 54 26 50 56-3 16-97 16-100 0-4-30 16-56 50-56z" fill={inside} />
      <path d="M350 498c20-12 48-12 68 0l4 8h-76z" fill={white} />
      <path d="M348 546c14-18 58-18 72 0-20 8-52 8-72 0z" fill={tongue} />
    </g>
  ),
} satisfies Record<string, () => Element>;

/**
 * The drop is drawn around its own origin, from -26 at the tip to 33 at the bottom. Scaling comes
 * after the move, so `size` changes it in place and `x`, `y` stay its middle.
 */
const Tear = ({ x, y, size = 1 }: { x: number; y: number; size?: number }) => (
  <g transform={`translate(${x} ${y}) scale(${size})`}>
    <path d="M0-26c12 18 19 28 19 40a19 19 0 0 1-38 0c0-12 7-22 19-40z" fill="#62c3f5" />
    <path d="M-9 12c0 8 4 12 9 13" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" />
  </g>
);

/**
 * The blue stays still and `shift` moves just the white glints. Shifted by 26, the first goes from
 * 450 to 476, into the gap before the second, and the water seems to run.
 */
const Stream = ({ shift }: { shift: number }) => (
  <Pair
    draw={() => (
      <g>
        <path d="M286 436h30c6 50-2 90-6 128-8 12-22 12-30 0-2-40 2-80 6-128z" fill="#8fd7fb" />
        <path
          d={`M300 ${450 + shift}v24M296 ${506 + shift}v22`}
          stroke="#fff"
          stroke-width="7"
          stroke-linecap="round"
        />
      </g>
    )}
  />
);

const star = 'M0-30l9 20 22 2-17 14 6 22L0 17l-20 11 6-22-17-14 22-2z';
const Stars = ({ turn }: { turn: number }) => (
  <g>
    {[0, 1, 2, 3].map(i => {
      // Four stars stand 90 degrees apart, so a quarter turn looks like none. The turns 0, 22, 45
      // and 67 therefore lead back to 0 without a jump.
      const angle = ((i * 90 + turn) * Math.PI) / 180;
      // y grows downwards, so a positive sine is the front of the ring. At turn 0 the second star
      // stands at y 112 with scale 1.3, the fourth at y 28 with 0.7.
      const near = 1 + Math.sin(angle) * 0.3;
      return (
        <path
          d={star}
          fill="#ffc93c"
          transform={`translate(${384 + Math.cos(angle) * 190} ${70 + Math.sin(angle) * 42}) scale(${near})`}
        />
      );
    })}
  </g>
);

const z = 'M-20-22h40l-38 44h40';
/**
 * `count` 1, 2, 3 adds a letter per picture, each 56 further right, 70 higher and larger by 0.35.
 * The broad white stroke goes first and leaves a rim around the blue one.
 */
const Snore = ({ count }: { count: number }) => (
  <g fill="none" stroke-linecap="round" stroke-linejoin="round">
    {[0, 1, 2].slice(0, count).map(i => (
      <g transform={`translate(${590 + i * 56} ${210 - i * 70}) scale(${0.9 + i * 0.35})`}>
        <path d={z} stroke="#fff" stroke-width="26" />
        <path d={z} stroke="#4f6cc4" stroke-width="13" />
      </g>
    ))}
  </g>
);

/**
 * Drawn around its origin and scaled there, so the two sizes throb on the spot, strokes included.
 */
const Cross = ({ size }: { size: number }) => (
  <g
    transform={`translate(540 190) scale(${size})`}
    fill="none"
    stroke="#e2363b"
    stroke-width="12"
    stroke-linecap="round"
  >
    <path d="M-12-40c0 18-10 28-28 28M12-40c0 18 10 28 28 28M-12 40c0-18-10-28-28-28M12 40c0-18 10-28 28-28" />
  </g>
);

const heart = 'M0 26C-40 0-34-30-14-30-4-30 0-20 0-16 0-20 4-30 14-30 34-30 40 0 0 26z';
/**
 * The hearts climb at different rates: a `rise` of 28 lifts them by 28, 19.6 and 33.6. The
 * pictures go 0, 14, 28, 14, so they sink back as gently as they rose.
 */
const Hearts = ({ rise }: { rise: number }) => (
  <g fill="#f0607a">
    <path d={heart} transform={`translate(240 ${70 - rise}) scale(1.1) rotate(-14)`} />
    <path d={heart} transform={`translate(560 ${90 - rise * 0.7}) scale(.8) rotate(12)`} />
    <path d={heart} transform={`translate(470 ${10 - rise * 1.2}) scale(1.3) rotate(8)`} />
  </g>
);

/**
 * The same path twice, white at 40 and then the colour at 22, which leaves a rim of 9 on either
 * side. Swapping the two would bury the colour.
 */
const Mark = ({ text, colour, size }: { text: string; colour: string; size: number }) => (
  <g
    transform={`translate(590 90) rotate(12) scale(${size})`}
    fill="none"
    stroke-linecap="round"
    stroke-linejoin="round"
  >
    {['#ffffff', colour].map((stroke, i) => (
      <path d={text} stroke={stroke} stroke-width={i ? 22 : 40} />
    ))}
  </g>
);
/**
 * The closing stroke is one unit long; its round caps swell it into the dot. With nothing but butt
 * ends it would be a sliver.
 */
const question = 'M-28-44c0-44 60-44 58-4C30-16 0-16 0 16M0 54v1';
const exclamation = 'M0-76V12M0 54v1';

const note = 'M-14 30V-34L24-44V18';
/**
 * The two notes move against each other: from `rise` 0 to 16 the left one goes up from 110 to 94,
 * the right one down from 60 to 76.
 */
const Notes = ({ rise }: { rise: number }) => (
  <g stroke="#8d6be0" fill="#8d6be0" stroke-width="9" stroke-linejoin="round">
    {[
      [180, 110],
      [600, 60],
    ].map(([x, y], i) => (
      <g transform={`translate(${x} ${y! + (i ? rise : -rise)})`}>
        <path d={note} fill="none" />
        <ellipse cx="-24" cy="30" rx="13" ry="9" />
        <ellipse cx="14" cy="18" rx="13" ry="9" />
      </g>
    ))}
  </g>
);

/**
 * Each bolt is drawn 400 above the origin with its tip inwards, then turned around the point 384,
 * 400. The second step turns the fan by 18 degrees and swaps large and small, since `(i + step) %
 * 2` flips for every bolt.
 */
const Bolts = ({ step }: { step: number }) => (
  <g fill="#ffd93b" stroke="#f39b1d" stroke-width="5" stroke-linejoin="round">
    {[-110, -62, 0, 62, 110].map((turn, i) => (
      <path
        d="M-14-400l46 0-18 52 38 0-66 86 16-60-34 0z"
        transform={`translate(384 400) rotate(${turn + step * 18}) scale(${(i + step) % 2 ? 0.9 : 1.06})`}
      />
    ))}
  </g>
);

/** Signs that stand upright over a head however it lies. */
export const signsAbove = {
  stars: [0, 22, 45, 67].map(turn => <Stars turn={turn} />),
  snore: [1, 2, 3].map(count => <Snore count={count} />),
  hearts: [0, 14, 28, 14].map(rise => <Hearts rise={rise} />),
  question: [1, 1.1].map(size => <Mark text={question} colour="#4fa3e3" size={size} />),
  exclamation: [1, 1.12].map(size => <Mark text={exclamation} colour="#ee5f5b" size={size} />),
  notes: [0, 16].map(rise => <Notes rise={rise} />),
} satisfies Record<string, Element[]>;

/** Signs on the face, as pictures that follow each other round and round. */
export const signs = {
  tears: [<Stream shift={0} />, <Stream shift={26} />],
  tear: [<Tear x={276} y={462} />, <Tear x={272} y={490} />, <Tear x={270} y={520} size={0.8} />],
  sweat: [<Tear x={556} y={300} size={1.4} />, <Tear x={562} y={322} size={1.4} />],
  bolts: [0, 1].map(step => <Bolts step={step} />),
  cross: [<Cross size={1} />, <Cross size={1.2} />],
  blush: [<Pair draw={() => <ellipse cx="272" cy="474" rx="32" ry="18" fill="#ee5f5b" opacity=".4" />} />],
  gloom: [
    <path
      d="M300 230v70M334 222v96M368 220v70M402 220v96M436 222v70"
      stroke="#4a5a8a"
      stroke-width="8"
      stroke-linecap="round"
      opacity=".5"
    />,
  ],
} satisfies Record<string, Element[]>;
