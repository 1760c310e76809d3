/**
 * Things that are wrong in the picture are circled, and their pictures fill the strip of the level screen; the last one is
 * the end of the turn, not of the level:
 *
 *     await story.turn(faults('inKitchen', { 1: lines.gas, 2: lines.knife }));
 *
 * The node of that name holds the places "fault_1", "fault_2" and so on, with the pictures "image/fault/1" …
 */
import type { SpokenLine } from '#art/sound/lines';
import { type Beat, levelScreen, type Turn } from '#game';
import { nodeOf } from '../drops.ts';
import type { ToldLevel } from './told-level.ts';

const WAITS = 1;

export function faults(
  group: string,
  lines: Readonly<Record<number, SpokenLine>> = {},
  hint?: number,
): Turn<void, ToldLevel> {
  let level: ToldLevel;
  let done: (answer: void) => void;
  let last: SpokenLine | null = null;
  const told = new Set<string>();
  const remark = () => {
    for (const [id, places] of Object.entries(level.fault_obj)) {
      if (told.has(id) || places.every(({ flag }) => flag === WAITS)) continue;
      told.add(id);
      last = lines[Number(id)] ?? null;
      if (last) level.speak(last);
    }
  };
  return {
    hint,
    begin(of, whenDone) {
      level = of;
      done = whenDone;
      const places = nodeOf(level.scene, group);
      places.active = true;
      level.initFaultGroup(places);
    },
    pass() {
      remark();
      if (levelScreen().checkOver()) done();
    },
    async close(beat: Beat) {
      if (last) await beat.linger(level.lengthOf(last.clip));
      nodeOf(level.scene, group).active = false;
      // The clock stands still as long as the strip is full.
      level.initFaultGroup(null);
    },
  };
}
