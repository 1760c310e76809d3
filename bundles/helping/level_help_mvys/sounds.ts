import { effects } from '#art/sound/effects';
import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/bgm': tune({ mood: 'sad', seed: 22 }),
  'audio/feng': effect({ ...effects.wind, level: -28 }, { loop: true }),
  'audio/jiao': effect('eat'),
  'audio/she': effect('steam', { stretch: 0.5 }),
  'audio/sq': effect('suspense'),
  'audio/kaiguan': effect('pop'),
  'audio/huo': effect('fire'),
  'audio/shan': effect('whoosh'),
  'audio/hua': effect('fall', { stretch: 1.6 }),
  'audio/yaoshi': effect('smallBell'),
  'audio/laoshu': effect('mouse'),
  'audio/dianji': effect('kiss'),
  'audio/men': effect('doorOpen'),
  'audio/deng': effect('switch'),
} satisfies Record<string, Sound>;
