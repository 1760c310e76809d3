import { remarks, voices } from '#art/sound/remarks';
import type { Sound } from '#art/sound/sound';
import { inHut, lines } from './lines.ts';

export default {
  ...voices(lines),
  ...remarks(inHut, 'girl'),
} satisfies Record<string, Sound>;
