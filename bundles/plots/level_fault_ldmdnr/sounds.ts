import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/quan': effect('correct'),
  'audio/show': effect('page'),
  'audio/jiaobu': effect('footstep'),
  'audio/sha': effect('shock'),
  'audio/luowang': effect('siren'),
} satisfies Record<string, Sound>;
