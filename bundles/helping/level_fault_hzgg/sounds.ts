import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { calls, closing, quotes, shop } from './neighbours.ts';

export default {
  ...voices(quotes),
  ...voices(calls),
  ...voices(closing),
  ...voices(shop),
  'audio/bgm': tune({ mood: 'playful', seed: 14 }),
  'audio/s_0': effect('correct'),
  'audio/w_0': effect('wrong'),
  'audio/xiangji': effect('camera'),
  'audio/zhong': effect('bell'),
} satisfies Record<string, Sound>;
