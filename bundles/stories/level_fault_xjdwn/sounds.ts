import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { clues, lines } from './lines.ts';

export default {
  ...voices(lines),
  ...remarks(clues, 'girl'),
  'audio/show': effect('page'),
  'audio/guizi': effect('wipe'),
  'audio/kaimen': effect('doorOpen'),
  'audio/fang': effect('place'),
  'audio/zhuan': effect('glassClink'),
  'audio/jingdi': effect('alarm'),
  'audio/luoshui': effect('splash'),
  'audio/long': effect('water', { stretch: 2, pitch: 0.6 }),
  'audio/zhengque': effect('correct'),
} satisfies Record<string, Sound>;
