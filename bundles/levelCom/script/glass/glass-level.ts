/**
 * A scene that looks harmless, and the same scene as it is, which shows in the window of a magnifying glass.
 *
 * It is not searched with the turn `findAll`, which knows one picture and one list, and gives a tap to the nearest spot.
 * Here a find has spots in several pictures, and the tool in hand decides which of them count; of spots that overlap the
 * first is meant; and what is found goes into no list, but off a price or into a count.
 */
import { Node, type Point, ref, type TouchEvent } from '#engine';
import { circle, levelBase, moveFound } from '#game';
import { levelMap } from '#game/input/level-map';
import { NodeDragCom_44 } from '../drag/framed-glass.ts';

export abstract class GlassLevel extends levelBase {
  magnifyingGlassView = ref(Node);
  /** What lies in its box is under the glass. */
  magnifyingGlassMask = ref(Node);
  /** The spots of the hidden picture, named by the ids of their finds; their twins lie on the visible one. */
  magnifyingGlassBgClickRoot = ref(Node);
  normalBgClickRoot = ref(Node);

  node_fault_bg!: Node;

  protected get glass(): NodeDragCom_44 {
    return this.magnifyingGlassView.getComponent(NodeDragCom_44)!;
  }

  /** A finger on the picture moves the glass too, unless it needs to move the picture. */
  protected steerFromPicture(): void {
    this.node_fault_bg.on('touchmove', (finger: TouchEvent) => {
      const isFree = this.magnifyingGlassView.isActive && !this.glass.isMouseDown && finger.touches.length === 1;
      if (isFree && !this.node_fault_bg.getComponent(levelMap)!.isZoomed) this.glass.takeOver(finger);
    });
  }

  /** Two fingers zoom the picture, also where the glass lies under them; it stays where it is. */
  protected pinchThroughGlass(): void {
    const { node_fault_bg: picture, magnifyingGlassView: glass } = this;
    const rest = (finger: TouchEvent) => finger.touches.length > 1 && this.glass.rest();
    for (const node of [picture, glass]) node.on('touchstart', rest);
    glass.on('touchmove', (finger: TouchEvent) => {
      if (finger.touches.length > 1) picture.getComponent(levelMap)!.touchMove(finger);
    });
  }

  /** A tap on the glass. */
  magnifyingGlassMaskClick(_node: Node, { location }: TouchEvent): void {
    const isInWindow = this.magnifyingGlassMask.worldBox().contains(location);
    const isAnswered = isInWindow ? this.findUnderGlass(location) : this.touchBeside(location);
    if (!isAnswered) this.showMiss(location);
  }

  /** True when something answered. */
  protected abstract findUnderGlass(point: Point): boolean;

  /** The same for the handle and the corners, where the visible picture shows. */
  protected touchBeside(_point: Point): boolean {
    return false;
  }

  /** In both pictures; a find can have several spots. */
  protected circleTwins(id: number): void {
    for (const root of [this.magnifyingGlassBgClickRoot, this.normalBgClickRoot]) {
      for (const spot of root.children) if (spot.name === `${id}`) circle(spot);
    }
  }

  /** The thing plays what it does when it is found, in both pictures. */
  protected moveTwins(id: number): void {
    for (const picture of [this.node_fault_bg, this.magnifyingGlassView]) moveFound(picture, id);
  }
}
