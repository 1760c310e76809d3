/**
 * The slots of a tray, side by side. Where one goes, its place stays empty until nobody has touched the tray for a while:
 * nothing else comes under a quick thumb.
 */
import { Layout, type Node, register, stopTweens, tween } from '#engine';

const STEADY_SECONDS = 1;
const CLOSING_SECONDS = 0.25;
const CLOSING = 5103;

export class TrayRow extends Layout {
  private shown: Node[] = [];
  /** Slots that are gone, with their places still kept. */
  private readonly gaps = new Set<Node>();

  override onEnable(): void {
    this.shown = [];
    super.onEnable();
    this.node.parent!.captureEvents.on('touchstart', this.wait, this);
  }

  override onDisable(): void {
    super.onDisable();
    this.node.parent?.captureEvents.targetOff(this);
  }

  override arrange(): void {
    const before = this.shown;
    this.shown = this.node.children.filter(({ active }) => active);
    // With something new in it, it is another tray.
    if (this.shown.some(slot => !before.includes(slot))) this.gaps.clear();
    else for (const slot of before) if (!slot.active) this.gaps.add(slot);
    for (const slot of this.shown) stopTweens(slot, CLOSING);
    super.arrange();
    this.wait();
  }

  protected override takesPlace(slot: Node): boolean {
    return super.takesPlace(slot) || this.gaps.has(slot);
  }

  private wait(): void {
    this.unschedule(this.closeUp);
    if (this.gaps.size) this.scheduleOnce(this.closeUp, STEADY_SECONDS);
  }

  private readonly closeUp = (): void => {
    const places = this.shown.map(slot => [slot, slot.x] as const);
    this.gaps.clear();
    super.arrange();
    for (const [slot, x] of places) {
      const goal = slot.x;
      slot.x = x;
      tween(slot).tag(CLOSING).to(CLOSING_SECONDS, { x: goal }, { easing: 'quadOut' }).start();
    }
  };
}
register({ TrayRow });
