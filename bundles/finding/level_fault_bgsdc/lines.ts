/** What is said in the office, by whom, and for how long the words stay. */
import { spoken } from '#art/sound/lines';
import type { Clues, SpokenLine } from '#kit';

/** In the order of their places in the list. They are heard when they lie there. */
export const sayings: Clues = {
  1: { name: '业绩的蛋', sound: '' },
  2: { name: '摸到的鱼', sound: '' },
  3: { name: '同事的卷', sound: 'roll' },
  4: { name: '客户的鸽', sound: '', byHand: true },
  5: { name: '老板的饼', sound: '', byHand: true },
  6: { name: '秘制犟驴', sound: '', byHand: true },
  7: { name: '炒鱿鱼', sound: '', byHand: true },
  8: { name: '蒸的油饼', sound: '', byHand: true },
};

const boss = { speaker: 'boss', pose: 'shuohua02' } as const;
const man = { speaker: 'man' } as const;

export const lines = spoken('boss', {
  boss_1: { ...boss, text: '今天搬砖不狠，明天地位不稳！', seconds: 3 },
  boss_2: { ...boss, text: '点我干嘛，我又不干活', seconds: 1.5 },
  boss_3: { ...boss, text: '只要好好干，月入上百万！', seconds: 2.7 },
  boss_4: { ...boss, text: '干不好都卷铺盖走人！', seconds: 1.6, pose: 'laba' },
  man: { ...man, text: '不吃饭不睡觉，下月业绩定达标！', seconds: 3 },
  wm: { speaker: 'woman', text: '这群男的食不食油饼', seconds: 4 },

  dan: { ...boss, text: '咳咳，老板不用考核！', seconds: 2.2 },
  yu: { ...boss, text: '上班摸鱼？鱼也要打卡！', seconds: 2.4 },
  juan: { ...man, text: '才做一千个，我可不卷！', seconds: 2.4 },
});

/** To a tap on what is no find, by its node. */
export const reactions = spoken('boss', {
  girlRect: { ...boss, text: '嘘！她在梦里加班呢！' },
  memgNanRect: { ...man, text: '别碰我！数到哪儿了？重来！' },
  window: { ...boss, text: '看什么看？对面也在加班！' },
  drawers: { ...boss, text: '别翻了，加班费不在里面！' },
});

/** About what is found by a mere tap. */
export const remarks: Record<number, SpokenLine> = { 1: lines.dan, 2: lines.yu, 3: lines.juan };

export const customer = '咕咕咕，下次一定！';
