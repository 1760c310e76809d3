/** From a line's text to the symbols that the voice model speaks. */
import { letters, light, readings, rules } from './readings.ts';
import { fromStudio } from './studio.ts';
import { syllable } from './symbols.ts';

const { pinyin }: { pinyin(text: string, options: object): string[] } = fromStudio('pinyin-pro');
const numbers: { cn: { encodeS(number: string): string } } = fromStudio('nzh');

const HAN = /\p{Script=Han}/u;
const digits = '零一二三四五六七八九';
/** Numbers of rooms, and those that sound like words. */
const DIGIT_BY_DIGIT = /\b(520|1314|\d+0+[1-9])\b/g;
const marks: Record<string, string> = {
  ...{ '，': ', ', '、': ', ', '。': '. ', '！': '! ', '？': '? ', '：': ': ', '；': '; ', '…': '… ', '—': '— ' },
};

/** Words stand apart, and their syllables together. */
export function symbolsOf(text: string): string {
  const plain = inCharacters(text);
  if (!HAN.test(plain)) throw new Error(`Nothing to speak in "${text}"`);
  const syllables = syllablesOf(plain);
  let said = '';
  for (const { segment, index } of new Intl.Segmenter('zh', { granularity: 'word' }).segment(plain)) {
    const isWord = HAN.test(segment);
    const sounds = [...segment].map((sign, i) => (isWord ? syllable(syllables[index + i]) : (marks[sign] ?? sign)));
    said += (isWord ? ' ' : '') + sounds.join('');
  }
  return said.replace(/ +(?=[ ,.!?:;…—])/g, '').trim();
}

/** The text as it is read aloud: numbers and letters as characters, and nothing but characters and punctuation. */
function inCharacters(text: string): string {
  return text
    .replace(/([\d.]+)%/g, (_, number) => `百分之${numbers.cn.encodeS(number)}`)
    .replace(/(?<=\d)[Ww]/g, '万')
    .replace(/[A-Za-z]/g, letter => letters[letter.toUpperCase()])
    .replace(DIGIT_BY_DIGIT, number => [...number].map(digit => digits[Number(digit)]).join(''))
    .replace(/\b250\b/g, '二百五')
    .replace(/\d+(\.\d+)?/g, number => numbers.cn.encodeS(number))
    .replace(/[,.!?:;]/g, sign => ({ ',': '，', '.': '。', '!': '！', '?': '？', ':': '：', ';': '；' })[sign]!)
    .replace(/\n/g, '，')
    .replace(/。{2,}|…+/g, '…')
    .replace(/—+/g, '—')
    .replace(/[^\p{Script=Han}，、。！？：；…—]+/gu, ' ')
    .trim();
}

/** One for each character, in pinyin with the tone's number. */
function syllablesOf(plain: string): string[] {
  const syllables = pinyin(plain, { toneType: 'num', type: 'array' });
  for (const [place, reading] of rules) for (const { index } of plain.matchAll(place)) syllables[index] = reading;
  for (const place of light) {
    for (const { index } of plain.matchAll(place)) syllables[index] = syllables[index].replace(/\d/, '0');
  }
  for (const [word, reading] of Object.entries(readings)) {
    const own = reading.split(' ');
    for (let at = plain.indexOf(word); at >= 0; at = plain.indexOf(word, at + 1)) {
      for (const [i, sound] of own.entries()) if (sound !== '-') syllables[at + i] = sound;
    }
  }
  return syllables;
}
