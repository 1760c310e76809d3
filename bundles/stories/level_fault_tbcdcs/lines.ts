import { spoken } from '#art/sound/lines';
import type { Clues } from '#kit';

/** `girl` has a stomach ache and a mask on her face; `aunt` looks after the dormitory. */
export const lines = spoken('girl', {
  duzitong: { text: '肚子好痛，去上个厕所', pose: 'duzitong' },
  xianzhao: '等等，先看看这里是怎么回事',
  guoqu: '得想办法过去才行',
  yongchu: '这东西，该用在哪儿呢？',
  buyiyang: '怎么感觉一切都不一样了',
  qiaobukai: '用手可掰不开，地上有根撬棍',
  renbuzhu: { text: '不管了，忍不住了', pose: 'duzitong' },
  5: { text: '门上还有封条？是发生什么了吗', pose: 'haipa' },
  7: { text: '谁……谁在里面', pose: 'haipa' },
  9: { text: '啊……宿管阿姨，我上个厕所就回', pose: 'haipa' },
  // With the light on.
  gui: { text: '鬼啊！', speaker: 'aunt', pose: 'xia' },
  shiwo: { text: '阿姨，是我呀！', who: 'masked', pose: 'jieshi' },
  mianmo: { text: '小雅？快把面膜摘了！', speaker: 'aunt', pose: 'zhi' },
  nali: { text: '新厕所在哪儿？快！', who: 'bare', pose: 'jijiji' },
  // To taps on other things.
  paizi: '厕所……是往这边走吧？',
  mingtian: '明天才拆？那厕所今晚还能用！',
  suomen: '门都锁着，一个人也没有',
  lazhu: '停电了，还好有根蜡烛',
  tong: '水桶里还有半桶水',
  longtou: '水龙头拧不动了',
});

export const inCorridor: Clues = {
  1: { name: '老旧墙', remark: '为什么外面变得这么破旧了' },
  2: { name: '乌鸦', remark: '室内怎么还有乌鸦' },
  3: { name: '奇怪的坑', remark: '地上为什么还有个大洞' },
};

export const atDoor: Clues = {
  4: { name: '男厕所', remark: '厕所怎么变成男厕所了' },
  5: { name: '封条', byHand: true },
  6: { name: '锁', remark: '好好的干嘛上锁啊' },
  7: { name: '奇怪的人', byHand: true },
};

export const inToilet: Clues = {
  8: { name: '哭声', remark: '怎么……还有哭声' },
  9: { name: '禁止回头', byHand: true },
  10: { name: '绳子', remark: '怎么还有绳子在这' },
  11: { name: '凳子', remark: '凳子像是被踢倒了' },
  12: { name: '报纸', remark: '这女孩，好眼熟', closeUp: 'baozhiUI' },
  13: { name: '奇怪的自己', remark: '这镜子里的人……还是我吗', closeUp: 'jingziUI' },
  14: { name: '涂鸦', remark: '这是谁留下的呢' },
  15: { name: '头发', remark: '是有人在里面吗' },
};
