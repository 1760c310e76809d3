/** The strip with what is to be found: pictures, names and counts. What is complete goes to the end. */
import { G } from '#core';
import { Component, cloneNode, Label, Node, ref, register, ScrollView, Sprite, SpriteFrame, tween } from '#engine';
import { Config_Vomtra, numbers, texts } from './config.ts';
import type { HiddenLevelRow, ItemRow } from './tables.ts';

const CELL = 132;
const GAP = 14;
const SCROLL_SECONDS = 0.1;
const LATE_OPACITY = 90;

/** One kind of thing. */
export interface Wanted extends ItemRow {
  needNum: number;
  findNum: number;
  isComplete: boolean;
  cell: Node;
}

export class WantedList extends Component {
  scrollView = ref(ScrollView);
  content = ref(Node);
  /** Is copied for each kind. */
  node_item = ref(Node);

  items: Wanted[] = [];

  fill({ item, item_num }: HiddenLevelRow, bundle: string): void {
    for (const { cell } of this.items) cell.destroy();
    const counts = numbers(item_num);
    this.items = texts(item).map((id, index) => {
      const row = Config_Vomtra.getInstance().getItemCfgById(bundle, id)!;
      const cell = this.content.addChild(cloneNode(this.node_item));
      cell.active = true;
      void this.showPicture(cell, row, bundle);
      cell.find('lab_name')!.getComponent(Label)!.text = row.text_name;
      const wanted = { ...row, cell, needNum: counts[index] ?? 0, findNum: 0, isComplete: false };
      this.write(wanted);
      return wanted;
    });
    this.scrollView.scrollToOffset({ x: 0, y: 0 });
  }

  private async showPicture(cell: Node, { picture }: ItemRow, bundle: string): Promise<void> {
    const frame = await G.res.load(`images/ob/${picture}`, SpriteFrame, bundle);
    if (cell.isValid) cell.find('ico')!.getComponent(Sprite)!.frame = frame;
  }

  get goal(): number {
    return this.items.reduce((sum, { needNum }) => sum + needNum, 0);
  }

  of(typeId: string): Wanted | undefined {
    return this.items.find(({ id }) => String(id) === typeId);
  }

  write(wanted: Wanted): void {
    const { cell, findNum, needNum } = wanted;
    wanted.isComplete = findNum >= needNum;
    const progress = cell.find('lab_progress')!;
    progress.getComponent(Label)!.text = `${findNum}/${needNum}`;
    progress.active = !wanted.isComplete;
    cell.find('icon_complete')!.active = wanted.isComplete;
  }

  /** Nobody looks for what is still to come. */
  showLate(kinds: ReadonlySet<string>): void {
    for (const { id, cell } of this.items) {
      const isLate = kinds.has(String(id));
      cell.find('late')!.active = isLate;
      cell.find('ico')!.opacity = isLate ? LATE_OPACITY : 255;
    }
  }

  moveToEnd({ cell }: Wanted): void {
    cell.siblingIndex = -1;
  }

  scrollTo({ cell }: Wanted): void {
    const index = this.content.children.indexOf(cell);
    this.scrollView.scrollToOffset({ x: index * (CELL + GAP) }, SCROLL_SECONDS);
  }

  scrollBack(): void {
    this.scrollView.scrollToOffset({ x: 0 }, SCROLL_SECONDS);
  }

  pop({ cell }: Wanted): void {
    tween(cell.find('ico')!).to(0.15, { scale: 1.3 }).to(0.15, { scale: 1 }, { easing: 'backIn' }).start();
  }
}
register({ WantedList });
