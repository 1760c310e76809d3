import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { clues, lines } from './lines.ts';

export default {
  ...voices(lines),
  ...Object.assign({}, ...clues.map(scene => remarks(scene, 'girl'))),
  'audio/zhengque': effect('correct'),
  'audio/show': effect('page'),
  'audio/click': effect('button'),
  'audio/下雨': effect('rain'),
  'audio/女尖叫': effect('gasp'),
  'audio/怼脸出现': effect('shock'),
} satisfies Record<string, Sound>;
