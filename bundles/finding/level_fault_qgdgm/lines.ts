import { spoken } from '#art/sound/lines';
import type { Clues } from '#kit';

export const lines = spoken('girl', {
  kaitou: '大半夜的，家里怪怪的！快帮我找出十二处不对劲！',
  /** To a tap on the dark screen, and to a remote control that is let go elsewhere. */
  dianshi: '拿起遥控器，拖到电视上！',

  // To a tap on what is as it should be.
  mao: '猫没问题，就是胖了点！',
  zhong: '钟没坏，是我该睡觉了！',
  hua: '画没毛病，就是有点丑！',
});

/** What is odd tonight, and what the girl has to say about it. */
export const oddThings: Clues = {
  1: { name: '求救信号', remark: '金鱼在喊救命？哦，它饿了！' },
  2: { name: '会动风铃', remark: '屋里没有风，你晃什么呀？', sound: 'fengling' },
  3: { name: '电视新闻', remark: '咦？新闻在直播我家！', revealedBy: 'tv1', early: lines.dianshi },
  4: { name: '没有影子', remark: '我的影子呢？又迟到了！' },
  5: { name: '台灯', remark: '没插电还亮？省钱好帮手！' },
  6: { name: '奇怪的手', remark: '谁的手？把饼干还给我！' },
  7: { name: '会动纸人', remark: '别装了，我看见你动了！' },
  8: { name: '奶茶', remark: '我一口没喝，谁在偷喝？' },
  9: { name: '奇怪的熊', remark: '玩具熊也会打呼噜？' },
  10: { name: '超级低温', remark: '零下五十度！难怪我发抖！' },
  11: { name: '头发', remark: '咦？原来是我的假发！' },
  12: { name: '坠落黑影', remark: '吓我一跳，是楼上的大衣！', byHand: true },
};
