/** How a cell looks in each of its states: a basket with its lid on, a bun with a number, a bun that is cross. */
import { Component, Label, type Node } from '#engine';
import { CellState } from './board.ts';

export abstract class NumberFace extends Component {
  green!: Node;
  white!: Node;
  red!: Node;
  lab_num!: Label;
  state: CellState = CellState.closed;

  protected findFace(): void {
    this.green = this.node.child('green')!;
    this.white = this.green.child('white')!;
    this.red = this.green.child('red')!;
    this.lab_num = this.green.child('lab_num')!.getComponent(Label)!;
  }

  changeState(state: CellState): void {
    this.state = state;
    this.green.active = state !== CellState.cleared;
    this.white.active = state === CellState.open;
    this.red.active = state === CellState.wrong;
    this.lab_num.node.active = this.white.active || this.red.active;
  }
}
