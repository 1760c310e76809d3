import { voices } from '#art/sound/remarks';
import { effect, type Sound, say, tune } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/bgm': tune({ mood: 'playful', seed: 24, seconds: 40 }),
  'audio/80': say('man', '八十！'),
  'audio/shan': effect('doorOpen'),
  'audio/matong': effect('doorClose'),
  'audio/fei': effect('spring'),
  'audio/daoshui': effect('water'),
  'audio/chui': effect('hammer'),
  'audio/za': effect('glassBreak'),
  'audio/feng': effect('wind'),
  'audio/pen': effect('splash'),
  'audio/zd': effect('bubble'),
  'audio/xi': effect('wipe'),
  'audio/shua': effect('giggle'),
  'audio/wang': effect('dog'),
  'audio/miao': effect('cat'),
  'audio/zhuan': effect('whoosh'),
  'audio/shuai': effect('fall'),
  'audio/zhengque': effect('correct'),
  'audio/deng': effect('magic'),
} satisfies Record<string, Sound>;
