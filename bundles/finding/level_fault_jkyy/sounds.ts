import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines, things } from './lines.ts';

export default {
  ...voices(lines),
  ...remarks(things, 'ghost'),
  'audio/zhengque': effect('correct'),
  'audio/dianji': effect('tap'),
  'audio/jiaobu': effect('footstep'),
  'audio/dalei': effect('thunder'),
  'audio/tianxian': effect('shock'),
  'audio/yanwang': effect('suspense'),
} satisfies Record<string, Sound>;
