import { spoken } from '#art/sound/lines';

export const { kaitou, jieju, ...about } = spoken('youth', {
  kaitou: '老婆，我回来啦！咦，新房怎么怪怪的？',
  jieju: { text: '好啊，是你们！快让我老婆进屋！', who: 'hero', pose: 'xiaoma' },
  xinniang: { text: '老婆，你肩膀怎么变宽了？', who: 'hero' },
  tuoxie: { text: '拖鞋在这儿，那新娘穿的啥？', who: 'hero' },
  lazhu: { text: '洞房花烛夜，点蜡烛没毛病！', who: 'hero' },
});

/** What the groom has to say about each find. */
export const toastMsg = spoken('youth', {
  1: '新娘怎么消失了！',
  2: '这不是彼岸花么？',
  3: '怎么镜子对着床头啊！',
  4: '这是哪里来的手印...',
  5: '颜色怎么不对了...',
  6: '这是照片里的那个人吗...！',
  7: '勒痕...？谁干的？',
  8: '这是用来干嘛的...',
  9: '床下，是有人么...',
  10: '屋内难道还有别人？',
  11: '这是什么设备...',
  12: '是谁...在那！',
  13: '她怎么变了样...',
});
