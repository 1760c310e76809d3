import { reportError } from '#engine';
import { log } from '#engine/log';
import { callSafely } from '#libs/core/settle';
import { masked } from '#libs/log/masked';
import { parseRecord, publish } from '../pattern/answers.ts';
import { serviceOf } from '../pattern/service.ts';
import { ListenerQueues } from './listener-queues.ts';
import { type ADInterface, type AdListener, adOperations, type Outcome, shellFields } from './operations.ts';

/** What the publisher SDK tells: watched to the end, or failed to load or open. */
const WATCHED = 0;
const FAILED = 2;

/** Whether no ad was shown at all. */
export const wasRefused = (details: Record<string, unknown>): boolean => details.adResult === FAILED;

export class ADManager extends serviceOf<ADInterface, 'openAd' | 'openYsAd'>(adOperations, 'ADManager') {
  static readonly Instance: ADManager = publish('ADManager', new ADManager());

  /** Listeners by position; answers come in the order of the requests. */
  readonly callHashMap = new ListenerQueues<Outcome>();
  private adClickFun?: (value: unknown) => void;

  openAd(position: string, listener?: AdListener): void {
    this.open(position, listener, () => this.mInterface.openAd(position));
  }

  openYsAd(position: string, width: number, height: number, x: number, y: number, listener?: AdListener): void {
    this.open(position, listener, () => this.mInterface.openYsAd(position, width, height, x, y));
  }

  /** A refused opening is answered at once: left in the queue, its listener would take the next ad's reward. */
  private open(position: string, listener: AdListener | undefined, request: () => boolean | void): void {
    if (listener) this.callHashMap.wait(position, listener);
    let accepted: boolean | void = false;
    try {
      accepted = request();
    } catch (error) {
      reportError(error);
    }
    if (accepted === false && listener) this.callHashMap.answerOnly(listener, position, false, { adResult: FAILED });
  }

  RegisterAdClickedCallFun(listener: (value: unknown) => void): void {
    this.adClickFun = listener;
  }

  UnRegisterAdClickedCallFun(): void {
    this.adClickFun = undefined;
  }

  AdClicked(value: unknown): void {
    callSafely(this.adClickFun, value);
  }

  /** The native shell answers in fields joined by "#", the publisher SDK in JSON. */
  VideoCallBack(answer: string): void {
    const text = String(answer);
    if (text.startsWith('{')) this.hostAnswer(text);
    else this.shellAnswer(text);
  }

  private hostAnswer(text: string): void {
    const details = parseRecord(text);
    log(`小游戏 OpenAd VideoCallBack = ${details ? text : masked(text)}`);
    if (details) this.callHashMap.answer(String(details.adName), details.adResult === WATCHED, details);
  }

  private shellAnswer(text: string): void {
    log(`apk 小游戏 OpenAd VideoCallBack = ${text}`);
    const fields = text.split('#').slice(0, shellFields.length);
    const details = Object.fromEntries(fields.map((field, index) => [shellFields[index], field]));
    this.callHashMap.answer(fields[0], fields[1] === 'true', details);
  }
}
