import { voices } from '#art/sound/remarks';
import { effect, type Sound, say, tune } from '#art/sound/sound';
import { lines, message } from './lines.ts';

export default {
  ...voices(lines),
  'audio/m_1': say('phone', `儿子，${message}`),
  'audio/bgm': tune({ mood: 'busy', seed: 48, seconds: 40 }),
  'audio/zhengque': effect('correct'),
  'audio/switch': effect('switch'),
  'audio/open': effect('doorOpen'),
  'audio/cut': effect('cloth'),
  'audio/drink': effect('drink'),
  'audio/tear': effect('page'),
  'audio/hit': effect('hit'),
  'audio/clip': effect('place'),
  'audio/wheel': effect('drumroll'),
} satisfies Record<string, Sound>;
