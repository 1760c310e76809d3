import { effect, type Sound, tune } from '#art/sound/sound';

export default {
  'audio/bgm': tune({ mood: 'cosy', seed: 106, seconds: 40 }),
  'audio/fasong': effect('pop'),
  'audio/tixing': effect('smallBell'),
  'audio/zan': effect('correct'),
  'audio/nozan': effect('wrong'),
} satisfies Record<string, Sound>;
