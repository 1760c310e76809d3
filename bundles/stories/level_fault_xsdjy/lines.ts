import { spoken } from '#art/sound/lines';
import { type Clues, remarkedBy } from '#kit';

/** Is typed in the beginning. */
export const CGdesc = '我永远不会忘记那一天，也永远不会忘记我的朋友，潘博文';
/** And in the end. */
export const forgotten = '我永远不会忘记……他叫什么来着？';

/** `boy` is Zhang Deshuai, who tells it; `youth` is Pan Bowen. */
export const lines = spoken('boy', {
  biye: { text: '张得帅，马上就要毕业了，咱俩一起合个影吧', speaker: 'youth' },
  daqiu: '哎走啦走啦，打球去',
  dixia: { text: '潘博文你怎么把球打到底下去了', pose: 'baoyuan' },
  jian: '我给你去捡',
  yiqi: { text: '等等我，一起去', speaker: 'youth' },
  yaoshi: { text: '我钥匙掉了，我回去找找', speaker: 'youth' },
  zijiqu: '那我先自己去找',
  haochang: '这里好长',
  meidong: { text: '怎么感觉在原地没动过', pose: 'haipa' },
  shenme: { text: '什么情况', pose: 'haipa' },
  kuai: { text: '快，快跑到亮光处去', pose: 'haipa' },
  youwenti: { text: '别上去，上面有问题', speaker: 'youth', who: 'louxia' },
  bujian: { text: '老师，张得帅不见了', speaker: 'youth' },
  zhangdeshuai: { text: '什么张得帅，我们班压根就没这个人啊', speaker: 'woman' },
  laoshi: '老师，潘博文不见了',
  panbowen: { text: '什么潘博文，我们班压根就没这个人啊', speaker: 'woman' },
  liuzaizhe: { text: '那你也留在这吧', speaker: 'ghost' },
  shouze: { text: '等等，守则上不是写着……别捡走廊里的球？', pose: 'haipa' },
  // To taps on other things.
  jintou: '走廊尽头黑漆漆的',
  chuangpu: '床铺空了二十年了吧',
  heiban: '毕业快乐……',
});

export const inCorridor: Clues = remarkedBy('boy', {
  1: { name: '奇怪气体', remark: '怎么这么臭' },
  2: { name: '宿舍守则', remark: '这都是20年前的宿舍了', closeUp: 'ui_show_2' },
  3: { name: '羽毛球', remark: '难道经常有人掉羽毛球到这里吗？' },
  4: { name: '潘博文', remark: '可能是同名的人吧', closeUp: 'ui_show_4', lookFor: 'bowen' },
  5: { name: '曼德拉效应', remark: '我记得应该是五十六个星座啊？', closeUp: 'ui_show_5' },
  6: { name: '通电', remark: '这下面居然还通电' },
});

export const inRoom: Clues = remarkedBy('boy', {
  7: { name: '博文的眼镜', remark: '这不是阿文的眼镜吗' },
  8: { name: '奇怪的字', remark: '到底是谁写的' },
  9: { name: '影子', remark: '谁！谁在那里', clip: 'shei', after: [8] },
  10: { name: '安全出口', remark: '安全出口在楼下吗？' },
  11: { name: '奇怪的光', remark: '这光亮是什么' },
});
