import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { flaws, lines } from './lines.ts';

export default {
  ...voices(lines),
  ...remarks(flaws, 'man'),
  'audio/get': effect('coins'),
  'audio/tianxian': effect('monster'),
  'audio/suofang': effect('whoosh'),
  'audio/chenMo': effect('splash'),
} satisfies Record<string, Sound>;
