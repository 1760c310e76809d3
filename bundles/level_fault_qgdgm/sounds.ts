import { effects } from '#art/sound/effects';
import { effect, type Sound, say } from '#art/sound/sound';
import { intro, oddThings, tvIsOff } from './lines.ts';

const remarks = Object.entries(oddThings).map(([id, { remark }]) => [`audio/${id}`, say('girl', remark)] as const);

export default {
  'audio/kaitou': say('girl', intro),
  'audio/dianshi': say('girl', tvIsOff),
  ...Object.fromEntries(remarks),

  'audio/zhengque': effect('correct'),
  'audio/fengling': effect('smallBell'),
  'audio/dianshiji': effect('switch'),
  'audio/ye': effect({ ...effects.crickets, level: -22 }, { loop: true }),
} satisfies Record<string, Sound>;
