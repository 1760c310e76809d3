import { effects } from '#art/sound/effects';
import { remarks } from '#art/sound/remarks';
import { effect, type Sound, say } from '#art/sound/sound';
import {
  intro,
  knocks,
  leaseIsRight,
  leftIsLocked,
  oddThings,
  paintingsRest,
  rent,
  sights,
  signIsLoose,
  tooDark,
} from './lines.ts';

export default {
  'audio/kaitou': say('youth', intro),
  ...Object.fromEntries(knocks.map((line, looks) => [`audio/qiaomen${looks}`, say('youth', line)])),
  'audio/zuomen': say('youth', leftIsLocked),
  'audio/fu': say('youth', signIsLoose),
  'audio/taian': say('youth', tooDark),
  'audio/zujin': say('youth', leaseIsRight),
  'audio/hua': say('youth', paintingsRest),
  'audio/yanwang': say('boss', rent),
  ...remarks(oddThings, 'youth'),

  'audio/dong': effect('knock'),
  'audio/maoyan': say('youth', sights[0]!),
  'audio/mao': effect('cat'),
  'audio/tianxian': effect('giggle', { pitch: 1.3 }),
  'audio/xiaopengyou': effect('giggle'),
  'audio/zhengque': effect('correct'),
  'audio/dianji': effect('wrong'),
  'audio/yu': effect({ ...effects.rain, level: -26 }, { loop: true }),
} satisfies Record<string, Sound>;
