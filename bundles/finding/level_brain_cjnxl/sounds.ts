import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/bgm': tune({ mood: 'village', seed: 37, seconds: 40 }),
  'audio/kaimen': effect('doorOpen'),
  'audio/bianshen': effect('pop'),
  'audio/hecheng': effect('magic'),
  'audio/zhaochu': effect('correct'),
  'audio/bianzhuang': effect('star'),
  'audio/meixing': effect('star', { stretch: 1.5 }),
} satisfies Record<string, Sound>;
