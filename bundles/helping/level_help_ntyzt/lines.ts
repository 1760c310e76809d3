/** Through chattering teeth. */
import { spoken } from '#art/sound/lines';

const glad = { pose: 'gaoxing' } as const;
const refusing = { pose: 'jujue' } as const;

export const lines = spoken('girl', {
  kaichang: '屋顶漏雪，窗户漏风，冻死我啦！',

  // What she would like.
  keshui: '我想喝水',
  duzi: '我想吃东西',
  fengda: '风还在往屋里灌……',
  shitou: '头发上全是雪，湿答答的',
  jiao: '脚趾头冻得没知觉了',
  shuiyi: '我就穿了件睡衣……',
  penshui: '马桶还在喷水呢！',

  // The holes.
  zhihu: '纸糊的，风一吹就跑啦！',
  dingzhu: { text: '钉得真结实！', ...glad },
  saizhu: { text: '塞住啦，总算消停了！', ...glad },
  bieba: '别拔，一拔又喷！',
  qiaobudong: '这回钉死了，敲不动啦！',
  bienao: '马桶别钉死，我还要用呢！',
  penzhe: '水喷这么高，怎么坐呀！',
  meiyou: '现在还不想上厕所',

  // The toilet is boarded up: whatever is done about it now, it is too late.
  wanle: '钉死了？完了，我正想上呢！',
  cesuo: '我想上厕所',
  duzhu: '马桶被堵上了',
  gengji: '封死了还加个塞？我更急啦！',
  wanla: '敲开也晚啦，这么喷谁敢坐！',
  biebuzhu: '马桶塞住了，我可憋不住啦！',
  laibuji: { text: '来不及了……不过，暖和了一点', pose: 'diulian' },

  // Fire and food.
  chuimie: '风雪这么大，火点不着！',
  shengle: { text: '有火啦！好暖和！', ...glad },
  guanzi: '罐子里有红薯，可我打不开！',
  yingde: '生红薯硬邦邦的，烤熟才香！',
  haoxiang: '好香呀……快给我尝尝！',
  sheng: { text: '怕闹肚子我不吃', ...refusing },
  guozi: '锅里放点什么好呢？',
  luzi: '风雪停了，就能生火了',
  haochi: { text: '又香又甜，烫烫烫！', ...glad },

  // Herself.
  chou: { text: '借酒消愁愁更愁', pose: 'ku' },
  buhe: { text: '不喝了，头疼！', ...refusing },
  heguo: { text: '喝饱啦，再喝要跑厕所了', ...refusing },
  gan: { text: '头发擦干啦！', ...glad },
  wazi: { text: '这袜子……几天没洗了？', ...refusing },
  yifu: { text: '羽绒服！我的命回来了！', ...glad },
  chuanle: '已经穿上啦！',
  chuizi: { text: '别敲我，会碎的！', ...refusing },
  huochai: { text: '别烧我的头发！', ...refusing },
  wenzi: '连蚊子都围上围巾了……',

  // Props in the wrong place.
  shenghuo: '火柴不多了，留着生火！',
  luanqiao: '这儿可敲不得！',
  caozhi: '草纸省着点，上厕所要用！',
  liangshui: '拿远点，看着都冷！',
  jiu: '喝酒？那也得我来喝！',
  ganle: '已经擦干啦！',
  muban: '哪儿漏就钉哪儿！',
  saizi: '这个嘛，哪儿喷水塞哪儿！',
  maojin: '毛巾给我擦擦头发吧！',
  shui: '水是给我喝的！',
  chuan: '快给我穿上呀！',

  wancheng: { text: '真暖和！你也来烤火呀？', ...glad },
});
