import { spoken } from '#art/sound/lines';
import type { SpokenLine } from '#kit';

/**
 * "I" tell it, and am never seen. In the light of the fire sit my three roommates (1 to 3); by the river there is the girl
 * from the next camp (5), and somebody who looks like one of us (4).
 */
export const lines = spoken('narrator', {
  30: '毕业前，我们302宿舍四个人，来山里露营。',
  31: { text: '听！后山有人在唱歌，去看看？', speaker: 'youth', who: 'role2' },
  32: { text: '大半夜的，谁在唱啊？', speaker: 'boy', who: 'role1' },
  33: { text: '阿远，你去不去？', speaker: 'man', who: 'role3' },
  34: '你们去吧。走之前，我给你们拍一张。',
  35: '他们走了。营地里，好像哪儿不对……',
  36: '我也去！歌声怎么越走越远？',
  37: '忽然有人拉住我：“别出声，跟我来！”',

  // At the camp.
  1: '五个杯子？我们宿舍只有四个人。',
  2: '脚印只有走过来的，没有走开的。',
  3: '帐篷里有个影子。可我在外面啊。',
  4: '树后面有眼睛，它在学我说话！',
  5: '收音机说：听见熟人喊你，先看影子。',
  6: '照片里有四个人。可拍照的是我啊。',

  // By the river.
  38: { text: '我是隔壁营地的林夏。看看这里，哪儿不对？', speaker: 'girl', who: 'role5' },
  7: { text: '这座桥，断了三年了。', speaker: 'girl', who: 'role5' },
  39: '我室友他们，是怎么过去的？',
  8: { text: '树上的记号，是我刚才画的。', speaker: 'girl', who: 'role5' },
  40: '难怪眼熟，我们一直在绕圈！',
  9: { text: '三串脚印到这儿，变成了四串。', speaker: 'girl', who: 'role5' },
  41: '多出来的那个，是谁？',
  10: { text: '谁的手电掉在这儿，还亮着？', speaker: 'girl', who: 'role5' },
  42: '大刘的！他怕黑，从不离手。',
  11: { text: '牌子上说：它会学人，学不会影子。', speaker: 'girl', who: 'role5' },
  43: '影子……我记住了。',
  12: { text: '箱子下面有对讲机！快叫护林站！', speaker: 'girl', who: 'role5' },
  44: '喂？喂！我们在断桥这边！',

  45: { text: '阿远！可算找到你了，快跟我走！', speaker: 'youth', who: 'role4' },
  46: { text: '等等。你先看看，他哪儿不对。', speaker: 'girl', who: 'role5' },
  13: { text: '影子？天太黑，看不清吧。', speaker: 'youth', who: 'role4' },
  47: '可我们的影子，都看得清。',
  14: { text: '鞋？我走路小心，没沾水。', speaker: 'youth', who: 'role4' },
  48: '不下水，你怎么过的河？',
  15: { text: '这狗怎么老冲我叫？', speaker: 'youth', who: 'role4' },
  49: '它见了谁都摇尾巴，除了你。',
  16: { text: '302还是203，不都一样吗？', speaker: 'youth', who: 'role4' },
  50: '我们宿舍是302！',
  51: { text: '你信四年的室友，还是信刚认识的她？', speaker: 'youth', who: 'role4' },

  52: { text: '别去！他没有影子！', speaker: 'girl', who: 'role5' },
  53: '他在前面走，我在后面跟……',
  54: { text: '……你是怎么看出来的？', speaker: 'youth', who: 'role4' },
  55: '小狗叫了一声，他就不见了。',
});

/** What is said about each fault, and what I say to that. */
const remarksOn = (ids: readonly number[], answers = 0): Record<number, SpokenLine[]> =>
  Object.fromEntries(
    ids.map(id => [id, [id, answers && id + answers].filter(Boolean).map(line => lines[line as keyof typeof lines])]),
  );
export const atCamp = remarksOn([1, 2, 3, 4, 5, 6]);
export const byRiver = remarksOn([7, 8, 9, 10, 11, 12], 32);
export const onHim = remarksOn([13, 14, 15, 16], 34);

const truth = {
  61: '后山有个东西，会学人唱歌，学人说话',
  62: '可它学不会影子，也不敢碰水',
  63: '小狗见了它，从来不摇尾巴',
  64: '这些，那天晚上都看得见',
};
export const wentAlong = spoken('narrator', { ...truth, 65: '我们跟着歌声走了一夜，天亮还在原地打转' });
export const trustedHim = spoken('narrator', {
  ...truth,
  66: '我跟着“室友”走了一整夜',
  67: '天亮一看，我抱着一棵树，手上写着203',
});
export const trustedHer = spoken('narrator', {
  ...truth,
  68: '天一亮，三个室友从护林站跑了回来',
  69: '他们说：“我们没唱歌啊，不是你在唱吗？”',
});
