import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/bgm': tune({ mood: 'playful', seed: 49, seconds: 40 }),
  'audio/zhengque': effect('correct'),
  'audio/diao': effect('fall'),
  'audio/ca': effect('wipe'),
  'audio/za': effect('hammer'),
  'audio/sui': effect('glassBreak'),
  'audio/jiandao': effect('card', { stretch: 1.6 }),
  'audio/pijiu': effect('glassClink'),
  'audio/kaisuo': effect('unlock'),
  'audio/bingxiang': effect('doorOpen'),
  'audio/jiandan': effect('frying'),
  'audio/dong': effect('shock'),
  'audio/wang': effect('dog'),
  'audio/anjian': effect('tap'),
  'audio/cuowu': effect('wrong'),
} satisfies Record<string, Sound>;
