/**
 * A scripted row of steps. While it runs the player can touch nothing; then, or when it breaks off, input opens again.
 *
 *     this.beat(async beat => {
 *       await beat.play(this.door, 'open');
 *       await beat.say(lines.hello);
 *       this.cat.active = true;
 *       await beat.wait(0.5);
 *     });
 *
 * Each step settles after its length, whatever has become of the figure or the sound meanwhile, so that no beat hangs.
 * A step without `await` runs beside the next. Once the beat is over no step does anything, and none settles.
 */
import type { SpokenLine } from '#art/sound/lines';
import { type Animation, type Node, reportError, Skeleton, stopTweens, type Tween, tween } from '#engine';
import { settle } from '../input/give-way.ts';
import type { LevelActing } from './level-acting.ts';
import { onceSeen } from './once-seen.ts';
import type { Turn } from './turn.ts';

/** So long after the start of a line a tap still belongs to what was before. */
const LAST_TAP_SECONDS = 0.5;

export type Script = (beat: Beat) => Promise<void>;

export class Beat {
  private over = false;
  private line: SpokenLine | null = null;
  /** It waits for the end of a line. */
  isTalking = false;
  /** Its line is being said. */
  isHeard = false;
  /** The player did not wait for the end of the last line. */
  wasHurried = false;
  /** End what can be heard or read now; in an ending, every step. */
  private readonly cuts = new Set<() => void>();
  private readonly moves: Tween<Node>[] = [];

  constructor(
    private readonly level: LevelActing,
    private readonly onEnd: (beat: Beat) => void,
    readonly isEnding = false,
  ) {}

  get isOver(): boolean {
    return this.over;
  }

  async run(script: Script): Promise<void> {
    try {
      await script(this);
    } catch (error) {
      reportError(error);
    }
    this.end();
  }

  private end(): void {
    if (this.over) return;
    this.over = true;
    this.onEnd(this);
  }

  /** Breaks off: what is moved stops where it is, and whoever speaks falls silent. */
  cancel(): void {
    if (this.over) return;
    this.end();
    stopTweens(this);
    for (const move of this.moves) move.stop();
    if (this.line) this.level.hush(this.line);
  }

  // ---- steps

  wait(seconds: number): Promise<void> {
    return this.step(() => seconds);
  }

  /** An animation once; `then` is what the figure does afterwards, unless it was told otherwise meanwhile. */
  async play(player: Skeleton | Animation, name: string, then = ''): Promise<void> {
    let isStill = () => true;
    await this.step(() => {
      isStill = player instanceof Skeleton ? playFigure(player, name, then) : playClip(player, name);
      return player.durationOf(name);
    });
    if (then && isStill()) player.play(then);
  }

  /** The same up to a moment in it, as a blow has one: `beat.moment(this.man, 'strike', 'hit')`. The figure plays on. */
  moment(figure: Skeleton, name: string, event: string, then?: string): Promise<void> {
    void this.play(figure, name, then);
    return this.step(() => figure.momentOf(name, event));
  }

  /** With voice, bubble and pose. A talk beside the play goes on once others have finished who were touched meanwhile. */
  async say(line: SpokenLine): Promise<void> {
    this.isTalking = true;
    const othersTalk = this.line && this.level.isBesidePlay(this) ? this.level.secondsToHear : 0;
    if (othersTalk) await this.wait(othersTalk);
    this.cuts.clear();
    this.wasHurried = false;
    const said = this.pass(() => {
      this.line = line;
      const seconds = this.level.speak(line);
      this.isHeard = true;
      return seconds;
    });
    await this.untilHurried(said);
    this.isTalking = false;
    this.isHeard = false;
  }

  /** Time to hear or read what is said or shown beside the beat: a tap goes on, as it does with `say`. */
  linger(seconds: number): Promise<void> {
    this.cuts.clear();
    this.line = null;
    return this.untilHurried(this.pass(() => seconds));
  }

  private untilHurried(passing: Promise<void>): Promise<void> {
    return new Promise((resolve, reject) => {
      let isOver = false;
      const wait = (seconds: number, then: () => void) => void this.pass(() => seconds).then(then);
      const end = () => {
        isOver = true;
        this.cuts.delete(resolve);
        resolve();
      };
      passing.then(onceSeen(wait, end), reject);
      void this.pass(() => LAST_TAP_SECONDS).then(() => !isOver && this.cuts.add(resolve));
    });
  }

  /** Goes on with what follows the present line. */
  hurry(): void {
    const cuts = [...this.cuts];
    if (!cuts.length) return;
    this.wasHurried = true;
    this.cuts.clear();
    this.level.hush(this.line ?? undefined);
    for (const cutShort of cuts) cutShort();
  }

  sound(name: string): Promise<void> {
    return this.step(() => {
      void this.level.playEffect(name);
      return this.level.lengthOf(name);
    });
  }

  /** A sound that is listened to: a tap goes on. */
  async hear(name: string): Promise<void> {
    void this.sound(name);
    await this.linger(this.level.lengthOf(name));
    this.level.stopEffect(name);
  }

  /** `beat.move(this.cat, 0.5, { x: 120 }, { easing: 'quadOut' })` */
  move(node: Node, ...way: Parameters<Tween<Node>['to']>): Promise<void> {
    return this.step(() => {
      settle(node);
      this.moves.push(
        tween(node)
          .to(...way)
          .start(),
      );
      return way[0];
    });
  }

  /** The player's turn: input is open until that is done. It answers with what has come of it. See turn.ts. */
  turn<T>(doing: Turn<T> | Promise<T>): Promise<T> {
    return doing instanceof Promise ? this.openUntil(doing) : this.level.turns.take(this, doing);
  }

  private openUntil<T>(doing: Promise<T>): Promise<T> {
    return new Promise((resolve, reject) => {
      if (this.over) return;
      const wasClosed = this.level.openInput(this);
      const goOn =
        <A>(settle: (answer: A) => void) =>
        (answer: A) => {
          if (this.over) return;
          if (wasClosed) this.level.closeInput(this);
          settle(answer);
        };
      doing.then(goOn(resolve), goOn(reject));
    });
  }

  /** Nothing is left to do for the player: whoever taps need not wait for motions either, which go on beside what follows. */
  private step(begin: () => number | undefined): Promise<void> {
    return this.isEnding ? this.untilHurried(this.pass(begin)) : this.pass(begin);
  }

  /** Time passes as the level's own does: not while it is hidden or paused, and not after its end. */
  private pass(begin: () => number | undefined): Promise<void> {
    return new Promise((resolve, reject) => {
      if (this.over) return;
      try {
        const passing = tween(this, this.level.node).delay(begin()).run();
        void passing.then(isDone => isDone && !this.over && resolve());
      } catch (error) {
        reject(error);
      }
    });
  }
}

/** Both tell whether the same still plays, or has ended by itself. */
function playFigure(figure: Skeleton, name: string, then: string): () => boolean {
  const track = figure.play(name, false);
  track.follower = then;
  return () => figure.track === track;
}

function playClip(player: Animation, name: string): () => boolean {
  player.play(name);
  return () => player.current === name || !player.current;
}
