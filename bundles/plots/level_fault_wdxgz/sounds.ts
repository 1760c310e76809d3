import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/place': effect('place'),
  'audio/right': effect('correct'),
  'audio/show': effect('page'),
  'audio/close': effect('horn'),
} satisfies Record<string, Sound>;
