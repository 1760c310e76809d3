/** The player's progress: what the levels and their screens ask of the player record and tell it. */
import { clock } from '#engine/clock';
import { ReportManager } from '#libs';
import { DAY_MS } from '#libs/utils/time-util';
import { G_ConfigData } from '../config/config-data.ts';
import { G_Event } from '../event.ts';
import { randomSelectArr } from '../fun/lists.ts';
import { Event_key } from '../port.ts';
import { PlayerRecord } from './player-record.ts';
import { property, puzzleEntry } from './properties.ts';

const CARDS = 4;
const WATCHED_LEVELS = 12;

const puzzleEntries = Object.values(puzzleEntry).map(String);

const oldPools = [
  property.arr_one_out_three_old_level1,
  property.arr_one_out_three_old_level2,
  property.arr_one_out_three_old_level3,
  property.arr_one_out_three_old_level4,
] as const;
const lastDeals = [
  property.arr_one_out_three_finally_level1,
  property.arr_one_out_three_finally_level2,
  property.arr_one_out_three_finally_level3,
  property.arr_one_out_three_finally_level4,
] as const;

type OldPool = (typeof oldPools)[0];

/** Modes without cards of their own share those of mode 1. */
const ofMode = <Pool>(pools: readonly Pool[], mode: number): Pool => pools[mode - 1] ?? pools[0]!;

export class Playinfo extends PlayerRecord {
  override init(): void {
    super.init();
    G_Event.on(Event_key.time_updata, this.updateUnlockAllLevelTime, this);
  }

  // ---- videos that unlock every level of a mode for a day

  getUnlockLevelVideoCount(mode: number): number {
    return this.getData(property.obj_unlock_level_video_counts)[mode] ?? 0;
  }

  setUnlockLevelVideoCount(mode: number, count: number): void {
    this.getData(property.obj_unlock_level_video_counts)[mode] = count;
    this.save(property.obj_unlock_level_video_counts);
  }

  getUnlockLevelVideoTime(mode: number): number {
    return this.getData(property.obj_unlock_level_video_times)[mode] ?? 0;
  }

  setUnlockLevelVideoTime(mode: number, time: number): void {
    this.getData(property.obj_unlock_level_video_times)[mode] = time;
    this.save(property.obj_unlock_level_video_times);
  }

  /** A day after the last of its videos, a mode locks its levels again. */
  updateUnlockAllLevelTime(): void {
    if (!this.isLoaded) return;
    const now = clock.now();
    for (const [mode, time] of Object.entries(this.getData(property.obj_unlock_level_video_times))) {
      // The device's clock was set back since: the day begins now.
      if (time > now) this.setUnlockLevelVideoTime(Number(mode), now);
      if (!time || now - time <= DAY_MS) continue;
      this.setUnlockLevelVideoTime(Number(mode), 0);
    }
    // The times are the player's, the counts the device's: another one may have ended the day.
    const [times, counts] = this.getData(property.obj_unlock_level_video_times, property.obj_unlock_level_video_counts);
    for (const [mode, count] of Object.entries(counts))
      if (count && !times[Number(mode)]) this.setUnlockLevelVideoCount(Number(mode), 0);
  }

  // ---- how the first levels of each mode go

  add12LevelVideoCount(levelIndex: number, mode: number): void {
    const counts = this.getData(property.obj_video_12Level_counts)[mode];
    if (!counts || !isWatched(levelIndex)) return;
    counts[levelIndex - 1]! += 1;
    ReportManager.instance.reportEvent(`rvVideoLevelCounts12_${mode}`, JSON.stringify(counts));
    this.save(property.obj_video_12Level_counts);
  }

  /** 0 never opened, 1 opened, 2 passed. */
  changge12LevelState(levelIndex: number, mode: number, state: number, reportsNow = false): void {
    const states = this.getData(property.obj_12Level_state)[mode];
    if (!states || !isWatched(levelIndex) || states[levelIndex - 1] === state) return;
    states[levelIndex - 1] = state;
    ReportManager.instance.reportEvent(`rvLevelState12_${mode}`, JSON.stringify(states), reportsNow);
    this.save(property.obj_12Level_state);
  }

  // ---- picking the next level from four cards

  /** Up to four levels: with `prefersOld` first up to `oldCount` that were offered before, else first new ones. */
  getOneOutThreeLevel(oldCount: number, mode: number, prefersOld = false, reuse = false): number[] {
    const lastDeal = this.getData(ofMode(lastDeals, mode));
    const levels = G_ConfigData.levelList(mode).level ?? [];
    if (reuse && lastDeal.length === CARDS && lastDeal.every(id => levels.includes(id))) return lastDeal;
    const { old, fresh, passed } = this.sortLevels(mode);
    this.setData(ofMode(oldPools, mode), old);

    const newest = prefersOld ? [] : fresh.slice(0, CARDS);
    const again = randomSelectArr(old, prefersOld ? oldCount : CARDS - newest.length);
    const next = prefersOld ? fresh.slice(0, Math.max(0, CARDS - again.length)) : newest;
    const known = randomSelectArr(passed, CARDS - again.length - next.length);
    const deal = [...again, ...next, ...known];
    this.setData(ofMode(lastDeals, mode), deal);
    this.save(ofMode(lastDeals, mode));
    return deal;
  }

  private sortLevels(mode: number) {
    const offered = this.getData(ofMode(oldPools, mode));
    const levels = G_ConfigData.levelList(mode).level ?? [];
    const open = levels.filter(id => !this.isPassed(id));
    return {
      passed: levels.filter(id => this.isPassed(id)),
      old: open.filter(id => offered.includes(id)),
      fresh: open.filter(id => !offered.includes(id)),
    };
  }

  addOneOutThreeOldLevel(levelId: number, mode: number): void {
    const id: OldPool = ofMode(oldPools, mode) as OldPool;
    const pool = this.getData(id);
    if (!pool.includes(levelId)) pool.push(levelId);
    this.save(id);
  }

  getOneOutThreeSelectId(key: number): number {
    const picks = this.getData(property.obj_one_out_three_select_id);
    if (picks[key] === undefined) this.changeOneOutThreeSelectId(key, 0);
    return picks[key]!;
  }

  changeOneOutThreeSelectId(key: number, levelId: number): void {
    this.getData(property.obj_one_out_three_select_id)[key] = levelId;
    this.save(property.obj_one_out_three_select_id);
  }

  // ---- passed levels and open modes

  private isPassed(levelId: number): boolean {
    return !!this.getData(property.obj_level)[levelId]?.finish;
  }

  passLevelCount(mode: number): number {
    return (G_ConfigData.levelList(mode).level ?? []).filter(id => this.isPassed(id)).length;
  }

  /** Over all modes. */
  getPassLevelNum(): number {
    const passes = Object.entries(this.getData(property.obj_level)).map(([id, { finish, curLevelIndex = 1 }]) =>
      puzzleEntries.includes(id) ? curLevelIndex - 1 : Number(!!finish),
    );
    return passes.reduce((sum, count) => sum + count, 0);
  }

  /** Passed levels lock no mode. */
  getLevelTypeUnlock(_mode: number): boolean {
    return true;
  }
}

const isWatched = (levelIndex: number): boolean => levelIndex <= WATCHED_LEVELS;

export const G_Playinfo = new Playinfo();
