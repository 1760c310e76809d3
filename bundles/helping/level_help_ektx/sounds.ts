import { effects } from '#art/sound/effects';
import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/bgm': tune({ mood: 'playful', seed: 25 }),
  'audio/mf': effect({ ...effects.fly, level: -20 }, { loop: true }),
  'audio/haipa': effect({ ...effects.heartbeat, level: -8 }, { loop: true }),
  'audio/kaixin': effect('giggle'),
  'audio/yeshou': effect('monster'),
  'audio/shu': effect('fall'),
  'audio/za': effect('hammer'),
  'audio/jiandao': effect('cloth', { pitch: 1.5 }),
  'audio/penwu': effect('steam'),
  'audio/huoyan': effect('fire'),
  'audio/houzi': effect('laugh', { pitch: 1.7 }),
  'audio/dj': effect('splash'),
  'audio/chi': effect('eat'),
  'audio/piao': effect('whoosh'),
} satisfies Record<string, Sound>;
