/** Other games that this one leads to. A game that was tapped shows its next picture, so that the list stays lively. */
import { Efun, G, GameData, type PartnerRow, UIView, viewType } from '#core';
import { cloneNode, type Node, register } from '#engine';
import { PartnerTile } from './partner-tile.ts';

interface Item {
  info: PartnerRow;
  /** The picture that is shown. */
  img_index: number;
}

export class moreGame extends UIView {
  override viewType = viewType.above;

  node_content!: Node;
  node_item!: Node;

  private items: Item[] = [];

  override initOne(): void {
    this.node_item.active = false;
    this.items = GameData.wx_exporter.map(row => ({
      info: { ...row, appid: row.app_id },
      img_index: G.Fun.intRange(0, row.imgs?.length ?? 0),
    }));
    for (const index of this.items.keys()) {
      const tile = this.node_content.addChild(cloneNode(this.node_item));
      tile.active = true;
      tile.on('click', () => void this.onAdListItemClick(index), this);
    }
  }

  override init(): void {
    this.updateUI();
  }

  updateUI(): void {
    for (const [index, { info, img_index }] of this.items.entries()) {
      void this.node_content.children[index]!.getComponent(PartnerTile)!.show(info, img_index);
    }
  }

  async onAdListItemClick(index: number): Promise<void> {
    const { info } = this.items[index]!;
    if (info.appid) await Efun.navigateToMiniProgram({ info });
    else this.tip('敬请期待');
    this.refreshSingleItem(index);
  }

  /** A game without pictures changes its place instead. */
  refreshSingleItem(index: number): void {
    const { items } = this;
    const item = items[index]!;
    if (item.info.imgs?.length) item.img_index += 1;
    else if (items.length > 1) {
      const other = (index + G.Fun.intRange(1, items.length)) % items.length;
      [items[index], items[other]] = [items[other]!, item];
    }
    this.updateUI();
  }
}
register({ moreGame });
