import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { found, lines } from './lines.ts';

export default {
  ...voices({ ...lines, ...found }),
  'audio/xi': effect('snore', { loop: true }),
  'audio/jiaobu': effect('footstep'),
  'audio/chuanglian': effect('cloth'),
  'audio/kaimen': effect('doorOpen'),
  'audio/wan': effect('glassBreak'),
  'audio/yanzhu': effect('drop'),
  'audio/xia': effect('gasp'),
  'audio/kaoqiang': effect('fall'),
  'audio/dianhua': effect('phoneRing'),
  'audio/dianshi': effect('switch'),
  'audio/a': effect('shock'),
  'audio/kapian': effect('suspense'),
  'audio/xiongshou': effect('monster'),
  'audio/wuzui': effect('whoosh'),
  'audio/zhaodao': effect('surprise'),
  'audio/dao': effect('hit'),
  'audio/zhengque': effect('correct'),
} satisfies Record<string, Sound>;
