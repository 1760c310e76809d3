/** Who belongs to the family, as the girl in the tree calls them, and who has to pull whom up. */

import type { Speaker } from '#art/sound/cast';
import { type SpokenLine, spoken } from '#art/sound/lines';

interface Relative {
  title: string;
  /** What is written on the shadow in the tree. */
  sign: string;
  /** The feet, in the field. */
  place: [x: number, y: number];
  /** Standing. */
  height: number;
  voice: Speaker;
  clip: string;
  quote: string;
  /** One of these is up there already. Whoever needs nobody climbs by himself. */
  after?: string[];
  /** What he says as long as nobody is there to pull him up. */
  waits?: string;
}

export const family: Record<string, Relative> = {
  1: {
    title: '表哥',
    sign: '姑姑的\n大儿子',
    place: [166, 182],
    height: 184,
    voice: 'boy',
    clip: 'ad_16',
    quote: '最高的树枝，归我了！',
  },
  2: {
    title: '表妹',
    sign: '姑姑的\n女儿',
    place: [272, 194],
    height: 171,
    voice: 'girl',
    clip: 'ad_2',
    quote: '哥哥坐哪儿，我就坐哪儿！',
    after: ['1'],
    waits: '哥哥不在，我不上去！',
  },
  3: {
    title: '表弟',
    sign: '姑姑的\n小儿子',
    place: [62, 198],
    height: 158,
    voice: 'child',
    clip: 'ad_3',
    quote: '我也要！我也要！',
    after: ['1'],
    waits: '哥哥不拉我，我够不着！',
  },
  4: {
    title: '爷爷',
    sign: '爸爸的\n爸爸',
    place: [432, 812],
    height: 221,
    voice: 'oldMan',
    clip: 'ad_15',
    quote: '老伴儿，往那边挪一点儿！',
    after: ['5'],
    waits: '你奶奶还没上去，我急什么？',
  },
  5: {
    title: '奶奶',
    sign: '爸爸的\n妈妈',
    place: [318, 812],
    height: 213,
    voice: 'oldWoman',
    clip: 'ad_14',
    quote: '我七十三了，照样爬树！',
  },
  6: {
    title: '我',
    sign: '妈妈的\n女儿',
    place: [598, 182],
    height: 171,
    voice: 'girl',
    clip: 'ad_5',
    quote: '在树上拍全家福，是我想出来的！',
  },
  7: {
    title: '妈妈',
    sign: '爸爸的\n老婆',
    place: [644, 394],
    height: 213,
    voice: 'woman',
    clip: 'ad_6',
    quote: '慢点儿！裤子刮破了谁来补？',
    after: ['8', '6', '17'],
    waits: '老公呢？孩子呢？谁来拉我一把？',
  },
  8: {
    title: '爸爸',
    sign: '妈妈的\n老公',
    place: [530, 388],
    height: 221,
    voice: 'man',
    clip: 'ad_4',
    quote: '别怕！这棵树，我才摔下来过三次。',
    after: ['9', '7'],
    waits: '老婆和妹妹都不在，谁拉我？',
  },
  9: {
    title: '姑姑',
    sign: '爸爸的\n妹妹',
    place: [222, 394],
    height: 211,
    voice: 'aunt',
    clip: 'ad_0',
    quote: '拍我左边的脸！左边好看！',
    after: ['10', '8'],
    waits: '老公和哥哥都不在，谁拉我？',
  },
  10: {
    title: '姑父',
    sign: '姑姑的\n老公',
    place: [108, 400],
    height: 228,
    voice: 'youth',
    clip: 'ad_1',
    quote: '我恐高……别告诉孩子们。',
    after: ['1', '9'],
    waits: '大儿子！老婆！来个人拉我！',
  },
  11: {
    title: '堂姐',
    sign: '伯伯的\n女儿',
    place: [58, 610],
    height: 204,
    voice: 'girl',
    clip: 'ad_13',
    quote: '等等，我先自拍一张！',
  },
  12: {
    title: '伯伯',
    sign: '爸爸的\n哥哥',
    place: [266, 596],
    height: 226,
    voice: 'boss',
    clip: 'ad_11',
    quote: '这棵树是我种的，结实着呢！',
    after: ['13', '16'],
    waits: '老婆和小弟都不在，谁拉我？',
  },
  13: {
    title: '伯母',
    sign: '伯伯的\n老婆',
    place: [160, 604],
    height: 211,
    voice: 'aunt',
    clip: 'ad_12',
    quote: '我带了瓜子，谁要？',
    after: ['11', '12'],
    waits: '女儿！老公！谁来接一下瓜子？',
  },
  14: {
    title: '婶婶',
    sign: '叔叔的\n老婆',
    place: [592, 606],
    height: 213,
    voice: 'woman',
    clip: 'ad_9',
    quote: '儿子，抓紧！妈妈也抓紧……',
    after: ['15', '16'],
    waits: '儿子和老公都不在，我不上去。',
  },
  15: {
    title: '堂弟',
    sign: '叔叔的\n儿子',
    place: [694, 612],
    height: 162,
    voice: 'child',
    clip: 'ad_7',
    quote: '我的风筝！原来挂在这儿！',
  },
  16: {
    title: '叔叔',
    sign: '爸爸的\n弟弟',
    place: [486, 596],
    height: 221,
    voice: 'youth',
    clip: 'ad_10',
    quote: '咦，树刚才是不是晃了一下？',
    after: ['14', '12'],
    waits: '老婆和大哥都不在，谁拉我？',
  },
  17: {
    title: '弟弟',
    sign: '妈妈的\n小儿子',
    place: [492, 194],
    height: 156,
    voice: 'child',
    clip: 'ad_8',
    quote: '姐，我想上厕所……',
  },
};

const speaks = (read: (relative: Relative) => [clip: string, text?: string]): Record<string, SpokenLine> => {
  const said = Object.entries(family).map(([who, relative]) => {
    const [clip, text] = read(relative);
    return [who, text && spoken(relative.voice, { [clip]: { text, who } })[clip]] as const;
  });
  return Object.fromEntries(said.filter((one): one is [string, SpokenLine] => !!one[1]));
};

export const quotes = speaks(({ clip, quote }) => [clip, quote]);
export const calls = speaks(({ clip, waits }) => [`${clip}_wait`, waits]);

export const bark = spoken('boy', { wang: { text: '汪！我看着梯子！', who: 'dog' } });

/** When everybody is there. */
export const photo = spoken('girl', {
  qiezi: { text: '都看镜头！三、二、一……茄子！', who: '6' },
  kacha: { text: '刚才那声咔嚓……是相机吧？', speaker: 'oldMan', who: '4', pose: 'jing' },
  biedong: { text: '都别动！……笑！', speaker: 'oldWoman', who: '5', pose: 'jing' },
});
