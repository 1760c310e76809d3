/**
 * The game clock. It starts at the wall-clock time and then counts running game time only: while the game is hidden
 * or paused it stands still, and its beats come later by as much. Days are those of the device: a game that lay in the
 * background over night finds a new one.
 */
import { clock } from '#engine/clock';
import { loop } from '#engine/loop';
import { system } from '#engine/system';
import { G_Event } from './event.ts';
import { Event_key } from './port.ts';

const TICK_MS = 200;
const TICKS_PER_BEAT = 300;
/** Sums of frame times fall a hair short of round numbers. */
const HAIR_MS = 0.001;

export class GameClock {
  private startedAt = 0;
  private ticks = 0;
  private sinceTick = 0;
  private dayEnd = 0;

  init(startTime = clock.now()): void {
    this.startedAt = startTime;
    this.ticks = 0;
    this.sinceTick = 0;
    this.dayEnd = this.getDayOver();
    loop.events.on('afterUpdate', this.advance, this);
    system.events.on('hide', this.onHide, this);
    system.events.on('show', this.onShow, this);
  }

  /** Milliseconds since the epoch; with false, seconds since the start. */
  getTime(asDate = true): number {
    const passed = this.ticks * TICK_MS;
    return asDate ? this.startedAt + passed : passed / 1000;
  }

  /** The next local midnight. */
  getDayOver(): number {
    return new Date(clock.now()).setHours(24, 0, 0, 0);
  }

  private advance(seconds: number): void {
    this.sinceTick += seconds * 1000;
    while (this.sinceTick > TICK_MS - HAIR_MS) {
      this.sinceTick -= TICK_MS;
      this.tick();
    }
  }

  private tick(): void {
    this.ticks += 1;
    G_Event.emit(Event_key.time_updata, this.getTime());
    const dayEnd = this.getDayOver();
    if (dayEnd !== this.dayEnd) {
      this.dayEnd = dayEnd;
      G_Event.emit(Event_key.time_zero, this.getTime());
    }
    if (this.ticks % TICKS_PER_BEAT === 0) G_Event.emit(Event_key.time_beat, this.getTime());
  }

  private onHide(): void {
    G_Event.emit(Event_key.time_hide, this.getTime());
  }

  private onShow(): void {
    G_Event.emit(Event_key.time_show, this.getTime());
  }
}

export const G_Time = new GameClock();
