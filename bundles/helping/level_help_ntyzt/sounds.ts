import { effects, type Recipe } from '#art/sound/effects';
import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines } from './lines.ts';

/** A fit, and a pause in which one forgets it. */
const chattering: Recipe = {
  layers: [
    { source: 'wood', pitch: 1500, seconds: 0.03, repeat: { times: 11, every: 0.07, uneven: 0.2 } },
    { source: 'noise', seconds: 4.5, loudness: 0.001 },
  ],
  level: -26,
};

export default {
  ...voices(lines),
  'audio/bgm': tune({ mood: 'playful', seed: 21 }),
  'audio/xiaxue': effect({ ...effects.wind, level: -24 }, { loop: true }),
  'audio/chandou': effect(chattering, { loop: true }),
  'audio/shandian': effect('thunder'),
  'audio/xiao': effect('giggle'),
  'audio/poshui': effect('splash'),
  'audio/muban': effect('hammer'),
  'audio/poguanzi': effect('glassBreak', { pitch: 0.7 }),
  'audio/po': effect('page'),
  'audio/huo': effect('fire'),
  'audio/sai': effect('pop'),
  'audio/he': effect('drink'),
  'audio/chi': effect('eat'),
  'audio/zhengque': effect('correct'),
} satisfies Record<string, Sound>;
