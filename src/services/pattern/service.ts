/** What all service managers share: the variant of their platform, and methods that pass on to it. */
import { system } from '#engine';
import { log } from '#engine/log';
import { type Call, type Operations, type Row, variantOf } from './operations.ts';
import { type Callback, Replies } from './replies.ts';

interface Service<I> {
  readonly mInterface: I;
  readonly replies: Replies;
}

function addMethod(
  target: { prototype: object },
  name: string,
  method: (this: Service<Record<string, Call>>, ...args: unknown[]) => unknown,
) {
  Object.defineProperty(target.prototype, name, { value: method, configurable: true });
}

/**
 * A class to extend, with a method for every operation and every callback that needs no work of its own; `Own` names the
 * operations that the extending class writes itself. A last argument that is a function waits for the answer.
 */
export function serviceOf<I extends object, Own extends keyof I = never>(operations: Operations<I>, name: string) {
  class Manager implements Service<I> {
    readonly mInterface = variantOf(operations);
    readonly replies = new Replies(name);

    constructor() {
      log(`${name} constructor~`);
      log(`${name}:platform = ${system.platform}`);
    }
  }
  const callbacks = new Set<Callback>();
  for (const [operation, { answer }] of Object.entries<Row<unknown>>(operations)) {
    if (answer) callbacks.add(answer.by);
    addMethod(Manager, operation, function (...args) {
      const listener = args.at(-1);
      if (answer && typeof listener === 'function') this.replies.wait(answer, args.pop() as Call);
      return this.mInterface[operation](...args);
    });
  }
  for (const callback of callbacks) {
    addMethod(Manager, callback.name, function (...args) {
      this.replies.receive(callback, args);
    });
  }
  return Manager as unknown as new () => Service<I> & Omit<I, Own>;
}
