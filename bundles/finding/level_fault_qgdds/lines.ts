import { spoken } from '#art/sound/lines';
import { type Clues, remarkedBy } from '#kit';

/** What is seen through the peephole. */
export const sights = ['没有人？那是谁在敲门？', '一只猫？', '谁家的宝宝？！'];

export const lines = spoken('youth', {
  kaitou: '月租才五十？快帮我找出十二处怪事！',
  maoyan: sights[0]!,

  // To the first knock after each look through the peephole.
  qiaomen0: '谁在敲门？看看右边的猫眼！',
  qiaomen1: '又敲了？再看看猫眼！',
  qiaomen2: '还在敲？再看一眼！',
  qiaomen3: '别躲了，开门看看是谁！',

  zuomen: '左边锁着，右边有猫眼！',
  fu: '福字翘起来了，划一下试试！',
  taian: '纸上有字？太暗了，看不清！',
  zujin: '租金没写错，房东才可疑！',
  jiwu: '吉屋？吉在哪儿啊？',
  xiangzi: '箱子是我的，还没拆呢！',
  dian: '钥匙藏在垫子下？只有灰！',
  xiegui: '娃娃盯着鞋柜，我可不敢开！',
  zuke: '别点我，我只是来租房的！',
  /** To a tap on a painting while the door is closed. */
  hua: '牛和马在放假，开了门再看！',
  yanwang: { text: '我是你的房东，来收房租啦！', speaker: 'boss' },
});

/** By the number of looks. */
export const knocks = [lines.qiaomen0, lines.qiaomen1, lines.qiaomen2, lines.qiaomen3];

/** What is odd about the house, and who has to say what about it. */
export const oddThings: Clues = remarkedBy('youth', {
  // He is found in the peephole, which stays open for a second.
  1: { name: '诡异宝宝', remark: '宝宝半夜串门？开门看看！', remarkAfter: 1.2, byHand: true },
  2: { name: '阎王', remark: '房东是阎王？难怪才五十！', revealedBy: 'openDoor' },
  3: { name: '奠', remark: '难怪福字贴得那么牢！', revealedBy: 'openDoor', behind: 'fuNode', early: lines.taian },
  4: { name: '诡异娃娃', remark: '小朋友，陪我玩嘛！', speaker: 'girl' },
  5: { name: '花圈', remark: '我是搬家，不用送花圈！' },
  6: { name: '奇怪盒子', remark: '嘘，我刚睡着！', speaker: 'ghost', revealedBy: 'openDoor' },
  7: { name: '屋内打伞', remark: '万一屋顶漏雨呢？', speaker: 'child' },
  8: { name: '牛头', remark: '画里是休假，我天天上夜班！', speaker: 'man', revealedBy: 'openDoor', early: lines.hua },
  9: { name: '马面', remark: '他是牛，我是马，都在加班！', speaker: 'boy', revealedBy: 'openDoor', early: lines.hua },
  10: { name: '屋内井', remark: '客厅有井？水费省了！' },
  11: { name: '炸毛猫', remark: '猫咪别炸毛，只是敲门！' },
  12: { name: '孟婆', remark: '来碗汤，烦恼全忘光！', speaker: 'oldWoman', revealedBy: 'openDoor' },
});
