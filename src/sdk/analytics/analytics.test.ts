import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { MemoryStore } from '#engine/storage';
import { startOn } from '../testing/start.ts';
import type { TrackRule } from './track.ts';

const NOON = new Date(2024, 4, 10, 12).getTime();
const HOUR = 3_600_000;

beforeEach(() => {
  vi.useFakeTimers({ now: NOON });
});
afterEach(() => {
  vi.useRealTimers();
});

const startWith = (query: Record<string, string>, store = new MemoryStore()) =>
  startOn('wx', { store, launch: { scene: 1001, query } });

describe('records', () => {
  it('say by which advertisement the player came, the query channel first', async () => {
    const channelOf = async (query: Record<string, string>) => {
      const { publisher, store } = await startWith(query);
      return [publisher.records.at(-1)!.channel, store.getItem('customChannel')];
    };
    expect([
      await channelOf({}),
      await channelOf({ clue_token: '' }),
      await channelOf({ clue_token: 'x', weixinadinfo: 'a.b' }),
      await channelOf({ trackid: 'x', callback: 'y' }),
      await channelOf({ trackid: 'x', channel: 'own' }),
    ]).toEqual([
      ['', null],
      ['tt', 'tt'],
      ['gdt', 'gdt'],
      ['bili', 'bili'],
      ['own', 'own'],
    ]);
  });

  it('of an install carry the first advertisement for good, and are sent once', async () => {
    const store = new MemoryStore();
    const first = await startWith({ weixinadinfo: '77.8.9', ad_id: '5', clue_token: 't', pid: 'P' }, store);
    first.sdk.tjSendTrackingEvent('active', {});
    first.sdk.tjSendTrackingEvent('active', {});
    await first.run(1);
    const second = await startWith({ channel: 'later', ad_id: '6' }, store);
    second.sdk.tjSendTrackingEvent('active', {});
    second.sdk.tjSendTrackingEvent('active_pay', {});
    await second.run(1);
    const tracked = [first, second].map(({ publisher }) => publisher.records.filter(({ type }) => type === 'tracking'));
    const trace = { channel: 'gdt', ad_id: '77', clue_token: 't', weixinadinfo: '77.8.9' };
    expect(tracked).toEqual([
      [expect.objectContaining({ eventid: 'active', pid: 'P', ...trace })],
      [expect.objectContaining({ eventid: 'active_pay', ...trace })],
    ]);
    expect(second.publisher.records.filter(({ eventid }) => eventid === 'init')).toEqual([]);
  });

  it('of a login do not wait for a host that never tells its network', async () => {
    const { sdk, publisher, run } = await startOn('win', { isStarted: false });
    const listener = { success: vi.fn(), complete: vi.fn() };
    sdk.onInit(listener);
    sdk.init('project', 'the-app-key', '', '');
    await run(5);
    expect(publisher.records.filter(({ eventid }) => eventid === 'login')).toHaveLength(1);
    const result = { openid: sdk.data.openid, ptOpenid: '', provider: 'wechat', error: 0 };
    expect(listener.success).toHaveBeenCalledExactlyOnceWith(result);
    expect(listener.complete).toHaveBeenCalledExactlyOnceWith(result);
  });
});

describe('rules for deep reports', () => {
  const rule = (more: Partial<TrackRule>): TrackRule => ({
    ...{ event: 'e', eventType: 3, times: 1, loop: 4, rate: 100, adType: 1, timeType: 1 },
    ...more,
  });

  /** Events reported for one shown video after another, so many hours after the first start. */
  async function fired(rules: Partial<TrackRule>[], hours: number[], random = 0.5): Promise<unknown[][]> {
    const store = new MemoryStore();
    const reports: unknown[][] = [];
    for (const hour of hours) {
      vi.setSystemTime(NOON + hour * HOUR);
      const { sdk, publisher, run } = await startOn('wx', { store, random: () => random, isStarted: false });
      publisher.trackRules = rules.map(rule);
      sdk.init('project', 'the-app-key', '', '');
      await run(2);
      sdk.track.checkAd({ adSourceType: 'video' });
      await run(1);
      reports.push(publisher.records.filter(({ type }) => type === 'tracking').map(({ eventid }) => eventid));
    }
    return reports;
  }

  it('fire as often, and for as long, as their loop says', async () => {
    const hours = [0, 1, 20, 30];
    const loops = [1, 2, 3, 4, 5, 6, 7].map(loop => ({ event: String(loop), loop }));
    expect(await fired(loops, hours)).toEqual([['1', '2', '3', '4', '5', '6'], ['3', '4', '6'], ['4', '6'], ['4']]);
  });

  it('count shows of their kind, and have one turn with chance', async () => {
    expect(await fired([{ times: 2 }, { adType: '1' as never, event: 'text' }, { adType: 2 }], [0, 1])).toEqual([
      ['text'],
      ['e', 'text'],
    ]);
    expect(
      await fired(
        [
          { loop: 2, rate: 20 },
          { rate: 60, event: 'lucky' },
        ],
        [0, 1],
      ),
    ).toEqual([['lucky'], ['lucky']]);
    expect(await fired([{ event: 'launch', eventType: 1, times: 0 }], [0, 30])).toEqual([['launch'], ['launch']]);
  });

  it('know the kind of an ad by its type', async () => {
    const { sdk, store } = await startOn('wx');
    for (const adSourceType of ['plaque_video', 'minivideo', 'yuans', 'banner', 'unknown'])
      sdk.track.event('ad_video_showed', { adSourceType });
    sdk.track.event('ad_video_show', { adSourceType: 'video' });
    expect([1, 2, 3, 4, 5, 6].map(kind => store.getItem(`ny_ad_type_${kind}`))).toEqual([
      null,
      '1',
      null,
      '1',
      '1',
      '1',
    ]);
  });
});
