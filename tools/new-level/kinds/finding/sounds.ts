import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines, things } from './lines.ts';

export default {
  ...voices(lines),
  ...remarks(things, 'girl'),
  'audio/zhengque': effect('correct'),
} satisfies Record<string, Sound>;
