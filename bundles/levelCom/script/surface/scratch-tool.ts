/**
 * A surface that is scratched or wiped off: the finger draws discs into the mask of the child "mask". The level hears
 * of it once enough of the children of `checkPoint` are covered.
 *
 *     <ScratchTool_Level41 completeRatio={0.8} checkPoint="checks" />
 *     <Node name="mask" size={[400, 200]}><Mask type="drawn" /> … </Node>
 */
import {
  hasStrayed,
  Mask,
  Node,
  type Point,
  Rect,
  ref,
  register,
  THUMB_ROLLS,
  type Touch,
  type TouchEvent,
} from '#engine';
import { toastScreen } from '#game/screens/toast-screen';
import { placesPassed } from '../finger-way.ts';
import { TouchListener } from '../touch-component.ts';

/** So much of a check must lie under one single disc's square. */
const ENOUGH = 0.3;

export class ScratchTool_Level41 extends TouchListener {
  /** Share of the checks that must be covered. */
  completeRatio = 0;
  /** Lies, like the mask, at the tool's own origin. */
  checkPoint = ref(Node);
  /** The first touch paints only once the finger has gone further than this. */
  moveOffset = 2;

  protected radius = 20;
  protected square = 40;

  private checks: Rect[] = [];
  private readonly pointScratchMap = new Set<Rect>();
  private isDrawComplete = false;
  private isMoving = false;
  private callback: (() => void) | null = null;
  private cell: unknown = null;

  private get mask(): Mask {
    return this.node.child('mask')!.getComponent(Mask)!;
  }

  /** When the surface is first shown. */
  init(): void {
    this.checks = this.checkPoint.children.map(
      ({ x, y, width, height }) => new Rect(x - width / 2, y - height / 2, width, height),
    );
    this.listen();
  }

  /** Whole again; the callback runs once. */
  reset(callback: () => void, cell: unknown): void {
    this.callback = callback;
    this.cell = cell;
    this.isDrawComplete = false;
    this.clear();
  }

  /** Whole again, but nothing more is painted on a finished surface before its `reset`. */
  clear(): void {
    this.pointScratchMap.clear();
    this.mask.clear();
  }

  protected override myTouchMove(event: TouchEvent): void {
    if (this.isMoving) for (const place of this.wayOf(event.touch)) this.scratch(place);
    else this.isMoving = hasStrayed(event.touch, this.moveOffset);
  }

  /** On from where it has scratched already. */
  private wayOf({ previousX, previousY, x, y }: Touch): Point[] {
    const [from, to] = [this.node.toLocal({ x: previousX, y: previousY }), this.node.toLocal({ x, y })];
    return placesPassed(from, to, this.radius).slice(1);
  }

  /** Once it has been scratched, the surface keeps taps to itself as well. */
  protected myTouchEnd(event: TouchEvent): void {
    if (this.isMoving) event.stop();
  }

  protected scratch(place: Point): void {
    if (this.isDrawComplete) return;
    this.mask.disc(place.x, place.y, this.radius);
    for (const check of this.checks) if (this.covers(place, check)) this.pointScratchMap.add(check);
    if (!this.checks.length || this.pointScratchMap.size / this.checks.length < this.completeRatio) return;
    this.isDrawComplete = true;
    this.callback?.call(this.cell);
  }

  /** The square that counts reaches from the finger to the right and upwards. */
  private covers({ x, y }: Point, check: Rect): boolean {
    const width = Math.min(x + this.square, check.right) - Math.max(x, check.x);
    const height = Math.min(y + this.square, check.top) - Math.max(y, check.y);
    return width > 0 && height > 0 && width * height > ENOUGH * check.width * check.height;
  }
}

/** A finer one, which its level switches on. It keeps all its touches from what it lies in. */
export class ScratchTool_Level66 extends ScratchTool_Level41 {
  isAllowScratch = false;

  protected override radius = 15;
  protected override square = 15;

  protected override myToucheStart(event: TouchEvent): void {
    event.stop();
  }

  protected override myTouchMove(event: TouchEvent): void {
    event.stop();
    super.myTouchMove(event);
  }

  /** Whoever only taps it does not know yet that it can be wiped. */
  protected override myTouchEnd(event: TouchEvent): void {
    const isTap = !event.isShutOut && !hasStrayed(event.touch, THUMB_ROLLS);
    if (isTap && this.isAllowScratch) toastScreen()?.showMoneyTip('擦一擦！', event.location);
    super.myTouchEnd(event);
  }

  protected override scratch(place: Point): void {
    if (this.isAllowScratch) super.scratch(place);
  }
}

register({ ScratchTool_Level41, ScratchTool_Level66 });
