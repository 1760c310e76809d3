import { effects, type Recipe } from '#art/sound/effects';
import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines } from './lines.ts';

/** Breath is drawn, and blown through a snout. */
const sneeze: Recipe = {
  layers: [
    { source: 'throat', pitch: [150, 260], seconds: 0.4, attack: 0.2, vowels: 'a' },
    { source: 'noise', at: 0.5, seconds: 0.3, attack: 0.01 },
    { source: 'throat', at: 0.48, pitch: [330, 140], seconds: 0.3, vowels: 'iu' },
  ],
};

export default {
  ...voices(lines),
  'audio/bgm': tune({ mood: 'playful', seed: 26 }),
  'audio/feng': effect({ ...effects.wind, level: -26 }, { loop: true }),
  'audio/xiao': effect('giggle'),
  'audio/zhujiao': effect('pig', { pitch: 1.5 }),
  'audio/zhuxiao': effect('pig', { pitch: 1.2 }),
  'audio/zhuchi': effect('pig', { pitch: 0.9 }),
  'audio/penti': effect(sneeze),
  'audio/po': effect('wipe'),
  'audio/shigao': effect('hammer'),
  'audio/chuimutou': effect('hammer', { pitch: 0.8 }),
  'audio/muban': effect('knock'),
  'audio/saodi': effect('wipe', { pitch: 0.8 }),
  'audio/shengqi': effect('shock'),
  'audio/pen': effect('splash'),
  'audio/huo': effect('fire'),
  'audio/kao': effect('frying'),
  'audio/chi': effect('eat'),
} satisfies Record<string, Sound>;
