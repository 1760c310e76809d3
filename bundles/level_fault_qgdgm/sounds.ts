import { effects } from '#art/sound/effects';
import { remarks } from '#art/sound/remarks';
import { effect, type Sound, say } from '#art/sound/sound';
import { intro, oddThings, tvIsOff } from './lines.ts';

export default {
  'audio/kaitou': say('girl', intro),
  'audio/dianshi': say('girl', tvIsOff),
  ...remarks(oddThings, 'girl'),

  'audio/zhengque': effect('correct'),
  'audio/fengling': effect('smallBell'),
  'audio/dianshiji': effect('switch'),
  'audio/ye': effect({ ...effects.crickets, level: -22 }, { loop: true }),
} satisfies Record<string, Sound>;
