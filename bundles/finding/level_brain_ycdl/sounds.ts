import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/bgm': tune({ mood: 'busy', seed: 47, seconds: 40 }),
  'audio/zhengque': effect('correct'),
  'audio/cangying': effect('fly'),
  'audio/dacangying': effect('hit'),
  'audio/72bian': effect('drumroll', { stretch: 1.6 }),
  'audio/huanzhuang': effect('magic'),
  'audio/paobu': effect('whoosh', { stretch: 2 }),
  'audio/daoxia': effect('fall'),
  'audio/laba': effect('horn'),
} satisfies Record<string, Sound>;
