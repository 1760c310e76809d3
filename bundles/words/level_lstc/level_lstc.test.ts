import { afterEach, beforeEach, expect, test } from 'vitest';
import { drag, errors, get, until } from '#engine/play';
import { canTouch, isWon, playLevel, textOf } from '#game/testing';
import { areBeside, areNextTo, type Board, chainsOf, closedUp, fallen, levelScreen, SIDE } from '#kit';
import { board, lines } from './noise.ts';
import type { LoudHouse } from './prefab/level_lstc.ts';
import prefab from './prefab/level_lstc.tsx';

const sentences = board.sentence.split(',');

/** Every board that some order of clearing leads to, however its sentences are spelled. */
function* boardsFrom(start: Board<string>): Generator<{ texts: Board<string>; left: string[] }> {
  const seen = new Set<string>();
  const open = [{ texts: start, left: sentences }];
  for (let next = open.pop(); next; next = open.pop()) {
    const { texts, left } = next;
    const key = `${texts.join()} ${left.join()}`;
    if (seen.has(key)) continue;
    seen.add(key);
    yield next;
    for (const sentence of left)
      for (const chain of chainsOf(sentence, texts, SIDE, areNextTo)) {
        const rest = texts.map((text, slot) => (chain.includes(slot) ? null : text));
        open.push({ texts: closedUp(fallen(rest)), left: left.filter(other => other !== sentence) });
      }
  }
}

test('whatever is cleared first, every sentence that is left can be spelled, and never across the end of a row', () => {
  const start = board.charStr.split('#').flatMap(row => row.split(','));
  const boards = [...boardsFrom(start)];
  const blocked = boards.filter(({ texts, left }) => left.some(one => !chainsOf(one, texts, SIDE, areBeside).length));
  expect([start.length, boards.length, blocked]).toEqual([64, 2 ** sentences.length, []]);
});

test('what is above a gap falls down, and empty columns close up on their own half', () => {
  const put = (texts: Record<number, string>): Board<string> =>
    Array.from({ length: SIDE * SIDE }, (_, slot) => texts[slot] ?? null);
  const settled = closedUp(fallen(put({ 0: 'a', 16: 'b', 2: 'c', 39: 'd' })));
  expect(settled).toEqual(put({ 50: 'a', 58: 'b', 59: 'c', 60: 'd' }));
});

beforeEach(() => playLevel(prefab));
afterEach(() => expect(errors).toEqual([]));

const level = () => levelScreen().level as LoudHouse;
const slot = (index: number) => get('gridRoot').children[index]!;

async function swipe(slots: number[]): Promise<void> {
  const [from, ...way] = slots.map(slot);
  await drag(from!, way.pop()!, 0.04, ...way);
}

const wayOf = (sentence: string): number[] => {
  const texts = Array.from({ length: SIDE * SIDE }, (_, index) => level().findWorldComByIndex(index)?.char ?? null);
  return chainsOf(sentence, texts, SIDE, areBeside)[0]!;
};

test('all sentences win, the last ones first', async () => {
  for (const sentence of [...sentences].reverse()) {
    await canTouch();
    await swipe(wayOf(sentence));
  }
  await until(isWon);
});

test('a swipe can go back; what is no sentence, or lies beyond a gap, clears nothing', async () => {
  const [first, second, ...rest] = wayOf(sentences[0]!);
  await swipe([first!, second!]);
  expect(level().sentenceArray).toEqual(sentences);
  await swipe([first!, second!, first!, second!, ...rest]);
  expect(level().sentenceArray).toEqual(sentences.slice(1));

  await canTouch();
  const top = level().findWorldComByIndex(first!);
  expect(top?.char).not.toBe(sentences[0]![0]);
  const gap = Array.from({ length: SIDE }, (_, column) => column).find(column => !level().findWorldComByIndex(column))!;
  await swipe([gap, gap + SIDE]);
  expect(level().findIndexArray).toEqual([]);
});

test('half a sentence clears nothing, and is told to be half', async () => {
  await swipe(wayOf(sentences[0]!).slice(1));
  expect(level().sentenceArray).toEqual(sentences);
  expect(textOf('talkNode/sleeper/msg')).toBe(lines.meiwan.text);
});
