/**
 * What the player can do until it is done: search, choose, put people into a picture. A story takes one turn after the other:
 *
 *     await story.turn(search(inRoom));
 *     if ((await story.turn(choose(this.drinkTea))) === 'no') return this.callPolice();
 *
 * A turn can be taken within another one, as when a letter is read: then it alone has the player's touches and time.
 */
import type { Node, Point, Rect, TouchEvent } from '#engine';
import type { Beat } from './beat.ts';
import type { LevelActing } from './level-acting.ts';
import type { levelBase } from './level-base.ts';

export interface Turn<T = void, L extends levelBase = levelBase> {
  /** Shows itself. `done` ends it, with what has come of it. */
  begin(level: L, done: (answer: T) => void): void;
  /** A tap on the picture, or a thing that was let go. True when it was meant for this turn. */
  tap?(point: Point): boolean;
  drop?(thing: Node): boolean;
  /** A thing that was let go where it is no use to anybody. */
  refuse?(thing: Node): void;
  /** A tap that meant nothing to anybody. Without this, or with false, it costs what the level's row says. */
  miss?(point: Point): boolean | void;
  /** The player taps while a scene plays, or wants to drag something. */
  hurry?(event: TouchEvent): void;
  /** Only while the player can act: not under a popup, nor during a beat. */
  pass?(seconds: number): void;
  /** The player taps from one find to the next, and on after the last one. */
  isSearch?: boolean;
  /** Things lie over each other: what is drawn in front has the touch. Words cannot leave room for all of them. */
  isCrowded?: boolean;
  /** What is still to be touched: no words may cover it. */
  left?(): Rect[];
  /** What was found needs no hint any more. */
  isFound?(id: number): boolean;
  /** What still happens before the story goes on. It hides itself, also when it is taken back. */
  close?(beat: Beat): Promise<void> | void;
  /** The row of its hint, from 1; the next one when left out. A story that branches has to say it. */
  hint?: number;
  /** Hinted at instead, as long as there is something. */
  nudge?(): string;
}

/** Whose turn it is in a level. */
export class Turns {
  /** The latest first. */
  private readonly open: Turn<never>[] = [];
  private hint = 0;
  /** Stories that go on as soon as the scenes are over that the last touch has begun. */
  private held: (() => void)[] = [];

  constructor(private readonly level: LevelActing) {}

  get present(): Turn<never> | null {
    return this.open[0] ?? null;
  }

  /** One is over and the next has not begun: nobody can hint at it yet. */
  get isBetween(): boolean {
    return this.hint > 0 && !this.present;
  }

  async take<T>(beat: Beat, turn: Turn<T>): Promise<T> {
    const hintBefore = this.hint;
    const isWithin = this.open.length > 0;
    this.showHint(turn.hint ?? (isWithin ? hintBefore : hintBefore + 1));
    const done = this.begin(turn);
    // What has come into sight lies in its place one frame later.
    await beat.wait(0);
    this.level.layVoiceOver(true);
    const answer = await beat.turn(done);
    await turn.close?.(beat);
    if (isWithin) this.showHint(hintBefore);
    return answer;
  }

  private showHint(hint: number): void {
    if (hint !== this.hint) this.level.setLevelStep(hint);
    this.hint = hint;
  }

  private begin<T>(turn: Turn<T>): Promise<T> {
    const open = turn as unknown as Turn<never>;
    let goOn: (answer: T) => void;
    const answered = new Promise<T>(resolve => {
      goOn = resolve;
    });
    this.open.unshift(open);
    turn.begin(this.level as unknown as levelBase, answer => {
      const place = this.open.indexOf(open);
      if (place < 0) return;
      this.open.splice(place, 1);
      if (open.isSearch) this.level.endSearch();
      if (this.level.wins(open)) this.level.keepWin();
      this.held.push(() => goOn(answer));
      this.goOn();
    });
    return answered;
  }

  /** After an ending nothing does. */
  goOn(): void {
    if (this.level.isInputClosed) return;
    const { held } = this;
    this.held = [];
    for (const resolve of held) resolve();
  }
}
