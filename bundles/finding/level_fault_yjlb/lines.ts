/** What the boss of the station says to each thing, and what it is worth to him. */
import { spoken } from '#art/sound/lines';
import { type PricedThing, pricedThing, type SpokenLine, spoiler } from '#kit';

const xujiang = { speaker: 'boss', who: 'xujiang' } as const;
const cross = { ...xujiang, pose: 'shengqi' } as const;
const glad = { ...xujiang, pose: 'xiao' } as const;
const qiqiang = { speaker: 'man', who: 'qiqiang' } as const;

export const lines = spoken('boss', {
  kaitou: { ...cross, text: '十万油费！没钱就拿东西抵！' },
  guiju: { ...xujiang, text: '我站里的、没人要的，可不算！' },

  laodabuxiao: { ...xujiang, text: '老大不小存款才250' },
  mabu: { ...xujiang, text: '刚好拿回家当抹布' },
  beitai: { ...glad, text: '原来你还有备胎' },
  fengyoujing: { ...cross, text: '你拿风油精忽悠谁呢' },
  diaomao: { ...glad, text: '还是上等貂毛' },
  maifeipin: { ...xujiang, text: '刚好拿去卖废品' },
  jiayouzhan: { ...cross, text: '卖钱就卖钱，谁让你薅加油站了' },
  xihuan: { ...glad, text: '我儿子喜欢，少你8000' },
  zhongjiang: { ...glad, text: '恭喜你中奖，再来一箱' },
  xiaofei: { ...qiqiang, text: '你这还带强制消费的？' },
  zhuangcuole: { ...xujiang, text: '不要怕这是师傅装错了', pose: 'ganga' },
  dianping: { speaker: 'youth', who: 'waimai', text: '哎？怎么还把我电瓶薅了' },
  diaoqi: { ...cross, text: '这都掉漆了' },
  laji: { ...cross, text: '你当我收垃圾的呢' },

  // Before something is taken that spoils the sum, and after it.
  bieJiayouji: { ...qiqiang, text: '加油机是他自己的，抵了也白抵！' },
  bieLaji: { ...qiqiang, text: '垃圾才20块，白占一个数！' },
  bieYoujing: { ...qiqiang, text: '风油精才80块，不划算吧？' },
  bieGua: { ...qiqiang, text: '刮中必买？中了还得再掏十万！' },
  wanJiayouji: { ...qiqiang, text: '完了，加油机抵0元，不够了！重来吧' },
  wanLaji: { ...qiqiang, text: '完了，垃圾占了一个数！重来吧' },
  wanYoujing: { ...qiqiang, text: '完了，风油精占了一个数！重来吧' },
  wanGuale: { ...qiqiang, text: '完了，刮刮乐又欠十万！重来吧' },

  // To a tap that does not take the thing, or not yet.
  tuochulai: { ...qiqiang, text: '嫂子还藏着备胎？拖他出来！' },
  chejia: { ...qiqiang, text: '给我留个架子，当代步车…' },
  banshou: { ...qiqiang, text: '没扳手，车拆不开啊' },
  youbanshou: { ...qiqiang, text: '拿扳手来！拧一拧就散架' },
  hule: { ...qiqiang, text: '这个字，怎么糊了？' },
  renle: { ...qiqiang, text: '招牌自己都认了，是假油！' },
  sanjia: { ...qiqiang, text: '车已经拆完啦，放下吧！' },
  guaguole: { ...qiqiang, text: '刮过了！再刮，我得留下洗车！' },
  saozi: { ...qiqiang, text: '嫂子可不能抵！我哥会揍我的！' },
  chouhua: { ...cross, text: '我不抵！东西呢？' },

  // The end.
  wodeche: { ...qiqiang, text: '油满了…那我车呢？' },
  guale: { ...cross, text: '谁让你刮奖？又欠十万！' },
  jiayouji: { ...cross, text: '加油机本来就是我的！' },
  feiwu: { ...cross, text: '垃圾也占一个数，亏了吧？' },
  youjing: { ...cross, text: '风油精白占一个数，亏了吧？' },
});

export const things: Record<number, PricedThing> = {
  1: pricedThing('银行卡', 250, lines.laodabuxiao),
  2: pricedThing('西装', 600, lines.mabu),
  3: pricedThing('备胎', 5000, lines.beitai),
  4: spoiler('风油精', 80, lines.wanYoujing, lines.fengyoujing),
  5: pricedThing('貂毛', 30000, lines.diaomao),
  6: pricedThing('车壳', 1000, lines.maifeipin),
  7: pricedThing('车轮', 300, lines.maifeipin),
  8: pricedThing('车门', 1000, lines.maifeipin),
  9: pricedThing('车座', 8000, lines.maifeipin),
  10: spoiler('加油机', 0, lines.wanJiayouji, lines.jiayouzhan),
  11: pricedThing('ab钙奶', 8000, lines.xihuan),
  12: spoiler('刮刮乐', -100000, lines.wanGuale, lines.zhongjiang, lines.xiaofei),
  13: pricedThing('假油', 40000, lines.zhuangcuole),
  14: pricedThing('电瓶车', 5000, lines.dianping),
  15: pricedThing('手表', 850, lines.diaoqi),
  16: spoiler('垃圾', 20, lines.wanLaji, lines.laji),
};

/** What should have stayed where it was, the dearest first, and what is said of it in the end. */
export const mistakes: [id: number, line: SpokenLine][] = [
  [12, lines.guale],
  [10, lines.jiayouji],
  [16, lines.feiwu],
  [4, lines.youjing],
];
