/** Three people talk: girl is the heroine, woman her best friend, youth her boyfriend. */
import { spoken } from '#art/sound/lines';
import type { Clues } from '#kit';

export const lines = spoken('girl', {
  me1: { text: '考完啦，可以出去玩啦', pose: 'kaixin' },
  gf1: { text: '今天天气真好，赶紧出海吧！', speaker: 'woman' },
  boy1: { text: '宝贝，你有点晕船，要不你还是在酒店等我们回来吧', speaker: 'youth' },
  tianqi: { text: '下午有雷雨？可现在太阳这么大……', pose: 'danxin' },
  haiou: { text: '海鸥号，名字真好听', pose: 'kaixin' },

  me2: { text: '我带了解晕药，快出发吧！', pose: 'kaixin' },

  me4: { text: '出海前帮你们拍个照留念吧', pose: 'kaixin' },
  me5: '他们走了，我先回酒店吧',

  wuguai: { text: '这屋里，怎么怪怪的？', pose: 'danxin' },
  wudian: { text: '都五点了，他们怎么还没回来？', pose: 'danxin' },
  bohao: { text: '打不通……再等等吧', pose: 'danxin' },
  haijing: { text: '海上这么安静，他们一定玩得很开心', pose: 'kaixin' },

  gf2: { text: '救我……', speaker: 'phone', pose: 'xiang' },
  me9: { text: '糟糕他们遇到了危险，赶紧打电话呼叫救援', pose: 'haipa' },
  me10: { text: '希望他们没有事', pose: 'danxin' },

  gf8: { text: '风浪太大，你男朋友掉下海了\n我们没找到他', speaker: 'woman' },
  taguai: { text: '她身上，怎么也怪怪的？', pose: 'jingxia' },
  sandian: { text: '船上的钟，怎么停在三点？', pose: 'jingxia' },
  men: { text: '门后面黑漆漆的，一点声音也没有', pose: 'haipa' },
  paopao: { text: '水里怎么在冒泡？', pose: 'jingxia' },
  boy2: { text: '不要相信他们！我还活着', speaker: 'youth', pose: 'hujiu' },
  yeguai: { text: '他……好像更怪！', pose: 'haipa' },
  /** With a fish in his mouth. */
  yu: { text: '唔……唔唔！', speaker: 'youth', pose: 'xinxu' },
  boy7: { text: '相信我，快我们一起离开这里', speaker: 'youth' },
  gf9: { text: '相信我，他不是真的！', speaker: 'woman', pose: 'shengqi' },

  gf10: { text: '我们从小一起长大\n你居然不相信我', speaker: 'woman', pose: 'shengqi' },
  boy10: { text: '那你就陪我一起吧', speaker: 'youth', pose: 'zhaoshou' },
  boy8: { text: '我们相爱这么多年，你居然对我不信任', speaker: 'youth', pose: 'shengqi' },
  gf11: { text: '来了就别走了，嘿嘿', speaker: 'woman', pose: 'zhaoshou' },
  v1: { text: '这里一个人都没有，你在看什么？', speaker: 'man' },
});

export const inRoom: Clues = {
  1: { name: '诡异照片', remark: '相机坏了吗？', pose: 'jingxia', closeUp: 'bg1_camera_ui' },
  2: { name: '长命锁', remark: '怎么好好的突然就碎了？', pose: 'danxin' },
  3: { name: '平安福', remark: '送给他的平安福，怎么老丢三落四的', pose: 'danxin' },
  4: { name: '漏水', remark: '这雨下的也太大了' },
  5: { name: '新闻', remark: '台风突然转向！海鸥号下午三点失联', speaker: 'host' },
};

export const onFriend: Clues = {
  6: { name: '浮肿', remark: '泡水泡起的', speaker: 'woman', pose: 'xinxu' },
  7: { name: '受伤', remark: '我们遇到鲨鱼袭击了！', speaker: 'woman', pose: 'shuohua' },
  8: { name: '干净的衣服', remark: '我躲起来了所以没沾到水', speaker: 'woman', pose: 'xinxu' },
  9: { name: '抓痕', remark: '发生事故时刮伤的', speaker: 'woman', pose: 'xinxu' },
  10: { name: '衣服', remark: '我只找到了这件衣服', speaker: 'woman', pose: 'shuohua' },
  11: { name: '伤痕', remark: '风浪太大，撞到护栏上了', speaker: 'woman', pose: 'xinxu' },
};

export const onBoyfriend: Clues = {
  12: { name: '变色海水', remark: '落到海里受伤了', speaker: 'youth', pose: 'xinxu' },
  13: { name: '右手', remark: '紧急包扎了一下', speaker: 'youth', pose: 'xinxu' },
  14: { name: '奇怪的鱼', remark: '不小心吃进去的', speaker: 'youth', pose: 'xinxu', early: lines.yu, byHand: true },
  15: { name: '鲨鱼鳍', remark: '快救救我！这很危险！', speaker: 'youth', pose: 'hujiu' },
};

/** What the papers write. */
export const news = {
  sunk: ['台风提前登陆，海鸥号失联', '船上三人，至今没有消息', '码头的天气牌，早就写着呢'],
  withHim: ['又一名女孩在海上失踪', '救援艇上，只留下一台相机', '照片里，多了一个人'],
  withHer: ['女孩登上一艘空船，再没回来', '甲板上，只留下一台相机', '照片里，多了一个人'],
  saved: ['海鸥号找到了，船上空无一人', '船上的钟，停在下午三点', '那通求救电话，是五点打来的', '幸好，你没有跟他们走'],
};
