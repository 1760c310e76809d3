/** What all service managers share: the variant of their platform, and methods that pass on to it. */
import { system } from '#engine';
import { type Answer, answerOf, decodePayload } from './answers.ts';
import { type AnswerListener, ListenerMap } from './listeners.ts';
import { log, masked } from './log.ts';
import { type Call, type Operations, type Row, variantOf } from './operations.ts';

type Methods = Record<string, Call>;

function addMethods(target: { prototype: object }, operations: object, methodFor: (operation: string) => Call): void {
  for (const operation of Object.keys(operations)) {
    Object.defineProperty(target.prototype, operation, { value: methodFor(operation), configurable: true });
  }
}

/**
 * A class to extend, with a method for every operation that needs no work of its own; `Own` names those that
 * the extending class writes itself. A service without a name logs nothing when it is made.
 */
export function serviceOf<I extends object, Own extends keyof I = never>(operations: Operations<I>, name?: string) {
  class Service {
    readonly mInterface = variantOf(operations);

    constructor() {
      if (!name) return;
      log(`${name} constructor~`);
      log(`${name}:platform = ${system.platform}`);
    }
  }
  addMethods(
    Service,
    operations,
    operation =>
      function (this: { mInterface: Methods }, ...args) {
        return this.mInterface[operation](...args);
      },
  );
  return Service as new () => { readonly mInterface: I } & Omit<I, Own>;
}

/** Operations that the shell answers later, each under its action. */
export type AskingOperations<I> = { readonly [K in keyof I]: Row<I[K]> & { action: string } };

type Asking<I> = {
  [K in keyof I]: I[K] extends (...args: infer A) => void
    ? (...args: [...A, listener?: AnswerListener<Answer>]) => void
    : never;
};

/** Like `serviceOf`, for services whose methods take a listener after the operation's own arguments. */
export function askingServiceOf<I extends object, Own extends keyof I = never>(
  operations: AskingOperations<I>,
  name: string,
) {
  class AskingService extends serviceOf<object>(operations, name) {
    readonly funcMap = new ListenerMap<Answer>();

    /** Brings the shell's answer to the listener that waits under its action. */
    protected answer(callback: string, success: boolean, result: unknown, action: unknown, payload: unknown): void {
      const text = decodePayload(payload);
      log(`${name}:${callback} result = ${result} action = ${action} info = ${masked(text)}`);
      this.funcMap.answer(action, ...answerOf(success, text));
    }
  }
  addMethods(
    AskingService,
    operations,
    operation =>
      function (this: { funcMap: ListenerMap<Answer>; mInterface: Methods }, ...args) {
        const { action } = operations[operation as keyof I];
        if (typeof args.at(-1) === 'function') this.funcMap.wait(action, args.pop());
        this.mInterface[operation](...args);
      },
  );
  return AskingService as unknown as new () => AskingService & { readonly mInterface: I } & Omit<Asking<I>, Own>;
}
