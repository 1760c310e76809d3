/** The strip of slots under the scene. They fill in the order in which the faults are found. */
import { G_Res } from '#core';
import { cloneNode, type Label, type Node, type Point, type ScrollView, Sprite, SpriteFrame, tween } from '#engine';
import { ListSlot, type OpenRow, type SlotResult } from '#game';

const FLY_SECONDS = 0.5;
const APPEAR_SECONDS = 0.3;
const SCROLL_SECONDS = 0.25;
/** The strip moves on by this many at a time. */
const STEP = 3;

export interface StripNodes {
  scroll_view: ScrollView;
  /** Holds the slots. */
  node_group: Node;
  node_cell: Node;
  /** An icon on its way, and the layer on which it flies. */
  img_icon: Sprite;
  node_ani: Node;
  lab_found: Label;
}

/** How far the strip has to be scrolled when that slot is the last one filled, from 0 to 1. */
function scrollShare(idx: number, slots: number): number {
  if (slots <= STEP) return 0;
  return Math.min(1, Math.floor((idx + 1) / STEP) / ((slots - STEP) / STEP));
}

export class FoundStrip {
  private slots: ListSlot[] = [];
  /** Slots that are filled, or on whose way an icon is. */
  private taken = 0;

  constructor(private readonly nodes: StripNodes) {
    nodes.node_cell.active = false;
    nodes.img_icon.node.active = false;
  }

  get count(): number {
    return this.taken;
  }
  get isFull(): boolean {
    return this.taken === this.slots.length;
  }
  get size(): number {
    return this.slots.length;
  }

  clear(): void {
    this.taken = 0;
    this.slots = [];
    this.nodes.node_group.destroyAllChildren();
    this.nodes.node_ani.destroyAllChildren();
    this.showCount();
  }

  reset(slots: number): void {
    this.clear();
    this.add(slots);
    this.nodes.scroll_view.scrollToPercent({ x: 0 });
  }

  add(slots: number): void {
    for (let index = 0; index < slots; index++) {
      const slot = this.nodes.node_group.addChild(cloneNode(this.nodes.node_cell));
      slot.active = true;
      this.slots.push(slot.getComponent(ListSlot)!);
    }
    this.showCount();
  }

  private showCount(): void {
    // Without slots it would lie on what a story has under the scene then.
    this.nodes.scroll_view.node.active = this.slots.length > 0;
    this.nodes.lab_found.text = this.slots.length ? `已找到 ${this.taken}/${this.slots.length}` : '';
  }

  /** Takes the next slot; with `flyImg` the picture flies there first. */
  async take(fault: Node, picture: string, { levelId, flyImg }: OpenRow): Promise<SlotResult> {
    const idx = this.taken++;
    this.showCount();
    if (!flyImg) return { idx };
    const from = fault.worldPosition();
    const spriteFrame = await G_Res.load(picture, SpriteFrame, levelId);
    if (!spriteFrame) return { idx };
    await this.fly(spriteFrame, from, this.slots[idx]!);
    return { idx, spriteFrame };
  }

  private async fly(picture: SpriteFrame, from: Point, slot: ListSlot): Promise<void> {
    const { node_ani, img_icon } = this.nodes;
    const flying = node_ani.addChild(cloneNode(img_icon.node));
    flying.getComponent(Sprite)!.frame = picture;
    flying.position = node_ani.toLocal(from);
    flying.active = true;
    const goal = node_ani.toLocal(slot.icon.worldPosition());
    await tween(flying).to(FLY_SECONDS, goal, { easing: 'sineInOut' }).run();
    flying.destroy();
  }

  /** Without a picture only the name of the fault's own slot is written. */
  async fill(id: number, { idx, spriteFrame }: SlotResult, row: OpenRow, picture?: string): Promise<void> {
    const slot = this.slots[picture ? idx : id - 1];
    const name = row.pngName?.[id - 1] ?? String(id);
    slot?.show(name);
    if (!slot || !picture) return;
    this.nodes.scroll_view.scrollToPercent({ x: scrollShare(idx, this.slots.length) }, SCROLL_SECONDS);
    const frame = spriteFrame ?? (await G_Res.load(picture, SpriteFrame, row.levelId));
    if (!slot.isValid) return;
    slot.show(name, frame);
    if (!row.flyImg) appear(slot.icon);
  }
}

function appear(icon: Node): void {
  icon.opacity = 0;
  icon.scale = 0.5;
  tween(icon).to(APPEAR_SECONDS, { opacity: 255, scale: 1 }, { easing: 'backOut' }).start();
}
