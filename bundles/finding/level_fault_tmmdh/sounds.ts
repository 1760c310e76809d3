import { voices } from '#art/sound/remarks';
import { effect, type Sound, say, tune } from '#art/sound/sound';
import { headline, lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/baodao': say('host', `本台消息，${headline}！`),
  'audio/bgm': tune({ mood: 'playful', seed: 43, seconds: 40 }),
  'audio/zhengque': effect('coins'),
  'audio/switch': effect('switch'),
  'audio/guizi': effect('doorOpen'),
  'audio/bianxin': effect('magic'),
  'audio/jian': effect('cloth'),
  'audio/poshui01': effect('splash'),
} satisfies Record<string, Sound>;
