/** The level screen as levels and the popups over it know it. Its class lies in the bundle Game. */
import { G, type LevelRow, type LevelSetting, type UIView } from '#core';
import type { Node, Point, SpriteFrame } from '#engine';
import { GameLogic } from '#services';
import type { levelBase } from './level-base.ts';

/** The open level's row. Puzzles have rows with fewer fields. */
export type OpenRow = LevelSetting & Partial<LevelRow>;

/** The place in the strip that a found fault has taken. */
export interface SlotResult {
  idx: number;
  /** The picture that flew there, if one did. */
  spriteFrame?: SpriteFrame;
}

export interface LevelScreen extends UIView {
  /** The level that is played. */
  readonly level: levelBase | null;
  getConfig(): OpenRow;

  // ---- the clock
  startTime(): void;
  pauseTime(): void;
  recoverTime(): void;
  isTimePaused(): boolean;
  /** A wrong tap there raises dust, and costs what the level's row says. */
  subTime(place: Point): void;
  getAddTime(): number;
  /** Gives the player the time that the level's row promises. */
  addTime(): void;
  /** What is left, from 1 to 0. */
  getTimeRange(): number;

  // ---- answers to touches: gold and a note that rises with quick finds, or a little dust
  showHit(place: Point): void;
  showMiss(place: Point): void;

  // ---- hints: 1 none taken in this step, 2 hint seen, 3 answer seen
  getLevelStep(): number;
  setLevelStep(step: number): void;
  getTipLv(): number;
  setTipLv(level: number): void;

  // ---- the strip of found faults
  initFault(slots: number): void;
  addFault(slots: number): void;
  faultClick(fault: Node, picture: string, then: (slot: SlotResult) => void): void;
  setBottomFaultNode(id: number, slot: SlotResult, picture?: string): void;
  /** Every slot is taken. */
  checkOver(): boolean;

  // ---- copies for the level to place
  getPen(): Node;
  getTipEffect(): Node;

  /** Another text on the banner. */
  froceRefreshTip(text: string): void;
  /** The pair there is the n-th that was found. */
  addProgress(place: Point, count: number): void;
  twiceAni(): void;
  /** Water sort: nothing can be poured any more. A hand points at undo. */
  showStuck(isStuck: boolean): void;

  // ---- the end
  /** The win is in the player's record, whether or not its ending has been seen. */
  readonly isWinKept: boolean;
  keepWin(): void;
  gameWin(delay?: number): void;
  gameLose(delay?: number): void;
  nextLevel(): void;
  closeLevelGame(next: string): void;
}

export const levelScreen = (): LevelScreen => {
  const screen = G.viewMsg.getViewById('levelGame');
  if (!screen) throw new Error('Levels run only in the level screen');
  return screen as LevelScreen;
};

/** A popup or an ad lies over the level: no time runs out that the player could still use. */
export const isTimeHeld = (): boolean => levelScreen().isTimePaused() || GameLogic.isInterrupted;
