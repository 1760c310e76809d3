import { voices } from '#art/sound/remarks';
import { effect, type Sound, tune } from '#art/sound/sound';
import { lines } from './lines.ts';
import { onTape } from './song.ts';

export default {
  ...voices(lines),
  'audio/bgm': tune({ mood: 'spooky', seed: 101 }),
  'audio/jhxw_玛卡巴卡bgm': onTape,
  'audio/jhxw_棺材抖动': effect('knock', { loop: true }),
  'audio/jhxw_贴木板': effect('hammer'),
  'audio/jhxw_泼黑狗血': effect('page'),
  'audio/jhxw_镜子发光': effect('magic'),
  'audio/jhxw_烫伤': effect('frying'),
  'audio/jhxw_手把墙击穿': effect('explosion', { pitch: 1.3 }),
  'audio/jhxw_吸血鬼出现声音': effect('monster'),
  'audio/jhxw_吸血鬼被银剑刺伤': effect('glassClink'),
  'audio/jhxw_吸血鬼烟雾消失': effect('whoosh'),
  'audio/jhxw_吸血鬼呕吐': effect('gasp'),
  'audio/jhxw_贞子出现前电视滋滋': effect('rain', { loop: true }),
  'audio/jhxw_贞子出现声音': effect('suspense'),
  'audio/jhxw_贞子被砸电视消失': effect('glassBreak'),
  'audio/jhxw_贞子和僵尸打架': effect('hit'),
  'audio/jhxw_镜子女鬼出现': effect('shock'),
  'audio/jhxw_棺材炸开': effect('explosion'),
  'audio/jhxw_锤子敲击': effect('hammer'),
  'audio/jhxw_砸墙后僵尸声': effect('monster', { pitch: 0.8 }),
} satisfies Record<string, Sound>;
