/** When an interstitial comes by itself: after so many events, after so much playing, or after a long rest. */
import { clock } from '#engine/clock';
import { randomInt } from '../utils/random-util.ts';
import { AdConfig, type EventRule, type TimeRule } from './ad-config.ts';
import { AdModel } from './ad-model.ts';
import type { InterstitialRequest } from './interstitials.ts';

interface Ads {
  /** A full-screen ad is on its way or on the screen. */
  isBusy(): boolean;
  show(request: InterstitialRequest): void;
}

/** Draws how long to wait, once for each interstitial, and takes the rule's slots in turn. */
class Pace {
  private limit = 0;
  private turn = 0;

  /** Seconds. */
  wait(rule: TimeRule): number {
    this.limit ||= randomInt(...rule.interval);
    return this.limit;
  }

  /** The slot to use now; the next wait is drawn anew. */
  next({ adIds = [] }: TimeRule): number {
    this.limit = 0;
    if (this.turn >= adIds.length) this.turn = 0;
    return adIds[this.turn++] ?? 0;
  }
}

const active = (rule?: TimeRule): rule is TimeRule => !!rule?.switch && !!rule.interval?.length;

const draw = ({ interval }: EventRule): number => (interval?.length ? randomInt(...interval) : 0);

export class InterstitialPacing {
  private entered = false;
  private readonly playing = new Pace();
  private readonly resting = new Pace();
  private lastTime = 0;
  private restSeconds = 0;

  constructor(private readonly ads: Ads) {}

  enterGame(): void {
    this.entered = true;
    this.lastTime = clock.uptime();
    this.onEvent('EnterGame');
  }

  /** Counts the event, and shows an interstitial when one is due. */
  onEvent(event: string): void {
    const rule = AdConfig.interstitial[event];
    if (!rule || this.ads.isBusy()) return;
    const model = AdModel.instance;
    const persist = !!rule.times;
    const due = model.getInterstitialNextTimes(event) || rule.times?.[0] || draw(rule);
    model.setInterstitialNextTimes(event, due);
    const count = model.addInterstitialEventTimes(event, persist);
    if (count < due) return;

    const next = rule.times?.find(times => times > count) ?? count + draw(rule);
    // A rule that says nothing about what comes after its last count is used up with it.
    if (next === count && count > due) return;
    model.setInterstitialNextTimes(event, next, persist);
    clock.setTimeout(() => {
      if (!this.ads.isBusy()) this.ads.show({ name: `事件${event}弹框`, adId: rule.adId });
    }, rule.delay);
  }

  /** A finger came down or moved, or, with `ended`, was lifted. */
  onTouch(ended: boolean): void {
    if (!this.entered) return;
    this.restSeconds = 0;
    const rule = AdConfig.operation;
    if (!active(rule) || !ended || this.ads.isBusy()) return;
    if (clock.uptime() - this.lastTime < this.playing.wait(rule) * 1000) return;
    this.lastTime = clock.uptime();
    this.ads.show({ name: '间隔弹出', adId: this.playing.next(rule) });
  }

  /** Once a second. It asks even while another ad is on the screen. */
  onSecond(): void {
    const rule = AdConfig.unOperation;
    if (!this.entered || !active(rule)) return;
    this.restSeconds += 1;
    if (this.restSeconds <= this.resting.wait(rule)) return;
    this.restSeconds = 0;
    this.ads.show({ name: '长时间未操作', adId: this.resting.next(rule) });
  }
}
