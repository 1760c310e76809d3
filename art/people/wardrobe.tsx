/** All pictures that a look can be drawn with, and the bone and layer that each belongs to. */
import type { Child, Element } from '#engine/jsx-runtime';
import * as animalHead from '../animals/head.tsx';
import { animals } from '../animals/kinds.ts';
import { darker } from '../palette.ts';
import { avatarLayer } from './avatar.tsx';
import { bellyPart } from './belly.tsx';
import { blanketPart } from './blanket.tsx';
import type { BoneName } from './bones.ts';
import { type Build, builds, headJoint } from './build.ts';
import { type ClothesName, clothes, torsoPart } from './clothes.tsx';
import { brows, eyes, mouths, signs, signsAbove } from './face.tsx';
import { beards, frontHair, hats, moustaches, rearHair } from './hair.tsx';
import * as limbs from './limbs.tsx';
import type { Look } from './looks.ts';
import type { Part } from './part.tsx';

/** Layers from the rearmost to the foremost; "-" draws an arm behind the body, "+" a leg before it. */
export const layers = {
  shadow: 'shadow',
  mane: 'mane',
  ...arms('-'),
  ...legs(''),
  torso: 'torso',
  ...legs('+'),
  belly: 'torso',
  skull: 'head',
  features: 'face',
  mouth: 'face',
  beard: 'head',
  moustache: 'face',
  eyes: 'face',
  hair: 'hair',
  brows: 'face',
  glasses: 'face',
  hat: 'hair',
  charm: 'charm',
  sign: 'face',
  above: 'above',
  ...arms(''),
  blanket: 'torso',
} satisfies Record<string, BoneName>;

/**
 * Includes the names made by `arms` and `legs`, such as "handL-" and "shinR+", which is why those
 * two give back exact key types.
 */
export type Layer = keyof typeof layers;

/**
 * Gives the layers of both arms at one depth, so "upperArmL-" goes to the bone "sleeveL" and
 * "lowerArmL-" to "lowerArmL". The order of the list is the order of drawing: the hand comes last
 * and closes over what it holds. The suffix keeps the two sets apart as keys, while both hang on
 * the same bones.
 */
function arms<Depth extends '' | '-'>(depth: Depth) {
  const entries = (['upperArm', 'lowerArm', 'held', 'hand'] as const).flatMap(part =>
    (['L', 'R'] as const).map(side => [`${part}${side}${depth}`, `${part === 'upperArm' ? 'sleeve' : part}${side}`]),
  );
  // `Object.fromEntries` knows nothing of the single names, so they are spelled out again here.
  // The compiler doesn't compare them with the list above; a part added there must be added here
  // as well.
  return Object.fromEntries(entries) as {
    [Name in 'lowerArm' | 'upperArm' | 'held' | 'hand' as `${Name}${'L' | 'R'}${Depth}`]: BoneName;
  };
}

/**
 * Built from the foot upwards, so that the shin covers the top of the foot and the thigh the top
 * of the shin. Spread once before the torso and once after it, which lets a leg pass in front of
 * the body without another bone.
 */
function legs<Depth extends '' | '+'>(depth: Depth) {
  const entries = (['foot', 'shin', 'thigh'] as const).flatMap(bone =>
    (['L', 'R'] as const).map(side => [`${bone}${side}${depth}`, `${bone}${side}`]),
  );
  return Object.fromEntries(entries) as {
    [Name in 'foot' | 'shin' | 'thigh' as `${Name}${'L' | 'R'}${Depth}`]: BoneName;
  };
}

/** Layers that show one and the same picture, named like the layer, whatever the person does. */
export function wornBy({ rearHair, beard, moustache, glasses, hat, belly, blanket, charm }: Look): Layer[] {
  // The keys must be names of layers, since they are returned as such; that is why the rear hair
  // is called `mane` here. Whatever the look leaves out is filtered away, while skull, features
  // and hair are there for everybody.
  const chosen = { mane: rearHair, beard, moustache, glasses, hat, belly, blanket, charm };
  return [
    'skull',
    'features',
    'hair',
    ...(Object.keys(chosen) as (keyof typeof chosen)[]).filter(layer => chosen[layer]),
  ];
}

/** Draws the picture of that name; `''` stands for an empty layer and is never asked for. */
export function partNamed(look: Look, name: string): Part {
  // "torso-seated" becomes the kind "torso" with the variant "seated", and a plain "skull" gets an
  // empty variant. Anything after a second "-" is lost, so variants must not contain one. The cast
  // checks nothing: a kind without a drawer fails at the call below.
  const [kind, variant = ''] = name.split('-') as [keyof typeof drawers, string];
  return drawers[kind](look, variant, builds[look.build]);
}

/**
 * One drawer for each kind of picture, called with the look, the variant and the measures of the
 * build. Things that a look can do without fall back to an empty group or a default colour.
 */
const drawers = {
  // The box reaches 160 to either side, which holds the ellipse up to a hem of about 110, as 110 ×
  // 1.45 = 159.5.
  shadow: (_look, _, build) => ({
    box: [-160, -26, 320, 52],
    drawing: <ellipse rx={build.hem * 1.45} ry="22" fill="#3a2010" opacity=".18" />,
  }),
  mane: ({ rearHair: name, hairColour }) => onHead(name ? rearHair[name](hairColour) : <g />),
  // The default of `trim` is worked out from `colour`, so `colour` has to be unpacked before it.
  torso: ({ clothes, colour, trim = darker(colour), skin }, variant, build) =>
    torsoPart(build, clothes, { colour, trim, skin }, variant === 'seated'),
  upperArm: (look, _, build) => limbs.upperArm(build, sleeve(look)),
  lowerArm: (look, _, build) => limbs.lowerArm(build, sleeve(look)),
  // An animal has the same trotter for every hand shape; the shape counts only for people.
  hand: ({ skin, animal }, shape, build) =>
    animal ? limbs.trotter(build, armSkin(skin)) : limbs.hand(build, armSkin(skin), shape as limbs.HandShape),
  // "covered" draws the thigh under cloth in the colour of the clothes; any other variant shows
  // the plain leg.
  thigh: (look, variant, build) =>
    variant === 'covered' ? limbs.coveredThigh(build, leg(look), look.colour) : limbs.thigh(build, leg(look)),
  lap: (look, _, build) => limbs.lap(build, leg(look), hasSkirt(look.clothes) ? look.colour : undefined),
  shin: (look, _, build) => limbs.shin(build, leg(look)),
  foot: ({ skin, shoes, socks }, _, build) => limbs.foot(build, socks ?? skin, shoes),
  belly: ({ belly, colour }, _, build) => bellyPart(build, belly, colour),
  blanket: ({ blanket }, _, build) => blanketPart(build, blanket ?? '#ffffff'),
  // Animals take another way here and in the other parts of the head: their drawings have their
  // middle at 0, 0 and go through `onNeck`, while those of people go straight to `onHead`.
  skull: ({ skin, animal }) =>
    animal ? onNeck(animalHead.headOf(animals[animal])) : onHead(avatarLayer({ head: 'head' }, { skin })),
  features: look => (look.animal ? onNeck(animalHead.muzzle(animals[look.animal])) : onHead(<Features {...look} />)),
  mouth: ({ animal }, name) => {
    // The mouth is drawn first in either case; an animal's head then gets it together with its
    // name.
    const drawing = mouths[name as keyof typeof mouths]();
    return animal ? onNeck(animalHead.mouth(animals[animal], name, drawing)) : onHead(drawing);
  },
  eyes: (look, name) => aroundEyes(look, eyes[name as keyof typeof eyes](faceStyle(look))),
  brows: (look, name) => aroundEyes(look, brows[name as keyof typeof brows](faceStyle(look))),
  beard: ({ beard, hairColour }) => onHead(beard ? beards[beard](hairColour) : <g />),
  moustache: ({ moustache, hairColour }) => onHead(moustache ? moustaches[moustache](hairColour) : <g />),
  // For an animal this layer holds the ears in front instead of hair. Under a hat that covers the
  // head, the front hair is clipped, so that it doesn't stick out above the hat.
  hair: ({ hair, hairColour, hat, animal }) =>
    animal
      ? onNeck(animalHead.earsInFront(animals[animal]))
      : onHead(coversHair(hat) ? <UnderHat>{frontHair[hair](hairColour)}</UnderHat> : frontHair[hair](hairColour)),
  hat: ({ hat, hatColour = '#ee5f5b' }) => onHead(hat ? hats[hat](hatColour) : <g />),
  charm: () => onHead(<Charm />),
  glasses: ({ glasses }) => onHead(glasses ? spectacles[glasses] : <g />),
  // These names end with the number of the picture: "tears1".
  sign: (_, name) => onHead(signs[name.slice(0, -1) as keyof typeof signs][Number(name.at(-1))]!),
  // Read like the signs: "tears1" is cut into "tears" and the index 1. There is room for one digit
  // only, so a list can have at most ten pictures, 0 to 9.
  above: (_, name) => onHead(signsAbove[name.slice(0, -1) as keyof typeof signsAbove][Number(name.at(-1))]!),
} satisfies Record<string, (look: Look, variant: string, build: Build) => Part>;

/** Generous: what stays empty is cut off when the picture is packed. */
function onHead(drawing: Element): Part {
  // Heads are drawn on a canvas 768 wide. Moving it back by the head joint puts that joint at 0,
  // 0, where the bone turns.
  return {
    isOnHead: true,
    box: [-384, -600, 768, 900],
    drawing: <g transform={`translate(${-headJoint.x} ${-headJoint.y})`}>{drawing}</g>,
  };
}

/** The same for the head of an animal, whose middle is at 0, 0. */
const onNeck = (drawing: Element) => onHead(<g transform="translate(384 400)">{drawing}</g>);

const aroundEyes = ({ animal }: Look, drawing: Element): Part =>
  animal ? onNeck(animalHead.aroundEyes(animals[animal], drawing)) : onHead(drawing);

/**
 * Drawn on the canvas of the head: the strip runs from x 346 to 422, so its middle is at 384, the
 * middle of the face.
 */
const Charm = () => (
  <g>
    <path d="M346 268h76l4 196-10-6-10 8-12-8-12 8-12-8-12 8-12-6z" fill="#ffdf6b" />
    <path
      d="M366 296h36M384 284v56M364 322h40M370 352q28-10 28 12t-28 18q30-4 32 22M366 424h38"
      fill="none"
      stroke="#d8434f"
      stroke-width="9"
      stroke-linecap="round"
    />
  </g>
);

/** These sit on the hair. */
const light: Look['hat'][] = ['bow', 'knots', 'crown', 'nurse', 'headphones'];
/**
 * No hat covers nothing. Any hat that isn't listed as light counts as covering, so a new one that
 * sits on the hair has to be added to the list.
 */
const coversHair = (hat: Look['hat']) => !!hat && !light.includes(hat);

/**
 * Lets through only what lies below y 250 on the canvas of the head, so the hair at the temples
 * and neck stays.
 */
const UnderHat = ({ children }: { children: Child }) => (
  <g>
    <defs>
      <clipPath id="below">
        <rect y="250" width="768" height="600" />
      </clipPath>
    </defs>
    <g clip-path="url(#below)">{children}</g>
  </g>
);

/** What hangs below the hips lies on the thighs of who sits. */
export const hangsLow = ({ clothes: name }: Look) => clothes[name].hem > 50;

/**
 * Long as they are, these hang over the trousers, so the lap isn't drawn in their colour.
 */
const overTrousers: ClothesName[] = ['coat', 'apron', 'flowerApron'];
/**
 * The limit is higher than that of `hangsLow`: a hem of 55 hangs low but is no skirt yet.
 */
const hasSkirt = (name: ClothesName) => clothes[name].hem > 60 && !overTrousers.includes(name);

/**
 * Brows and lashes get a darker shade of the hair, so that they stand out from it.
 */
const faceStyle = ({ lashes = false, hairColour }: Look) => ({ lashes, hair: darker(hairColour, 0.4) });

/**
 * Hands and bare arms both take their skin from here; with different shades a seam would show at
 * the wrist. Legs keep the plain skin.
 */
const armSkin = (skin: string) => darker(skin, 0.045);

/** A shade darker than body and face, so that an arm before them is seen. */
const sleeve = ({ clothes: name, colour, trim, skin }: Look): limbs.Cover => {
  // Without sleeves there is no cloth at all and the arm is bare; short ones have cloth and are
  // marked as short. Only the clothes named "stripes" pass their trim on as bands.
  const { sleeves } = clothes[name];
  return {
    skin: armSkin(skin),
    short: sleeves === 'short',
    cloth: sleeves === 'none' ? undefined : darker(colour, 0.09),
    bands: name === 'stripes' ? trim : undefined,
  };
};

/** A long gown hides the legs. */
const leg = ({ trousers, skin, clothes: name, colour, socks }: Look): limbs.Cover => ({
  skin,
  socks,
  cloth: trousers ?? (clothes[name].hem > 200 ? darker(colour, 0.06) : undefined),
});

/**
 * Draws its children as they are and mirrored about x = 384, since x becomes 768 - x: a cheek at
 * 272 appears again at 496. Only the left half of the face has to be drawn.
 */
const Twice = ({ children }: { children: Child }) => (
  <>
    <g>{children}</g>
    <g transform="translate(768 0) scale(-1 1)">{children}</g>
  </>
);

/** What the face has whatever it feels: nose, cheeks, wrinkles and rings under the eyes. */
const Features = ({ cheeks, wrinkles, tired, skin }: Look) => (
  <g>
    {tired && (
      <Twice>
        <path d="M262 436q40 40 80 0-4 44-40 44t-40-44z" fill="#4f3f6f" opacity=".55" />
      </Twice>
    )}
    {cheeks && (
      <Twice>
        <ellipse cx="272" cy="474" rx="30" ry="17" fill="#ef6a66" opacity=".26" />
      </Twice>
    )}
    {wrinkles && (
      <Twice>
        <path
          d="M338 474c-14 8-22 20-24 34M270 446c10 8 24 12 38 10"
          fill="none"
          stroke={darker(skin, 0.24)}
          stroke-width="6"
          stroke-linecap="round"
        />
      </Twice>
    )}
    <path d="M370 462c6 9 22 9 28 0" fill="none" stroke={darker(skin, 0.28)} stroke-width="7" stroke-linecap="round" />
  </g>
);

/**
 * Shared by the round and the square glasses. The fill is nearly clear, because the glasses are
 * drawn over the eyes.
 */
const frame = { fill: '#fff', 'fill-opacity': 0.12, stroke: '#4a3a3a', 'stroke-width': 9 };
/**
 * Fits both shapes: the gap between the square lenses runs from 352 to 416, that between the round
 * ones from 354 to 414. A change to the place or width of the lenses needs a change here.
 */
const bridge = (
  <path
    d="M352 408q32-16 64 0M248 402l-42-10M520 402l42-10"
    fill="none"
    stroke="#4a3a3a"
    stroke-width="9"
    stroke-linecap="round"
  />
);
/**
 * Everything worn in front of the face, in the coordinates of the head canvas. This layer comes
 * after mouth, eyes and brows, so whatever is filled here hides them. That is why `sheet` and
 * `mask` are paths with the even-odd rule: their inner outlines become holes through which the
 * eyes, and with the sheet the mouth too, are seen.
 */
const spectacles = {
  round: (
    <g>
      <circle cx="302" cy="412" r="52" {...frame} />
      <circle cx="466" cy="412" r="52" {...frame} />
      {bridge}
    </g>
  ),
  square: (
    <g>
      <rect x="248" y="372" width="104" height="78" rx="22" {...frame} />
      <rect x="416" y="372" width="104" height="78" rx="22" {...frame} />
      {bridge}
    </g>
  ),
  dark: (
    <g>
      <path d="M236 376h130c4 50-14 76-60 76s-70-26-70-76zM402 376h130c0 50-24 76-70 76s-64-26-60-76z" fill="#23252f" />
      <path
        d="M360 384q24-10 48 0M240 384l-36-6M528 384l36-6"
        fill="none"
        stroke="#23252f"
        stroke-width="11"
        stroke-linecap="round"
      />
      <path d="M262 388l30 0-22 40zM428 388l30 0-22 40z" fill="#fff" opacity=".25" />
    </g>
  ),
  surgical: (
    <g>
      <path
        d="M296 478L200 440M472 478l96-38M302 560Q232 536 204 446M466 560Q536 536 564 446"
        fill="none"
        stroke="#e8f2f6"
        stroke-width="9"
      />
      <path d="M294 470q90-34 180 0l6 66q-10 56-96 62-86-6-96-62z" fill="#8fcfe0" />
      <path d="M300 470q84-30 168 0l4 58q-10 50-88 54-78-4-88-54z" fill="#b8e4ee" />
      <path d="M298 502q86-18 172 0M296 532q88 14 176 0" fill="none" stroke="#8fcfe0" stroke-width="6" />
    </g>
  ),
  sheet: (
    <g>
      <path
        d="M384 306c96 0 160 40 166 118 6 96-60 194-166 194S212 520 218 424c6-78 70-118 166-118zM304 366c-38 0-60 18-60 44s22 46 60 46 62-20 62-46-24-44-62-44zM464 366c-38 0-62 18-62 44s24 46 62 46 60-20 60-46-22-44-60-44zM384 508c-40 0-62 14-62 32s22 36 62 36 62-18 62-36-22-32-62-32z"
        fill-rule="evenodd"
        fill="#eef6f4"
      />
      <path
        d="M384 458l-18 40h36zM236 492q10 50 44 86M532 492q-10 50-44 86"
        fill="none"
        stroke="#c9dcd8"
        stroke-width="7"
        stroke-linecap="round"
        stroke-linejoin="round"
      />
    </g>
  ),
  mask: (
    <path
      d="M214 366c110-30 230-30 340 0 6 44-16 88-70 92-48 2-66-26-100-26s-52 28-100 26c-54-4-76-48-70-92zM262 414c6 30 26 38 48 36s36-20 34-46c-20-36-72-30-82 10zM506 414c-6 30-26 38-48 36s-36-20-34-46c20-36 72-30 82 10z"
      fill-rule="evenodd"
      fill="#2b2d3a"
    />
  ),
};
