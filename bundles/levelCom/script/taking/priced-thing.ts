/** Stands alone, so that a level's table of lines needs nothing else of the game. */
import type { SpokenLine } from '#art/sound/lines';
import type { FoundThing } from '#game';

export interface PricedThing extends FoundThing {
  price: number;
  /** What is said of it, one after the other. */
  says: SpokenLine[];
}

export const pricedThing = (name: string, price: number, ...says: SpokenLine[]): PricedThing => ({ name, price, says });
