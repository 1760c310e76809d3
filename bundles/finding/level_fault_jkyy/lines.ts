import { spoken } from '#art/sound/lines';
import type { Clue, Clues } from '#kit';

/** Each can be found while it is not as it should be. What is said about it, nobody says who can be seen. */
const changed = (id: string, change: Clue): Clue => ({
  revealedBy: `thing_${id}/1`,
  speaker: 'ghost',
  pose: 'shuohua',
  remarkAfter: 1.1,
  ...change,
});

const changes: Clues = {
  1: { name: '诡异手印', remark: '墙漆没干，不怪我……' },
  2: { name: '鬼脸画', remark: '画得一点也不像我。' },
  3: { name: '消失的灯', remark: '电费好贵的……' },
  4: { name: '镜内的？', remark: '我的刘海歪了吗？' },
  5: { name: '床底的？', remark: '床底租金便宜。' },
  6: { name: '贴脸的？', remark: '外面下雨，开开门……' },
  7: { name: '掐脖子印', remark: '按个摩而已……' },
  8: { name: '散落的书', remark: '我看到第几页了？' },
  9: { name: '电视枯井', remark: '这井也漏水……' },
  10: { name: '多个瓶子', remark: '瓶子留着卖钱。' },
  11: { name: '浮空宝宝', remark: '宝宝爱举高高。' },
  12: { name: '恐怖娃娃', remark: '她叫小红，很乖的。' },
  13: { name: '谁在床前', remark: '嘘，宝宝刚睡着。' },
  14: { name: '诡异脚印', remark: '拖鞋又找不到了……' },
};
export const things: Clues = Object.fromEntries(
  Object.entries(changes).map(([id, change]) => [id, changed(id, change)]),
);

export const lines = spoken('youth', {
  kaitou: '两室一厅，才五百块？赚啦！',
  dianhua: { text: '夜里多走动，每间都看看……', speaker: 'phone', who: 'landlord' },
  huan: { text: '房东……还我押金……', speaker: 'ghost', who: 'visitors', pose: 'taozhang' },
  huanhuanhuan: { text: '我还！我还还不行吗！', speaker: 'boss', who: 'landlord2', pose: 'jingxia' },
});
