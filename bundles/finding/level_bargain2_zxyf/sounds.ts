import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { flaws, lines } from './lines.ts';

export default {
  ...voices(lines),
  ...remarks(flaws, 'boss'),
  'audio/get': effect('coins'),
  'audio/clean': effect('wipe'),
  'audio/menDao': effect('fall'),
  'audio/qiangDao': effect('explosion'),
} satisfies Record<string, Sound>;
