import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines, mistakes } from './lines.ts';

export default {
  ...voices(lines),
  ...voices(mistakes),
  'audio/bgm': tune({ mood: 'busy', seed: 18 }),
  'audio/ad_1': effect('glassClink', { pitch: 0.5 }),
  'audio/ad_2': effect('frying', { pitch: 1.4 }),
  'audio/ad_3': effect('wipe'),
  'audio/ad_4': effect('cloth'),
  'audio/ad_5': effect('hit'),
  'audio/ad_6': effect('footstep', { stretch: 2 }),
  'audio/ad_7': effect('fall'),
  'audio/ad_8': effect('knock'),
  'audio/ad_9': effect('hammer'),
  'audio/ad_10': effect('switch'),
  'audio/ad_11': effect('applause'),
  'audio/ad_13': effect('horn'),
  'audio/ad_14': effect('splash'),
  'audio/ad_16': effect('water'),
  'audio/jiandao': effect('cloth', { pitch: 1.6 }),
} satisfies Record<string, Sound>;
