import { effects } from '#art/sound/effects';
import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines, oddThings } from './lines.ts';

export default {
  ...voices(lines),
  ...remarks(oddThings, 'girl'),

  'audio/zhengque': effect('correct'),
  'audio/fengling': effect('smallBell'),
  'audio/dianshiji': effect('switch'),
  'audio/ye': effect({ ...effects.crickets, level: -22 }, { loop: true }),
} satisfies Record<string, Sound>;
