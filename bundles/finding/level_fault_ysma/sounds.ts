import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines, shouts, toastMsg } from './lines.ts';

export default {
  ...voices(lines),
  ...voices(shouts),
  ...voices(toastMsg),
  'audio/bgm': tune({ mood: 'spooky', seed: 35 }),
  'audio/zhengque': effect('correct'),
  'audio/fangdajing': effect('pop'),
  'audio/paizhao': effect('camera'),
} satisfies Record<string, Sound>;
