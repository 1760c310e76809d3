import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { flaws, lines } from './lines.ts';

export default {
  ...voices(lines),
  ...remarks(flaws, 'youth'),
  'audio/get': effect('coins'),
  'audio/diaobu': effect('cloth'),
  'audio/tiaochu': effect('spring'),
  'audio/guzhang': effect('applause'),
} satisfies Record<string, Sound>;
