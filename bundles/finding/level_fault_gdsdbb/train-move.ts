/** The view from a train: two tiles, of which the one that has gone by is put behind the other. */
import { Component, Node, ref, register } from '#engine';

const START_X = 424;
const GONE_BY = -1704;

export class TrainMove extends Component {
  bg1 = ref(Node);
  bg2 = ref(Node);

  /** Units a second, and how many more after each. */
  moveSpeed = 0;
  maxSpeed = 5000;
  addSpeed = 600;

  /** From left to right. */
  moveList: Node[] = [];
  isMove = false;

  reset(): void {
    this.moveList = [this.bg1, this.bg2];
    for (const [index, tile] of this.moveList.entries()) tile.x = START_X + tile.width * index;
    this.moveSpeed = 0;
    this.isMove = false;
    this.showStation(true);
  }

  startMove(): void {
    this.isMove = true;
  }

  /** The first child of each tile; the train does not come by it again. */
  private showStation(on: boolean): void {
    for (const tile of this.moveList) tile.children[0]!.active = on;
  }

  override update(seconds: number): void {
    if (!this.isMove) return;
    this.moveSpeed = Math.min(this.maxSpeed, this.moveSpeed + this.addSpeed * seconds);
    for (const tile of this.moveList) tile.x -= this.moveSpeed * seconds;
    const [first, last] = this.moveList as [Node, Node];
    if (first.x > GONE_BY) return;
    this.showStation(false);
    first.x = last.x + first.width;
    this.moveList = [last, first];
  }
}
register({ TrainMove });
