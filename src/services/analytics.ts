/*
 * Sends the game's statistics to the platform it runs on: Java methods, iOS selectors or functions
 * of the publisher SDK. The manager at the end offers the operations of the table as methods, and
 * a call passes through the table's entry for the platform, which may reorder or fill up the
 * arguments first. No operation has an answer, so callers never learn whether an event arrived. On
 * the hosts, custom, level and tracking events go to the SDK, while payments and page events are
 * unavailable.
 */
import {
  type Call,
  java,
  logged,
  type Operations,
  passing,
  raises,
  says,
  selector,
  stub,
} from './pattern/operations.ts';
import { serviceOf } from './pattern/service.ts';
import type { PublisherSdk } from './sdk.ts';

/**
 * The order of parameters is the game's own; the table rearranges them where a platform wants
 * another.
 */
export interface TjInterface {
  /**
   * Shares its Java method name with `tJCustomEventLabel`; the signatures, (T)V and (TT)V, tell
   * the two apart. The hosts get an empty label.
   */
  tJCustomEvent(eventId: string): void;
  tJCustomEventLabel(eventId: string, label: string): void;
  /** The map is JSON text. */
  tJCustomEventHashMap(eventId: string, map: string): void;
  /**
   * Both shells take the map before the value: ('buy', 3, '{}') leaves as ('buy', '{}', 3).
   * Android also cuts the value to a whole number, so 2.7 arrives as 2.
   */
  tJEventValue(eventId: string, value: number, map: string): void;
  startLevel(level: string): void;
  finishLevel(level: string, score: string): void;
  failLevel(level: string, score: string): void;
  tJPay(text: string, coin: string, source: number): void;
  /**
   * `price` is declared as text and passes unchanged, whereas `number` and `source` become whole
   * numbers on Android.
   */
  tJPayAndBuy(text: string, item: string, number: number, price: string, source: number): void;
  onPageStart(page: string): void;
  onPageEnd(page: string): void;
  chargeResult(text: string): void;
  /**
   * Meant for the hosts: both native entries raise, and pc does nothing.
   */
  tJSendTrackingEvent(eventId: string, data: unknown): void;
  /** These two are for callers who know that they run in the Android shell, and go there through `mInterface`. */
  setTjParameter(text: string): void;
  setTrackArtifact(text: string): void;
}

/** Calls a function of the publisher SDK; events sent before the SDK has one are dropped. */
const sdk =
  (name: 'tjSendCustomEvent' | 'tjSendLevelEvent' | 'tjSendTrackingEvent'): Call =>
  (...args) => {
    // Read at each call, as the SDK may appear after this module has loaded. `Partial` makes the
    // compiler demand the check for an absent function.
    const loaded = globalThis.rksdk as Partial<PublisherSdk> | undefined;
    (loaded?.[name] as Call | undefined)?.(...args);
  };

/**
 * finishLevel('5', '80') becomes 'complete' with {"levelid":"5","score":"80"} as JSON text.
 * startLevel has no score, and JSON.stringify leaves an undefined field out.
 */
const levelEvent = (kind: string): Call =>
  passing((levelid, score) => [kind, JSON.stringify({ levelid, score })], sdk('tjSendLevelEvent'));

/**
 * The two entries for operations that only the native shells have, to be spread beside `android`
 * and `ios`.
 */
const unavailable = (operation: string) => ({ pc: stub(), web: says(`${operation} 暂不能使用`) });

/**
 * `tJCustomEventHashMap` and `tJEventValue` end in the same Java method; the first has no value of
 * its own and sends -1 in its place.
 */
export const tjOperations: Operations<TjInterface> = {
  tJCustomEvent: {
    android: logged('TJCustomEvent', java('TJCustomEvent', '(T)V')),
    ios: selector('TJCustomEvent:'),
    pc: stub(),
    web: passing(eventId => [eventId, ''], sdk('tjSendCustomEvent')),
  },
  tJCustomEventLabel: {
    android: logged('TJCustomEventLabel', java('TJCustomEvent', '(TT)V')),
    ios: selector('TJCustomEvent2:label:'),
    pc: stub(),
    web: sdk('tjSendCustomEvent'),
  },
  tJCustomEventHashMap: {
    android: logged(
      'TJCustomEventHashMap',
      passing((eventId, map) => [eventId, map, -1], java('TJEventValue', '(TTI)V')),
    ),
    ios: selector('TJCustomEvent3:map:'),
    pc: stub(),
    web: sdk('tjSendCustomEvent'),
  },
  tJEventValue: {
    android: logged(
      'TJEventValue',
      passing((eventId, value, map) => [eventId, map, value], java('TJEventValue', '(TTI)V')),
    ),
    ios: passing((eventId, value, map) => [eventId, map, value], selector('TJEventValue:attributesMap:duration:')),
    ...unavailable('tJEventValue'),
  },
  startLevel: {
    android: logged('StartLevel', java('startLevel', '(T)V')),
    ios: selector('StartLevel:'),
    pc: stub(),
    web: levelEvent('begin'),
  },
  finishLevel: {
    android: logged('FinishLevel', java('finishLevel', '(TT)V')),
    ios: selector('FinishLevel:score:'),
    pc: stub(),
    web: levelEvent('complete'),
  },
  failLevel: {
    android: logged('FailLevel', java('failLevel', '(TT)V')),
    ios: selector('FailLevel:score:'),
    pc: stub(),
    web: levelEvent('fail'),
  },
  tJPay: {
    android: logged('TJPay', java('TJPay', '(TTI)V')),
    ios: selector('TJPay:coin:source:'),
    ...unavailable('tJPay'),
  },
  tJPayAndBuy: {
    android: logged('TJPayAndBuy', java('TJPayAndBuy', '(TTITI)V')),
    ios: selector('TJPayAndBuy:item:number:price:source:'),
    ...unavailable('tJPayAndBuy'),
  },
  onPageStart: {
    android: logged('onPageStart', java('onPageStart', '(T)V')),
    ios: selector('onPageStart:'),
    ...unavailable('onPageStart'),
  },
  onPageEnd: {
    android: logged('onPageEnd', java('onPageEnd', '(T)V')),
    ios: selector('onPageEnd:'),
    ...unavailable('onPageEnd'),
  },
  chargeResult: { android: java('TJChargeResult', '(T)V'), ios: raises, ...unavailable('chargeResult') },
  tJSendTrackingEvent: { android: raises, ios: raises, pc: stub(), web: sdk('tjSendTrackingEvent') },
  setTjParameter: { android: java('setTjParameter', '(T)V'), ios: raises, ...unavailable('setTjParameter') },
  setTrackArtifact: { android: java('setTrackArtifact', '(T)V'), ios: raises, ...unavailable('setTrackArtifact') },
};

/**
 * Operations that the manager does not offer under their own names: `chargeResult` has the two
 * methods below, the others are reached through `mInterface`.
 */
type Own = 'chargeResult' | 'setTjParameter' | 'setTrackArtifact';

/**
 * Nothing here is called back by a platform, so the instance is not published globally as the ad
 * and cash managers are.
 */
export class TjManager extends serviceOf<TjInterface, Own>(tjOperations, 'TjManager') {
  static readonly Instance: TjManager = new TjManager();

  tJChargeResult(text: string): void {
    this.mInterface.chargeResult(text);
  }

  /**
   * Takes the same way as `tJChargeResult`, so the shell cannot tell which of the two was called.
   * On iOS both raise.
   */
  tJPayOnAccount(text: string): void {
    this.mInterface.chargeResult(text);
  }
}
