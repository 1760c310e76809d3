import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines, words } from './lines.ts';

export default {
  ...voices(words),
  ...voices(lines),
  'audio/right': effect('correct'),
  'audio/erro': effect('wrong'),
} satisfies Record<string, Sound>;
