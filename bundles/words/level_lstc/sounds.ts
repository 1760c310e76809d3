import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines, shouts } from './noise.ts';

export default {
  ...voices(shouts),
  ...voices(lines),
  'audio/hulu': effect('snore'),
  'audio/滑动音效': effect('tap'),
  'audio/胜利音效': effect('correct'),
  'audio/失败音效': effect('wrong'),
} satisfies Record<string, Sound>;
