import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/right': effect('correct'),
  'audio/keyboard': effect('keyboard'),
  'audio/yu': effect('rain'),
  'audio/qidong': effect('engine'),
  'audio/chouti': effect('doorOpen'),
  'audio/du': effect('place'),
  'audio/hong': effect('explosion'),
} satisfies Record<string, Sound>;
