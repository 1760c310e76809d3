import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { caughtBy, clues, lines } from './lines.ts';

export default {
  ...voices({ ...lines, ...caughtBy }),
  ...remarks(clues, 'girl'),
  'audio/show': effect('page'),
  'audio/walk': effect('footstep'),
  'audio/zhengque': effect('correct'),
  'audio/lock': effect('saw'),
  'audio/knock': effect('knock'),
  'audio/footstep': effect('footstep', { pitch: 1.3 }),
  'audio/scream': effect('shock'),
  'audio/hitDoor': effect('hit'),
  'audio/curtain': effect('cloth'),
  'audio/glass': effect('glassBreak'),
  'audio/hite': effect('monster'),
  'audio/kaimen': effect('doorOpen'),
} satisfies Record<string, Sound>;
