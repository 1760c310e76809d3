import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/jiandaosheng': effect('saw', { stretch: 0.5 }),
  'audio/dianzuan': effect('saw'),
  'audio/chuizi': effect('hammer'),
  'audio/qiangta': effect('explosion'),
  'audio/kongtiaoji': effect('wind'),
  'audio/kaishui': effect('steam'),
  'audio/reshui': effect('water'),
  'audio/chi': effect('eat'),
  'audio/zhengque': effect('correct'),
  'audio/b': effect('alarm'),
  'audio/dianliu': effect('frying'),
  'audio/jingdian': effect('frying', { pitch: 1.6 }),
  'audio/guandneg': effect('switch', { pitch: 0.6 }),
  'audio/leipi': effect('thunder'),
} satisfies Record<string, Sound>;
