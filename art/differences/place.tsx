/**
 * Places for spot the difference. A place is one picture in which much can be otherwise: its switches. Any two looks of a
 * switch make a difference, so that one place gives a dozen pairs of pictures.
 */
import type { Element } from '#engine/jsx-runtime';
import { type AnimalName, animals } from '../animals/kinds.ts';
import { type Look as Figure, Person } from '../people/index.ts';
import { Prop, type PropName } from '../props.tsx';

/** The first look is the usual one; null is none. */
type Look = Element | null;

export interface Switch {
  name: string;
  looks: Look[];
  /** A face or words: the eye goes there by itself, and a small change is enough. */
  isRead?: boolean;
  /** Words: whoever sees that they differ taps anywhere on them. */
  isSign?: boolean;
  /** Numbers of the looks that make people laugh. */
  jokes: number[];
  /** What lies there in each look, when it is nothing but that. */
  things?: PropName[];
}

export interface Place {
  /** The rearmost first. What carries something must not have a look in which it is gone. */
  pieces: (Element | Switch)[];
  /** Shine or dusk over the whole picture, without edges. */
  light?: Element;
}

export const isSwitch = (piece: Element | Switch): piece is Switch => 'looks' in piece;

export const switchesOf = ({ pieces }: Place): Switch[] => pieces.filter(isSwitch);

// ---- making switches

const marked = new WeakSet<object>();

/** Around what is absurd here, be it a look or a change: something like it is in every pair of pictures. */
export function joke<Change extends object>(change: Change): Change {
  marked.add(change);
  return change;
}

/** For things that need no other size or place. */
export const jokes = (...arts: PropName[]): Partial<PropProps>[] => arts.map(art => joke({ art }));

/** An animal in somebody's clothes. */
export const disguised = (animal: AnimalName, clothes: Figure): Figure => ({
  ...clothes,
  animal,
  skin: animals[animal].coat.colour,
});

const jokesAmong = (looks: (object | null)[]): number[] =>
  looks.flatMap((look, number) => (look && marked.has(look) ? [number] : []));

export const either = (name: string, ...looks: Look[]): Switch => ({ name, looks, jokes: jokesAmong(looks) });

/** A sign, a screen, a headline: the same drawing with other texts, each of them a joke. */
export const words = <Text,>(name: string, draw: (text: Text) => Element, ...texts: Text[]): Switch => ({
  name,
  looks: texts.map(draw),
  isRead: true,
  isSign: true,
  jokes: texts.map((_, index) => index).slice(1),
});

type PropProps = Parameters<typeof Prop>[0];
type PersonProps = Parameters<typeof Person>[0];

/** Something that nothing stands on. Each change names only what is different; at last it is gone. */
export const thing = (name: string, usual: PropProps, ...changes: Partial<PropProps>[]): Switch => ({
  name,
  looks: [...[usual, ...changes].map(change => <Prop {...usual} {...change} />), null],
  jokes: jokesAmong([usual, ...changes]),
  things: [usual, ...changes].map(({ art = usual.art }) => art),
});

export const somebody = (name: string, usual: PersonProps, ...changes: Partial<PersonProps>[]): Switch => ({
  name,
  looks: [usual, ...changes].map(change => <Person {...usual} {...change} />),
  isRead: true,
  jokes: jokesAmong([usual, ...changes]),
});

interface GoodsProps {
  art: PropName;
  /** The middle of the first. */
  at: readonly [x: number, y: number];
  size: number;
  step: number;
  count: number;
}

/** By its number in the row, from 0, what lies there instead; null where one is missing. What is there is a joke. */
type OddOnes = Record<number, PropName | null>;

/** A row of the same, with an odd one in it. */
export const goods = (name: string, row: GoodsProps, ...odd: OddOnes[]): Switch =>
  either(
    name,
    <Goods {...row} odd={{}} />,
    ...odd.map(odd => {
      const look = <Goods {...row} odd={odd} />;
      return Object.values(odd).includes(null) ? look : joke(look);
    }),
  );

const Goods = ({ art, at: [x, y], size, step, count, odd }: GoodsProps & { odd: OddOnes }) => (
  <g>
    {Array.from({ length: count }, (_, index) => {
      const shown = index in odd ? odd[index] : art;
      return shown && <Prop art={shown} at={[x + index * step, y]} size={size} />;
    })}
  </g>
);
