import { effects } from '#art/sound/effects';
import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines, oddThings } from './lines.ts';

export default {
  ...voices(lines),
  ...remarks(oddThings, 'youth'),

  'audio/dong': effect('knock'),
  'audio/mao': effect('cat'),
  'audio/tianxian': effect('giggle', { pitch: 1.3 }),
  'audio/xiaopengyou': effect('giggle'),
  'audio/zhengque': effect('correct'),
  'audio/yu': effect({ ...effects.rain, level: -26 }, { loop: true }),
} satisfies Record<string, Sound>;
