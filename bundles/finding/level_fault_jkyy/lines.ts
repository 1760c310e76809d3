import { spoken } from '#art/sound/lines';
import type { FoundThing } from '#kit';

/** Spoken by nobody who can be seen. */
const whisper = { speaker: 'ghost', pose: 'shuohua', remarkAfter: 1.1 } as const;

export const things: Record<number, FoundThing> = {
  1: { name: '诡异手印', remark: '墙漆没干，不怪我……', ...whisper },
  2: { name: '鬼脸画', remark: '画得一点也不像我。', ...whisper },
  3: { name: '消失的灯', remark: '电费好贵的……', ...whisper },
  4: { name: '镜内的？', remark: '我的刘海歪了吗？', ...whisper },
  5: { name: '床底的？', remark: '床底租金便宜。', ...whisper },
  6: { name: '贴脸的？', remark: '外面下雨，开开门……', ...whisper },
  7: { name: '掐脖子印', remark: '按个摩而已……', ...whisper },
  8: { name: '散落的书', remark: '我看到第几页了？', ...whisper },
  9: { name: '电视枯井', remark: '这井也漏水……', ...whisper },
  10: { name: '多个瓶子', remark: '瓶子留着卖钱。', ...whisper },
  11: { name: '浮空宝宝', remark: '宝宝爱举高高。', ...whisper },
  12: { name: '恐怖娃娃', remark: '她叫小红，很乖的。', ...whisper },
  13: { name: '谁在床前', remark: '嘘，宝宝刚睡着。', ...whisper },
  14: { name: '诡异脚印', remark: '拖鞋又找不到了……', ...whisper },
};

export const lines = spoken('youth', {
  kaitou: '两室一厅，才五百块？赚啦！',
  dianhua: { text: '夜里多走动，每间都看看……', speaker: 'phone', who: 'landlord' },
  bieguolai: { text: '你、你别过来！', pose: 'pa' },
  yajin: { text: '别怕……我只想要回押金。', speaker: 'ghost', who: 'lodger' },
  yiqi: { text: '他也扣了我的！走，找他去！', pose: 'gaoxing' },
  huan: { text: '还——我——押——金——', speaker: 'ghost', who: 'visitors', pose: 'taozhang' },
  huanhuanhuan: { text: '我还！我还还不行吗！', speaker: 'boss', who: 'landlord2', pose: 'jingxia' },
});
