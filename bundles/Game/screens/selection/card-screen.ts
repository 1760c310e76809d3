/** The next level is picked from four cards, and other cards can be had. */
import { G, G_Playinfo, GameData, UIView, viewType } from '#core';
import type { Label, Node } from '#engine';
import { staminaBar } from '../stamina/vit.ts';
import { LevelCards } from './level-cards.ts';

export abstract class CardScreen<Data extends object = object> extends UIView<Data> {
  override viewType = viewType.mbelow;

  node_shuffle!: Node;
  lab_lv!: Label;
  btn_change!: Node;

  protected get cards(): LevelCards {
    return this.node_shuffle.getComponent(LevelCards)!;
  }

  override init(): void {
    const mode = GameData.curLevelType;
    G.viewMsg.setPlayEffect(true);
    staminaBar()?.hide();
    this.lab_lv.text = `第${G_Playinfo.passLevelCount(mode) + 1}关`;
    G_Playinfo.changeOneOutThreeSelectId(mode, 0);
    this.btn_change.active = true;
    this.cards.lie();
  }

  /** The others are dealt already: whoever leaves before they lie there finds them later. */
  protected async change(ids: number[]): Promise<void> {
    this.btn_change.active = false;
    await this.cards.change(ids);
    this.btn_change.active = true;
  }

  override click_btn_close(): void {
    this.hideView(undefined, 'levelTypeSelect');
  }
}

/** Four levels of the mode: with `prefersOld` first those that were offered before. */
export function dealLevels(prefersOld: boolean, reuse = false): number[] {
  const mode = GameData.curLevelType;
  const oldCount = G.configData.getOneOutThreeCfg(mode)?.oldNum || 3;
  return G_Playinfo.getOneOutThreeLevel(oldCount, mode, prefersOld, reuse);
}
