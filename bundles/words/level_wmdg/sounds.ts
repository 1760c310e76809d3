import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines, words } from './lines.ts';

export default {
  ...voices(words),
  ...voices(lines),
  'audio/落': effect('wrong'),
} satisfies Record<string, Sound>;
