import { expect, test } from 'vitest';
import { Animation } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel, textOf } from '#game/testing';
import { CountdownBar } from '#kit';
import { litter } from './litter.ts';
import prefab from './prefab/level_help_xqdc.tsx';

type Work = [thing: string, to?: string][];

const clean: Work = [
  ...litter.map((thing): [string, string] => [thing, 'trashNode']),
  ['pinfeng'],
  ['yifu_2', 'sk_dc'],
  ['sock', 'sk_dc'],
  ['eye', 'pillow'],
  ['poke', 'toiletSk'],
  ['toiletSk'],
  ['maojin', 'footprints'],
  ['maojin', 'badWet'],
  ['guest', 'badDownRect'],
  ['badQuilt'],
];

/** What has no place to go to is tapped. */
async function tidy(work: Work) {
  for (const [thing, to] of work) {
    await canTouch();
    if (to) await drag(thing, to);
    else await tap(thing);
    await run(0.7);
  }
}

const found = () => textOf('talkNode/dz/msg');

test('a tidy room makes him happy, before the time is up', async () => {
  await playLevel(prefab);
  expect(get('yifu_2').active).toBe(false);
  await tidy(clean);
  await canTouch();
  await tap('tijiao');
  await until(isWon, 'the win');
  expect(found()).toBe('夫人一个人在家真乖');
  expect(errors).toEqual([]);
});

test('what is wiped away until he has come in he never sees', async () => {
  await playLevel(prefab);
  const lastWipe = ['maojin', 'badWet'] as const;
  await tidy(clean.filter(([, to]) => to !== lastWipe[1]));
  await canTouch();
  await drag(...lastWipe);
  const { seconds } = get('maojinAnim').getComponent(Animation)!.clips.maojinAnim!;
  get('timeLeft').getComponent(CountdownBar)!.left = seconds + 0.2;
  await until(isWon, 'the win');
  // The clock decides here, and may do so long after the last touch.
  errors.length = 0;
});

test.each([
  ['litter before all else', [], '家里怎么这么乱'],
  [
    'cards that only lie in the bowl',
    clean.filter(([thing, to]) => thing !== 'toiletSk' || !!to),
    '夫人在和谁打扑克呢？',
  ],
  [
    'cards in the bin',
    clean.filter(([thing]) => thing !== 'toiletSk').map(([thing, to]) => [thing, thing === 'poke' ? 'trashNode' : to]),
    '夫人在和谁打扑克呢？',
  ],
  ['her socks', clean.filter(([thing]) => thing !== 'sock'), '夫人在家怎么不好好穿衣服'],
])('he speaks of %s', async (_, work, line) => {
  await playLevel(prefab);
  await tidy(work as Work);
  await until(() => found(), 'his word', 70);
  expect(found()).toBe(line);
  await until(isLost, 'the loss');
  expect(errors).toEqual([]);
});

test('a hero in long johns is not let out of the window', async () => {
  await playLevel(prefab);
  await tidy([['windowRect'], ['guest', 'windowRect']]);
  expect(textOf('talkNode/window/msg')).toBe('臭流氓');
  await tidy([
    ['yifu', 'sk_lvbu'],
    ['xie', 'sk_lvbu'],
    ['guest', 'windowRect'],
  ]);
  await canTouch();
  expect([get('guest').active, get('badDownHead').active]).toEqual([false, false]);
  expect(errors).toEqual([]);
});

test('while the toilet flushes, other things can be put away', async () => {
  await playLevel(prefab);
  await tidy([['poke', 'toiletSk']]);
  await tap('toiletSk');
  await drag('xie', 'sk_lvbu');
  expect(get('xie').active).toBe(false);
});
