import { afterEach, beforeEach, expect, test } from 'vitest';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, hint, isLost, isWon, playLevel } from '#game/testing';
import { choose } from '../../levelCom/script/told/testing.ts';
import { lost } from './lines.ts';
import prefab from './prefab/level_case_jzca.tsx';

beforeEach(async () => void (await playLevel(prefab)));
afterEach(() => expect(errors).toEqual([]));

/** One tap after the other, each as soon as input is open; two in the same place at once would count as one. */
async function touch(...names: string[]) {
  for (const name of names) {
    await canTouch();
    await run(0.6);
    await tap(name);
  }
}

async function getKey() {
  await uncoverKey();
  await touch('keyNode', 'toiletView/backBtn', 'bathroom/backBtn', 'hall/backBtn');
}

async function uncoverKey() {
  await touch('doorNode', 'zoulangRect', 'hall/cesuoRect', 'toiletNode');
  await canTouch();
  await drag('hairNode', 'toiletView/backBtn');
}

async function switchOn() {
  await canTouch();
  await drag('remoteControl', 'tvNode');
}

test('with the key in hand he is lured away, and his cap pays for it', async () => {
  await getKey();
  await switchOn();
  await touch('curtain', 'hiding', 'hall/woshiRect', 'bg3_doorNode', 'bg3_droo2Rect', 'shitiRect', 'daoNode');
  await until(isWon);
  expect(get('afterwards').isActive).toBe(true);
});

test('a hint asks for nothing that is done, and tells where nothing helps any more', async () => {
  await uncoverKey();
  expect(hint()).toContain('马桶');
  await touch('keyNode');
  expect(hint()).toContain('遥控器');
  await touch('toiletView/backBtn', 'bathroom/backBtn', 'hall/backBtn');
  await switchOn();
  await touch('curtain', 'hiding', 'hall/woshiRect');
  await canTouch();
  expect(hint()).toContain('去卧室');
  await touch('bg3_doorNode');
  await canTouch();
  expect(hint()).not.toContain('去卧室');
  await touch('bg3_droo1Rect');
  await canTouch();
  expect(hint()).toBe(lost.wrongDoor);
});

test('she can hide at once, while she still warns', async () => {
  await getKey();
  await switchOn();
  await run(0.6);
  const { x, y } = get('curtain').worldPosition();
  await drag({ x, y: y - 200 }, { x: x - 120, y: y - 200 });
  await until(() => get('hiding').isActive);
});

test('without the key she thinks twice, and then finds no place to go', async () => {
  await touch('doorNode');
  await switchOn();
  await canTouch();
  expect(get('tvNode/screen').active).toBe(false);
  await switchOn();
  await touch('curtain', 'hiding', 'hall/woshiRect');
  await canTouch();
  await run(20);
  expect(isLost()).toBe(false);
  await tap('lockedDoor/backBtn');
  await until(isLost);
});

test('whoever flees into a room without a way out has only the way back, into his arms', async () => {
  await getKey();
  await switchOn();
  await touch('curtain', 'hiding', 'hall/woshiRect', 'bg3_doorNode', 'bg3_droo1Rect', 'firstRoom/backBtn');
  await until(isLost);
});

test('no hint sends her on from the toilet once he is behind her', async () => {
  await getKey();
  await switchOn();
  await touch('curtain', 'hiding', 'hall/cesuoRect', 'toiletNode');
  await canTouch();
  expect(hint()).toBe(lost.wrongDoor);
});

const intoHall = ['doorNode', 'zoulangRect'];
test.each<[string, () => Promise<void>]>([
  [
    'the telephone',
    async () => {
      await touch(...intoHall, 'phoneNodeRect');
      await choose('phoneYesBtn');
    },
  ],
  ['the cupboard', () => touch(...intoHall, 'chufangRect', 'bg4_guizi')],
  [
    'a scream',
    async () => {
      await touch(...intoHall, 'cesuoRect', 'bg5_sltRect');
      await choose('huxiNoBtn');
    },
  ],
  [
    'nobody hides',
    async () => {
      await getKey();
      await switchOn();
      await canTouch();
      await run(3);
    },
  ],
  [
    'the key, fetched while he comes,',
    async () => {
      await uncoverKey();
      await touch('toiletView/backBtn', 'bathroom/backBtn', 'hall/backBtn');
      await switchOn();
      await canTouch();
      await switchOn();
      await touch('zoulangRect', 'hall/cesuoRect', 'toiletNode', 'keyNode');
    },
  ],
  [
    'the way back',
    async () => {
      await getKey();
      await switchOn();
      await touch('curtain', 'hiding', 'hall/backBtn');
    },
  ],
])('%s gives her away', async (_, act) => {
  await act();
  await until(isLost);
});
