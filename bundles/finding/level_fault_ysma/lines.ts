import { spoken } from '#art/sound/lines';

export const lines = spoken('man', {
  kaitou: '修水管的来啦！咦，怎么凉飕飕的？',
  lianzi: '帘子后面好像有人？用相机照照！',
  loushui: { text: '漏水不算疑点，我就是来修它的！', who: 'hero' },
  jingzi: { text: '镜子里这个帅哥？是我呀！', who: 'hero' },
  muyulu: { text: '沐浴露没嫌疑，它最干净！', who: 'hero' },
  dengpao: { text: '灯泡没坏，坏了也不归我修！', who: 'hero' },
  xingle: { text: '吓我一跳，他刚才还躺着呢！', who: 'hero', pose: 'jingxia' },
  rede: '推车上那位，怎么是热的？',
  zhaohuola: '着火啦！',
  gongqian: { text: '拍电影？那修水管的钱谁给？', pose: 'shuohua' },
});

/** Said without a bubble: the words stand in the picture. */
export const shouts = spoken('host', {
  naer: { text: '哪儿着火了？！', speaker: 'youth', pitch: 1.2 },
  shaqing: '咔！杀青啦！',
});

/** What the plumber says about each find. */
export const toastMsg = spoken('man', {
  1: '浴室怎么会有监控',
  2: '怎么还有只眼睛',
  3: '报纸上的浴室不就是这吗',
  4: '他到底是男是女',
  5: '浴室里怎么会烧纸',
  6: '她的腿怎么消失了',
  7: '里面这是个...人？',
  8: '这不是太平间推车吗',
  9: '怎么还藏了把匕首',
  10: '他是被胶带捆住了吗',
  11: '手上怎么还有个胶带',
  12: '出门随身携带纸币？',
});
