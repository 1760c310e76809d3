import { afterEach, beforeEach, expect, test } from 'vitest';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isShown, isWon, listen, playLevel, textOf } from '#game/testing';
import prefab from './prefab/level_case_jdgt.tsx';

beforeEach(async () => void (await playLevel(prefab)));
afterEach(() => expect(errors).toEqual([]));

/** Not as a hasty thumb that still means the scene before. */
async function ready(): Promise<void> {
  await canTouch();
  await run(0.5);
}

async function touch(...places: string[]): Promise<void> {
  for (const place of places) {
    await ready();
    await tap(place);
  }
}

async function carry(thing: string, to: string): Promise<void> {
  await ready();
  await drag(thing, to);
}

async function reachDoor(): Promise<void> {
  await until(() => get('ruleBtn').active);
  await touch('ruleBtn', 'ruleUI');
  await until(() => get('entrance').isActive);
}

/** The minute hand once round, to the left. */
async function turnBack(): Promise<void> {
  await touch('bg1_clock');
  await ready();
  const { x, y } = get('dial').worldPosition();
  const at = (hour: number) => {
    const angle = (hour * Math.PI) / 6;
    return { x: x + 190 * Math.sin(angle), y: y + 190 * Math.cos(angle) };
  };
  for (let hour = 12; hour > 0; hour--) await drag(at(hour), at(hour - 1));
  await tap({ x, y: y - 420 });
}

async function leaveForMum(): Promise<void> {
  await turnBack();
  await touch('bg1_catEye');
  await ready();
  const cover = get('bg3_guogai').worldPosition();
  await drag(cover, { x: cover.x, y: cover.y + 120 });
  await touch('bg3_quan');
  await until(() => get('mumsRoom').isActive);
}

async function leaveMum(): Promise<void> {
  await carry('bg3_banane', 'sk_mum');
  await touch('bg3_pig_phone');
  await until(() => get('entrance').isActive);
}

test('does what the messages say, until the last one tells who is who', async () => {
  await reachDoor();
  await leaveForMum();
  await leaveMum();
  await touch('bg1_door');
  await carry('bg1_pingzi', 'bg1_beizi');
  await touch('bg1_beizi');
  await until(() => get('room').isActive);
  expect(textOf('blackAnimNode/caption')).toContain('老公');
  await carry('bg0_tanzi', 'sk_wife');
  await touch('bg0_airCtrl', 'bg0_ChoutiRect1');
  await carry('bg0_jiandao', 'bg0_line');
  await touch('bg0_ChoutiRect2');
  await carry('bg0_chuizi', 'bg0_windowRect');
  await until(() => get('entrance').isActive);
  await touch('bg1_door', 'ruleBtn', 'ruleUI');
  await until(() => get('wolves').isActive);
  await until(isWon);
});

test('at ten the butler is hungry, and the spy hole warns once', async () => {
  await reachDoor();
  await touch('bg1_catEye');
  await ready();
  // Who only wants to get past the warning has not heard it.
  for (let haste = 0; haste < 12; haste++) {
    await run(0.6);
    await tap('bg1_catEye');
  }
  expect([get('caught').active, get('entrance').isActive]).toEqual([false, true]);
  await listen();
  await tap('bg1_catEye');
  await until(isLost);
});

test('who has the clock in hand and does not know what for gets a hint', async () => {
  await reachDoor();
  await touch('bg1_clock', 'btn_ts');
  await until(() => isShown('levelTip'), 'the hint');
});

test('a butler whose menu has been read can be sent away by touching him', async () => {
  await reachDoor();
  await turnBack();
  await touch('bg1_catEye');
  expect(textOf('spyHole/talkNode/butler/msg')).toContain('晚餐');
  await touch('sk_butler');
  await ready();
  expect(get('spyHole').isActive).toBe(true);
  const cover = get('bg3_guogai').worldPosition();
  await drag(cover, { x: cover.x, y: cover.y + 120 });
  await touch('sk_butler');
  await until(() => get('mumsRoom').isActive);
});

test('the pig is fed by a touch or by hand: once there is a warning, then somebody else is hungry', async () => {
  await reachDoor();
  await leaveForMum();
  await touch('bg3_pig_food');
  expect(textOf('voiceOver/msg')).toContain('别喂猪');
  await carry('bg3_pig_food', 'bg3_zhu_rect');
  await ready();
  expect(get('caught').active).toBe(false);
  await carry('bg3_pig_food', 'bg3_zhu_rect');
  await until(isLost);
});

test('nobody drinks from his glass before something else is in it', async () => {
  await reachDoor();
  await leaveForMum();
  await leaveMum();
  await touch('bg1_door', 'bg1_beizi');
  await listen();
  await touch('bg1_beizi');
  await until(isLost);
});

test('what lies under the bed bites only after the line was cut', async () => {
  await reachDoor();
  await leaveForMum();
  await leaveMum();
  await touch('bg1_door');
  await carry('bg1_pingzi', 'bg1_beizi');
  await touch('bg1_beizi');
  await until(() => get('room').isActive);
  const lookBelow = async () => {
    for (let looks = 0; looks < 2; looks++) {
      await touch('bg0_bed_donw_rect');
      await listen();
    }
  };
  await lookBelow();
  await carry('bg0_tanzi', 'sk_wife');
  await touch('bg0_airCtrl', 'bg0_ChoutiRect1');
  await carry('bg0_jiandao', 'bg0_line');
  expect(get('caught').active).toBe(false);
  await lookBelow();
  await until(isLost);
});
