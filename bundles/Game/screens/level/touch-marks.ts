/** The answer to a touch of the level: gold and a note for what is right, dust for a miss, and what the miss costs. */
import { G } from '#core';
import { clock, cloneNode, Label, type Node, type Point, tween } from '#engine';

/** All has died away by then. */
const SECONDS = 1.3;
const GLOW_SECONDS = 0.45;

/** Finds that follow each other so soon climb the scale, and then play a tune for as long as it goes on. */
const QUICK_MS = 6000;
const climb = [1, 2, 3, 4, 5, 6];
const tune = [4, 5, 3, 4, 2, 3, 5, 6];

const noteOf = (find: number): number => climb[find] ?? tune[(find - climb.length) % tune.length]!;

const CROSS_SECONDS = 0.4;
const RISE_SECONDS = 0.5;
const RISE = 30;
/** It is small, and the eye is still at the finger. */
const READ_SECONDS = 0.5;
const FADE_SECONDS = 0.25;
/** The label keeps so far from the edges of the screen. */
const MARGIN = { x: 80, y: 110 };

interface Templates {
  node_hit: Node;
  node_miss: Node;
  /** With the children "time" and "erro". */
  node_err_time: Node;
}

export class TouchMarks {
  /** Quick finds before this one. */
  private streak = 0;
  private lastHit = Number.NEGATIVE_INFINITY;
  private penalty: Node | null = null;

  constructor(private readonly templates: Templates) {}

  hit(place: Point): void {
    const mark = this.show(this.templates.node_hit, place);
    const glow = mark.child('glow')!;
    tween(glow).set({ scale: 0.3 }).to(GLOW_SECONDS, { scale: 1.2, opacity: 0 }, { easing: 'quadOut' }).start();
    const now = clock.now();
    this.streak = now - this.lastHit < QUICK_MS ? this.streak + 1 : 0;
    this.lastHit = now;
    void G.audio.playEffect(`note${noteOf(this.streak)}`, 'game');
  }

  miss(place: Point): void {
    this.show(this.templates.node_miss, place);
  }

  /** One at a time: the next takes the place of the one before. */
  cost(place: Point, seconds: number): void {
    if (this.penalty?.isValid) this.penalty.destroy();
    void G.audio.playEffect('lostTime', 'game');
    const mark = this.show(this.templates.node_err_time, place);
    this.penalty = mark;
    const { width, height } = mark.parent!;
    const within = (value: number, most: number) => Math.min(most, Math.max(-most, value));
    const time = mark.child('time')!;
    time.getComponent(Label)!.text = `-${seconds}秒`;
    time.setPosition(
      within(mark.x, width / 2 - MARGIN.x) - mark.x,
      within(mark.y + RISE, height / 2 - MARGIN.y) - mark.y,
    );
    tween(mark.child('erro')!).to(CROSS_SECONDS, { opacity: 0 }).start();
    tween(time).by(RISE_SECONDS, { y: RISE }).delay(READ_SECONDS).to(FADE_SECONDS, { opacity: 0 }).start();
  }

  private show(template: Node, place: Point): Node {
    const mark = template.parent!.addChild(cloneNode(template));
    // Not above what covers the level.
    mark.siblingIndex = template.siblingIndex;
    mark.position = mark.parent!.toLocal(place);
    mark.active = true;
    tween(mark)
      .delay(SECONDS)
      .call(() => mark.destroy())
      .start();
    return mark;
  }
}
