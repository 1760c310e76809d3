import { Component, register } from '#engine';
import { pageOf } from '../shared/game-page.ts';
import { Dir } from './game-data.ts';

/** A piece of meat or pepper. */
export class bbq_puzzle_item extends Component {
  Type = 0;
  OnlyId = 0;
  Dir: Dir = Dir.left;

  init(kind: number, id: number, column: Dir): void {
    Object.assign(this, { Type: kind, OnlyId: id, Dir: column });
    this.node.child(`kind${kind}`)!.active = true;
    this.node.on('touchstart', this.itemStart, this);
  }

  private itemStart(): void {
    pageOf(this.node).events.emit('ITEM_STRAT_MOVE', this);
  }
}
register({ bbq_puzzle_item });
