/** Gathers game data and sends it in batches, one at a time. */
import { callSafely } from '../core/settle.ts';
import { vq } from '../facade/vq.ts';
import { getTime } from '../utils/time-util.ts';
import type { GameRequest, NetError } from './game-server-client.ts';

export interface SaveBatch {
  key: string[];
  /** The records' JSON texts, in the order of the keys. */
  val: string[];
  time: number;
}

export interface SaveAnswers {
  success?(result: unknown): void;
  fail?(error: NetError): void;
}

type Send = (batch: SaveBatch, answers: Pick<GameRequest, 'success' | 'fail' | 'ended'>) => void;

export class SaveQueue {
  /** The latest text of each key that no batch holds yet. */
  private readonly _localData = new Map<string, string>();
  private readonly _saveDataList: { batch: SaveBatch; answers: SaveAnswers }[] = [];

  constructor(private readonly send: Send) {}

  put(key: string, text: string): void {
    this._localData.set(key, text);
  }

  /** Hands over what no batch holds yet, and forgets it. */
  take(): [key: string, text: string][] {
    const taken = [...this._localData];
    this._localData.clear();
    return taken;
  }

  flush(answers: SaveAnswers): void {
    const texts = this.take();
    if (!texts.length) return callSafely(answers.success, {});
    const batch = { key: texts.map(([key]) => key), val: texts.map(([, text]) => text), time: getTime() };
    this._saveDataList.push({ batch, answers });
    if (this._saveDataList.length === 1) this.sendFirst();
  }

  private sendFirst(): void {
    const [first] = this._saveDataList;
    if (!first) return;
    // Some refusals answer nobody. The batch behind must leave all the same.
    let saved = false;
    let answer = () => {};
    this.send(first.batch, {
      success: result => {
        saved = true;
        answer = () => callSafely(first.answers.success, result);
      },
      fail: error => {
        answer = () => callSafely(first.answers.fail, error);
      },
      ended: () => {
        this._saveDataList.shift();
        if (!saved && !vq.gameConfig.mixedLogin) this.putBack(first.batch);
        this.sendFirst();
        answer();
      },
    });
  }

  /**
   * What could not be saved leaves with the next batch, unless a newer text of the same key is waiting. In mixed mode
   * the device has its copy, and the next save brings the server up to date.
   */
  private putBack({ key: keys, val }: SaveBatch): void {
    keys.forEach((key, index) => {
      const newerWaits = this._localData.has(key) || this._saveDataList.some(({ batch }) => batch.key.includes(key));
      if (!newerWaits) this._localData.set(key, val[index]);
    });
  }
}
