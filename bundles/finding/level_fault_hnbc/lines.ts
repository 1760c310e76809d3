import { spoken } from '#art/sound/lines';

/** Where the guests hide, how many there are, and what the grandmother has to say about it. */
export const findItemCfg: Record<number, { name: string; remark: string }> = {
  1: { name: '瑜伽三人', remark: '这三棵树，怎么还会出汗？' },
  2: { name: '办公桌', remark: '桌子不要紧，人没事就好！' },
  3: { name: '窗外', remark: '这里是二楼呀，快进来吧！' },
  4: { name: '地砖', remark: '三十个！难怪地板老在笑！' },
  5: { name: '衣柜', remark: '衣柜里有五个人？真能挤！' },
  6: { name: '厕所', remark: '三个人，挤着上一个厕所？' },
  7: { name: '手机', remark: '四百人！难怪手机这么沉！' },
  8: { name: '电脑', remark: '四十个人呢，网线挤不挤？' },
  9: { name: '衣服', remark: '二十一个，全躲在照片里！' },
  10: { name: '站着的女人', remark: '里面还有一个？这是套娃呀！' },
  11: { name: '充气人', remark: '你也算一个人？算，都算！' },
  12: { name: '伪装衣', remark: '小伙子，你的鞋露出来啦！' },
};

export const addRoleCfg: Record<number, number> = {
  1: 3,
  2: 2,
  3: 3,
  4: 30,
  5: 5,
  6: 3,
  7: 400,
  8: 40,
  9: 21,
  10: 1,
  11: 1,
  12: 1,
};

/** What she says to a tap by which nobody is found, by the node. Some places only a tool opens. */
export const wonders = spoken('oldWoman', {
  role2_zhuozi: { text: '桌子底下有脚！锤子在哪儿？', pose: 'jingxia' },
  role4_diban: { text: '地砖在动？拿锤子敲敲看！', pose: 'jingxia' },
  role11_Rect: { text: '这位瘪了，快给他打打气！', pose: 'jingxia' },
  role3_chuanglian: { text: '窗帘上有人影？拉开瞧瞧！', pose: 'jingxia' },
  yifuTouchRect: { text: '这堆衣服在笑？掀开瞧瞧！', pose: 'jingxia' },
  role12_touch: { text: '这面墙长手了？快扯一扯！', pose: 'jingxia' },
  hummerNode: { text: '锤子！哪儿有动静就敲哪儿。', pose: 'jingxia' },
  dqtRect: { text: '打气筒！谁瘪了就给谁打。', pose: 'jingxia' },
  cake: { text: '先别动蛋糕，人齐了再切！', pose: 'jingxia' },
  painting: { text: '画里没人，我刚数过。', pose: 'jingxia' },
  rug: { text: '地毯底下？只有我的私房钱！', pose: 'jingxia' },
  lamp: { text: '灯里没人，只有一只飞蛾。', pose: 'jingxia' },
  chimney: { text: '又不过圣诞，烟囱里没人！', pose: 'jingxia' },
  bone: { text: '别挖！那是狗子藏的礼物。', pose: 'jingxia' },
  sk_oldWoman: { text: '我过八十大寿，人都去哪儿了？', pose: 'jingxia' },
});

export const lines = spoken('oldWoman', {
  /** To the innermost woman. */
  daodi: { text: '总算到底啦！', pose: 'jingxia' },
  /** Said aloud, the number sounds like "I love you". */
  jieju: { text: '520！我也爱你们！', pose: 'huanhu', speed: 1.2 },
});
