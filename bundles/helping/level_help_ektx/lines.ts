/** Said with one eye on the crocodile. */
import { spoken } from '#art/sound/lines';

const glad = { pose: 'gaoxing' } as const;
const refusing = { pose: 'jujue' } as const;
const startled = { pose: 'jingxia' } as const;
const crocodile = { speaker: 'boss', who: 'eyu' } as const;

export const lines = spoken('girl', {
  help0: '快救救我...',
  help1: '救我上岸',

  // What helps.
  chan: '水草缠住了我的腿！',
  xuxiu: { text: '木筏结实多了！', ...glad },
  shale: { text: '马蜂全躲进窝里啦！', ...glad },
  zoule: { text: '它吃饱游走了，吓死我了！', ...glad },
  shangan: { text: '上岸啦！谢谢你！', pose: 'shangan' },
  bugan: { text: '还不够安全，我不敢动', ...refusing },

  // What had better be left alone.
  biepeng: { text: '别碰马蜂窝！它们会来蜇我的！', ...refusing },
  haiyou: { text: '窝里还躲着几只呢，别碰！', ...refusing },
  houzi: '猴子脾气可大了，千万别惹它',
  loushui: '木筏漏水了，再敲就散架了！',
  shuye: '这棵树干得很，一点就着',
  tengtiao: '藤条挂在那儿，看着就晃悠',
  shuzhi: '岸边的树杈，正好挂点吃的',
  dashu: '那棵大树，正对着我呢……',
  zaole: '鳄鱼还没露头呢，先剪断水草！',
  jianbudong: '这样剪不动',
  hao: { text: '好饱，起不来了', pose: 'chibang02' },

  tietou: { text: '嘿嘿，爷头铁。', ...crocodile },
  kaiwei: { text: '开胃菜不错，正餐就在旁边！', ...crocodile },
  meiwei: { text: '真是美味', ...crocodile },

  // The ends.
  sanjia: { text: '木筏散架啦！', ...startled },
  zheren: { text: '哎哟！马蜂蜇人啦！', ...startled },
  guoran: { text: '窝里果然还躲着几只！', ...startled },
  zhaohuo: { text: '树烧起来啦！', ...startled },
  zaxialai: { text: '大树砸下来啦！', ...startled },
  bushihou: { text: '都说了，我不是猴子！', who: 'swinger', pose: 'tengman' },

  // Props in the wrong place.
  qiqiu: '气球？风一吹我就飞走了！',
  futou: '斧头别乱挥，我害怕！',
  jitui: '鸡腿挂远一点，把鳄鱼引开！',
  huo: '别玩火，这里全是树！',
  chuizi: '敲敲打打的，会惹祸的！',
  jiandao: '快帮我剪断腿上的水草！',
  muban: '木板拿来修木筏吧！',
  penwu: '喷雾是对付马蜂的！',
  tengman: '别把藤条给我，我可不是猴子！',
});
