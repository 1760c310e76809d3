import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines, things } from './lines.ts';

export default {
  ...voices(lines),
  ...remarks(things, 'aunt'),
  'audio/zhengque': effect('correct'),
  'audio/dianji': effect('tap'),
  'audio/fangdajing': effect('pop'),
  'audio/bolang': effect('magic'),
  'audio/doukai': effect('cloth'),
  'audio/hongbao': effect('coins', { stretch: 1.6 }),
  'audio/penyou': effect('explosion'),
} satisfies Record<string, Sound>;
