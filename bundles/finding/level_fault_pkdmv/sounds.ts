import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/bgm': tune({ mood: 'busy', seed: 34, seconds: 40 }),
  'audio/zhengque': effect('coins'),
  'audio/click': effect('tap'),
  'audio/pig': effect('pig'),
  'audio/water': effect('splash'),
  'audio/hammer': effect('hammer'),
  'audio/break': effect('glassBreak'),
  'audio/open': effect('unlock'),
  'audio/frozen': effect('magic'),
} satisfies Record<string, Sound>;
