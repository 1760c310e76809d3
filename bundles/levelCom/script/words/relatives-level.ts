/**
 * The matching game whose cards are read, not heard: each pair has a colour of its own, in which both partners light up as
 * soon as they are touched. A second tap is judged when the finger leaves, and wrong partners are free again at once.
 */
import { register } from '#engine';
import { wenvoCfg } from './grids.ts';
import { type jw_lxcc_item, pale } from './match-card.ts';
import { jw_level_lxcc } from './match-level.ts';
import type { PairRow } from './pairs.ts';

export class level_hzlx extends jw_level_lxcc {
  protected override lineColorList = [
    '#b47272',
    '#aa72b4',
    '#7453b1',
    '#545f9f',
    '#547b9f',
    '#5da8a9',
    '#98b767',
    '#b7b667',
    '#A7C4C8',
    '#229259',
  ];
  protected override sounds = { right: 'right', wrong: 'erro' };

  override get levelInfo(): PairRow {
    return wenvoCfg.lxxcCfg[0]!;
  }

  override getLineColor(index: number): string {
    return this.lineColorList[index]!;
  }

  protected override light(card: jw_lxcc_item): void {
    card.showClick(pale(this.getLineColor(card.index)));
  }

  protected override press(card: jw_lxcc_item): void {
    this.show(card);
  }

  protected override letGo(card: jw_lxcc_item): void {
    this.select(card);
  }

  protected override praise(index: number): number {
    void this.playEffect(this.sounds.right);
    return super.praise(index);
  }

  protected override lxError(card: jw_lxcc_item, other: jw_lxcc_item): void {
    this.errorlx(card.isLeft > 0 ? card : other);
    for (const one of [card, other]) one.hideClick();
  }
}
register({ level_hzlx });
