import { Graphics } from './pixi.ts';

/** A box of one by one, to be stretched: masks of this shape are quicker than others. */
export class BoxShape extends Graphics {
  constructor() {
    super();
    this.rect(0, 0, 1, 1).fill(0);
  }
}
