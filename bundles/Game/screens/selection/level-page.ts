/** A page of up to six levels, and what a tap on each of them does. */
import { constNumber, G_Playinfo, GameData, type LevelRow, View } from '#core';
import { Label, type Node, register, Sprite, type TouchEvent } from '#engine';
import { isUnlocked, levelController, levelProgress } from '#game';
import { showLogo } from './level-logo.ts';

const NEW = 1;
const POPULAR = 2;

/** The nodes of each level's card; its number follows after "_". */
type CardPart =
  'btn_cell' | 'img_icon' | 'lab_name' | 'node_lock' | 'node_finish' | 'node_new' | 'node_burst' | 'node_black';

const cards = [1, 2, 3, 4, 5, 6];

export class levelMgrCell extends View {
  private page = 0;
  private rows: LevelRow[] = [];

  setData(page: number, rows: LevelRow[]): void {
    this.page = page;
    this.rows = rows;
    for (const card of cards) {
      const row = rows[card - 1];
      this.part('btn_cell', card).active = !!row;
      if (row) this.fill(card, row);
    }
  }

  private part(name: CardPart, card: number): Node {
    return this.getNodeByName(`${name}_${card}`)!;
  }

  private fill(card: number, row: LevelRow): void {
    const locked = isLocked(row);
    this.part('lab_name', card).getComponent(Label)!.text = row.name;
    this.part('node_lock', card).active = locked;
    this.part('node_finish', card).active = isUnlocked(row.id) && !!levelProgress(row.id).finish;
    this.part('node_new', card).active = row.flag === NEW;
    this.part('node_burst', card).active = row.flag === POPULAR;
    this.part('node_black', card).opacity = locked ? constNumber('levelMaskOpacity', 0) : 0;
    void showLogo(this.part('img_icon', card).getComponent(Sprite)!, row.levelId);
  }

  override btn_click(_event: TouchEvent, name: string): void {
    this.open_level(Number(name.slice(-1)));
  }

  /** By the card's number. */
  open_level(card: number): void {
    const row = this.rows[card - 1];
    if (!row) return;
    if (isLocked(row)) this.showView('levelLock', { currIdx: this.page, idx: card - 1, data: this.rows });
    else void levelController().showLevelById(row.id);
  }
}
register({ levelMgrCell });

/** Some videos open all levels of a mode for a day. */
const isLocked = (row: LevelRow): boolean =>
  !isUnlocked(row.id) && G_Playinfo.getUnlockLevelVideoCount(GameData.curLevelType) < GameData.unlockAllLevelVideoCount;
