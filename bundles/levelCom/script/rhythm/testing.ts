/** For tests: somebody who taps along the chart. */
import { touches } from '#engine';
import { get, run, until } from '#engine/play';
import { levelScreen } from '#game';
import { type ChartNote, hitTime } from './chart.ts';
import type { RhythmLevel } from './rhythm-level.ts';

export const played = () => levelScreen().level as RhythmLevel;

/** A finger that comes down there. */
export async function press(button: string): Promise<void> {
  const { centerX, centerY } = get(button).worldBox();
  touches.down(1, centerX, centerY);
  await run(0);
  touches.up(1, centerX, centerY);
}

/** `late` by so many seconds; before the moment where less than 0. */
export async function playAlong(notes: readonly ChartNote[], buttonOf: (kind: number) => string, late = 0) {
  for (const note of notes) {
    await until(() => played().time >= hitTime(note) + late - 0.008);
    await press(buttonOf(note.type));
  }
}
