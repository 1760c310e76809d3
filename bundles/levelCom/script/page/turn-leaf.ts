/**
 * A scene of a story is a page of a book, and the next one lies below it:
 *
 *     await turnLeaf(this, story, this.turningPage, () => this.enter('tuesday'));
 *
 * The player turns it with his thumb; if he waits, or only taps, it turns by itself. The prefab has, in the `glass` of its
 * `ScenePicture`, a `<Leaf back="image/back" />`.
 */
import { isTap, Photo, type TouchEvent } from '#engine';
import { type Beat, levelMap, type Turn } from '#game';
import type { ToldLevel } from '../told/told-level.ts';
import type { CurlingPage } from './curling-page.ts';

const WAITS = 2;
/** Meanwhile the corner lifts a little, again and again. */
const LIFT = { angle: 52, seconds: 1 } as const;

export async function turnLeaf(level: ToldLevel, story: Beat, paper: CurlingPage, next: () => void): Promise<void> {
  // It takes the size of the scene only once it is shown.
  paper.node.active = true;
  const { width, height } = paper.node;
  const map = level.node_fault_bg.getComponent(levelMap)!;
  map.resetScale();
  map.banScale(true);
  const photo = new Photo(width, height);
  photo.take(level.node_fault_bg, level.node_fault_bg.localTransform());
  paper.print(photo);
  next();
  await story.turn(new TurningLeaf(paper));
  // The page falls on while the level is paused; the story does not.
  await story.wait(0);
  map.banScale(false);
  paper.node.active = false;
  paper.print(null);
  photo.release();
}

class TurningLeaf implements Turn<void, ToldLevel> {
  readonly hint = null;
  private idle = 0;
  private isHeld = false;
  private isFalling = false;
  private level!: ToldLevel;

  constructor(private readonly paper: CurlingPage) {}

  begin(level: ToldLevel, done: (answer: void) => void): void {
    const { paper } = this;
    this.level = level;
    paper.onLanding = isTurned => {
      this.isFalling = false;
      if (isTurned) done();
    };
    paper.node.on('touchstart', this.take, this);
    paper.node.on('touchmove', ({ location }: TouchEvent) => paper.pull(location), this);
    paper.node.on('touchend', this.letGo, this);
    paper.node.on('touchcancel', this.letGo, this);
  }

  private take({ location }: TouchEvent): void {
    this.isHeld = true;
    this.paper.grab(location);
  }

  private letGo(event: TouchEvent): void {
    this.isHeld = false;
    this.idle = 0;
    this.fall(isTap(event));
  }

  private fall(isTurnedOver: boolean): void {
    this.isFalling = true;
    void this.level.playEffect('fanye');
    if (isTurnedOver) this.paper.turnOver();
    else this.paper.letGo();
  }

  pass(seconds: number): void {
    if (this.isHeld || this.isFalling) return;
    this.idle += seconds;
    this.paper.updateAngle(LIFT.angle * Math.sin((Math.PI * this.idle) / LIFT.seconds) ** 2);
    if (this.idle >= WAITS) this.fall(true);
  }

  close(): void {
    this.paper.node.events.targetOff(this);
  }
}
