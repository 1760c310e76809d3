/** The strip of slots under the scene. They fill in the order in which the faults are found. */
import { G_Res } from '#core';
import { cloneNode, Label, type Node, type ScrollView, Sprite, SpriteFrame, tween } from '#engine';
import type { OpenRow, SlotResult } from '#game';

const FLY_SECONDS = 0.5;
const APPEAR_SECONDS = 0.3;
const SCROLL_SECONDS = 0.25;
/** The strip moves on by this many at a time. */
const STEP = 3;

export interface StripNodes {
  scroll_view: ScrollView;
  /** Holds the slots. */
  node_group: Node;
  /** A slot, with its children "img_icon" and "lab_name". */
  node_cell: Node;
  /** An icon on its way, and the layer on which it flies. */
  img_icon: Sprite;
  node_ani: Node;
  lab_found: Label;
}

/** How far the strip has to be scrolled when that slot is the last one filled, from 0 to 1. */
export function scrollShare(idx: number, slots: number): number {
  if (slots <= STEP) return 0;
  return Math.min(1, Math.floor((idx + 1) / STEP) / ((slots - STEP) / STEP));
}

export class FoundStrip {
  private slots: Node[] = [];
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
      this.slots.push(slot);
    }
    this.showCount();
  }

  private showCount(): void {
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

  private async fly(picture: SpriteFrame, from: { x: number; y: number }, slot: Node): Promise<void> {
    const { node_ani, img_icon } = this.nodes;
    const icon = node_ani.addChild(cloneNode(img_icon.node));
    icon.getComponent(Sprite)!.frame = picture;
    icon.position = node_ani.toLocal(from);
    icon.active = true;
    await tween(icon).to(FLY_SECONDS, node_ani.toLocal(slot.worldPosition()), { easing: 'sineInOut' }).run();
    icon.destroy();
  }

  /** Without a picture only the name of the fault's own slot is written. */
  fill(id: number, { idx, spriteFrame }: SlotResult, row: OpenRow, picture?: string): void {
    const slot = this.slots[picture ? idx : id - 1];
    if (!slot) return;
    slot.child('lab_name')!.getComponent(Label)!.text = row.pngName?.[id - 1] ?? String(id);
    if (!picture) return;
    void this.showPicture(slot.child('img_icon')!, spriteFrame, picture, row);
    this.nodes.scroll_view.scrollToPercent({ x: scrollShare(idx, this.slots.length) }, SCROLL_SECONDS);
  }

  private async showPicture(
    icon: Node,
    flown: SpriteFrame | undefined,
    picture: string,
    { levelId, flyImg }: OpenRow,
  ): Promise<void> {
    const frame = flown ?? (await G_Res.load(picture, SpriteFrame, levelId));
    if (!icon.isValid) return;
    icon.getComponent(Sprite)!.frame = frame;
    if (flyImg) Object.assign(icon, { opacity: 255, scale: 1 });
    else tween(icon).to(APPEAR_SECONDS, { opacity: 255, scale: 1 }, { easing: 'backOut' }).start();
  }
}
