/** A hook sinks by itself, and the sea rises past it. The player only steers. */
import { log } from '#core';
import { Graphics, Node, ref, refs, register, stopTweens, type TouchEvent, tween } from '#engine';
import { GamePage } from '../shared/game-page.ts';
import { hear } from '../shared/hear.ts';

/** In each frame. */
const DOWN = 5;
/** How far sideways in each frame, for each unit that the finger is away from the middle. */
const STEERING = 0.03;
const START_Y = -903;
const LINE = { lineWidth: 6, strokeColor: '#000000' };
/** Degrees for each unit sideways: about as the line runs. */
const LEAN = 10;
/** How far from the middle the buoy can be seen. */
const ROPE = 290;

export class DrawLineGame extends GamePage {
  /** The end of the line, which must not touch anything. */
  img = ref(Node);
  bg = ref(Node);
  line = ref(Graphics);
  startPos = ref(Node);
  /** Rocks and walls. */
  obstacles = refs(Node);
  bottom = ref(Node);
  /** What lies on the ground and bites in the end. */
  boot = ref(Node);
  win = ref(Node);
  lose = ref(Node);
  hand = ref(Node);
  /** Shows where the finger steers to, also after it was lifted. */
  buoy = ref(Node);

  private addNum = 0;
  private isdead = false;
  /** Of the boot. */
  private bed = { x: 0, y: 0 };

  override start(): void {
    this.bed = this.boot.position;
    // Browsers keep the first bit of a move to themselves: the hook must not drift on meanwhile.
    this.node.on('touchstart', this.steer, this);
    this.node.on('touchmove', this.steer, this);
    this.startGame();
  }

  startGame(): void {
    this.win.active = false;
    this.lose.active = false;
    this.isdead = false;
    this.bg.y = START_Y;
    stopTweens(this.boot);
    this.boot.position = this.bed;
    this.drift(0);
    this.startDrawa();
  }

  private startDrawa(): void {
    const { x, y } = this.startPos.position;
    Object.assign(this.line.clear(), LINE).moveTo(x, y);
    this.img.setPosition(x, y);
    hear('splash');
  }

  /** The last direction stays when the finger is lifted. */
  private steer({ location }: TouchEvent): void {
    this.hand.active = false;
    this.drift(this.node.toLocal(location).x);
  }

  /** The farther from the middle, the faster. */
  private drift(x: number): void {
    this.addNum = x * STEERING;
    this.buoy.x = Math.min(ROPE, Math.max(-ROPE, x));
  }

  override update(): void {
    if (this.isdead) return;
    const head = this.img.worldBox();
    if (this.obstacles.some(node => node.worldBox().intersects(head))) this.gameLose();
    else if (this.bottom.worldBox().intersects(head)) this.gameWin();
    else this.sink();
  }

  private sink(): void {
    const { img, addNum } = this;
    img.setPosition(img.x + addNum, img.y - DOWN);
    img.children[0]!.angle = addNum * LEAN;
    this.line.lineTo(img.x, img.y).stroke();
    this.bg.y += DOWN;
  }

  gameWin(): void {
    log('到达底部了');
    this.isdead = true;
    const { x, y } = this.img;
    tween(this.boot)
      .to(0.4, { x: x + 16, y: y - 50 }, { easing: 'backOut' })
      .start();
    this.showWon(this.win);
  }

  gameLose(): void {
    log('碰到石头了');
    this.isdead = true;
    hear('thud');
    this.showLost(this.lose);
  }
}
register({ DrawLineGame });
