import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { first, lines, second } from './lines.ts';

export default {
  ...voices(lines),
  ...remarks({ ...first, ...second }, 'man'),
  'audio/dalei': effect('rain', { loop: true }),
  'audio/lei': effect('thunder'),
  'audio/men': effect('knock'),
  'audio/kaimen': effect('doorOpen'),
  'audio/guanmen': effect('doorClose'),
  'audio/deng': effect('switch'),
  'audio/tu': effect('camera'),
  'audio/suo': effect('unlock'),
  'audio/zhengque': effect('correct'),
} satisfies Record<string, Sound>;
