import { spoken } from '#art/sound/lines';
import type { Clue, Clues } from '#kit';

/** He has an excuse for each. */
const excused = (name: string, remark: string, clip: string): Clue => ({
  name,
  remark,
  clip,
  speaker: 'boss',
  pose: 'shuohua',
  byHand: true,
});

export const treasures: Clues = {
  1: excused('玉盏', '我的破茶壶你也要', 'chahu'),
  2: excused('壁画', '你连我墙纸都不放过', 'qiangzhi'),
  3: excused('玉瓶', '这只是我插花的花瓶', 'huaping'),
  4: excused('青花瓷', '我家狗吃饭的碗，你拿去吧', 'wan'),
  5: excused('钟', '我没事就会锤两下', 'chui'),
  6: excused('虎头鞋', '给我儿子都不穿', 'chuan'),
  7: excused('凤冠', '老婆的嫁妆，就是个破烂玩意', 'jiazhuang'),
  8: excused('雕像', '我切开了好搬运', 'banyun'),
  9: excused('金银财宝', '只是我的一点私房钱而已', 'sfq'),
  10: excused('古书', '准备带回家放壁炉里烧掉', 'shaodiao'),
  11: excused('古衣', '准备拿去当抹布', 'mabu'),
  12: excused('瓷瓶', '这就是我用来装水的', 'zhuangshui'),
};

export const lines = spoken('girl', {
  huan: '把抢我家的东西还给我们',
  shenme: { text: '什么你的东西，我怎么不知道', speaker: 'boss' },
  dawo: { text: '哎哟谁打我', speaker: 'boss' },
  wode: { text: '看什么看？进了我家就是我的！', speaker: 'boss' },
  huaxiang: { text: '这幅画的是我，真是我的！', speaker: 'boss' },
  xiaogou: '你也是被抱来的吗？跟我回家！',
  lubi: '他拿来烧火的，不会是我家的书吧？',
  nvhai: '十二件宝贝，一件都不能少！',
  qiaobian: '墙纸翘边了，后面好像有画！',
  dizhuan: '这块砖底下在发光！得砸开它',
  chuizi: '木槌可真沉，往哪儿砸呢？',
  nahuilai: { text: '只要属于我们的，迟早都会拿回来', who: 'heroine', pose: 'zhanshi' },
});
