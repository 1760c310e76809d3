import { spoken } from '#art/sound/lines';
import { type Clues, remarkedBy } from '#kit';

/** `man` is the detective; `woman` is blind, and has a story to tell. */
export const lines = spoken('woman', {
  canlie: { text: '现场怎么会如此惨烈', speaker: 'man' },
  zuo: { text: '为什么这么做', speaker: 'man' },
  shuohua: { text: '说话啊！', speaker: 'man' },
  wozhidao: '我知道你想知道什么',
  wozhidao1: '可我不是你要找的人',
  wozhidao2: '我给你讲个故事吧',
  liyou: { text: '这不是理由', speaker: 'man' },
  natian: '可是从那天之后',
  natian1: '就算人们对我投来真实的善意',
  natian2: '我的第一反应也是，惶恐',
  haizi: '唉，说到底他们还是孩子',
  haizi1: '如果他们能够顺利长大成人',
  haizi2: '应该会为自己的行为感到愧疚吧',
  haohaoxiao: { text: '你看他，真的好好笑哦', speaker: 'girl', pose: 'xiao' },
  heip: { text: '灯……灯怎么灭了？', speaker: 'girl', pose: 'haipa' },
  heip1: { text: '谁？谁在那儿？', speaker: 'girl', pose: 'haipa' },
  heip2: { text: '别过来！我躲起来了，你看不见我！', speaker: 'girl', pose: 'haipa' },
  chengren: { text: '你承认一切都是你做的了？', speaker: 'man' },
  gushi: '说到底就只是个故事而已',
  gushi1: '毕竟我眼睛都这样了',
  gushi2: '又能做什么呢？',
  // To taps on other things.
  chuang: { text: '外面全是警车', speaker: 'man' },
  sange: '你们一共三个人，对吧？',
  shafa: { text: '书还翻开着。谁在看？', speaker: 'man' },
  yugang: { text: '泡泡还没散，有人在这儿躲过', speaker: 'man' },
  zhibo: { text: '笑一个，我们在直播呢！', speaker: 'girl', pose: 'shuohua' },
  taihei: { text: '太黑了，我什么都看不见！', speaker: 'girl', pose: 'haipa' },
  yingzi: { text: '地上的影子……是谁的？', speaker: 'girl', pose: 'haipa' },
  jinlai: { text: '嘘……影子进来了……', speaker: 'girl', pose: 'duo' },
});

export const inFlat: Clues = remarkedBy('man', {
  1: { name: '狗', remark: '简直不是人，连狗都不放过' },
  2: { name: '棍子', remark: '这拐杖是干嘛用的' },
  3: { name: '女人', remark: '好惨的女孩' },
  4: { name: '男人', remark: '看方向是想跑' },
  5: { name: '冰箱', remark: '家里怎么这么多肉？', opens: 'open' },
  6: { name: '盲人证', remark: '她是盲人吗', closeUp: 'mangrenzheng' },
  7: { name: '女人', remark: '好诡异的姿势' },
});

export const onVisit: Clues = {
  9: { name: '男生', remark: '姐姐，我们是来送温暖的', speaker: 'boy', clip: 'wennuan', pose: 'shuohua' },
  10: { name: '袋子', remark: '这是我们送你的礼物', speaker: 'girl', clip: 'liwu', pose: 'shuohua' },
  11: { name: '导盲犬', remark: '别叫了，吵死了', speaker: 'girl', clip: 'jiao', pose: 'shengqi' },
  12: { name: '开着的灯', remark: '你说你一个瞎子为什么要开灯', speaker: 'boy', clip: 'weishenme', pose: 'shuohua' },
};

export const inMockery: Clues = {
  13: { name: '揪头发', remark: '我帮你梳头', speaker: 'girl', clip: 'shutou', pose: 'xiao' },
  14: { name: '发笑', remark: '哈哈哈哈，你就是个瞎子', speaker: 'boy', clip: 'xiazi', pose: 'xiao' },
  15: { name: '饮料', remark: '哎呀，不小心的', speaker: 'girl', clip: 'buxiaoxin', pose: 'xiao' },
  16: { name: '拐杖', remark: '得学会不依赖工具', speaker: 'boy', clip: 'gongju', pose: 'xiao' },
  17: { name: '狗子', remark: '终于安静了', speaker: 'girl', clip: 'anjing', pose: 'xiao' },
};

export const afterDark: Clues = {
  18: { name: '女人', remark: '她怎么倒了', speaker: 'girl', pose: 'haipa' },
  19: { name: '盲人', remark: '她人呢', speaker: 'girl', pose: 'haipa' },
  20: { name: '男人', remark: '啊', speaker: 'boy', clip: 'a', pose: 'haipa' },
};
export const oneMore: Clues = { 21: { name: '男人', remark: '怎么又躺下一个', speaker: 'girl', pose: 'haipa' } };
export const inHiding: Clues = { 22: { name: '女人' } };
