import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/bgm': tune({ mood: 'night', seed: 91 }),
  'audio/jiao': effect('gasp'),
  'audio/diaoluo': effect('fall'),
  'audio/diu': effect('whoosh'),
  'audio/jianjiaoji': effect('chicken', { pitch: 1.5 }),
  'audio/s': effect('footstep'),
  'audio/sangshi': effect('monster'),
  'audio/zhong': effect('place'),
  'audio/men': effect('doorClose'),
  'audio/zhuang': effect('explosion'),
  'audio/xiao': effect('giggle'),
  'audio/si': effect('page'),
  'audio/tie': effect('hammer'),
  'audio/qiang': effect('hammer', { pitch: 1.2 }),
  'audio/chui': effect('hammer', { pitch: 0.8 }),
  'audio/da': effect('glassClink'),
  'audio/shua': effect('wipe'),
  'audio/lianzi': effect('cloth'),
  'audio/chongshui': effect('water'),
} satisfies Record<string, Sound>;
