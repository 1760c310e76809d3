import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { atDoor, inCorridor, inToilet, lines } from './lines.ts';

export default {
  ...voices(lines),
  ...remarks({ ...inCorridor, ...atDoor, ...inToilet }, 'girl'),
  'audio/zhengque': effect('correct'),
  'audio/show': effect('page'),
  'audio/feng': effect('wind', { loop: true }),
  'audio/muban': effect('hit'),
  'audio/huo': effect('fire'),
  'audio/qiao': effect('hammer'),
  'audio/ay': effect('shock'),
  'audio/men': effect('doorClose'),
  'audio/ku': effect('cry', { pitch: 1.3 }),
  'audio/ta': effect('switch'),
} satisfies Record<string, Sound>;
