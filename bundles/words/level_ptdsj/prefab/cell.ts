/** A place for one letter: printed, or waiting for the piece that has it. */
import { Component, Label, type Node, type Point, register } from '#engine';

const YELLOW = '#ffff00';

export class TitleCell extends Component {
  row = 0;
  col = 0;
  /** What belongs there. */
  rightStr = '';
  /** What stands there. */
  word = '';

  private part(name: string): Node {
    return this.node.child(name)!;
  }

  get isBlank(): boolean {
    return !this.word;
  }

  isUnder(point: Point): boolean {
    return this.node.worldBox().contains(point);
  }

  fill(): void {
    this.word = this.rightStr;
    this.part('label_word').getComponent(Label)!.text = this.word;
  }

  /** A piece is held over it. */
  choose(isChosen: boolean): void {
    this.part('normal_kuang').active = !isChosen;
    this.part('selecting_wai').active = isChosen;
    this.part('selecting_wai').color = YELLOW;
  }

  /** Its title is complete. */
  lightUp(colour: string): void {
    this.choose(true);
    this.part('selecting_wai').color = colour;
    this.part('label_word').color = colour;
  }
}
register({ TitleCell });
