import { beforeEach, expect, test, vi } from 'vitest';
import { clock, MemoryStore, storage } from '#engine';
import { LoginModel, VQHttp } from '#libs';
import { G_Event } from '../event.ts';
import { Event_key } from '../port.ts';
import { G_Time } from '../time.ts';
import { publishScreens } from '../view/screens.ts';
import { PlayerRecord } from './player-record.ts';
import { property } from './properties.ts';

/** A device whose power goes after so many writes, or that has no room for longer texts than these. */
class Device extends MemoryStore {
  writesLeft = Number.POSITIVE_INFINITY;
  room = Number.POSITIVE_INFINITY;
  override setItem(key: string, value: string): void {
    const old = this.getItem(key)?.length ?? 0;
    if (value.length - old > this.room) throw new Error('full');
    if (this.writesLeft-- <= 0) return;
    this.room -= value.length - old;
    super.setItem(key, value);
  }
}

const noon = new Date(2027, 0, 1, 12).getTime();
let device: Device;

function takeNewDevice(): void {
  device = new Device();
  storage.use(device);
}

beforeEach(() => {
  takeNewDevice();
  clock.freeze(noon);
  G_Time.init();
  G_Event.offAll();
});

/** The game opens on this device with what the login hands out. */
function open(): PlayerRecord {
  device.writesLeft = Number.POSITIVE_INFINITY;
  const record = new PlayerRecord();
  record.init();
  VQHttp.instance.getUserData(false, userData => record.initData(userData));
  return record;
}

function play(record: PlayerRecord, level: number): void {
  clock.advance(1000);
  record.getData(property.obj_level)[level] = { id: level, finish: 1 };
  record.setData(property.cur_tip, level);
  record.save(property.obj_level, property.cur_tip);
}

test('a new player starts with every property at its beginning', () => {
  const record = open();
  expect(record.getData(property.cur_vit, property.obj_level, property.cdkey)).toEqual([0, {}, 0]);
  expect(record.getData(property.arr_guideInfo_vomtra)).toEqual([]);
  expect(record.getData(property.obj_grade_up)).toMatchObject({ role_lv: 1, through_count: 0 });
  expect(record.getData(property.obj_12Level_state)[7]).toMatchObject({ 0: 0, 11: 0 });
  expect(device.getItem('undefined_cur_vit')).toBe('"0"');
});

test('whatever the moment a save is cut off, the player has all of it or the state before', () => {
  const outcomes = new Set<number>();
  for (let writes = 0; writes < 8; writes++) {
    takeNewDevice();
    const record = open();
    play(record, 1);
    device.writesLeft = writes;
    play(record, 2);
    const after = open();
    const tip = after.getData(property.cur_tip);
    const levels = Object.keys(after.getData(property.obj_level));
    expect(levels).toEqual(tip === 2 ? ['1', '2'] : ['1']);
    outcomes.add(tip);
  }
  expect([...outcomes]).toEqual([1, 2]);
});

test('what is only in memory is saved as the game leaves the foreground', () => {
  const record = open();
  record.setData(property.tool_dp_A_vomtra, 3);
  G_Event.emit(Event_key.time_hide, noon);
  expect(open().getData(property.tool_dp_A_vomtra)).toBe(3);
});

test('a damaged item gives way to the snapshot, and with none to a new beginning', () => {
  play(open(), 5);
  device.setItem('timestamp', String(noon + 60_000));
  device.setItem('undefined_obj_level', '{"5":{"id":5,"fin');
  device.setItem('undefined_obj_playLevelData_vomtra', 'null');
  device.setItem('undefined_obj_rank_vomtra', '{"1001":null,"1002":3}');
  const record = open();
  expect(record.getData(property.obj_level)).toEqual({ 5: { id: 5, finish: 1 } });
  expect(record.getData(property.obj_playLevelData_vomtra)).toEqual({});
  expect(record.getData(property.obj_rank_vomtra)).toEqual({ 1002: 3 });
});

test('numbers are kept as text, and only the countdown and local statistics are saved without a snapshot', () => {
  const record = open();
  const send = vi.spyOn(VQHttp.instance, 'saveUserData');
  record.setData(property.time_online_vit_downT, 40);
  record.save(property.time_online_vit_downT);
  expect(device.getItem('undefined_time_online_vit_downT')).toBe('"40"');
  expect(send).not.toHaveBeenCalled();
  expect(open().getData(property.time_online_vit_downT)).toBe(40);

  record.save(property.time_online_vit_downT, property.cur_vit);
  const [key, snapshot] = send.mock.lastCall!;
  expect(key).toBe('userData');
  expect(snapshot).toMatchObject({ timestamp: noon, time_online_vit_downT: '"40"' });
  expect(snapshot).not.toHaveProperty('obj_12Level_state');

  record.setData(property.time_online_vit_downT, 30);
  record.save(property.time_online_vit_downT);
  expect(open().getData(property.time_online_vit_downT)).toBe(30);
});

const [SHANGHAI, TOKYO, PARIS, LOS_ANGELES] = ['Asia/Shanghai', 'Asia/Tokyo', 'Europe/Paris', 'America/Los_Angeles'];
const hour = 3_600_000;

test.each<[way: string, steps: [zone: string, hoursLater: number, isNewDay: boolean][]]>([
  [
    'at home',
    [
      [SHANGHAI, 1, false],
      [SHANGHAI, 12, true],
      [SHANGHAI, 13, false],
      [SHANGHAI, 36, true],
    ],
  ],
  [
    'flying east',
    [
      [TOKYO, 3, false],
      [TOKYO, 10, false],
      [TOKYO, 11, true],
      [TOKYO, 35, true],
    ],
  ],
  [
    'flying west',
    [
      [PARIS, 11, false],
      [PARIS, 18, false],
      [PARIS, 19, true],
      [PARIS, 43, true],
    ],
  ],
  [
    'over the date line',
    [
      [LOS_ANGELES, 3, false],
      [LOS_ANGELES, 5, false],
      [LOS_ANGELES, 29, true],
    ],
  ],
  [
    'with a clock that was years ahead',
    [
      [SHANGHAI, 24 * 900, true],
      [SHANGHAI, 2, false],
      [SHANGHAI, 12, true],
    ],
  ],
])('what counts by the day starts anew once each date: %s', (_way, steps) => {
  vi.stubEnv('TZ', SHANGHAI);
  const start = new Date(2027, 0, 1, 12).getTime();
  clock.freeze(start);
  const record = open();
  record.setData(property.sign_day, 4);
  for (const [zone, hoursLater, isNewDay] of steps) {
    record.setData(property.is_endlessvit, 1);
    vi.stubEnv('TZ', zone);
    clock.freeze(start + hoursLater * hour);
    record.setZeroTime();
    expect(record.getData(property.is_endlessvit, property.sign_day)).toEqual([isNewDay ? 0 : 1, 4]);
  }
  vi.unstubAllEnvs();
});

test('changes add up, and the tools of the hidden-object mode tell the bus', () => {
  const record = open();
  const heard = vi.fn();
  G_Event.on(Event_key.player_tool_ct_A_vomtra, heard);
  record.changeData(property.tool_ct_A_vomtra, 3);
  record.setValue(property.tool_ct_A_vomtra, -1);
  record.setData(property.tool_ct_A_vomtra, 9, false);
  expect(heard.mock.calls).toEqual([[3], [2]]);
});

test('damaged numbers give way to the snapshot, else to 0, and none comes to be', () => {
  play(open(), 5);
  device.setItem('timestamp', String(noon + 60_000));
  for (const [name, text] of Object.entries({ cur_tip: '"NaN"', cur_vit: 'NaN', sign_day: '[1]', cdkey: '["code"]' })) {
    device.setItem(`undefined_${name}`, text);
  }
  const record = open();
  expect(record.getData(property.cur_tip, property.cur_vit, property.sign_day, property.cdkey)).toEqual([
    5,
    0,
    0,
    ['code'],
  ]);
  record.changeData(property.cur_tip, Number.NaN);
  expect(record.getData(property.cur_tip)).toBe(5);
});

const found = { 1001: { 1: 'x'.repeat(50) } };

test('a full device keeps the old group whole, which the player hears once, and takes all when there is room', () => {
  const toast = vi.fn();
  publishScreens({ getViewById: () => ({}), toast } as never);
  const record = open();
  play(record, 1);
  device.room = 20;
  for (let times = 0; times < 2; times++) {
    clock.advance(1000);
    record.setData(property.tool_dp_A_vomtra, 3);
    record.setData(property.obj_playLevelData_vomtra, found);
    record.save(property.tool_dp_A_vomtra, property.obj_playLevelData_vomtra);
  }
  expect(toast.mock.calls).toEqual([['手机存储空间已满，新的进度暂时无法保存']]);
  const values = (from: PlayerRecord) =>
    from.getData(property.tool_dp_A_vomtra, property.obj_playLevelData_vomtra, property.cur_tip);
  expect(values(open())).toEqual([0, {}, 1]);

  device.room = 10_000;
  record.setData(property.cur_tip, 2);
  record.save(property.cur_tip);
  expect(values(open())).toEqual([3, found, 2]);
});

test('a page that was left open takes over what was played in another, and never writes over it', () => {
  const old = open();
  play(old, 1);
  const current = open();
  play(current, 2);
  old.setData(property.tool_ct_A_vomtra, 9);
  old.save();
  expect(old.getData(property.cur_tip, property.tool_ct_A_vomtra)).toEqual([2, 0]);
  expect(open().getData(property.cur_tip)).toBe(2);

  // Side by side, each follows the other and keeps what it has not saved yet.
  old.setData(property.tool_ct_A_vomtra, 9);
  play(current, 3);
  G_Event.emit(Event_key.time_updata, noon);
  play(old, 4);
  expect(Object.keys(open().getData(property.obj_level))).toEqual(['1', '2', '3', '4']);
  old.save();
  expect(open().getData(property.tool_ct_A_vomtra)).toBe(9);
});

/** The account's data arrive with it. */
function logIn(uid: number, isNew: boolean): void {
  LoginModel.instance.initData({ uid, loginToken: `token-${uid}`, isNew });
  LoginModel.instance.takeProgress();
}
const snapshot = { timestamp: noon - 86_400_000, cur_tip: '"40"' };
const tipsAfter = (userData: Record<string, unknown>) => {
  const record = new PlayerRecord();
  record.initData(userData);
  return record.getData(property.cur_tip);
};

test('an account that logs in here first gets its own progress, not what a guest has played; a new one goes on with that', () => {
  play(open(), 5);
  logIn(7, false);
  expect(tipsAfter({ userData: snapshot })).toBe(40);

  takeNewDevice();
  LoginModel.instance.clear();
  play(open(), 5);
  logIn(8, true);
  expect(tipsAfter({})).toBe(5);
  logIn(9, true);
  expect(tipsAfter({})).toBe(0);
  LoginModel.instance.clear();
});

test('an account in which nothing was passed keeps what was bought for the day, and gets what a guest has played', () => {
  play(open(), 5);
  logIn(7, false);
  const bought = { is_endlessvit: '1', obj_unlock_level_video_times: JSON.stringify({ 3: noon }) };
  const record = new PlayerRecord();
  record.initData({ userData: { timestamp: noon + 60_000, time_zero: G_Time.getDayOver(), ...bought } });
  expect(record.getData(property.is_endlessvit, property.obj_unlock_level_video_times)).toEqual([1, { 3: noon }]);
  expect(record.getData(property.obj_level)).toHaveProperty('5');
  LoginModel.instance.clear();
});

test('a guest who has passed nothing yet keeps what videos have opened, in an account in which nothing was passed either', () => {
  const guest = open();
  guest.setData(property.obj_level, { 1: { id: 1 }, 2: { id: 2 } });
  guest.setData(property.obj_unlock_level_video_times, { 3: noon });
  guest.setData(property.is_endlessvit, 1);
  guest.save();
  logIn(7, false);
  const record = new PlayerRecord();
  record.initData({
    userData: { timestamp: noon + 60_000, time_zero: G_Time.getDayOver(), obj_level: '{"1":{"id":1}}' },
  });
  expect(record.getData(property.is_endlessvit, property.obj_unlock_level_video_times)).toEqual([1, { 3: noon }]);
  expect(record.getData(property.obj_level)).toHaveProperty('2');
  LoginModel.instance.clear();
});

test('a newer record from another device keeps what was passed and bought here, and gets the tools of a mode it has not entered', () => {
  logIn(7, false);
  const here = open();
  const passed = (...ids: number[]) => Object.fromEntries(ids.map(id => [id, { id, finish: 1 as const }]));
  here.setData(property.obj_level, { ...passed(1, 2), 10000: { curLevelIndex: 5 }, 10001: { curLevelIndex: 4 } });
  here.getData(property.obj_grade_up).through_count = 2;
  here.setData(property.obj_unlock_level_video_times, { 3: noon });
  for (const name of ['cur_tip', 'is_endlessvit', 'curDiff_tip', 'cur_back'] as const) here.setData(property[name], 1);
  here.save();

  const there = {
    time_zero: here.getData(property.time_zero),
    obj_level: { ...passed(2, 3), 10001: { curLevelIndex: 2 } },
    obj_grade_up: { through_count: 2 },
    obj_unlock_level_video_times: {},
    ...{ cur_tip: 9, is_endlessvit: 0, curDiff_tip: 0, cur_back: 9 },
  };
  const texts = Object.entries(there).map(([name, value]) => [name, JSON.stringify(value)]);
  const record = new PlayerRecord();
  record.initData({ userData: { timestamp: noon + 60_000, ...Object.fromEntries(texts) } });
  expect(record.getData(property.cur_tip, property.is_endlessvit, property.curDiff_tip, property.cur_back)).toEqual([
    9, 1, 1, 9,
  ]);
  expect(record.getData(property.obj_unlock_level_video_times)).toEqual({ 3: noon });
  expect(record.getData(property.obj_grade_up).through_count).toBe(3);
  LoginModel.instance.clear();
});

test('items that nobody has marked yet count as the player’s own: what is newer wins', () => {
  logIn(7, false);
  play(open(), 5);
  device.removeItem('undefined_owner');
  expect(tipsAfter({ userData: snapshot })).toBe(5);
  device.removeItem('undefined_owner');
  expect(tipsAfter({ userData: { ...snapshot, timestamp: noon + 60_000 } })).toBe(40);
  LoginModel.instance.clear();
});

test('what is played after the clock was set back is newer than what was saved before, on the server or by another page', () => {
  logIn(7, false);
  const ahead = { ...snapshot, timestamp: noon + 86_400_000 };
  const pages = [new PlayerRecord(), new PlayerRecord()] as const;
  for (const page of pages) page.initData({ userData: ahead });
  play(pages[0], 5);
  pages[1].save();
  expect(tipsAfter({ userData: ahead })).toBe(5);
  LoginModel.instance.clear();
});

test('progress stays with its account when the login expires during play, online again or not', () => {
  logIn(7, false);
  const record = open();
  play(record, 5);
  LoginModel.instance.clear();
  play(record, 6);
  LoginModel.instance.initData({ uid: 1 });
  expect(tipsAfter({ userData: snapshot })).toBe(6);
  logIn(7, false);
  expect(tipsAfter({ userData: snapshot })).toBe(6);
  LoginModel.instance.clear();
});
