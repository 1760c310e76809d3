/** What she says between two fits of shivers. */
import { spoken } from '#art/sound/lines';

const refusing = { pose: 'jujue' } as const;

export const lines = spoken('woman', {
  jiuming: '水结冰了！快拖点东西来救我！',

  // The dog.
  bugan: { text: '有人在看，我不敢洗', ...refusing },
  gezhe: '窗户关着，照片给谁看呀？',
  erha: '咦？是隔壁家的二哈！',
  xxz: { text: '好想好好洗个澡啊~', pose: 'gaoxing' },

  // Ice and water.
  nuanhuo: { text: '哇，水热起来了！', pose: 'gaoxing' },
  jiaodong: '水太冰了，脚趾都冻麻了…',
  jiao: { text: '我嚼~我嚼~', pose: 'jiao' },
  buduiyong: '不是这样用的',
  dianzi: '垫子等我洗完再踩~',
  loushui: '水管漏了，得拿东西粘住！',
  youshui: { text: '花洒有水啦！', pose: 'gaoxing' },

  // The heater.
  yuba: { text: '真是大力出奇迹', pose: 'gaoxing' },
  qiaoqiao: '浴霸罢工了，欠敲！',
  ybh: '浴霸怎么坏了啊',

  // Washing.
  meishui: '花洒没水，泡沫冲不掉呀！',
  bgj: '这样洗不干净',
  bbw: '感觉还是好脏，再帮我洗洗嘛~',
  shuazi: '光抹不行，得拿刷子搓！',
  zhanpao: '刷马桶的刷子，用来搓我？先蘸点泡泡！',
  matongpao: '马桶刷嘛，当然蘸马桶里的泡泡！',
  gaizhe: '盖子还没掀开呢！',
  meipao: '这边没泡泡，旁边那个呢？',
  paopao: '泡泡都快掉光了，给我搓搓呀！',
  ganshua: { text: '别！刷子太干，先蘸点泡泡！', ...refusing },
  bingzuo: '我只想洗澡，不想上厕所！',
  feizao: '小心，踩到肥皂会摔跤！',
  ganjing: { text: '香喷喷，洗干净啦！', pose: 'gaoxing' },
  cyf: '好冷，帮我把衣服拿来',

  // When it is no use.
  chuizi: { text: '别乱敲！这儿一敲就碎！', ...refusing },
  reshui: '热水是用来化冰的，别乱倒！',
  maozhao: '小猫真可爱，谁看了都想追！',
  meichi: '口香糖？先让我嚼嚼！',
  nianhu: '黏糊糊的，粘哪儿好呢？',
  muyulu: '沐浴露？抹我身上呀！',
  huanmei: '还没洗完，衣服会弄湿的！',
  geiwo: '衣服是给我穿的！',

  // The ends.
  yugang: { text: '我的洗澡水！全跑光了！', pose: 'jingxia' },
  zamatong: { text: '你跟马桶有仇吗？', pose: 'jingxia' },
  caizhe: { text: '肥皂滑到脚底下了……站不住啦！', pose: 'jingxia' },
  ds: { text: '好冷~冻死了~', pose: 'dong' },
  xiexie: { text: '谢谢你，暖和多啦！', pose: 'gaoxing' },
});
