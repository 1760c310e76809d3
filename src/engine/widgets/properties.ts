/**
 * Properties that a component answers to: each new value calls its `onChange`.
 *
 *     export class Label extends Drawing {
 *       declare text: string;
 *       declare size: number;
 *     }
 *     properties(Label, { text: '', size: 40 });
 */
import type { Component } from '../component.ts';

interface Answering extends Component {
  /** Not called before the component's fields are filled. */
  onChange(property: string): void;
}

export function properties<C extends Answering>(type: abstract new () => C, defaults: { [K in keyof C]?: C[K] }): void {
  for (const [name, value] of Object.entries(defaults)) {
    const store = Symbol(name);
    Object.defineProperties(type.prototype, {
      [store]: { value, writable: true },
      [name]: {
        get(this: Record<symbol, unknown>) {
          return this[store];
        },
        set(this: C & Record<symbol, unknown>, next: unknown) {
          if (this[store] === next) return;
          (this as Record<symbol, unknown>)[store] = next;
          if (this.isFilled) this.onChange(name);
        },
      },
    });
  }
}
