import { voices } from '#art/sound/remarks';
import { effect, type Sound } from '#art/sound/sound';
import { lines } from './lines.ts';

export default {
  ...voices(lines),
  'audio/gzgt_点击守则': effect('page'),
  'audio/gzgt_门开门关': effect('doorClose'),
  'audio/gzgt_地铁行驶': effect('engine', { pitch: 0.6, loop: true }),
  'audio/gzgt_鬼同事出现': effect('suspense'),
  'audio/gzgt_剪刀声': effect('unlock'),
  'audio/gzgt_关窗帘': effect('cloth'),
  'audio/gzgt_车到站': effect('brakes'),
  'audio/gzgt_脚印出现心跳': effect('heartbeat', { loop: true }),
  'audio/gzgt_失败鬼出现怼脸': effect('shock'),
  'audio/jiaobu': effect('footstep'),
  'audio/zhengque': effect('correct'),
} satisfies Record<string, Sound>;
