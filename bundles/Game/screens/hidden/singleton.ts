/** One instance of each class below it, made when it is first asked for. */
export abstract class Singleton {
  private static readonly made = new Map<unknown, Singleton>();

  static getInstance<Kind extends Singleton>(this: new () => Kind): Kind {
    const instance = Singleton.made.get(this) ?? new this();
    Singleton.made.set(this, instance);
    return instance as Kind;
  }
}
