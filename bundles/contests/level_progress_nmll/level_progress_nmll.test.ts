import { expect, test } from 'vitest';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel, textOf } from '#game/testing';
import { mess } from './mess.ts';
import prefab from './prefab/level_progress_nmll.tsx';

/** What has no place to go to is tapped, or pulled a little. */
type Work = [thing: string, to?: string | [x: number, y: number]][];

const work: Work = [
  ['node_pb_box'],
  ['node_sb1'],
  ['node_kb', 'node_zz_box'],
  ['node_kb3'],
  ['node_ljd', 'node_ljt'],
  ['node_yg_box', [40, 0]],
  ['node_bz1', [-40, 0]],
  ['node_bz3', [40, 0]],
  ['node_hb1', [0, -40]],
  ['node_yz_1', 'node_zz_box'],
  ...Object.entries(mess).map(([thing, { home }]): [string, string] => [thing, home]),
  ['child', 'node_yz_2'],
];

const child = () => [1, 2, 3, 4, 5].map(spot => get(`node_role_${spot}`)).find(({ active }) => active)!;

async function tidy(tasks: Work) {
  for (const [name, to] of tasks) {
    await canTouch();
    const thing = name === 'child' ? child() : get(name);
    const { x, y } = thing.worldPosition();
    if (!to) await tap(thing);
    else await drag(thing, typeof to === 'string' ? to : { x: x + to[0], y: y + to[1] });
    await run(0.1);
  }
}

const verdict = () => textOf('talkNode/role/msg');

async function waitForMother() {
  await until(verdict, 'her word', 130);
}

test('a tidy room makes her happy, once the time is up; whoever leaves before has won, too', async () => {
  const { screen } = await playLevel(prefab);
  await tidy(work.slice(0, -1));
  expect(screen.isWinKept).toBe(false);
  await tidy(work.slice(-1));
  expect(screen.isWinKept).toBe(true);
  expect(textOf('voiceOver/msg')).toContain('就等妈妈');
  await run(15);
  expect(verdict()).toBe('');
  await waitForMother();
  expect(verdict()).toContain('这么干净');
  await until(isWon, 'the win');
  expect(errors).toEqual([]);
});

const bookOnTablet: Work = [['node_sb1'], ['node_kb', 'node_zz_box']];

test('whoever wants to lay the book on the running tablet is warned once', async () => {
  await playLevel(prefab);
  await tidy(bookOnTablet);
  expect(get('node_kb').active).toBe(true);
  await tidy([['node_kb', 'node_zz_box']]);
  expect(get('node_kb').active).toBe(false);
});

const without = (...things: string[]) => work.filter(([thing]) => !things.includes(thing));

test.each([
  ['the game that still runs under the book', [...bookOnTablet, ...without('node_pb_box', 'node_sb1')], '玩游戏'],
  ['the smallest doll', without('node_tw_5'), '套娃'],
  ['a quilt before the clothes', without('node_bz1', 'node_yg_box'), '孵小鸡'],
  ['clothes that found the wardrobe shut', without('node_yg_box'), '衣服'],
  ['a child who does not sit there', without('node_yz_1'), '书桌前'],
  ['a bag that came after the litter', [...without('node_ljd'), ['node_ljd', 'node_ljt']] as Work, '差一点'],
])('she speaks of %s', async (_, tasks, word) => {
  await playLevel(prefab);
  await tidy(tasks);
  await waitForMother();
  expect(verdict()).toContain(word);
  await until(isLost, 'the loss');
  expect(errors).toEqual([]);
});

test('the other dolls may lie about', async () => {
  await playLevel(prefab);
  await tidy(without('node_tw_1', 'node_tw_2', 'node_tw_3', 'node_tw_4'));
  await waitForMother();
  expect(verdict()).toContain('这么干净');
});

test('what he says covers nothing that lies about', async () => {
  await playLevel(prefab);
  const words = get('voiceOver');
  expect(words.isActive).toBe(true);
  const covered = Object.keys(mess).filter(name => get(name).worldBox().intersects(words.worldBox()));
  expect(covered).toEqual([]);
});
