import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/bgm': tune({ mood: 'busy', seed: 20 }),
  'audio/s_0': effect('place'),
  'audio/chi': effect('eat'),
  'audio/chongdian': effect('switch', { pitch: 1.3 }),
  'audio/kaiji': effect('unlock'),
  'audio/lingsheng': effect('phoneRing'),
  'audio/zhedie': effect('card'),
  'audio/baozha': effect('explosion'),
  'audio/suo': effect('unlock', { pitch: 0.8 }),
} satisfies Record<string, Sound>;
