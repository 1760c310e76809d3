import type { FoundThing } from '#game';

/** What he keeps to himself, what he says once it is found, and for how many seconds. */
export interface Secret extends FoundThing {
  reply: string;
  seconds: number;
}

export const secrets: Record<number, Secret> = {
  1: { name: '受伤的腿', reply: '一点小伤不碍事', seconds: 3.5 },
  2: { name: '结婚照', reply: '你妈妈走的早,我每天都很想她', seconds: 4.8 },
  3: { name: '碎屏手机', reply: '换一台手机好多钱呢,这个凑合一下也能用', seconds: 4.6 },
  4: { name: '不吃晚饭', reply: '爸爸晚上不吃也没事', seconds: 2.1 },
  5: { name: '破洞鞋', reply: '这是上个月上工地不小心搞破的,也还能穿', seconds: 4.5 },
  6: { name: '思念书信', reply: '早就写好了,一直没机会寄给你', seconds: 4.25 },
  7: { name: '生活费', reply: '没事,爸够用了', seconds: 2.3 },
  8: { name: '平板电脑', reply: '爸本来还想给你个惊喜,你说你想用来学习,同学都有了', seconds: 6.2 },
  9: { name: '两件衣服', reply: '天气热,衣服干的快,爸两件衣服换就够了', seconds: 4.6 },
  10: { name: '上夜班', reply: '我晚上也干活,可以多拿两份钱', seconds: 3.8 },
  11: { name: '狗皮膏药', reply: '前些时间不小心把腰扭伤了', seconds: 4 },
  12: { name: '火车票', reply: '都五年没回去了,想着干完今年就回家看看你和你奶奶', seconds: 5.6 },
};

export const greeting = { text: '孩子是你吗?几年不见,长大了不少', seconds: 4.5 };
export const farewell = { text: '回去一定要好好读书啊，我过段时间就回去看你们', seconds: 7.8 };
/** To a tap on the present. */
export const presentHint = '别急，往左边拉开看看！';
