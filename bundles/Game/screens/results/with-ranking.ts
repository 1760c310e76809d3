/** Adds the ranking and the ads to a win or a loss screen. */
import { G, G_Playinfo, property } from '#core';
import type { Node } from '#engine';
import { passCount } from '#game';
import { GameLogic } from '#services';
import { staminaBar } from '../stamina/vit.ts';
import { RankList } from './rank-list.ts';
import { makeRanking, OWN_ICONS } from './ranking.ts';
import type { ResultScreen } from './result-screen.ts';

/** Levels of a game without a table of them. */
const LEVELS = 300;
const MOVE_DELAY = 1;

/** What every player is called in it. */
const NAME = 'Mindreel';

/** Numbers of interstitials. */
const OPENED = 6;
const CLOSED = 8;

// biome-ignore lint/suspicious/noExplicitAny: the compiler asks for it in a mixin
type ResultClass = abstract new (...args: any[]) => ResultScreen;

export function withRanking<Base extends ResultClass>(ResultBase: Base) {
  abstract class RankedResult extends ResultBase {
    node_layout!: Node;

    private get ranking(): RankList {
      return this.node_layout.getComponent(RankList)!;
    }

    override init(): void {
      super.init();
      GameLogic.showCustom(this);
      GameLogic.showInsert(OPENED);
      GameLogic.stopInsert();
      staminaBar()?.show();
      this.node_layout.active = false;
      this.rank();
    }

    private rank(): void {
      const icon = this.playGet(property.level_rank_icon) || G.Fun.Range(1, OWN_ICONS);
      const levels = G.configData.get('ConfigFightLevel').length || LEVELS;
      const { outcome } = this;
      const rank = this.playGet(property.level_rank);
      const standing = { name: NAME, outcome, passed: passCount(), levels, rank };
      const names = G.configData.get('ConfigRandomName').map(row => row.name);
      const ranking = makeRanking(standing, icon, G.configData.get('ConfigLevelRange'), names);
      G_Playinfo.setData(property.level_rank, ranking.rank);
      G_Playinfo.setData(property.level_rank_icon, icon);
      G_Playinfo.save(property.level_rank, property.level_rank_icon);
      this.ranking.show(ranking);
    }

    protected override async enter(): Promise<void> {
      this.scheduleOnce(this.moveOwn, MOVE_DELAY);
      await super.enter();
    }

    protected override lateNodes(): Node[] {
      return [...super.lateNodes(), this.node_layout];
    }

    private moveOwn(): void {
      void this.ranking.moveOwn();
    }

    override onHide(): void {
      super.onHide();
      GameLogic.closeCustom();
      this.unschedule(this.moveOwn);
      this.ranking.stop();
    }

    override click_btn_close(): void {
      GameLogic.showInsert(CLOSED);
      super.click_btn_close();
    }
  }
  return RankedResult;
}
