import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { afterDark, inFlat, inHiding, inMockery, lines, oneMore, onVisit } from './lines.ts';

export default {
  ...voices(lines),
  ...remarks({ ...inFlat, ...onVisit, ...inMockery, ...afterDark, ...oneMore, ...inHiding }, 'man'),
  'audio/zhengque': effect('correct'),
  'audio/show': effect('page'),
  'audio/can': effect('siren'),
  'audio/bingxiang': effect('doorOpen'),
  'audio/men': effect('doorClose'),
  'audio/goujiao': effect('dog'),
  'audio/pai': effect('hit'),
  'audio/xiao': effect('laugh'),
  'audio/deng': effect('switch'),
  'audio/dao': effect('knock'),
  'audio/zhengyan': effect('suspense'),
} satisfies Record<string, Sound>;
