/**
 * A sheet of rules that are found one after the other: `this.orders.add()`. Its button trembles until the new one was read,
 * and time stands still while the sheet is open.
 */
import { Component, Label, type Node, register } from '#engine';
import { bounce, levelScreen } from '#game';

const CALLS_EVERY = 1.6;

export class NotesFound extends Component {
  /** So many can be read. */
  known = 0;

  private putAway: () => void = () => {};
  /** The sheet lies over everything, its button does not. */
  private place = 0;

  private readonly call = (): void => bounce(this.part('button'));

  /** Null while it is hidden. */
  get button(): Node | null {
    const button = this.part('button');
    return button.isActive ? button : null;
  }

  private part(name: string) {
    return this.node.child(name)!;
  }

  private get lines(): Node {
    return this.node.find('lines')!;
  }

  override onLoad(): void {
    this.part('button').on('touchend', () => this.open());
    this.part('sheet').on('touchend', () => this.close());
  }

  add(count = 1): void {
    this.known += count;
    this.part('button').active = true;
    this.unschedule(this.call);
    this.schedule(this.call, CALLS_EVERY);
    this.call();
  }

  /** Whoever has missed one before gets it now as well, so that each stands at its own number. */
  addUpTo(number: number): void {
    this.add(Math.max(0, number - this.known));
  }

  open(): void {
    this.unschedule(this.call);
    levelScreen().pauseTime();
    for (const [index, line] of this.lines.children.entries()) line.active = index < this.known;
    this.place = this.node.siblingIndex;
    this.node.siblingIndex = -1;
    this.part('sheet').active = true;
  }

  /** Opens it, and tells when it was put away. */
  read(): Promise<void> {
    this.open();
    return this.untilPutAway();
  }

  /** What nobody should miss waits for whoever still reads. */
  untilPutAway(): Promise<void> {
    if (!this.part('sheet').active) return Promise.resolve();
    return new Promise(resolve => {
      this.putAway = resolve;
    });
  }

  /** That rule was kept: this stands behind it from now on. */
  mark(number: number, words: string): void {
    this.lines.child(`line_${number}`)!.getComponent(Label)!.text += words;
  }

  private close(): void {
    this.part('sheet').active = false;
    this.node.siblingIndex = this.place;
    levelScreen().recoverTime();
    this.putAway();
  }
}
register({ NotesFound });
