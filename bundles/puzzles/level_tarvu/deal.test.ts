import { expect, test } from 'vitest';
import { seedRandom } from '#engine';
import { GameUtil } from '#kit';
import { type Deal, deal } from './deal.ts';
import { coversOf, layersOf } from './places.ts';
import { directTarget, findSign, type Part, relevantTargets, targetsOf } from './rules.ts';
import { layerCfg, type Stage } from './stages.ts';

const partsOf = ({ surname }: Stage) => surname.flatMap(({ id, quantity }) => Array<string>(quantity).fill(id));

/** Takes parts in this order. Tells how full the tray was at most, and what is left in it and of the text. */
function play(stage: Stage, order: string[]) {
  const targets = targetsOf(stage.word);
  let tray: Part[] = [];
  let fullest = 0;
  for (const wordId of order) {
    let made = directTarget(targets, wordId);
    if (!made) {
      tray.push({ wordId });
      const found = findSign(relevantTargets(targets, wordId), tray);
      made = found?.target;
      tray = tray.filter(part => !found?.parts.includes(part));
    }
    if (made) made.isComplete = true;
    fullest = Math.max(fullest, tray.length);
  }
  return { fullest, tray: tray.length, open: targets.filter(({ isComplete }) => !isComplete).length };
}

/** Fails when a tile is taken that others lie on. */
function orderOf({ parts, way }: Deal, covers: number[][]): string[] {
  const taken = new Set<number | string>();
  return way.map(place => {
    expect(covers[place as number]!.filter(above => !taken.has(above))).toEqual([]);
    taken.add(place);
    return parts[place as number]!;
  });
}

test.each([0, 1])('every deal of stage %i can be won', step => {
  const stage = layerCfg[step]!;
  const covers = coversOf(layersOf(stage));
  for (let seed = 1; seed <= 25; seed++) {
    seedRandom(seed);
    const dealt = deal({ covers, parts: partsOf(stage), targets: targetsOf(stage.word), capacity: 7 })!;
    expect([...dealt.parts].sort()).toEqual(partsOf(stage).sort());
    const { fullest, tray, open } = play(stage, orderOf(dealt, covers));
    expect([fullest < 7, tray, open]).toEqual([true, 0, 0]);
  }
});

test('tiles that are mixed with six in the tray can still be won', () => {
  const stage = layerCfg[1]!;
  const tray = ['06', '08', '09', '017', '021', '037'];
  const parts = partsOf(stage);
  for (const id of tray) parts.splice(parts.indexOf(id), 1);
  const all = coversOf(layersOf(stage));
  const gone = [...all.keys()].filter(place => !all[place]!.length).slice(0, tray.length);
  const left = [...all.keys()].filter(place => !gone.includes(place));
  const covers = left.map(place => all[place]!.map(above => left.indexOf(above)).filter(above => above >= 0));
  for (let seed = 1; seed <= 10; seed++) {
    seedRandom(seed);
    const dealt = deal({ covers, parts, targets: targetsOf(stage.word), tray, capacity: 7 })!;
    const { fullest, open } = play(stage, [...tray, ...orderOf(dealt, covers)]);
    expect([fullest, open]).toEqual([6, 0]);
  }
});

test('whatever signs the player makes first, the tiles that are left make the others', () => {
  const stage = layerCfg[1]!;
  expect([stage.word.length, stage.surname.length, partsOf(stage).length]).toEqual([114, 126, 217]);
  for (let seed = 1; seed <= 100; seed++) {
    seedRandom(seed);
    expect(play(stage, GameUtil.shuffle(partsOf(stage)))).toMatchObject({ tray: 0, open: 0 });
  }
});
