import { reportError } from '#engine/events';

/** How the host's and the servers' operations answer: `success` or `fail`, and after it `complete`. */
export interface Answers<Result = void, Failure = unknown> {
  success?(result: Result): void;
  fail?(error: Failure): void;
  complete?(): void;
}

export interface Settle<Result, Failure> {
  success(result: Result): void;
  fail(error: Failure): void;
}

/** Runs a callback that is not ours: its fault ends that call alone. */
export function callSafely<Arguments extends unknown[]>(
  callback: ((...args: Arguments) => void) | undefined,
  ...args: Arguments
): void {
  try {
    callback?.(...args);
  } catch (error) {
    reportError(error);
  }
}

/** The same for a question: when it fails, the answer is `otherwise`. */
export function askSafely<Answer>(question: () => Answer, otherwise: Answer): Answer {
  try {
    return question();
  } catch (error) {
    reportError(error);
    return otherwise;
  }
}

/** Only the first answer counts, whatever events still come in. */
export function settleOnce<Result, Failure>(answers: Answers<Result, Failure> = {}): Settle<Result, Failure> {
  let settled = false;
  const answer = (deliver: () => void) => {
    if (settled) return;
    settled = true;
    callSafely(deliver);
    callSafely(() => answers.complete?.());
  };
  return {
    success: result => answer(() => answers.success?.(result)),
    fail: error => answer(() => answers.fail?.(error)),
  };
}
