/**
 * Classes for games that are written without `class`: each is a table of members on top of another one. An instance
 * begins with its `ctor`; within a member, `_super` is the one that it replaces.
 */
type Method = (this: Instance, ...args: never[]) => unknown;
export type Instance = { ctor?(...given: unknown[]): void; _super?: Method };
// biome-ignore lint/suspicious/noExplicitAny: members of every shape
type Members = Record<string, any>;
type Constructor = new (...given: never[]) => object;

/** A static member of each class that can be built upon. */
export function extend(this: Constructor, members: Members & ThisType<Members>): typeof Class {
  const replaced: Members = this.prototype;
  const Extended = class extends this {};
  for (const [name, member] of Object.entries(members)) {
    const own = typeof member === 'function' ? withSuper(member, replaced[name]) : member;
    Object.assign(Extended.prototype, { [name]: own });
  }
  return Extended as unknown as typeof Class;
}

const withSuper = (method: Method, replaced: Method | undefined): Method =>
  function (...args) {
    const outer = this._super;
    this._super = replaced;
    try {
      return method.apply(this, args);
    } finally {
      this._super = outer;
    }
  };

export class Class {
  static readonly extend = extend;

  constructor(...given: unknown[]) {
    (this as Instance).ctor?.(...given);
  }
}
