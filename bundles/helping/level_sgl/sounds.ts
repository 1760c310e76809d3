import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines, words } from './fruit.ts';

export default {
  ...voices(lines),
  ...voices(words),
  'audio/bgm': tune({ mood: 'cosy', seed: 21 }),
  'audio/s_0': effect('correct'),
  'audio/w_0': effect('wrong'),
  'audio/mayi': effect('footstep'),
} satisfies Record<string, Sound>;
