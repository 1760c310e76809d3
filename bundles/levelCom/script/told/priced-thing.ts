/** Stands alone, so that a level's table of lines needs nothing else of the game. */
import type { SpokenLine } from '#art/sound/lines';
import type { Clue } from './search.ts';

export interface PricedThing extends Clue {
  price: number;
  /** What is said of it, one after the other. */
  says: SpokenLine[];
  /** With it the sum cannot come out any more: this names the thing, once it is taken. */
  spoils?: SpokenLine;
}

export type PricedThings = Readonly<Record<number, PricedThing>>;

export const pricedThing = (name: string, price: number, ...says: SpokenLine[]): PricedThing => ({
  name,
  price,
  says,
  byHand: true,
});

export const spoiler = (name: string, price: number, spoils: SpokenLine, ...says: SpokenLine[]): PricedThing => ({
  ...pricedThing(name, price, ...says),
  spoils,
});
