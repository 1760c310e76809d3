import { spoken } from '#art/sound/lines';
import type { Clues } from '#kit';

/** `woman` is the friend who came to comfort her, `girl` the wife, `youth` her husband. */
export const lines = spoken('woman', {
  ku: '哎你怎么哭了',
  zhuguang: { text: '老婆别哭啦，烛光晚餐做好了，快来！', speaker: 'youth', pose: 'yao', seconds: 3.8 },
  yingzi: '咦？他影子手里的小瓶子，是什么？',
  shuo: '我们好好聊聊，你先听我说四件事',
  // She has listened, and goes on the journey.
  luan: { text: '你一会儿劝我走，一会儿劝我留……算了，我跟他去看海', speaker: 'girl', pose: 'xinsui' },
  buquan: { text: '连你也不知道怎么劝我……那我就跟他去看海吧', speaker: 'girl', pose: 'xinsui' },
  baodao: {
    text: '据报道，一对夫妇去东南亚旅游，女生离奇失踪，由丈夫继承其所有财产',
    speaker: 'narrator',
  },
  // She leaves him.
  cuowu: '有些错误有过一次就会有无数次，越早结束越好',
  lihun: { text: '阿飞我们离婚吧', speaker: 'girl', pose: 'jianding' },
  tuipiao: { text: '那……机票还能退吗？', speaker: 'youth', pose: 'qiu' },
  // She stays for dinner.
  gai: '你要相信他会改的',
  chifan: '趁着吃饭，好好说清楚吧',
  liuxing: { text: '老公，快看窗外，有流星！', speaker: 'girl', pose: 'zhi' },
  ganbei: { text: '哪有流星……来，为我们的海底星空，干杯！', speaker: 'youth', pose: 'jubei' },
  kun: { text: '这酒……怎么……这么困……', speaker: 'youth', pose: 'kun' },
  xiao: { text: '呵呵……亲爱的，桌子是会转的呀', speaker: 'girl', pose: 'xiao' },
  // To taps on other things.
  hua: { text: '每吵一次架，他就送我一束花', speaker: 'girl', pose: 'shuohua' },
  maozi: { text: '他连草帽都给我买好了', speaker: 'girl', pose: 'wennuan' },
  zhaopian: { text: '结婚照还是刷我的卡拍的', speaker: 'girl', pose: 'shuohua' },
  yaotou: '她只是摇头……看看屋里，总有原因的',
  deng: '屋里就剩这一盏灯还亮着',
  men: '他在厨房里忙什么呢？',
  chuang: '这么晚了，楼下还停着一辆讨债的车',
});

export const clues: Clues = {
  1: { name: '孕检报告', remark: '我已经有他的孩子了', clip: 'haizi', pose: 'wennuan', closeUp: 'ui_show1' },
  2: { name: '欠款信息', remark: '他想让我帮他还，但是我没答应', clip: 'huan', pose: 'shuohua', closeUp: 'ui_show2' },
  3: { name: '威胁信', remark: '他们说再不还钱，就不让他好过', clip: 'haoguo', pose: 'haipa' },
  4: { name: '星空画', remark: '我从来没有遇到这么懂我的人', clip: 'dongwo', pose: 'wennuan' },
  5: { name: '机票', remark: '他说想和我东南亚看海底星空', clip: 'haidi', pose: 'wennuan', opens: 'open' },
  6: { name: '聊天记录', remark: '他说了，他一定会改', clip: 'tashuole', pose: 'shuohua', closeUp: 'ui_show6' },
  7: { name: '结婚证', remark: '马上就是我和他的结婚一周年', clip: 'yizhounian', pose: 'wennuan', opens: 'open' },
  8: { name: '伤疤', remark: '爱能止痛', clip: 'tong', pose: 'duokai' },
  9: { name: '蓄谋已久', remark: '原来他在那时候就喜欢我了', clip: 'xihuan', pose: 'wennuan', closeUp: 'ui_show9' },
  10: { name: '浏览记录', closeUp: 'ui_show10' },
  11: { name: '小说', closeUp: 'ui_show11' },
  12: { name: '烛光晚餐', byHand: true, early: lines.men },
};

/** Clues that speak against him, and those that she hopes on. */
export const result1 = [2, 3, 8, 9, 10, 11];
export const result2 = [1, 4, 5, 6, 7, 12];
