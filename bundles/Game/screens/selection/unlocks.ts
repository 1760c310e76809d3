/** While a list of levels is shown, the levels that the player unlocks open in it. */
import { Event_key, G, type LevelRow } from '#core';
import type { List } from '#engine';
import { unlock } from '#game';

/** What the lock popup was opened with. */
export interface LockedLevel {
  /** Page, and place on it. */
  currIdx: number;
  idx: number;
  data: LevelRow[];
}

export class Unlocks {
  constructor(private readonly list: () => List) {}

  follow(): void {
    G.event.on(Event_key.unlock_level, this.openOne, this);
    G.event.on(Event_key.unlcok_all_level, this.redraw, this);
  }

  leave(): void {
    G.event.off(Event_key.unlock_level, this.openOne, this);
    G.event.off(Event_key.unlcok_all_level, this.redraw, this);
  }

  private openOne({ idx, data }: LockedLevel): void {
    G.viewMsg.toast('解锁成功');
    unlock(data[idx]!.id);
    this.redraw();
  }

  private redraw(): void {
    this.list().updateAll();
  }
}
