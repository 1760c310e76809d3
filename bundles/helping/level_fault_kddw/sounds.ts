import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/zhengque': effect('correct'),
  'audio/nai': effect('drink'),
  'audio/siche': effect('cloth'),
  'audio/po': effect('splash'),
  'audio/ku1': effect('cry'),
  'audio/hunhe': effect('bubble'),
  'audio/bao1': effect('explosion', { pitch: 1.6 }),
  'audio/bianshen': effect('magic'),
  'audio/yinyue': tune({ mood: 'playful', seed: 80, seconds: 6 }),
} satisfies Record<string, Sound>;
