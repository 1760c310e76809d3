/** What she takes, what it is worth, and what his mother thinks of it. */
import { spoken } from '#art/sound/lines';
import { type PricedThing, pricedThing, spoiler } from '#kit';

const son = { speaker: 'boy', who: 'erzi' } as const;
const mother = { speaker: 'aunt', who: 'mama' } as const;
const wife = { speaker: 'woman', who: 'nv' } as const;
const whisper = { ...wife, pose: 'haipa' } as const;

export const lines = spoken('boy', {
  haiyouyidui: { ...son, text: '随便拿，我家还有一堆' },
  xiezi: { ...son, text: '我妈说，这是她在地摊上买的' },
  fangchanzheng: { ...son, text: '我妈说，房产证只写我一个人名字' },
  guanqian: { ...son, text: '我妈说，钱应该给她管' },
  jinya: { ...mother, text: '随便拿，我还可以装', pose: 'yachi' },
  shuowo: { ...son, text: '肯定不是说我~', pose: 'jinzhang' },
  geiwomai: { ...son, text: '随便拿，我妈还会给我买' },
  huan: { ...mother, text: '早就想换了' },
  nianxiang: { ...son, text: '就不能给我妈留个念想吗', pose: 'jinzhang' },
  zaoxianghuan: { ...son, text: '我妈说，她早就想换了' },
  sifangqian: { ...mother, text: '崽崽，你居然背着我藏私房钱', pose: 'shengqi' },
  jiawu: { ...son, text: '你是要拿走做家务吗' },
  caishichang: { ...son, text: '这就是菜市场买的，不值钱' },
  buchaqian: { ...son, text: '我妈说她不差这点钱~' },
  ditan: { ...mother, text: '拿去给你当被子盖' },
  poshui: { ...son, text: '你干嘛~嗨哟', pose: 'daiji01' },
  nengnai: { ...mother, text: '我还以为你多大能耐呢', pose: 'deyi' },

  // The quarrel.
  lihun: { ...wife, text: '离婚！我的四十万，今天就搬走！' },
  shieryang: { ...mother, text: '就让你拿十二样，看你多大能耐！', pose: 'shengqi' },

  // What his wife has noticed in this flat.
  haipa: { ...whisper, text: '嘘…他妈一瞪我，我就怕' },
  kaideng: { ...whisper, text: '吊顶里有啥？先开灯看看！' },
  shuashua: { ...whisper, text: '这核桃好脏，拿钢丝球刷刷？' },
  jinguang: { ...whisper, text: '他妈一张嘴，满口金光！' },
  zhenpi: { ...whisper, text: '沙发是真皮的，剪下来带走！' },
  fangben: { ...whisper, text: '房本没写我名，拿了也白拿' },

  jieqi: { ...whisper, text: '这杯水，真想泼他一脸！' },
  xiangzi: { ...wife, text: '箱子是我的，值钱的往里装！' },

  // What gives them away.
  bieshangkan: { ...son, text: '开灯干嘛！别…别往上看！', pose: 'jinzhang' },
  meixieni: { ...mother, text: '看吧看吧，又没写你的名！', pose: 'deyi' },
  banbudong: { ...son, text: '真皮的！你搬得动吗？' },
  wujiazhibao: { ...son, text: '我妈说，我是无价之宝！' },
  meinv: { ...mother, text: '看什么看？没见过美女？', pose: 'deyi' },
  dengne: { ...mother, text: '灯都让你拆走了，还按？' },
  gangtang: { ...mother, text: '别动！我刚烫的头！', pose: 'shengqi' },
  meitianshua: { ...mother, text: '不用刷！我天天刷牙！', pose: 'shengqi' },

  // Before something is taken that spoils the sum, and after it.
  bieDahuoji: { ...whisper, text: '打火机才15块，别占地方！' },
  bieKa: { ...whisper, text: '卡里就剩10块，拿它干嘛？' },
  wanDahuoji: { ...whisper, text: '完了，打火机占了一样！重来吧…' },
  wanFangben: { ...whisper, text: '完了，房产证占了一样！重来吧…' },
  wanKa: { ...whisper, text: '完了，银行卡占了一样！重来吧…' },
  wanDiaoding: { ...whisper, text: '完了，吊顶没开灯就拆了！重来吧…' },
  wanHetao: { ...whisper, text: '完了，核桃没刷就拿了！重来吧…' },
  wanGangsiqiu: { ...whisper, text: '完了，没钢丝球刷核桃了！重来吧…' },

  // Too little.
  weiban: { ...wife, text: '唉，那么大的电视，忘了搬…' },
  weikaideng: { ...wife, text: '唉，开了灯，就能看见私房钱…' },
  weishua: { ...wife, text: '唉，核桃刷干净，可是古玩啊…' },
  pianyihuo: { ...wife, text: '唉，不该拿那些几块钱的…' },

  // Enough.
  woyezou: { ...mother, text: '闺女，我也跟你走！', pose: 'zou' },
  womane: { ...son, text: '我妈说…我妈呢？！', pose: 'ku' },
});

export const things: Record<number, PricedThing> = {
  1: spoiler('打火机', 15, lines.wanDahuoji, lines.haiyouyidui),
  2: pricedThing('鞋墙', 1000, lines.xiezi),
  3: spoiler('房产证', 20, lines.wanFangben, lines.fangchanzheng),
  4: pricedThing('钱包', 200, lines.guanqian),
  5: pricedThing('项链', 22222, lines.haiyouyidui),
  6: pricedThing('金牙', 200000, lines.jinya),
  7: pricedThing('电视', 100000, lines.shuowo),
  8: pricedThing('ps5', 7778, lines.geiwomai),
  9: pricedThing('沙发皮', 6666, lines.huan),
  10: pricedThing('合照', 7134, lines.nianxiang),
  11: pricedThing('电脑', 4000, lines.geiwomai),
  12: spoiler('吊顶', 700, lines.wanDiaoding, lines.zaoxianghuan),
  13: pricedThing('私房钱', 30000, lines.sifangqian),
  14: spoiler('钢丝球', 5, lines.wanGangsiqiu, lines.jiawu),
  15: spoiler('核桃', 60, lines.wanHetao, lines.caishichang),
  16: pricedThing('古玩', 10000, lines.buchaqian),
  17: pricedThing('地毯', 11000, lines.ditan),
  18: spoiler('银行卡', 10, lines.wanKa, lines.guanqian),
};

export const headline = '三十岁男子，喝奶还要妈妈喂';
