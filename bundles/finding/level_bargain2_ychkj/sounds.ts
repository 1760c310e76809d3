import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound, say } from '#art/sound/sound';
import { flaws, lines, message } from './lines.ts';

export default {
  ...voices(lines),
  ...remarks(flaws, 'host'),
  'audio/ad_6': say('phone', message),
  'audio/get': effect('coins'),
  'audio/eJiao': effect('horn'),
} satisfies Record<string, Sound>;
