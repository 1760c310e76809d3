/** What is shouted in a thin-walled house at midnight, and where the words stand. */
import type { Speaker } from '#art/sound/cast';
import { spoken } from '#art/sound/lines';
import type { FallingSentences } from '#kit';

const neighbours: Record<string, Speaker> = {
  你的作业写完了吗: 'aunt',
  再看一集我就睡觉: 'girl',
  谁偷吃了我的鸡腿: 'child',
  外卖放在门口就行: 'youth',
  宝宝不哭妈妈在呢: 'woman',
  快把你的臭脚洗了: 'oldWoman',
  打完这局真不玩了: 'boy',
  麻将三缺一快来呀: 'boss',
};

const rows = [
  '偷谁洗了来呀三将',
  '吃了脚臭快一缺麻',
  '的我你的看再就睡',
  '鸡腿把快一集我觉',
  '不宝就行真不玩了',
  '哭宝口门局这完打',
  '妈妈外在了吗你的',
  '呢在卖放完写业作',
];

export const board: FallingSentences = {
  charStr: rows.map(row => [...row].join(',')).join('#'),
  sentence: Object.keys(neighbours).join(','),
};

export const shouts = spoken(
  'aunt',
  Object.fromEntries(Object.entries(neighbours).map(([text, speaker]) => [text, { text, speaker }])),
);

export const lines = spoken('man', {
  kaitou: { text: '十二点了！楼上八家，家家都在喊！', who: 'sleeper' },
  yiban: { text: '一半啦……再坚持一下……', who: 'sleeper', pose: 'haqian' },
  haiyou: { text: '就剩一家了！求求你！', who: 'sleeper' },
  meiwan: { text: '这句没喊全，还少字！', who: 'sleeper' },
  wan: { text: '终于安静了……', who: 'sleeper', pose: 'haqian' },
  shui: { text: '谁在打呼噜！！', speaker: 'aunt', who: 'neighbours', stays: true },
});
