import { type Saying, spoken } from '#art/sound/lines';
import type { Clue, SpokenLine } from '#kit';

const dad = (text: string, pose = 'shuohua'): Saying => ({ text, speaker: 'man', who: 'men', pose });
const mum = (text: string, pose = 'fahuo'): Saying => ({ text, speaker: 'woman', who: 'women', pose });
const son = (text: string, pose = 'shuohua'): Saying => ({ text, speaker: 'child', who: 'xiaohai', pose });

export const lines = spoken('man', {
  daiwa: dad('你就放心吧，我带娃绝对没问题'),

  yishu: son('爸爸说要我尽情发挥艺术'),
  daizhi: son('爸爸昨天上厕所没带纸，叫旺仔去送的'),
  youhuijuan: mum('怎么还有足浴优惠券？'),
  maicai: dad('额..这是买菜送的'),
  nalai: mum('哪来这么多钱'),
  yasuiqian: dad('你小子，压岁钱也不知道放好'),
  wangzai: dad('这是旺仔搞的', 'zhi02'),
  yeshi: son('这是旺仔搞的', 'zhi02'),
  pingzi: mum('桌子下怎么这么多瓶子'),
  laji: dad('儿子，你怎么什么垃圾都往家里捡'),
  yifu: dad('这是为了防止小偷偷我们家衣服'),
  dujia: mum('老鼠都能在冰箱里面度假了？'),
  feipin: dad('这是为了留着卖废品'),
  mailaoshu: mum('老鼠也能卖废品？！'),
  diannao: mum('你还敢玩电脑'),
  xuexi: son('爸爸说他用来查学习资料'),
  e: dad('呃……', 'wenhao01'),
  a: son('啊？我？', 'wenhao02'),

  guihao: mum('给我跪好！下次让旺仔带娃！'),

  suisui: dad('碎碎平安，碎碎平安！'),
  hua: son('画后面是我的大作！'),
  gou: son('旺仔以前是白色的，得擦擦'),
  diban: dad('别看地板！下面什么也没有！'),
  shafa: son('沙发的肚子鼓鼓的，剪开看看？'),
  zhixiang: dad('我都收拾好了，别掀！'),
  jiuxiang: dad('桌子底下没什么好看的！'),
  yigui: dad('衣柜锁着呢，你也没钥匙'),
  dianyuan: son('电脑好烫，都能煎鸡蛋了'),
  zhaopian: mum('5月20号，他从来记不住！'),
  muqin: mum('我才出门三天！'),
  fuqin: dad('一切正常，真的！'),
  haizi: son('爸爸带娃，活着就行！'),
  xiongxiong: son('小熊玩累了，躺平三天了'),
  zuqiu: son('灯泡不是我踢碎的，是足球！'),
  juanzhi: son('旺仔在送快递，送的是纸！'),
  caogao: son('这些只是草稿，大作藏着呢！'),
  xingli: mum('行李还没放下，血压先上来了！'),
  huaping: dad('花瓶还在！我厉害吧？'),
});

interface Mess extends Clue {
  /** What is said of it, one after the other. */
  says: SpokenLine[];
}

export const messes: Record<number, Mess> = {
  1: { name: '胡乱涂鸦', byHand: true, early: lines.hua, says: [lines.yishu, lines.e] },
  2: { name: '给狗染色', byHand: true, early: lines.gou, says: [lines.daizhi, lines.e] },
  3: { name: '优惠券', revealedBy: 'youhueijuan', early: lines.diban, says: [lines.youhuijuan, lines.maicai] },
  4: { name: '私房钱', byHand: true, early: lines.shafa, says: [lines.nalai, lines.yasuiqian, lines.a] },
  5: { name: '化妆品', behind: 'hezi', early: lines.zhixiang, says: [lines.wangzai, lines.yeshi] },
  6: { name: '酒瓶', revealedBy: 'pulledOut', early: lines.jiuxiang, says: [lines.pingzi, lines.laji, lines.a] },
  7: { name: '衣服乱塞', behind: 'suo', early: lines.yigui, says: [lines.yifu] },
  8: { name: '老鼠度假', byHand: true, says: [lines.dujia, lines.feipin, lines.mailaoshu] },
  9: { name: '爱玩电脑', revealedBy: 'friedEgg', early: lines.dianyuan, says: [lines.diannao, lines.xuexi, lines.e] },
};
