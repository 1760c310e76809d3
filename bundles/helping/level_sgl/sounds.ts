import { effect, type Sound, tune } from '#art/sound/sound';

export default {
  'audio/bgm': tune({ mood: 'cosy', seed: 21 }),
  'audio/s_0': effect('correct'),
  'audio/w_0': effect('wrong'),
} satisfies Record<string, Sound>;
