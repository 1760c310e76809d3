/** What the dealer pays, and what is said about it by those who know the things better. */
import { spoken } from '#art/sound/lines';
import { type PricedThing, pricedThing } from '#kit';

const xmq = { speaker: 'boss', who: 'xmq_qp' } as const;
const gruff = { ...xmq, pose: 'shengqi' } as const;
const taken = { ...xmq, pose: 'chixiao' } as const;
const jl = { speaker: 'woman', who: 'jl_qp' } as const;
const dl = { speaker: 'man', who: 'dl_qp' } as const;

export const lines = spoken('boss', {
  kaitou: { ...jl, text: '大郎的药费，还欠五千！' },
  shouhuo: { ...xmq, text: '我收旧货！有啥拿啥！' },

  yupao: { ...gruff, text: '男款浴袍？起球了，15！' },
  danzi: { ...xmq, text: '担子20，烧饼算送的！' },
  jiangpai: { ...gruff, text: '烧饼大赛第三？铁皮的！' },
  yao: { ...dl, text: '快拿走！这药比病还苦！' },
  chuang: { ...xmq, text: '床归我，人抬走！' },
  diaoshan: { ...gruff, text: '三片叶子，少一片！' },
  danche: { ...taken, text: '烧饼西施坐过的车！供起来！' },
  siwa: { ...taken, text: '西施的丝袜！…咋有股蒜味？' },
  dasuan: { ...dl, text: '那是我装大蒜的…' },
  xijiao: { ...dl, text: '老板，那是我的洗脚水…' },
  zhaopian: { ...taken, text: '镇店之宝！五千，不还价！' },
  jiankong: { ...gruff, text: '没插电？吓唬谁呢！' },
  minghua: { ...xmq, text: '画的啥？看饿了，10块！' },
  diqi: { ...dl, text: '四面漏风，卖了还凉快！' },

  // On the way.
  sibi: { ...dl, text: '家徒四壁了…把四壁也卖了吧！' },
  goule: { ...jl, text: '药费够啦！再卖点，给他补补！', pose: 'gaoxing' },

  // To a tap that takes nothing, or not yet.
  poche: { ...gruff, text: '破车不要！除非西施坐过！' },
  xiangpian: { ...xmq, text: '不收相机，我收她的相片！' },
  zuozuo: { ...jl, text: '我坐过的东西，他都当宝贝！' },
  xiache: { ...jl, text: '等我下了车，站好再拍！' },
  toulan: { ...dl, text: '嘘…病着，就不用早起揉面！', pose: 'touxiao' },
  chongzhu: { ...gruff, text: '这个虫蛀了，不要！' },
  chuanghu: { ...gruff, text: '窗户？我不收西北风！' },
  kuaina: { ...xmq, text: '别看我，看看屋里有啥！' },

  // Whoever hands him his load.
  tiaobudong: { ...dl, text: '咳咳…我病着，挑不动…' },
  wolai: { ...jl, text: '躺着吧，今天我去卖！' },

  // The end.
  woguanle: { ...taken, text: '剩下的我垫！' },
  shoushu: { ...jl, text: '走，开刀去！', pose: 'gaoxing' },
  haole: { ...dl, text: '开刀？！我好了！全好了！', pose: 'haole' },
});

export const things: Record<number, PricedThing> = {
  1: pricedThing('浴袍', 15, lines.yupao),
  2: pricedThing('烧饼担子', 20, lines.danzi),
  3: pricedThing('奖牌', 5, lines.jiangpai),
  4: pricedThing('苦药', 20, lines.yao),
  5: pricedThing('床', 15, lines.chuang),
  6: pricedThing('吊扇', 10, lines.diaoshan),
  7: pricedThing('自行车', 2900, lines.danche),
  8: pricedThing('丝袜', 950, lines.siwa, lines.dasuan),
  9: pricedThing('洗澡水', 1000, lines.xijiao),
  10: pricedThing('相片', 5000, lines.zhaopian),
  11: pricedThing('监控', 5, lines.jiankong),
  12: pricedThing('名画', 10, lines.minghua),
  13: pricedThing('地契', 65, lines.diqi),
};
