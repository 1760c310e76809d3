/**
 * What the hint button does. A level has one of four kinds of hints: pairs of a spot-the-difference puzzle, faults
 * marked on the picture, hints from a table, or a text for each step of the level.
 */
import { constIsOn, G, G_Playinfo, GameData, type PropertyId, property } from '#core';
import { type levelBase, levelProgress, mode, type OpenRow } from '#game';
import type { HintButton } from './hint-button.ts';
import type { VideoName } from './rewarded-videos.ts';

/** The part of the level screen that hints work with. */
export interface HintedScreen {
  readonly level: levelBase | null;
  getConfig(): OpenRow;
  getLevelStep(): number;
  getTipLv(): number;
  setTipLv(level: number): void;
  slotCounts(): { taken: number; all: number };
  /** Goes on only when the video was watched. */
  watch(video: VideoName): Promise<void>;
  /** The clock stands still until the popup has closed. */
  openOverClock(id: string): Promise<void>;
  showView(id: string, data?: object): unknown;
  tip(message: string): unknown;
  zoomOut(): void;
}

const kinds = {
  difference: {
    show: (button: HintButton, _screen: HintedScreen, allMarked = false) =>
      button.show(stock(property.curDiff_tip), { spent: allMarked }),

    async use(screen: HintedScreen): Promise<boolean> {
      if (!screen.level?.hasDiffTip()) {
        screen.tip('小手都指好啦，点一点！');
        return true;
      }
      await spend(property.curDiff_tip, Number(GameData.constInfo.videoTipDifference), screen);
      const allMarked = screen.level.showDiffTip();
      screen.zoomOut();
      return allMarked;
    },
  },

  fault: {
    show: (button: HintButton, screen: HintedScreen) =>
      button.show(stock(property.cur_new_prompot_num), { spent: isEachFaultMarked(screen) }),

    async use(screen: HintedScreen) {
      // The button turns grey only when the last mark is in sight.
      if (isEachFaultMarked(screen)) return;
      await spend(property.cur_new_prompot_num, G.configData.getVideoNewTipNum(), screen);
      await screen.level?.showNoFindFaultTip();
    },
  },

  /** Each costs a video, however many hints are in stock. */
  table: {
    show: (button: HintButton) => button.show(0),

    async use(screen: HintedScreen) {
      await screen.watch('hint');
      const { level } = screen;
      const msg = level?.getCurrTipMsg();
      if (msg) screen.showView('levelTip2', { msg });
      else await level?.showFindItemTip(level.getCurrTipId(), level.getCurrQuanMsg());
    },
  },

  /** The first look at the hint of a step costs; from then on it can be read again. */
  steps: {
    show: (button: HintButton, screen: HintedScreen) =>
      button.show(constIsOn('offTip') ? 0 : stock(property.cur_tip), {
        spent: !!screen.level?.lastStep(),
        hasBadge: screen.getTipLv() === NOT_SEEN,
      }),

    async use(screen: HintedScreen) {
      if (screen.getTipLv() < SEEN) {
        if (GameData.constInfo.offTip === '0') await spend(property.cur_tip, 1, screen);
        else await screen.watch('hint');
        rememberSeen(screen);
      }
      await screen.openOverClock('levelTip');
    },
  },
};

const NOT_SEEN = 1;
const SEEN = 2;

function isEachFaultMarked(screen: HintedScreen): boolean {
  const { taken, all } = screen.slotCounts();
  return all > 0 && taken + (screen.level?.getFaultTipCout() ?? 0) >= all;
}

const stock = (id: PropertyId): number => Number(G_Playinfo.getData(id));

/** One from stock, or a video that brings `refill` of them, the one now used included. */
async function spend(id: PropertyId, refill: number, screen: HintedScreen): Promise<void> {
  if (stock(id) > 0) G_Playinfo.changeData(id, -1);
  else {
    await screen.watch('hint');
    G_Playinfo.changeData(id, refill - 1);
  }
  G_Playinfo.save(id);
}

function rememberSeen(screen: HintedScreen): void {
  screen.setTipLv(SEEN);
  levelProgress(screen.getConfig().id!)[screen.getLevelStep()] = SEEN;
  G_Playinfo.save(property.obj_level);
}

function kindOf({ levelId }: OpenRow) {
  if (GameData.curLevelType === mode.difference) return kinds.difference;
  if (G.configData.getIsOpenNewTip(levelId)) return kinds.fault;
  return G.configData.get('levelTipCfg')[levelId] ? kinds.table : kinds.steps;
}

/** `allMarked`: no difference is left to hint at. */
export const showHintButton = (button: HintButton, screen: HintedScreen, allMarked = false): void =>
  kindOf(screen.getConfig()).show(button, screen, allMarked);

export async function useHint(button: HintButton, screen: HintedScreen): Promise<void> {
  const { level } = screen;
  if (level?.turns.isBetween || level?.isReading) return void screen.tip('先看看接下来怎么了');
  const allMarked = await kindOf(screen.getConfig()).use(screen);
  showHintButton(button, screen, !!allMarked);
}
