import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/fang': effect('place'),
  'audio/quan': effect('correct'),
  'audio/shoukao': effect('switch'),
  'audio/jingdi': effect('alarm'),
} satisfies Record<string, Sound>;
