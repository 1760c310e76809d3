import { remarks } from '#art/sound/remarks';
import { effect, type Sound, say } from '#art/sound/sound';
import { allAreHere, findItemCfg, lastWoman, wonders } from './lines.ts';

export default {
  ...remarks(findItemCfg, 'oldWoman'),
  ...Object.fromEntries(Object.entries(wonders).map(([place, text]) => [`audio/${place}`, say('oldWoman', text)])),
  'audio/daodi': say('oldWoman', lastWoman),
  'audio/jieju': say('oldWoman', allAreHere, { speed: 1.2 }),

  'audio/zhengque': effect('correct'),
  'audio/men': effect('doorOpen'),
  'audio/gun': effect('whoosh'),
  'audio/chuanglian': effect('cloth'),
  'audio/daqitong': effect('steam'),
  'audio/mutou': effect('hit'),
  'audio/dimian': effect('glassBreak'),
  'audio/huanhu': effect('applause'),
} satisfies Record<string, Sound>;
