import { afterEach, beforeEach, expect, test } from 'vitest';
import { act, does, mood } from '#bundles/levelCom/script/help/testing';
import { Label, ProgressBar } from '#engine';
import { errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import prefab from './prefab/level_help_mvys.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

const heals = ['herb > mouth', 'poultice > girlRect'];
const smokesOut = ['matches > wood', 'pepper > wood'];

test.each([
  ['while the smoke keeps the mouse away', ['opener > guantou', 'matches > roof'], 9],
  ['after the snow has put out the fire', ['matches > roof', 'opener > guantou'], 9],
  ['in smoke that no snow puts out any more', ['matches > roof', ...smokesOut, 'opener > guantou'], 12],
])('the mouse brings the key for a can that is opened %s', async (_, steps, points) => {
  await does(...heals, ...smokesOut, 'can > girlRect', ...steps);
  expect(mood()).toBe(points);
  await act('keyNode > doorNode');
  await until(isWon);
  expect(mood()).toBe(15);
});

test('herbs help when they are chewed, whichever way they come into the mouth', async () => {
  await does('herb > girlRect');
  expect(mood()).toBe(0);
  await does('mouth > herb', 'poultice > girlRect');
  expect(mood()).toBe(5);
});

test.each([
  ['fire on the girl', ['matches > girlRect']],
  ['fire at the house', ['matches > roomRect']],
  ['a fan at the fire', ['matches > wood', 'fan > wood']],
  ['fish beside a snake', ['can > girlRect', 'opener > guantou']],
  ['cold without medicine', [...smokesOut, 'matches > roof']],
])('it ends badly with %s', async (_, steps) => {
  await does(...steps.slice(0, -1));
  expect(isLost()).toBe(false);
  await act(steps.at(-1)!);
  await until(isLost);
});

test('who sucks the poison has it, if he is quick', async () => {
  await does('mouth > girlRect');
  const sucked = () => get('clickGamePro').getComponent(ProgressBar)!.progress;
  for (let i = 0; i < 5; i++) await tap('clickGameBtn');
  expect(sucked()).toBeGreaterThan(0.4);
  await run(4);
  expect(sucked()).toBe(0);
  for (let i = 0; i < 12; i++) await tap('clickGameBtn');
  await until(isLost);
});

test('the snow melts once, and the house does not burn for a second match', async () => {
  await does(...heals, ...smokesOut, 'matches > roof', 'matches > roof');
  await run(4);
  expect(isLost()).toBe(false);
});

test('nobody opens what is not there', async () => {
  await does('opener > guantou', 'opener > can', 'can > girlRect');
  expect(get('openCan').active).toBe(false);
});

test('a prop that misses is told what it is for until that is done', async () => {
  const answerTo = async (prop: string) => {
    await does(`${prop} > besideCan`);
    await run(0.5);
    return get('talkNode/girl/msg').getComponent(Label)!.text;
  };
  expect(await answerTo('matches')).toContain('火要点在柴上');
  await does('matches > wood', ...heals, 'can > girlRect');
  expect(await answerTo('matches')).not.toContain('火要点在柴上');
  expect(await answerTo('poultice')).not.toContain('敷在我脚上');
  expect(await answerTo('can')).not.toContain('给我的吗');
});
