import type { AdPlacement } from '../data/ad-config.ts';
import type { AdShowReport } from '../data/index.ts';
import type { Fields } from '../host.ts';
import { log } from '../log.ts';
import type { Rksdk } from '../rksdk.ts';

/** How an ad ended for the player. Mind that 0 pays. */
export const AdResult = { done: 0, closedEarly: 1, failed: 2 } as const;

/** A host that says nothing for so long has no ad. */
const LOAD_LIMIT_SECONDS = 30;

/** An ad that the game asked for. Whatever the host reports, the game hears of it exactly once. */
export class Opening {
  isOver = false;
  readonly report: AdShowReport;

  constructor(
    private readonly sdk: Rksdk,
    private readonly position: string,
    private readonly placement: AdPlacement,
    /** Runs with the answer. */
    private readonly end?: () => void,
  ) {
    const { ecpm, sid, type } = placement;
    this.report = { ecpm, sid, adPos: position, adSourceType: type };
  }

  limitLoad(giveUp: () => void): void {
    this.after(LOAD_LIMIT_SECONDS, giveUp);
  }

  /** Unless the next step comes first. */
  after(seconds: number, act: () => void): void {
    this.sdk.timer.restart(this, seconds, act);
  }

  loaded(): void {
    this.sdk.timer.removeTaskByTarget(this);
  }

  failedToLoad(error: unknown): void {
    const { ecpm, sid, type } = this.placement;
    this.answer({ ecpm, sid, adName: this.position, adSourceType: type, error, adResult: AdResult.failed });
  }

  failedToOpen(error: unknown): void {
    this.answer({ ...this.ended(AdResult.failed), error });
  }

  closed(adResult: number): void {
    const result = this.ended(adResult);
    log(`onClose = ${JSON.stringify(result)}`);
    this.answer(result);
  }

  private ended(adResult: number): Fields {
    return { ...this.report, adResult, adName: this.position, adType: this.placement.type };
  }

  private answer(result: Fields): void {
    if (this.isOver) return;
    this.isOver = true;
    this.loaded();
    this.end?.();
    this.sdk.answerGame('VideoCallBack', JSON.stringify(result));
  }
}
