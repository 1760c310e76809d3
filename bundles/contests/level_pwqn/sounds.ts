import { effects } from '#art/sound/effects';
import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/bgm': tune({ mood: 'playful', seed: 102 }),
  'audio/feng': effect({ ...effects.wind, level: -24 }, { loop: true }),
  'audio/pwqn_撕胶带': effect('saw', { pitch: 1.6 }),
  'audio/pwqn_封木板': effect('hammer'),
  'audio/pwqn_放置木材': effect('place'),
  'audio/pwqn_石头击碎': effect('hit'),
  'audio/pwqn_排水': effect('water'),
  'audio/pwqn_木板击碎': effect('explosion', { pitch: 1.4 }),
  'audio/pwqn_木门击碎': effect('explosion', { pitch: 1.2 }),
  'audio/pwqn_木材燃烧': effect('fire'),
  'audio/pwqn_冰冻': effect('glassClink'),
  'audio/pwqn_熨斗': effect('steam'),
  'audio/pwqn_吹飞': effect('whoosh'),
  'audio/pwqn_女孩笑': effect('giggle'),
  'audio/pwqn_撕碎': effect('page'),
  'audio/pwqn_体温上升爆炸': effect('explosion'),
} satisfies Record<string, Sound>;
