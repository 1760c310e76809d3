/** All pictures of an animal by name, and the bone and layer that each belongs to. */
import type { Element } from '#engine/jsx-runtime';
import { darker } from '../palette.ts';
import { brows, eyes, mouths, signs, signsAbove } from '../people/face.tsx';
import type { Part } from '../people/part.tsx';
import { type LegPiece, legPiece, mane, neck, paw, trunk } from './body.tsx';
import { type Leg, legs } from './gait.ts';
import { aroundEyes, ear, forelock, hasEarsInFront, mouth, muzzle, skull } from './head.tsx';
import { isFar, isFore, TAIL_PIECES } from './joints.ts';
import type { Animal } from './kinds.ts';
import { tail } from './tail.tsx';

/**
 * Without `shows` the picture depends on what the animal does: mouth, eyes, brows, the sign and
 * what is above the head change, while their bones stay the same.
 */
export interface Layer {
  name: string;
  bone: string;
  /** What it shows whatever the animal does. */
  shows?: string;
}

/**
 * For layers whose bone and picture go by the same name, so renaming a bone means renaming its
 * picture as well.
 */
const same = (name: string): Layer => ({ name, bone: name, shows: name });

/** The rearmost first. */
export function layersOf(animal: Animal): Layer[] {
  // Back to front within one leg: the thigh comes last and covers the top of the shin. A foreleg
  // has three pieces, a hind leg four.
  const legLayers = (leg: Leg) =>
    (isFore(leg) ? ['arm', 'fore', 'paw'] : ['heel', 'shin', 'paw', 'thigh']).map(part => same(`${part}-${leg}`));
  const ears = animal.face.ears ? ['earL', 'earR'].map(bone => ({ name: bone, bone, shows: 'ear' })) : [];
  const hair = (name: string, bone: string) => (animal.face.forelock ? [{ name, bone, shows: name }] : []);
  // Far legs come before the trunk and near ones after it, so that the body hides the right pair.
  // The tail starts with its last piece, and each piece nearer the body covers the joint of the
  // next. `reverse` changes an array in place, but here it only gets the copy made by `filter`, so
  // the shared `legs` keep their order.
  return [
    same('shadow'),
    ...Array.from({ length: TAIL_PIECES }, (_, i) => same(`tail${TAIL_PIECES - 1 - i}`)),
    ...legs.filter(isFar).reverse().flatMap(legLayers),
    same('neck'),
    same('trunk'),
    ...hair('mane', 'neck'),
    ...legs
      .filter(leg => !isFar(leg))
      .reverse()
      .flatMap(legLayers),
    ...(hasEarsInFront(animal) ? [] : ears),
    { name: 'skull', bone: 'head', shows: 'skull' },
    ...(hasEarsInFront(animal) ? ears : []),
    same('muzzle'),
    { name: 'mouth', bone: 'muzzle' },
    { name: 'eyes', bone: 'face' },
    { name: 'brows', bone: 'face' },
    ...hair('forelock', 'head'),
    { name: 'sign', bone: 'face' },
    { name: 'above', bone: 'above' },
  ];
}

const onHead = (drawing: Element): Part => ({ isOnHead: true, box: [-420, -500, 840, 900], drawing });

/** These names end with the number of the picture: "tears1". */
const numbered = <T extends Record<string, Element[]>>(all: T, name: string) =>
  all[name.slice(0, -1)]![Number(name.at(-1))]!;

/**
 * The part before the dash picks the drawing and the rest is its variant. "tail2" has no dash and
 * ends in the index of its piece, so it is dealt with first. Pieces of legs other than the paw
 * have no entry in `drawers` and go to `legPiece`.
 */
export function partNamed(animal: Animal, name: string): Part {
  const [kind, variant = ''] = name.split('-') as [string, string?];
  if (kind.startsWith('tail')) return tail(animal, Number(kind.slice(4)));
  const draw = drawers[kind];
  return draw ? draw(animal, variant) : legPiece(animal, kind as LegPiece, variant);
}

const faceStyle = ({ coat }: Animal) => ({ lashes: false, hair: darker(coat.dark ?? coat.colour, 0.45) });

const drawers: Record<string, (animal: Animal, variant: string) => Part> = {
  shadow: ({ trunk: [length, hips, chest] }) => {
    const radius = (length + hips + chest) * 0.56;
    return {
      box: [-radius - 4, -26, 2 * radius + 8, 52],
      drawing: <ellipse rx={radius} ry="22" fill="#3a2010" opacity=".18" />,
    };
  },
  trunk,
  neck,
  mane,
  paw,
  skull: animal => onHead(skull(animal)),
  ear: animal => onHead(ear(animal)),
  muzzle: animal => onHead(muzzle(animal)),
  forelock: animal => onHead(forelock(animal)),
  mouth: (animal, name) => onHead(mouth(animal, name, mouths[name as keyof typeof mouths]())),
  eyes: (animal, name) => onHead(aroundEyes(animal, eyes[name as keyof typeof eyes](faceStyle(animal)))),
  brows: (animal, name) => onHead(aroundEyes(animal, brows[name as keyof typeof brows](faceStyle(animal)))),
  // Just the last character is the number, counted from 0, so one kind can have ten pictures at
  // most.
  sign: (animal, name) => onHead(aroundEyes(animal, numbered(signs, name))),
  above: (_, name) => onHead(<g transform="translate(-384 -370)">{numbered(signsAbove, name)}</g>),
};
