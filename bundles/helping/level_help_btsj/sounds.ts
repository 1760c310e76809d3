import { effects } from '#art/sound/effects';
import { voices } from '#art/sound/remarks';
import { effect, type Sound, say, tune } from '#art/sound/sound';
import { lines, neighbours } from './lines.ts';

export default {
  ...voices(lines),
  ...Object.fromEntries(neighbours.map((text, i) => [`audio/linju${i}`, say('aunt', text)])),
  'audio/bgm': tune({ mood: 'night', seed: 23 }),
  'audio/makabaka': tune({ mood: 'cosy', seed: 5, seconds: 7 }),
  'audio/airuhuo': tune({ mood: 'busy', seed: 6, seconds: 4 }),
  'audio/wenzi': effect({ ...effects.fly, level: -30 }, { loop: true }),
  'audio/xiao': effect('giggle'),
  'audio/chui': effect('hammer'),
  'audio/paizi': effect('hit'),
  'audio/huo': effect('explosion'),
  'audio/dian': effect('fire'),
  'audio/heshui': effect('drink'),
  'audio/shui': effect('wipe'),
  'audio/muban': effect('cloth'),
  'audio/po': effect('whoosh'),
  'audio/tan': effect('spring'),
  'audio/qifei': effect('whoosh', { stretch: 2 }),
  'audio/qiang': effect('explosion', { pitch: 1.3 }),
  'audio/deng': effect('switch'),
  'audio/hanhan': effect('snore'),
} satisfies Record<string, Sound>;
