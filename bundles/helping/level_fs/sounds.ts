import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { bark, calls, photo, quotes } from './family.ts';

export default {
  ...voices(quotes),
  ...voices(calls),
  ...voices(bark),
  ...voices(photo),
  'audio/bgm': tune({ mood: 'village', seed: 16 }),
  'audio/s_0': effect('correct'),
  'audio/w_0': effect('wrong'),
  'audio/xiangji': effect('camera'),
  'audio/shuzhi': effect('doorOpen'),
} satisfies Record<string, Sound>;
