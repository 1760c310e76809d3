import { spoken } from '#art/sound/lines';

const daughter = { speaker: 'child' } as const;
const glad = { pose: 'gaoxing' } as const;

export const lines = spoken('woman', {
  kaitou: { text: '妈妈，风呼呼地往屋里灌……', ...daughter },

  // What they would like next.
  men: '门缝和窗户都漏风，先堵上吧！',
  shui: '地上的水排不掉，炉子里也没柴……',
  shixia: '地上全是水，石头把排水口堵死了！',
  huo: '柴有了，谁来点把火？',
  pao: '炉子热了，真想烧盆水泡泡脚',
  reshui: '水热了，快端过来！',
  chuangdan: '床单湿答答的，坐着更冷了……',
  tanzi: '床单干了，要是再有条毯子就好了',
  fenshu: { text: '妈妈，成绩出来了……你还冷吗？', ...daughter },

  // Too early.
  xianfeng: '先把门窗的风堵住再说！',
  meichai: '炉子里还没有柴呢！',
  meihuo: '炉子没点着，水热不了！',
  shichuangdan: '床单还是湿的，盖上更冷！',
  shoujiang: '手都冻僵了，待会儿再看成绩',
  xiangai: '等我盖上毯子，再好好看成绩',

  dinglao: '窗户钉牢了，可别再敲！',
  fengzhu: { text: '不漏风了！门窗可都别再敲啦！', ...glad },
  paozhe: { text: '好舒服呀，脚都活过来了！', ...glad },
  gaizhe: { text: '妈妈，毯子好软！', ...daughter, ...glad },

  // Props in the wrong place.
  jiaodai: '哪儿有缝，就贴哪儿！',
  muban: '木板能挡风，也能当柴烧！',
  chuizi: '可别砸了门窗，我们会冻成冰的！',
  huochai: '火柴留着点炉子！',
  pen: '盆里还有冰呢，千万别拿来泡脚！',
  yundou: '熨斗？床单正好要熨干',
  maotan: '毯子是给我们盖的！',
  shijuan: { text: '试卷……先别给妈妈看！', ...daughter },

  // How it could come to this.
  guanfeng: '哎呀！风全灌进来了……',
  binghe: '这、这盆里……全是冰啊！',

  kan: '让我看看，考了多少分……',
  duoshao: { text: '二、十、八、分？！', pose: 'nianfen' },
  buleng: { text: '妈妈，你现在……不冷了吧？', ...daughter, pose: 'jingya' },
});
