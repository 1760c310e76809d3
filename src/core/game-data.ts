/** What screens and levels know of the running game. Nothing here is saved: that is the player record's part. */
import type { ConstInfo } from './config/constants.ts';
import type { GradeRow, LevelRow, PartnerRow, ShareTexts } from './config/tables.ts';

export class GameData {
  /** When a home screen was last opened and when it was last left, in ms of `clock.uptime()`: the same while one is open. */
  static leavehomeInfo: [opened: number, left: number] = [0, 0];

  /** Place of the open level in its mode's list, from 1. */
  static curLevelIndex = 1;

  /** The mode that is played: see the level controller for its values. */
  static curLevelType = 1;

  /** The level that a retry opens again. */
  static curSelectLevelId = 1;

  /** Modes that the last win has made available. */
  static soonToUnlock: number[] = [];

  /** Grade rows of roles and of buildings by level, and all of them by id. */
  static roleInfo: Record<number, GradeRow> = {};
  static buildInfo: Record<number, GradeRow> = {};
  static gradeUpInfo: Record<number, GradeRow> = {};

  static wx_exporter: PartnerRow[] = [];
  static shareCfg: Partial<ShareTexts> = {};

  /** The home screen is the base screen: popups then hide the native ad as they close. */
  static isHome = false;

  /** Videos that unlock every level of a mode for a day. */
  static unlockAllLevelVideoCount = 3;

  /** The levels that are marked as new: the list of mode 0. */
  static new_level_cfg: LevelRow[] = [];
  static new_level_id: number[] = [];

  /** 0 registered today and new, 2 registered today and not new, 1 registered on another day. */
  static newState: 0 | 1 | 2 = 0;

  /** How many level bundles stay loaded. */
  static cachNum = 3;

  static netConfig = { isOpenEndlessVit: 1 };

  /** Here as soon as the config tables are. */
  static constInfo: ConstInfo;
}
