/** The head of an animal, in the space of the avatars with the middle of the skull at 0, 0. People can wear it, too. */
import type { Element } from '#engine/jsx-runtime';
import { darker, lighter, mix } from '../palette.ts';
import type { Animal, Ears, Face } from './kinds.ts';

/** The eye line of the avatars, whose faces the animals borrow. */
const EYE_LINE = 410;
/**
 * The x of the middle of an avatar's face. Borrowed drawings are moved left by this much, so that
 * they can be scaled around 0.
 */
const MIDDLE = 384;

/**
 * Draws its child twice, the second time mirrored at x = 0. What goes in is therefore the right
 * half, placed away from the middle.
 */
const Both = ({ children }: { children: Element }) => (
  <>
    <g>{children}</g>
    <g transform="scale(-1 1)">{children}</g>
  </>
);

// ---- skull

const egg = (width: number, height: number) => {
  // All points are shares of the size, with the middle at 0, 0. The widest place is at 0.06 of the
  // height, a little below the middle.
  const [x, y] = [(share: number) => width * share, (share: number) => height * share];
  return [
    `M0 ${y(-0.5)}C${x(0.34)} ${y(-0.5)} ${x(0.5)} ${y(-0.24)} ${x(0.5)} ${y(0.06)}`,
    `C${x(0.5)} ${y(0.36)} ${x(0.3)} ${y(0.5)} 0 ${y(0.5)}S${x(-0.5)} ${y(0.36)} ${x(-0.5)} ${y(0.06)}`,
    `C${x(-0.5)} ${y(-0.24)} ${x(-0.34)} ${y(-0.5)} 0 ${y(-0.5)}z`,
  ].join('');
};

/** Gets narrower towards the muzzle. */
const long = ({ skull: [width, height], muzzle: [muzzle, , drop] }: Face) => {
  // The upper half follows the skull's width, the lower one the muzzle's. `drop` is a plain
  // distance, not a share: it is where the sides have reached the muzzle's width, so it belongs
  // between 0.16 and 0.46 of the height.
  const [x, m, y] = [(s: number) => width * s, (s: number) => muzzle * s, (s: number) => height * s];
  return [
    `M0 ${y(-0.5)}C${x(0.4)} ${y(-0.5)} ${x(0.5)} ${y(-0.3)} ${x(0.5)} ${y(-0.1)}`,
    `C${x(0.5)} ${y(0.1)} ${m(0.5)} ${y(0.16)} ${m(0.5)} ${drop}`,
    `C${m(0.5)} ${y(0.46)} ${m(0.3)} ${y(0.5)} 0 ${y(0.5)}S${m(-0.5)} ${y(0.46)} ${m(-0.5)} ${drop}`,
    `C${m(-0.5)} ${y(0.16)} ${x(-0.5)} ${y(0.1)} ${x(-0.5)} ${y(-0.1)}`,
    `C${x(-0.5)} ${y(-0.3)} ${x(-0.4)} ${y(-0.5)} 0 ${y(-0.5)}z`,
  ].join('');
};

/**
 * The order is that of the layers: horns and beard come first, so that the skull hides their
 * roots, and mask, patch and stripes lie on top of the coat. Ears are not included; `headOf` and
 * `earsInFront` add them.
 */
export function skull({ face, coat }: Animal): Element {
  const [width, height] = face.skull;
  // Only clearly tall skulls taper: at a width of 200 the limit is 230, so 240 is drawn long and
  // 220 as an egg.
  const shape = height > width * 1.15 ? long(face) : egg(width, height);
  const top = -height / 2;
  return (
    <g>
      {face.horns && <Horns kind={face.horns} top={top} />}
      {face.beard && (
        <path
          d="M-44-34C-30 40-14 60 6 84 14 50 36 24 44-34z"
          transform={`translate(0 ${height / 2})`}
          fill={coat.dark}
        />
      )}
      <defs>
        <clipPath id="skull">
          <path d={shape} />
        </clipPath>
      </defs>
      {/* A darker rim below keeps the head from melting into the body. */}
      <path d={shape} fill={darker(coat.colour, 0.13)} />
      <g clip-path="url(#skull)">
        <path d={shape} transform={`translate(${width * 0.035} ${-height * 0.05})`} fill={coat.colour} />
      </g>
      {face.mask && <Mask width={width} height={height} colour={coat.light!} />}
      {face.eyePatch && (
        <path
          d="M34-30C40-102 104-108 134-60 166-6 141 48 86 42 50 42 30 18 34-30z"
          transform={`scale(${width / 320} ${height / 300})`}
          fill={coat.patch}
        />
      )}
      {coat.stripes && face.nose !== 'jaws' && (
        <path
          d="M-12 0h24l-6 58q-6 12-12 0zM-58 10l22-8 4 46q-6 10-12 2zM58 10l-22-8-4 46q6 10 12 2z"
          transform={`translate(0 ${top})`}
          fill={coat.dark}
        />
      )}
      {face.nose === 'jaws' && <Brow face={face} colour={coat.colour} />}
    </g>
  );
}

/**
 * One right horn for each kind, with y = 0 at the top of the skull. The ends with positive y reach
 * down behind the skull, so no gap shows at the root.
 */
const horns = {
  short: { colour: '#e9d6ae', shape: 'M52 26C64-20 104-14 112-62 146-20 130 30 90 52z' },
  long: { colour: '#b99a76', shape: 'M24 26C30-60 66-110 122-122 98-84 86-30 78 40z' },
};

const Horns = ({ kind, top }: { kind: keyof typeof horns; top: number }) => (
  <g transform={`translate(0 ${top})`} fill={horns[kind].colour}>
    <Both>
      <path d={horns[kind].shape} />
    </Both>
  </g>
);

/**
 * The numbers fit a skull of 340 by 300 and are stretched to the given one: at 170 by 300 the mask
 * is half as wide and just as high.
 */
const Mask = ({ width, height, colour }: { width: number; height: number; colour: string }) => (
  <path
    d="M0-6C40-60 110-48 128 12 184 30 170 90 122 102 68 162-68 162-122 102-170 90-184 30-128 12-110-48-40-60 0-6z"
    transform={`scale(${width / 340} ${height / 300})`}
    fill={colour}
  />
);

/** The bumps on which a crocodile's eyes sit. */
const Brow = ({ face: { eyes }, colour }: { face: Face; colour: string }) => (
  <g transform={`translate(0 ${-eyes[1]})`} fill={lighter(colour, 0.08)}>
    <circle cx="-42" r="44" />
    <circle cx="42" r="44" />
  </g>
);

/**
 * Hangs from the top of the skull. It moves with the skull's height but is not scaled by it, so it
 * covers more of a small head than of a big one.
 */
export const forelock = ({ face: { skull }, coat }: Animal): Element => (
  <path
    d="M-50 10C-40-40 40-40 52 6 50 50 30 70 14 112 4 90 0 80-4 70-14 84-20 90-30 94-30 60-50 40-50 10z"
    transform={`translate(0 ${-skull[1] / 2})`}
    fill={coat.dark}
  />
);

// ---- ears

/** Points up from its joint. */
export function ear({ face, coat }: Animal): Element {
  // Only for animals that have ears; the callers here check that first. The shapes are about 100
  // units high, so `size` gives width and height in units of the head.
  const { kind, size } = face.ears!;
  return <g transform={`scale(${size[0] / 100} ${size[1] / 100})`}>{ears[kind](coat)}</g>;
}

/**
 * The width bends the sides near the tip: 16 makes a sharp ear, 50 a broad one. The inner ear is
 * the same shape shrunk towards the joint, so it stays inside.
 */
const upright = (width: number): ((coat: Animal['coat']) => Element) => {
  const shape = `M-50 12C-50-50-${width}-100 0-100S50-50 50 12z`;
  return ({ colour }) => (
    <g>
      <path d={shape} fill={colour} />
      <path d={shape} transform="scale(.62)" fill={mix(colour, '#f08a86', 0.5)} />
    </g>
  );
};

/**
 * A new kind of ear needs an entry here, or the record does not compile. If it should lie over the
 * skull, `hasEarsInFront` has to name it too.
 */
const ears: Record<Ears['kind'], (coat: Animal['coat']) => Element> = {
  point: upright(16),
  leaf: upright(50),
  // Unlike the others it runs down from its joint. It takes the colour of the patches where there
  // are any, otherwise the dark one.
  hanging: ({ patch, dark }) => (
    <path d="M-30-8C10-20 70-6 72 40 74 80 40 100 10 94-20 86-50 30-30-8z" fill={patch ?? dark} />
  ),
  /** Its tip hangs over. */
  fold: ({ colour, dark }) => (
    <g>
      <path d="M-50 16C-50-50-10-100 30-100 60-70 60-20 50 16z" fill={colour} />
      <path d="M30-100C74-70 70-30 50-4 20-20-10-50 30-100z" fill={dark} />
    </g>
  ),
};

/**
 * `at` is the joint of the right ear, seen from the middle of the skull with y down, and the left
 * one is its mirror image. The acting animal has bones for this instead, which read the same
 * numbers in `joints.ts`.
 */
const Pair = ({ animal }: { animal: Animal }) => {
  const { at, lean } = animal.face.ears!;
  return (
    <Both>
      <g transform={`translate(${at[0]} ${at[1]}) rotate(${lean})`}>{ear(animal)}</g>
    </Both>
  );
};

/** Skull and ears in one, for somebody on two legs. */
export const headOf = (animal: Animal): Element => (
  <g>
    {animal.face.ears && !hasEarsInFront(animal) && <Pair animal={animal} />}
    {skull(animal)}
  </g>
);

/**
 * The counterpart of `headOf`, which leaves these ears out: with both, a pair is drawn exactly
 * once. The group stays empty for animals whose ears lie behind or who have none.
 */
export const earsInFront = (animal: Animal): Element => <g>{hasEarsInFront(animal) && <Pair animal={animal} />}</g>;

/** These lie over the skull, the others behind it. */
export const hasEarsInFront = ({ face }: Animal) => face.ears?.kind === 'hanging' || face.ears?.kind === 'fold';

// ---- muzzle

export function muzzle({ face, coat }: Animal): Element {
  // Snout and jaws bring a shape of their own, so the pale oval is left out for them. Whiskers lie
  // over the oval and the nose over both.
  const { muzzle: size, nose, whiskers } = face;
  return (
    <g>
      {nose !== 'snout' && nose !== 'jaws' && (
        <ellipse cy={size[2]} rx={size[0] / 2} ry={size[1] / 2} fill={coat.light ?? lighter(coat.colour)} />
      )}
      {whiskers && (
        <path
          d="M-96 80l-78-14M-96 98l-80 4M96 80l78-14M96 98l80 4"
          stroke={darker(coat.colour, 0.3)}
          stroke-width="6"
          stroke-linecap="round"
        />
      )}
      {noses[nose](size, coat.nose, coat.colour)}
    </g>
  );
}

/**
 * The last colour is the coat's; only the jaws use it, as they are covered with skin themselves.
 */
type Nose = (muzzle: Face['muzzle'], colour: string, coat: string) => Element;

const noses: Record<Face['nose'], Nose> = {
  // Sits 0.34 of the muzzle's height above its middle: with a drop of 40 and a height of 100 that
  // is y = 6.
  button: ([, height, drop], colour) => (
    <g transform={`translate(0 ${drop - height * 0.34})`}>
      <path d="M0-22C34-22 46-8 42 8 36 30 16 38 0 38S-36 30-42 8C-46-8-34-22 0-22z" fill={colour} />
      <ellipse cx="-14" cy="-8" rx="13" ry="6" fill="#fff" opacity=".5" />
    </g>
  ),
  small: ([, height, drop], colour) => (
    <path
      d="M-20 0Q0-12 20 0 12 20 0 22-12 20-20 0z"
      transform={`translate(0 ${drop - height * 0.34})`}
      fill={colour}
    />
  ),
  // The front disc is smaller and lies higher than the dark one, which leaves a rim 9 units thick
  // below and none above.
  snout: ([width, height, drop], colour) => (
    <g transform={`translate(0 ${drop})`}>
      <ellipse cy="-8" rx={width / 2} ry={height / 2} fill={darker(colour, 0.14)} />
      <ellipse cy="-14" rx={width / 2} ry={height / 2 - 3} fill={colour} />
      <g fill={darker(colour, 0.55)}>
        <ellipse cx="-26" cy="-14" rx="11" ry="19" />
        <ellipse cx="26" cy="-14" rx="11" ry="19" />
      </g>
    </g>
  ),
  // Each nostril turns around its own middle, halfway between the muzzle's middle and its edge;
  // mirroring makes the two slant in opposite directions.
  nostrils: ([width, height, drop], colour) => (
    <g transform={`translate(0 ${drop - height * 0.16})`} fill={colour}>
      <Both>
        <ellipse cx={width * 0.25} rx="11" ry="15" transform={`rotate(-14 ${width * 0.25} 0)`} />
      </Both>
    </g>
  ),
  /** The upper one, to the right; the lower one opens with the mouth. */
  jaws: ([length, thick, drop], colour, coat) => (
    <g transform={`translate(20 ${drop})`}>
      <path
        d={`M-60 ${thick * 0.5}C-60 ${-thick} 0 ${-thick * 1.1} 60 ${-thick * 0.66}C${length * 0.5} ${-thick * 0.34} ${length * 0.66} ${-thick * 0.6} ${length * 0.86} ${-thick * 0.62}Q${length} ${-thick * 0.5} ${length} 0V${thick * 0.3}Q${length} ${thick * 0.5} ${length - 24} ${thick * 0.5}z`}
        fill={lighter(coat, 0.05)}
      />
      <ellipse cx={length * 0.88} cy={-thick * 0.42} rx="17" ry="10" fill={colour} />
      <path
        d={`M40 ${-thick * 0.3}h60M84 ${-thick * 0.1}h90`}
        stroke={darker(coat, 0.16)}
        stroke-width="8"
        stroke-linecap="round"
      />
      <Teeth from={70} to={length - 20} y={thick * 0.48} />
    </g>
  ),
};

/**
 * From one tooth to the next. A tooth is 10 + 6 + 10 = 26 wide, so 4 units stay free between them.
 */
const TOOTH = 30;

/** Point down, or up. */
const Teeth = ({ from, to, y, up = false }: { from: number; to: number; y: number; up?: boolean }) => (
  <path
    d={Array.from({ length: Math.floor((to - from) / TOOTH) }, (_, i) => {
      // y points down, so teeth that point up need a negative height. Only whole teeth are drawn:
      // from 70 to 280 there is room for 7. If the jaw is too short for one, the path is simply
      // empty.
      const height = up ? -20 : 20;
      return `M${from + i * TOOTH} ${y}l10 ${height}q3 ${height * 0.2} 6 0l10 ${-height}z`;
    }).join('')}
    fill="#fffaf0"
  />
);

// ---- what it borrows from people's faces

/** Drawings of the avatars' mouths, on the muzzle. */
export function mouth({ face, coat }: Animal, name: string, drawing: Element): Element {
  // Jaws do not use the borrowed drawing at all; for them the name only decides between open and
  // shut.
  const [, height, drop] = face.muzzle;
  if (face.nose === 'jaws') return <LowerJaw face={face} colour={coat.colour} isOpen={openMouths.has(name)} />;
  // A snout has its mouth below its disc, the others have it on the muzzle: with a drop of 40 and
  // a height of 100 that is y = 112 or 64.
  const down = drop + height * (face.nose === 'snout' ? 0.72 : 0.24);
  const size = face.nose === 'nostrils' ? 0.9 : 0.78;
  // Read from the right: the middle of the avatar's mouth goes to 0, 0, is scaled there and then
  // moved down. In another order the scale would shift the mouth as well.
  return <g transform={`translate(0 ${down}) scale(${size}) translate(${-MIDDLE} -512)`}>{drawing}</g>;
}

/**
 * Only jaws look here. A mouth that is not in the set leaves them shut, so a new open one has to
 * be added.
 */
const openMouths = new Set(['laugh', 'shout', 'round', 'talk', 'tongue', 'teeth', 'chatter']);

/**
 * The origin is on the lower edge of the upper jaw, with the same shift of 20, and the jaw turns
 * around it. Inside, tongue and teeth are drawn before the jaw, which covers their lower ends.
 */
const LowerJaw = ({ face, colour, isOpen }: { face: Face; colour: string; isOpen: boolean }) => {
  const [length, thick, drop] = face.muzzle;
  // A little shorter than the upper jaw. For a length of 300 it is 284, and opening by 20 degrees
  // lowers that end by about 97, which the dark inside with its 104 still fills.
  const end = length - 16;
  const jaw = `M-40 0H${end}Q${end + 10} ${thick * 0.42} ${end - 40} ${thick * 0.44}L40 ${thick * 0.56}Q-40 ${thick * 0.5}-40 0z`;
  return (
    <g transform={`translate(20 ${drop + thick * 0.5})`}>
      {isOpen && <path d={`M-30 -4H${end}L${end * 0.9} 104Q60 80-30 30z`} fill="#7a1f2a" />}
      {isOpen && <path d={`M20 30Q120 20 ${end * 0.72} 88Q90 90 20 50z`} fill="#e8695f" />}
      <g transform={isOpen ? 'rotate(20)' : undefined}>
        {isOpen && <Teeth from={60} to={end - 10} y={2} up />}
        <path d={jaw} fill={darker(colour, 0.12)} />
      </g>
      {!isOpen && <path d={`M-20 0H${end}`} stroke={darker(colour, 0.4)} stroke-width="6" stroke-linecap="round" />}
      {!isOpen && <Teeth from={70} to={end} y={-2} />}
    </g>
  );
};

/** Eyes, brows and what feelings put around them. */
export function aroundEyes({ face }: Animal, drawing: Element): Element {
  // `apart` stretches the width only, and with it the eyes themselves: size 0.8 and apart 1.25
  // give 1 across and 0.8 down. `lift` counts upwards from the middle of the skull; `Brow` uses it
  // too, so a crocodile's bumps stay with its eyes.
  const [size, lift, apart = 1] = face.eyes;
  return (
    <g transform={`translate(0 ${-lift}) scale(${size * apart} ${size}) translate(${-MIDDLE} ${-EYE_LINE})`}>
      {drawing}
    </g>
  );
}
