/** A call that a prefab wires to a component's output: which method of which component, and with what. */
import { reportError } from './events.ts';
import type { Node } from './node.ts';

/**
 * How a prefab writes a handler: "method" of a component on the prefab's root, or in full.
 * `component` is needed only where two components of the node have the method.
 */
export type HandlerText = string | { call: string; on?: string; component?: string; data?: string };

export class Handler {
  constructor(
    public target: Node,
    /** Registered name of the component class. */
    public component: string,
    public method: string,
    public data = '',
  ) {}

  /** Calls the method with the arguments and then the handler's own data, if it has any. */
  emit(...args: unknown[]): void {
    if (!this.target.isValid) return;
    const receiver = this.target.getComponent(this.component) as unknown as Record<string, unknown> | null;
    const method = receiver?.[this.method];
    if (typeof method !== 'function') {
      reportError(new Error(`No method ${this.method} in ${this.component} on "${this.target.name}"`));
      return;
    }
    try {
      method.apply(receiver, this.data === '' ? args : [...args, this.data]);
    } catch (error) {
      reportError(error);
    }
  }

  static emitAll(handlers: Handler[], ...args: unknown[]): void {
    for (const handler of [...handlers]) handler.emit(...args);
  }
}
