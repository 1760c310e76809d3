import { director } from '#engine/director';
import { reportError } from '#engine/events';
import { optionalRef } from '#engine/references';
import { Label } from '#engine/widgets/label';
import { ProgressBar } from '#engine/widgets/progress-bar';
import { AppEvent, EventManager } from '../core/event-manager.ts';
import { vq } from '../facade/vq.ts';
import type { NetError } from '../net/game-server-client.ts';
import { Toast } from '../popup/toast.ts';
import { SceneBase } from '../scene/scene-base.ts';

export const REQUEST_FAILED = '请求错误';
const PLAYS_ALONE = '没有连上服务器，先离线玩。别处也玩过的话，联网后只保留其中一份进度。';
/** Seconds for so many words. */
const READING_TIME = 7;

/** What a step takes of the way that is left; nobody knows how many more there will be. */
const STEP_SHARE = 0.5;

/** What a start-up step does when it has failed. */
interface Recovery {
  retry: () => void;
  /** For the player, when the error has no words of its own. */
  text: string;
  /** The step can do without a server. */
  offline?: boolean;
  beforeTip?: () => void;
}

/** The start-up as the player sees it: a bar that moves on, and a question when something does not. */
export abstract class ProgressScene extends SceneBase {
  progress = optionalRef(ProgressBar);
  progressLabel = optionalRef(Label);

  /** How often a failed step is tried again before the player hears of it. */
  MAX_REPEAT_TIMES = 1;
  protected _repeatTimes = 0;

  /** While a step waits, the bar creeps up to this limit. */
  protected _isNet = false;
  protected _maxProgress = 1;
  /** Fills what is left of the bar. */
  protected isLastStep = false;

  /** Each step counts from 0 to 1 for itself; the bar shows them as one way, and never goes back. */
  private stepDone = 0;
  private stepStart = 0;

  private stage = 0;

  /**
   * The way on from here. Hosts and servers answer twice, or long after the player has taken another way: what comes
   * first leads on, and all else that was asked for at this point is ignored.
   */
  protected ahead<Arguments extends unknown[]>(goOn: (...args: Arguments) => void): (...args: Arguments) => void {
    const { stage } = this;
    return (...args) => {
      if (stage !== this.stage) return;
      this.stage += 1;
      goOn(...args);
    };
  }

  override update(seconds: number): void {
    if (this._isNet && this.stepDone < this._maxProgress) this.advance(Math.min(1, this.stepDone + seconds));
  }

  setProgress(text?: string, value?: number): void {
    if (text && this.progressLabel) this.progressLabel.text = text;
    if (value !== undefined) this.advance(value);
  }

  private advance(done: number): void {
    const bar = this.progress;
    if (!bar) return;
    if (done < this.stepDone) this.stepStart = bar.progress;
    this.stepDone = done;
    const share = this.isLastStep ? 1 : STEP_SHARE;
    bar.progress = Math.max(bar.progress, this.stepStart + (1 - this.stepStart) * share * done);
  }

  protected showProgress(shown: boolean): void {
    for (const part of [this.progress, this.progressLabel]) if (part) part.node.active = shown;
  }

  showTip(message: string, submit: () => void, cancel?: () => void, needClose = false): void {
    EventManager.instance.emit(AppEvent.SHOW_TIP, message, submit, cancel, needClose);
  }

  /** To try again or to leave the game. */
  protected askAgain(message: string, retry: () => void): void {
    this.showTip(message, retry, () => director.end(), true);
  }

  /** A fault in what the game does with an answer stops the start-up only until the player has it tried again. */
  protected async run(step: () => unknown): Promise<void> {
    try {
      await step();
    } catch (error) {
      reportError(error);
      this.askAgain(REQUEST_FAILED, () => void this.run(step));
    }
  }

  /** Tries again, then without a server, then when the player wants it. */
  protected recover(error: NetError | undefined, { retry, text, offline, beforeTip }: Recovery): void {
    if (this._repeatTimes < this.MAX_REPEAT_TIMES) this._repeatTimes += 1;
    else if (offline && vq.gameConfig.mixedLogin) {
      vq.gameConfig.forbiddenNetWork = true;
      Toast.makeText(null, PLAYS_ALONE, READING_TIME).show();
    } else {
      beforeTip?.();
      return this.askAgain(error?.errMsg || text, retry);
    }
    retry();
  }
}
