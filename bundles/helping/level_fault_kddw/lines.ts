/** One cannot talk yet, the other one should not. */
import { spoken } from '#art/sound/lines';

const baby = { speaker: 'child', who: 'baby' } as const;
const teacher = { speaker: 'woman', who: 'teacher' } as const;

export const lines = spoken('man', {
  // Milk.
  e: { text: '呜哇！饿饿！', ...baby },
  xiang: '这奶闻着真香……我也好渴啊',
  changchang: { text: '爸爸先替你尝尝……咦，没了？', pose: 'naiping' },
  tihe: { text: '小宝宝不能喝甜的，爸爸替你喝！', pose: 'wangzai01' },
  sikai: { text: '看我用牙撕开……哎呀！', pose: 'niunai01' },
  geiwo: { text: '给我的？那我就不抢奶瓶啦！', pose: 'deyi' },
  buhe: '我才不喝奶呢……真的',
  xiannai: '宝宝饿了，奶瓶最方便！',
  manle: '奶瓶早就装满啦！',

  // Medicine.
  tang: { text: '热热……难受……', ...baby },
  ku: { text: '苦苦！不要！', pose: 'wuzui', ...baby },
  hunzhe: '药太苦了，得混在什么里面才行',
  jiayao: '药混在奶里啦，快给宝宝喝！',
  heguang: '奶喝光了……那药混在哪儿呢？',
  bao: { text: '饱饱！药药不要！', pose: 'wuzui', ...baby },
  gengku: { text: '呕……更苦了！', pose: 'outu', ...baby },
  tuishao: { text: '甜甜！还要！', pose: 'heyao', ...baby },

  // Kindergarten.
  buqu: { text: '不去不去！就不去！', pose: 'daiji02', ...baby },
  baoguan: { text: '这个爸爸帮你保管，等你长大了再给你', pose: 'animation' },
  ji: { text: '我鸡了个鸡还没通关呢', pose: 'shouji' },
  qiu: { text: '看，气球……别拽那么紧！' },
  qingren: '要是有个老师，会哄孩子就好了……',
  shizi: '石狮子的“狮”，跟老师的“师”一个音！',
  diaozi: '“幼”字松了，一碰就掉',
  yinxiang: '音响有了，谁来领舞呢？',
  laoshi: { text: '小朋友，幼师来啦！有音乐吗？', ...teacher },
  meiyinyue: { text: '没有音乐，可跳不起来呀！', ...teacher },
  ban: '音响有了，给老师搬过去吧！',
  tiaowu: { text: '来，跟老师一起扭一扭！', pose: 'mo', ...teacher },
  shangxue: { text: '上学学！明天还来！', pose: 'mo', ...baby },
});
