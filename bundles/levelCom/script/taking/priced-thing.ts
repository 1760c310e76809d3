/** Stands alone, so that a level's table of lines needs nothing else of the game. */
import type { SpokenLine } from '#art/sound/lines';
import type { FoundThing } from '#game';

export interface PricedThing extends FoundThing {
  price: number;
  /** What is said of it, one after the other. */
  says: SpokenLine[];
  spoils?: Spoils;
}

/** With it the sum cannot come out any more. */
export interface Spoils {
  /** Said at the first tap; only a later one takes it. Where it is taken in another way, the level warns. */
  warning?: SpokenLine;
  /** Said once it is taken: it names the thing. */
  regret: SpokenLine;
}

export const spoiler = (name: string, price: number, spoils: Spoils, ...says: SpokenLine[]): PricedThing => ({
  ...pricedThing(name, price, ...says),
  spoils,
});

export const pricedThing = (name: string, price: number, ...says: SpokenLine[]): PricedThing => ({ name, price, says });
