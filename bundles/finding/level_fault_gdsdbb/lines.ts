import { type Saying, spoken } from '#art/sound/lines';
import type { Clues } from '#kit';

/** What he keeps to himself. */
export const secrets: Clues = {
  1: { name: '受伤的腿', behind: 'legRect' },
  2: { name: '结婚照' },
  3: { name: '碎屏手机' },
  4: { name: '不吃晚饭', byHand: true },
  5: { name: '破洞鞋' },
  6: { name: '思念书信' },
  7: { name: '生活费', byHand: true },
  8: { name: '平板电脑', revealedBy: 'giftOpenNode' },
  9: { name: '两件衣服' },
  10: { name: '上夜班', byHand: true },
  11: { name: '狗皮膏药' },
  12: { name: '火车票', revealedBy: 'openGuiZi' },
};

/** He takes his time. */
const chat = (text: string): Saying => ({ text, who: 'role_1', speed: 0.92, pitch: 0.96 });
const father = (text: string, seconds: number): Saying => ({ ...chat(text), seconds });

/** What he says once it is found. */
export const replies = spoken<number>('man', {
  1: father('一点小伤不碍事', 3.5),
  2: father('你妈妈走得早，我每天都很想她', 4.8),
  3: father('换一台手机好多钱呢，这个凑合一下也能用', 4.6),
  4: father('爸爸晚上不吃也没事', 2.1),
  5: father('这是上个月上工地不小心搞破的，也还能穿', 4.5),
  6: father('早就写好了，一直没机会寄给你', 4.25),
  7: father('没事，爸够用了', 2.3),
  8: father('爸本来还想给你个惊喜，你说你想用来学习，同学都有了', 6.2),
  9: father('天气热，衣服干得快，爸两件衣服换就够了', 4.6),
  10: father('我晚上也干活，可以多拿两份钱', 3.8),
  11: father('前些时间不小心把腰扭伤了', 4),
  12: father('都五年没回去了，想着干完今年就回家看看你和你奶奶', 5.6),
});

export const lines = spoken('man', {
  zhangda: father('孩子是你吗？几年不见，长大了不少', 4.5),
  /** To a tap on the present. */
  liwu: father('别急，往左边拉开看看！', 2.5),
  /** Whatever else he is asked about, he is fine. */
  kujiao: chat('哎，别看那儿！'),
  fengshan: chat('风扇给你吹，爸不怕热！'),
  deng: chat('灯给你开着，写作业亮堂！'),
  chuanghu: chat('看见那栋高楼没？爸盖的！'),
  chuang: chat('床硬点好，睡得香！'),
  muxiang: chat('木箱当桌子，正合适！'),
  haizi: chat('又长高了！鞋还合脚吗？'),
  baba: chat('看啥呢？爸好着呢！'),
  dushu: { text: '回去一定要好好读书啊，我过段时间就回去看你们', seconds: 7.8, who: 'role_2', speed: 0.8, pitch: 0.94 },
});
