import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/qtqs_click': effect('button'),
  'audio/qtqs_鲸鱼叫声': effect('monster', { pitch: 1.6, stretch: 1.4 }),
  'audio/qtqs_碰撞': effect('explosion'),
  'audio/qtqs_舱门打开': effect('doorOpen', { pitch: 0.7 }),
  'audio/qtqs_扎肉': effect('place'),
  'audio/qtqs_结局弹出音效': effect('card'),
} satisfies Record<string, Sound>;
