import { effects, type Recipe } from '#art/sound/effects';
import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines } from './lines.ts';

/** Air leaves a balloon that somebody holds by its mouth. */
const deflating: Recipe = {
  layers: [
    { source: 'saw', pitch: [150, 118, 170, 96], seconds: 0.9, attack: 0.02, tremolo: { hertz: 34, depth: 0.8 } },
    { source: 'noise', seconds: 0.9, loudness: 0.3, filter: { pass: 'band', hertz: 420 } },
  ],
  level: -4,
};

export default {
  ...voices(lines),
  'audio/bgm': tune({ mood: 'playful', seed: 29 }),
  'audio/jiaobu': effect('cloth', { pitch: 1.4 }),
  'audio/dazhu': effect('hit'),
  'audio/fanpi': effect(deflating),
  'audio/musai': effect('pop', { pitch: 0.7 }),
  'audio/matonbaozha': effect('explosion'),
  'audio/xiumato': effect('water'),
  'audio/kaisail': effect('drink'),
  'audio/cangyingpai': effect('whoosh'),
  'audio/paizi': effect('hit', { pitch: 1.4 }),
  'audio/yashua': effect('wipe', { pitch: 1.3 }),
  'audio/fnegchui': effect(effects.wind),
  'audio/pen': effect('splash'),
  'audio/zhu': effect('pig'),
  'audio/lianzi': effect('cloth'),
  'audio/chongshui': effect('water', { pitch: 0.7 }),
} satisfies Record<string, Sound>;
