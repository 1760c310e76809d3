/** Something loaded that can be given back. Whoever keeps one counts itself in and out; at none left it is freed. */
export abstract class Asset {
  private users = 0;

  constructor(readonly name: string) {}

  get refCount(): number {
    return this.users;
  }

  addRef(): this {
    this.users += 1;
    return this;
  }

  decRef(): void {
    this.users = Math.max(0, this.users - 1);
    if (this.users === 0) this.release();
  }

  /** Frees the memory; the asset loads again when it is next asked for. */
  abstract release(): void;
}

/** Plain data of a bundle. */
export class DataAsset extends Asset {
  constructor(
    name: string,
    readonly json: unknown,
  ) {
    super(name);
  }
  release(): void {}
}
