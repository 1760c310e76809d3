import { log } from '#engine/log';
import { publish } from '../pattern/answers.ts';
import type { AnswerListener } from '../pattern/replies.ts';
import { serviceOf } from '../pattern/service.ts';
import { coreOperations } from './operations.ts';

/** The install's identity, the remote configuration, and the pages and accounts of the shell or host. */
export class CoreManager extends serviceOf(coreOperations, 'CoreManager') {
  static readonly Instance: CoreManager = publish('CoreManager', new CoreManager());

  static readonly SurveyResState = { UnLoad: 0, Loading: 1, Loaded: 2, LoadFail: 3 } as const;

  /** The one listener for the answer to `initGameConfig`. */
  SetOnNewConfigFectched(listener: AnswerListener<[success: boolean]>): void {
    this.replies.wait(coreOperations.initGameConfig.answer, listener);
  }

  NavigateToMiniProgramCallBack(text: string): void {
    log(`NavigateToMiniProgramCallBack info：${text}`);
  }
}
