import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/fang': effect('place'),
  'audio/quan': effect('correct'),
  'audio/show': effect('page'),
  'audio/bianmao': effect('magic'),
  'audio/zhangsheng': effect('applause'),
  'audio/boli': effect('glassBreak'),
} satisfies Record<string, Sound>;
