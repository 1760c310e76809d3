/** He has an answer to everything, until somebody comes who can haggle. */
import { spoken } from '#art/sound/lines';
import type { Flaw } from '#kit';

/** Worth 69999 together. */
export const flaws: Record<number, Flaw> = {
  1: { price: 8000, remark: '敞篷婚车，全村都坐得下！', pose: 'shuohua' },
  2: { price: 500, remark: '西兰花，也是花！' },
  3: { price: 2000, remark: '说好的鸽子蛋，一颗不少！', pose: 'shuohua' },
  4: { price: 1300, remark: '豆浆也起泡，还配油条！' },
  5: { price: 1000, remark: '馒头五层，步步高升！', pose: 'shuohua' },
  6: { price: 4000, remark: '一台音响，顶一个乐队！' },
  7: { price: 3000, remark: '它会说“早生贵子”！', pose: 'shuohua' },
  8: { price: 3000, remark: '现场手绘，绝不磨皮！' },
  9: { price: 99, remark: '踩着也响，还不呛人！' },
  10: { price: 700, remark: '红红火火，完事还能炒菜！', pose: 'shuohua' },
  11: { price: 400, remark: '飞得低，好抓拍！' },
  12: { price: 40000, remark: '海鲜区…也算看海吧？' },
  13: { price: 6000, remark: '冰是真的！鱼是晚上的菜！' },
};

const mother = { speaker: 'aunt' } as const;

export const lines = spoken('youth', {
  kaitou: '梦幻海景婚礼，全包只要69999！',
  guize: { text: '拿放大镜随便挑！挑出13处毛病，白送！', pose: 'xiao' },
  looksFine: { text: '肉眼看着，多浪漫啊！', pose: 'shuohua' },
  xinren: { text: '新郎新娘？这两位保真！', pose: 'shuohua' },
  chuifeng: '还剩一处？大海就别盯着看了！',
  bianpao: '还剩一处？鞭炮可别拿来踩！',

  duoshao: { ...mother, text: '慢着！多少钱？' },
  won: { text: '不要钱，一分都不要！', pose: 'bengkui' },
  kaixi: { ...mother, text: '这还差不多！开席！', pose: 'xiao' },
  lost: { text: '阿姨，一分钱一分货…', pose: 'liuhan' },
  bujia: { ...mother, text: '花钱看菜市场？不嫁了！', pose: 'shengqi' },
});
