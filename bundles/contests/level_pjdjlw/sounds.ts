import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/bgm': tune({ mood: 'village', seed: 107, seconds: 40 }),
  'audio/zhengque': effect('coins'),
  'audio/paizhao': effect('camera'),
  'audio/guimen': effect('doorOpen'),
  'audio/diqi': effect('surprise'),
} satisfies Record<string, Sound>;
