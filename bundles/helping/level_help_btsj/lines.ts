/** Between two yawns; and what comes through the wall. */
import { spoken } from '#art/sound/lines';

const glad = { pose: 'gaoxing' } as const;

export const lines = spoken('girl', {
  kaichang: '都半夜了，怎么就是睡不着呢……',

  zenme: '这怎么睡得着',
  yinyue: '想听点轻音乐',
  guandeng: '好困啊……就差把灯关了',

  // What disturbs her.
  wenzi: '嗡嗡嗡，嗡嗡嗡，烦死啦！',
  linju: '隔壁又在打麻将！这墙太薄了',
  jiaochou: '他那双袜子，能熏死一头牛！',
  tui: '腿露在外面，全喂蚊子了',
  yang: '脚上全是包，好痒啊！',
  zhentou: '枕头底下，好像有东西硌着我',

  // What helps.
  meiwenzi: { text: '嗡嗡声没啦！', ...glad },
  anjing: { text: '听不见麻将声了！', ...glad },
  haoting: { text: '好温柔的曲子……', ...glad },
  liangkuai: { text: '凉凉的，不痒啦！', ...glad },
  qingjing: { text: '空气一下子清新了！', ...glad },
  gushi: {
    text: '从前有座山，山上有座庙，庙里有个老和尚……',
    speaker: 'oldMan',
    who: 'laba',
  },

  // What does not.
  haoteng: { text: '哎呀好疼', pose: 'yun01' },
  weidao: '味道喝起来有点怪怪的',
  yifu: '我就这一件衣服了',
  qingyinyue: '这叫轻音乐？！整栋楼都醒了！',
  wazi: '别脱！脱了更臭！',
  nanhai: '他穿裙子？那我更睡不着了！',
  xianfang: '腿还露在外面呢，先放回去！',
  kanbujin: '脚好痒，书看不进去！',
  kanwan: '再听一遍，我也变和尚了',
  pubudao: '它太灵活了，拍不着！',
  dianzhe: '蚊香已经点着啦',
  tuchuang: '花露水抹在痒的地方呀！',
  wuxiang: '点蚊香才用火柴！',
  chuizi: '大半夜的，别乱敲！',
  yaokong: '遥控器给我，我来按！',
  haimian: '海绵贴墙上，能隔音！',
  shouji: '手机给我呀！',
  shu: '书得拿给我看呀',
  qiupai: '拍谁呢？',
});

/** The neighbours in turn; the last one speaks through a hole. */
export const neighbours = ['碰！', '胡啦！给钱！', '再打八圈！', '三缺一，快来！'];
