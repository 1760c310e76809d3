/** The player draws the way home, and the dog runs along it. The cat next door has other plans. */
import { log } from '#core';
import { Graphics, Node, type Point, ref, register, type TouchEvent } from '#engine';
import { popIn } from '#game';
import { FingerStroke } from '../shared/finger-stroke.ts';
import { GamePage } from '../shared/game-page.ts';
import { hear } from '../shared/hear.ts';

/**
 * A stroke that begins at the dog and ends at its home is kept; from then on update replays its
 * points on the dog, one step in each frame.
 */
export class backHomeGame extends GamePage {
  graphicsA = ref(Graphics);
  graphicsB = ref(Node);
  startNodeA = ref(Node);
  endNodeA = ref(Node);
  /** Over the dog's home. */
  love = ref(Node);
  hand = ref(Node);

  private stroke!: FingerStroke;
  /** The next point of the way from which the dog runs on. */
  private countA = 1;
  /**
   * Set once the way is kept and not taken back, so that no later touch can change the points
   * under the running dog.
   */
  private isMoveA = false;

  override start(): void {
    this.stroke = new FingerStroke(this.graphicsA);
    const { node } = this.graphicsA;
    node.on('touchstart', this.begin, this);
    node.on('touchmove', this.follow, this);
    node.on('touchend', this.end, this);
    node.on('touchcancel', this.end, this);
    this.graphicsB.on('touchstart', this.askCat, this);
  }

  private pointOf({ location }: TouchEvent): Point {
    return this.node.toLocal(location);
  }

  private begin(event: TouchEvent): void {
    const point = this.pointOf(event);
    // Points are there while a way is being drawn and after it was kept, so a second finger cannot
    // begin another. Wiping has to empty them, or no further try could start.
    const isDrawing = this.stroke.points.length > 0;
    if (!isDrawing && this.checkConnectStartA(point)) this.stroke.begin(point, event.touch);
  }

  private follow(event: TouchEvent): void {
    if (!this.isMoveA && this.stroke.isFrom(event)) this.stroke.follow(this.pointOf(event));
  }

  private end(event: TouchEvent): void {
    // Other fingers may come and go without ending the stroke.
    if (this.isMoveA || !this.stroke.isFrom(event)) return;
    if (event.isShutOut || !this.checkConnectEndA(this.pointOf(event))) {
      hear('error_tap');
      return this.stroke.wipe();
    }
    log('画线成功');
    this.isMoveA = true;
    this.hand.active = false;
    hear('bark');
  }

  checkConnectStartA(point: Point): boolean {
    return this.startNodeA.worldBox().contains(this.node.toWorld(point));
  }

  checkConnectEndA(point: Point): boolean {
    return this.endNodeA.worldBox().contains(this.node.toWorld(point));
  }

  override update(): void {
    // With five points the dog makes three moves, from point 1 to point 4, and then this holds it
    // still.
    if (this.isMoveA && this.countA < this.stroke.points.length - 1) this.moveNodeA();
  }

  private moveNodeA(): void {
    const { startNodeA: dog, stroke, countA } = this;
    const [from, to] = stroke.points.slice(countA) as [Point, Point];
    // It moves by the difference and not onto the point, so it keeps its distance from the finger:
    // at x 10, with points at 4 and 9, it goes to 15.
    dog.setPosition(dog.x + to.x - from.x, dog.y + to.y - from.y);
    this.countA += 1;
    if (this.countA === stroke.points.length - 1) this.welcome();
  }

  private welcome(): void {
    hear('correctClick');
    this.love.active = true;
    void popIn(this.love);
  }

  private askCat(): void {
    log('B');
    hear('meow');
  }
}
register({ backHomeGame });
