import { remarks, voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { inCorridor, inRoom, lines } from './lines.ts';

export default {
  ...voices(lines),
  ...remarks({ ...inCorridor, ...inRoom }, 'boy'),
  'audio/zhengque': effect('correct'),
  'audio/show': effect('page'),
  'audio/dazi': effect('keyboard', { loop: true }),
  'audio/guzhang': effect('applause'),
  'audio/paizhao': effect('camera'),
  'audio/yumaoqiu': effect('whoosh'),
  'audio/deng': effect('crickets', { loop: true }),
  'audio/guandeng': effect('switch'),
  'audio/jiaobu': effect('footstep', { pitch: 0.8 }),
  'audio/kaimen': effect('doorOpen'),
  'audio/paizhuo': effect('knock'),
  'audio/xiaoshi': effect('magic', { pitch: 0.6 }),
  'audio/bite': effect('shock'),
} satisfies Record<string, Sound>;
