/** What was played on this device, beside the record that its player has now. */
import type { LevelProgress } from './properties.ts';
import { RecordItems } from './record-items.ts';
import { decode } from './stored-value.ts';

type Levels = Record<string, LevelProgress>;

export const levelsOnDevice = (): Levels => (decode(new RecordItems().read('obj_level'), 'record') ?? {}) as Levels;

/** Some of these have been passed, or the endless puzzles have come further, than in the record. */
export const goBeyond = (levels: Levels, record: Levels): boolean =>
  Object.entries(levels).some(([id, { finish = 0, curLevelIndex = 0 }]) => {
    const known = record[id];
    return finish > (known?.finish ?? 0) || curLevelIndex > (known?.curLevelIndex ?? 0);
  });
