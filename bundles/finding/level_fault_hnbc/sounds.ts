import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { findItemCfg, lines, wonders } from './lines.ts';

export default {
  ...remarks(findItemCfg, 'oldWoman'),
  ...voices(wonders),
  ...voices(lines),

  'audio/zhengque': effect('correct'),
  'audio/men': effect('doorOpen'),
  'audio/gun': effect('whoosh'),
  'audio/chuanglian': effect('cloth'),
  'audio/daqitong': effect('steam'),
  'audio/mutou': effect('hit'),
  'audio/dimian': effect('glassBreak'),
  'audio/huanhu': effect('applause'),
} satisfies Record<string, Sound>;
