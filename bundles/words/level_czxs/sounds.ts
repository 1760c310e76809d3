import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines, readings } from './sign.ts';

export default {
  ...voices(readings),
  ...voices(lines),
  'audio/bi': effect('tap'),
  'audio/right': effect('correct'),
  'audio/error': effect('wrong'),
} satisfies Record<string, Sound>;
