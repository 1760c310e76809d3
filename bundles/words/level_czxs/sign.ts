/** What hides in 富, and how the fortune-teller reads it. */
import { spoken } from '#art/sound/lines';
import type { StrokeSign } from '#kit';

interface Hidden {
  pinyin: string;
  /** All choices of strokes that look like it. The strokes are counted as they are written. */
  strokes: number[][];
  reading: string;
}

const lid = [1, 2, 3];
const upperMouth = [5, 6, 7];
const lowerMouth = [8, 9, 12];
const field = [8, 9, 10, 11, 12];
/** The lines above the field that can be taken for the uppermost one of a sign. */
const upperLines = [4, 7];

export const hidden: Record<string, Hidden> = {
  一: { pinyin: 'yī', strokes: [[4], [7], [10], [12]], reading: '一！一看你就没钱。' },
  二: {
    pinyin: 'èr',
    strokes: [
      [4, 7],
      [4, 10],
      [4, 12],
      [7, 10],
      [7, 12],
      [10, 12],
    ],
    reading: '二！嗯，这字像你。',
  },
  三: {
    pinyin: 'sān',
    strokes: [
      [4, 7, 10],
      [4, 7, 12],
      [4, 10, 12],
      [7, 10, 12],
    ],
    reading: '三！三天两头没钱。',
  },
  口: { pinyin: 'kǒu', strokes: [upperMouth, lowerMouth], reading: '口！就你嘴馋。' },
  日: { pinyin: 'rì', strokes: [[8, 9, 10, 12]], reading: '日！日子还得过。' },
  十: { pinyin: 'shí', strokes: [[10, 11]], reading: '十！正好，收你十块。' },
  田: { pinyin: 'tián', strokes: [field], reading: '田！你家有田？没有啊。' },
  土: { pinyin: 'tǔ', strokes: [[10, 11, 12]], reading: '土！土是土了点。' },
  吕: { pinyin: 'lǚ', strokes: [[...upperMouth, ...lowerMouth]], reading: '吕！两张嘴，更费粮。' },
  工: { pinyin: 'gōng', strokes: upperLines.map(line => [line, 11, 12]), reading: '工！明天接着打工。' },
  干: { pinyin: 'gàn', strokes: upperLines.map(line => [line, 10, 11]), reading: '干！光干活，不涨钱。' },
  王: { pinyin: 'wáng', strokes: upperLines.map(line => [line, 10, 11, 12]), reading: '王！发财的是隔壁老王。' },
  主: { pinyin: 'zhǔ', strokes: upperLines.map(line => [1, line, 10, 11, 12]), reading: '主！可惜，不是房主。' },
  亩: { pinyin: 'mǔ', strokes: upperLines.map(line => [1, line, ...field]), reading: '亩！梦里有三亩地。' },
  宫: { pinyin: 'gōng', strokes: [[...lid, ...upperMouth, ...lowerMouth]], reading: '宫！皇宫？买票能进。' },
  富: { pinyin: 'fù', strokes: [[...lid, 4, ...upperMouth, ...field]], reading: '富！你倒是拆呀！' },
};

const words = Object.keys(hidden);
const STROKES = 12;

export const sign: StrokeSign = {
  idiomRes: words.join('、'),
  topic: Object.values(hidden)
    .map(({ pinyin }) => pinyin)
    .join('、'),
  AnswerArr: Object.values(hidden).map(({ strokes }) => strokes),
  wordNum: 12,
  wordParts: STROKES,
  // The pictures are as large as the whole sign.
  partsPos: [Array(STROKES).fill(0), Array(STROKES).fill(0)],
  cfgNum: 1,
  name: '富字',
};

export const readings = spoken(
  'oldMan',
  Object.fromEntries(words.map(word => [word, { text: hidden[word]!.reading, who: 'master', pose: 'suanming' }])),
);

export const lines = spoken('oldMan', {
  kaitou: { text: '大师，我写了个富字。我能富吗？', speaker: 'youth', who: 'guest' },
  chaikai: { text: '拆开看看！先点笔画。', who: 'master' },
  bushi: { text: '这是字？这是鬼画符！', who: 'master', pose: 'yaotou' },
  kongbai: { text: '一笔没点，叫我算空气？', who: 'master', pose: 'yaotou' },
  chaiguo: { text: '这个字，算过啦。', who: 'master', pose: 'yaotou' },
  kanzi: { text: '别看我，看字！', who: 'master' },
  jizhe: { text: '大师，富在哪儿呀？', speaker: 'youth', who: 'guest' },
  cha: { text: '茶免费，话收费。', who: 'master' },
  maobi: { text: '这笔开过光，也开过叉。', who: 'master' },
  qian: { text: '别动，那是上一位的富！', who: 'master' },
  meile: { text: '都拆散了，哪还有富？', who: 'master', pose: 'yaotou' },
  wode: { text: '我的富啊！', speaker: 'youth', who: 'guest', pose: 'ku' },
  pin: { text: '拼回去，二十！', who: 'master', pose: 'yaoqian', stays: true },
});
