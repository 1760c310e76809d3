/** While a list of levels is shown, the levels that the player unlocks open in it. */
import { Event_key, G, type LevelRow } from '#core';
import type { List } from '#engine';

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
    G.event.on(Event_key.unlock_level, this.redraw, this);
    G.event.on(Event_key.unlcok_all_level, this.redraw, this);
  }

  leave(): void {
    G.event.off(Event_key.unlock_level, this.redraw, this);
    G.event.off(Event_key.unlcok_all_level, this.redraw, this);
  }

  private redraw(): void {
    this.list().updateAll();
  }
}
