import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/bgm': tune({ mood: 'busy', seed: 21 }),
  'audio/chuanglian': effect('cloth'),
  'audio/pingfeng': effect('knock', { pitch: 0.7 }),
  'audio/dianji': effect('place'),
  'audio/shui': effect('water'),
  'audio/majiao': effect('laugh', { pitch: 0.7 }),
  'audio/pao': effect('footstep', { stretch: 0.6 }),
  'audio/daojishi': effect('clock'),
  'audio/men': effect('doorOpen'),
} satisfies Record<string, Sound>;
