import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines } from './diary.ts';

export default {
  ...voices(lines),
  'audio/bgm': tune({ mood: 'playful', seed: 72 }),
  'audio/fanye': effect('page'),
  'audio/fang': effect('place'),
  'audio/s_0': effect('place'),
  'audio/w_0': effect('wrong'),
  'audio/kacha': effect('camera'),
  'audio/chi': effect('eat'),
  'audio/shui': effect('splash'),
  'audio/ca': effect('wipe'),
  'audio/he': effect('drink'),
  'audio/xiezi': effect('wipe', { pitch: 1.6 }),
  'audio/guanmen': effect('doorClose'),
  'audio/suo': effect('unlock', { pitch: 0.8 }),
  /** What is heard through the door. */
  'audio/da': effect({
    layers: [
      { source: 'square', pitch: [300, 900], seconds: 0.12, repeat: { times: 9, every: 0.22, uneven: 0.5 } },
      { source: 'square', pitch: [900, 180], seconds: 0.3, at: 1.1, loudness: 0.7 },
    ],
    level: -8,
  }),
  'audio/laba': effect('horn'),
  'audio/shoushi': effect('whoosh', { stretch: 2 }),
  'audio/zhakai': effect('explosion', { stretch: 0.6 }),
} satisfies Record<string, Sound>;
