import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/show': effect('page'),
  'audio/shiqu': effect('pop'),
  'audio/huochai': effect('fire', { stretch: 0.5 }),
  'audio/kaiguan': effect('switch'),
  'audio/shuai': effect('fall'),
  'audio/luoye': effect('wind', { stretch: 0.6 }),
  'audio/anjian': effect('button'),
  'audio/cuowu': effect('wrong'),
  'audio/kaisuo': effect('unlock'),
  'audio/men': effect('doorOpen'),
  'audio/huanhu': effect('applause'),
} satisfies Record<string, Sound>;
