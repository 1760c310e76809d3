import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/place': effect('place'),
  'audio/right': effect('correct'),
  'audio/kaixian': effect('spring'),
  'audio/guiwei': effect('magic'),
} satisfies Record<string, Sound>;
