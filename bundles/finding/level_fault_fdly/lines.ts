import { spoken } from '#art/sound/lines';
import { type Clues, remarkedBy, type SpokenLine } from '#kit';

export const lines = spoken('aunt', {
  kaitou: { text: '家里小，随便坐！', pose: 'jingxia' },
  zhankai: { text: '往下一抖就开了。', pose: 'jingxia' },
  qiaoqiao: { text: '拿放大镜瞧瞧？', pose: 'jingxia' },
  taiyang: { text: '嫌太亮？把太阳拨走！', speaker: 'boss', pose: 'jingxia' },
  tianliang: { text: '天亮了再浇树！', speaker: 'man', pose: 'jingxia' },
  shou: { text: '收酒瓶咯——名酒的最好！', speaker: 'youth', who: 'hawker' },
  didiao: { text: '低调，低调！', speaker: 'boss', pose: 'jingxia' },
  huangguan: { text: '皇冠是买菜送的，不算！', pose: 'jingxia' },
  youqian: { text: '这棵树，比我有钱多了！', speaker: 'man', pose: 'jingxia' },
  boli: { text: '玻璃的！真钻石怕晒黑。', pose: 'jingxia' },
  dujin: { text: '镀金的！纯金的送去洗澡了。', pose: 'jingxia' },
  men: { text: '门太小，我们都走屋顶。', pose: 'jingxia' },
  chuyou: { text: '怎么又出油了？真烦！', speaker: 'boss', pose: 'jingxia' },
});

/** To a tap on wealth that is no find, by its node: what glitters most is not real. */
export const reactions: Record<string, SpokenLine> = {
  hawker: lines.shou,
  sk_boss: lines.didiao,
  sk_aunt: lines.huangguan,
  sk_man: lines.youqian,
  diamond: lines.boli,
  lion_1: lines.dujin,
  lion_2: lines.dujin,
  throne: lines.didiao,
  door: lines.men,
};

export const things: Clues = remarkedBy('aunt', {
  1: { name: '汤臣二品', remark: '一品太低调，我住二品。', speaker: 'boss' },
  2: { name: '停机坪', remark: '买个菜，开飞机快。' },
  3: { name: '名酒浇树', remark: '这树嘴刁，只喝名酒。', speaker: 'man', revealedBy: 'bg1', early: lines.tianliang },
  4: { name: '名画垫脚', remark: '真迹，软硬刚刚好。', speaker: 'boss', revealedBy: 'bg2', early: lines.taiyang },
  5: { name: '龙袍', remark: '睡衣而已，随便穿穿。', revealedBy: 'longPao1', early: lines.zhankai },
  6: { name: '名牌包', remark: '装葱刚刚好。' },
  7: { name: '腰缠万贯', remark: '瘦了，只缠得下九千贯。', speaker: 'boss' },
  8: { name: '摇钱树', remark: '酒没白喝，结果子啦！', speaker: 'man', revealedBy: 'bg2', early: lines.taiyang },
  9: { name: '红包雨', remark: '下雨啦，快收红包！', speaker: 'boss', byHand: true },
  10: {
    name: '捐款海报',
    remark: '捐一块，海报花了一百万。',
    speaker: 'boss',
    revealedBy: 'bg2',
    early: lines.taiyang,
  },
  11: { name: '家里有矿', remark: '小矿，挖着玩的。', speaker: 'boss', byHand: true, early: lines.qiaoqiao },
  12: { name: '待拆迁户', remark: '又要拆迁，烦死了！', byHand: true, early: lines.qiaoqiao },
});
