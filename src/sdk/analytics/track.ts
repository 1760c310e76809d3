/** Reports the first start and running counts of shown ads, by rules that the publisher sends for each app. */
import { parseJson } from '#libs/utils/json';
import { DAY_MS } from '#libs/utils/time-util';
import type { AdShowReport } from '../data/index.ts';
import { log } from '../log.ts';
import { encoded, json, memberOf, sendValue, textOf } from '../requests.ts';
import type { Rksdk } from '../rksdk.ts';
import { trackDef as def } from './track-def.ts';

export interface TrackRule {
  /** The event to report. */
  event: string;
  eventType: number;
  /** Shows of its ad kind that it needs. */
  times: number;
  /** How often it may fire, and when. */
  loop: number;
  /** Percent; from 100 on, and from 0 down, it always fires. */
  rate: number;
  adType: number | string;
  timeType: number;
}

const EVENT_TYPES = 7;
const LAUNCH = 'launch';
const RULES = 'rksdkTrackConfig';
const firedItem = (event: string): string => `track_type_${event}`;

/** The first match counts. */
const adKinds: [test: RegExp, kind: number][] = [
  [/plaque/, def.AD_TYPE_PLAQUE],
  [/splash/, def.AD_TYPE_SPLASH],
  [/banner/, def.AD_TYPE_BANNER],
  [/^(?!.*minivideo).*video/s, def.AD_TYPE_VIDEO],
  [/msg|yuans/, def.AD_TYPE_MSG],
  [/icon|minivideo/, def.AD_TYPE_ICON],
];

interface Loop {
  /** When it may fire at all. */
  isOpen(sdk: Rksdk): boolean;
  once?: boolean;
}
const always = () => true;
const onLaunchDay = (sdk: Rksdk) => sdk.track.isLaunchDay();
const within24Hours = (sdk: Rksdk) => sdk.track.is24Hours();

const loops: Record<number, Loop | undefined> = {
  [def.LOOP_FIRST_DAY_ONCE]: { isOpen: onLaunchDay, once: true },
  [def.LOOP_ONCE]: { isOpen: always, once: true },
  [def.LOOP_FIRST_DAY]: { isOpen: onLaunchDay },
  [def.LOOP_FOREVER]: { isOpen: always },
  [def.LOOP_24_FIRST]: { isOpen: within24Hours, once: true },
  [def.LOOP_24_FOREVER]: { isOpen: within24Hours },
};

const emptyLists = (): TrackRule[][] => Array.from({ length: EVENT_TYPES }, () => []);

export const createTrack = (sdk: Rksdk) => ({
  /** Rules by event type. */
  hashMap: [] as TrackRule[][],

  init(): void {
    const { data, track, tools } = sdk;
    if (!data.getItem('launch_date', '')) data.setItem('launch_date', track.getStrDate());
    if (!data.getItem('reyun_launch_time', '')) data.setItem('reyun_launch_time', tools.timeStamp());
    track.hashMap = emptyLists();
    track.getTrackConfig();
  },

  /** Rules of a player who came through an advertisement are fetched once, those of others at each start. */
  getTrackConfig(): void {
    const { data, track, pt } = sdk;
    const stored = parseJson(data.getItem(RULES, ''));
    if (Array.isArray(stored) && stored.length) {
      log('深度上报事件，使用本地数据初始化！');
      return track.parseConfig(stored);
    }
    const request = {
      appid: data.appid,
      pid: data.appid,
      cha: textOf(pt?.channel),
      buy_id: data.getItem('rksdkBuyChannel', 'null'),
      buy_act: data.getItem('rksdkBuyAccount', 'null'),
    };
    log(`请求网络获取深度上报事件配置 json = ${json(request)}`);
    const loggedAs = {
      success: '请求网络获取深度上报事件配置成功 request = ',
      fail: '请求网络获取深度上报事件配置失败 request = ',
    };
    sendValue(sdk, data.reYunUrl, encoded(request), loggedAs, (ok, reply) => {
      const rules = memberOf(reply, 'data');
      if (!ok || memberOf(reply, 'errmsg') !== 'success' || !Array.isArray(rules) || !rules.length) {
        return log('深度上报事件网络获取失败！');
      }
      if (data.getItem('rksdkBuyAccount', '')) data.setItem(RULES, json(rules));
      track.parseConfig(rules);
    });
  },

  parseConfig(rules: TrackRule[]): void {
    const isLaunch = (rule: TrackRule) =>
      rule.event === LAUNCH && rule.eventType === def.EVENT_TYPE_TIME && rule.times === 0;
    for (const rule of rules) if (!isLaunch(rule)) sdk.track.hashMap[rule.eventType]?.push(rule);
    sdk.track.fixEvents();
    if (rules.some(isLaunch)) sdk.track.report(LAUNCH, null);
  },

  /** Drops the rules that cannot fire any more. */
  fixEvents(): void {
    const { track, data } = sdk;
    const isOutdated = ({ loop, timeType, event }: TrackRule): boolean => {
      const forLaunchDay = loop === def.LOOP_FIRST_DAY_ONCE || loop === def.LOOP_FIRST_DAY;
      if ((forLaunchDay || timeType === def.TIME_TYPE_DAY_TOTAL) && !track.isLaunchDay()) return true;
      const once = loop === def.LOOP_FIRST_DAY_ONCE || loop === def.LOOP_ONCE;
      return once && Number(data.getItem(firedItem(event), 0)) > 0;
    };
    track.hashMap = track.hashMap.map(list => list.filter(rule => !isOutdated(rule)));
  },

  /** Hears of every custom event; only shown ads matter. */
  event(eventId: string, payload: unknown): void {
    if (/^ad_.*_showed$/s.test(eventId)) sdk.track.checkAd(payload as AdShowReport | null);
  },

  checkAd(report: AdShowReport | null | undefined): void {
    if (!report) return;
    const type = String(report.adSourceType);
    const kind = adKinds.find(([test]) => test.test(type))?.[1];
    if (!kind) return log(`adType is error ,type is ${type}`);
    log('checkAd');
    const item = `ny_ad_type_${kind}`;
    const count = Number(sdk.data.getItem(item, 0)) + 1;
    sdk.data.setItem(item, count);
    sdk.track.checkADEvent(kind, count, report);
  },

  checkADEvent(kind: number, count: number, report: AdShowReport): void {
    log('checkADEvent');
    for (const { adType, times, event, loop, rate } of sdk.track.hashMap[def.EVENT_TYPE_EVENT] ?? [])
      if (Number(adType) === kind && times <= count) sdk.track.checkLoop(event, loop, rate, report);
  },

  /** A rule that may fire once has had its turn even when chance was against it. */
  checkLoop(event: string, loop: number, rate: number, report: AdShowReport): void {
    const rule = loops[loop];
    if (!rule?.isOpen(sdk)) return;
    if (rule.once) {
      if (Number(sdk.data.getItem(firedItem(event), 0)) > 0) return;
      sdk.data.setItem(firedItem(event), 1);
    }
    if (rate <= 0 || rate >= 100 || sdk.around.random() * 100 <= rate) sdk.track.report(event, report);
  },

  report(event: string, payload: unknown): void {
    try {
      log(`event : ${event}value ：${json(payload)}`);
      if (event === LAUNCH) sdk.data.setItem('track_active_flag_3', 1);
      sdk.rkCommonFunc.tjSendTrackingEvent(event, payload);
    } catch (error) {
      log(`report 异常 ${json(error)}`);
    }
  },

  isLaunchDay: (): boolean => sdk.data.getItem('launch_date', '') === sdk.track.getStrDate(),
  getStrDate: (): string => new Date(sdk.around.clock.now()).toLocaleDateString(),
  is24Hours(): boolean {
    const elapsed = sdk.tools.timeStamp() - Number(sdk.data.getItem('reyun_launch_time', 0));
    return elapsed > 0 && elapsed <= DAY_MS;
  },
});
