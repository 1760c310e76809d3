/**
 * Looks around a picture that is larger than its window: one finger moves it, two fingers or the wheel zoom it, and a
 * tap is told with its place on the picture. The component's node lies in the middle of the window.
 *
 * For the picture of a level there is `initMap` of `levelBase`.
 */
import { hasStrayed, Node, type Point, ref, register, type Touch, type TouchEvent } from '#engine';
import { keepCovered } from '#game/input/map-frame';
import { clamp } from '../game-util/numbers.ts';
import { TouchListener } from '../touch-component.ts';

/** What hosts report for one notch of a wheel. */
const NOTCH = 120;

export class jw_mapControl extends TouchListener {
  map = ref(Node);
  /** The window. */
  maskNode = ref(Node);
  /** Kept within the window as well; mostly the picture itself. */
  picNode = ref(Node);

  defaultScaling = 1;
  minScale = 1;
  maxScale = 3;
  /** A finger that goes further than this, either way, moves the picture. */
  moveOffset = 2;
  /** The greater, the slower the wheel zooms. */
  increaseRate = 10000;
  /** How quickly fingers zoom. Its decimals make the steps of the scale finer. */
  fingerIncreaseRate = 1;

  /** Only fingers that came down on the component's own node count. */
  isStrict = false;

  locked = false;
  singleTouchCb: ((place: Point) => void) | null = null;

  /** The present gesture has moved or zoomed the picture. */
  isMoving = false;

  override start(): void {
    this.listen();
    this.node.on('wheel', this.turn, this);
    this.zoomTo(this.defaultScaling, { x: 0, y: 0 });
  }

  setStrictPattern(on: boolean): void {
    this.isStrict = on;
  }
  getStrictPattern(): boolean {
    return this.isStrict;
  }

  private fingers({ touches }: TouchEvent): readonly Touch[] {
    if (!this.isStrict) return touches;
    const box = this.node.worldBox();
    return touches.filter(({ startX, startY }) => box.contains({ x: startX, y: startY }));
  }

  protected override myTouchMove(event: TouchEvent): void {
    if (this.locked) return;
    const [first, second] = this.fingers(event);
    if (first && second) {
      this.isMoving = true;
      this.pinch(event, first, second);
    } else if (first && (this.isMoving || hasStrayed(first, this.moveOffset))) {
      this.isMoving = true;
      this.pan(event.delta);
    }
  }

  protected myTouchEnd(event: TouchEvent): void {
    if (this.locked || this.fingers(event).length > 1) return;
    if (!this.isMoving && event.type === 'touchend') this.tapped(event.location);
    this.isMoving = false;
  }

  protected tapped(place: Point): void {
    this.singleTouchCb?.(this.map.toLocal(place));
  }

  // ---- zooming

  /** Along the axis on which the fingers are further apart. */
  private pinch(event: TouchEvent, first: Touch, second: Touch): void {
    const one = this.map.toLocal(first);
    const other = this.map.toLocal(second);
    const apart = { x: one.x - other.x, y: one.y - other.y };
    const axis = Math.abs(apart.x) > Math.abs(apart.y) ? 'x' : 'y';
    if (!apart[axis]) return;
    const widening = (event.touch === second ? -1 : 1) * event.delta[axis] * this.fingerIncreaseRate;
    const middle = { x: other.x + apart.x / 2, y: other.y + apart.y / 2 };
    this.pinchedTo(((apart[axis] + widening) / apart[axis]) * this.map.scale, middle);
  }

  protected pinchedTo(scale: number, middle: Point): void {
    this.zoomTo(scale, middle);
  }

  private turn(event: TouchEvent): void {
    if (this.locked) return;
    this.zoomTo(this.map.scale + (event.wheel * NOTCH) / this.increaseRate, this.map.toLocal(event.location));
  }

  /** The spot of the picture stays where it is on the screen, as far as the edges let it. */
  private zoomTo(wanted: number, spot: Point): void {
    const { map } = this;
    const decimals = String(this.fingerIncreaseRate).split('.')[1]?.length ?? 0;
    const steps = 10 ** (2 + decimals);
    // A hair more, since 1.15 * 100 falls short of 115.
    const scale = Math.floor(clamp(wanted, this.minScale, this.maxScale) * steps + 1e-6) / steps;
    const change = scale - map.scale;
    map.scale = scale;
    map.position = this.covering(map, { x: map.x - spot.x * change, y: map.y - spot.y * change });
  }

  private covering({ width, height, scaleX, scaleY }: Node, place: Point): Point {
    return keepCovered(place, { width: width * scaleX, height: height * scaleY }, this.maskNode);
  }

  // ---- moving

  /** Not at all in a direction in which it would uncover the window. */
  private pan({ x, y }: Point): void {
    const { map, picNode } = this;
    const next = { x: map.x + x, y: map.y + y };
    const covered = this.covering(map, next);
    map.setPosition(covered.x === next.x ? next.x : map.x, covered.y === next.y ? next.y : map.y);
    picNode.position = this.covering(picNode, picNode.position);
  }
}

/**
 * Leaves the zooming to its level, and tells taps by their place in the world. After a gesture of two fingers the next
 * tap is not told.
 */
export class MapControl46 extends jw_mapControl {
  cell: unknown = null;
  scaleTouchCb: ((scale: number) => void) | null = null;

  private readonly fingersSeen = new Set<number>();
  private isSingle = false;

  protected override myToucheStart({ touch }: TouchEvent): void {
    this.fingersSeen.add(touch.id);
    this.isSingle = this.fingersSeen.size % 2 === 1;
  }

  protected override pinchedTo(scale: number): void {
    if (this.cell) this.scaleTouchCb?.call(this.cell, scale);
  }

  protected override myTouchEnd(event: TouchEvent): void {
    this.fingersSeen.clear();
    if (this.isSingle) super.myTouchEnd(event);
  }

  protected override tapped(place: Point): void {
    if (this.cell) this.singleTouchCb?.call(this.cell, place);
  }
}

register({ jw_mapControl, MapControl46 });
