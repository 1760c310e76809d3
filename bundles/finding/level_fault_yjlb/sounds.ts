import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/bgm': tune({ mood: 'village', seed: 41, seconds: 40 }),
  'audio/zhengque': effect('coins'),
  'audio/gongjuxiang': effect('doorOpen'),
  'audio/cheding': effect('hammer'),
  'audio/ca': effect('wipe'),
  'audio/guaka': effect('star'),
  'audio/jiayou': effect('drop'),
} satisfies Record<string, Sound>;
