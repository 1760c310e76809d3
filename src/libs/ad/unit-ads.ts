import { type AdUnits, LoginModel } from '../model/login-model.ts';

type AdKind = Exclude<keyof AdUnits, 'groupId'>;

/**
 * The host's ads of one kind. The login gives a list of unit ids for each kind; a slot is a place in it. Slots with the
 * same unit share one ad, and the empty id is as good as any.
 */
export class UnitAds<Ad> {
  private readonly ads = new Map<string, Ad>();

  constructor(private readonly kind: AdKind) {}

  private get units(): string[] {
    return LoginModel.instance.adId[this.kind] ?? [];
  }

  get slots(): number[] {
    return [...this.units.keys()];
  }

  unitOf(slot = 0): string {
    return this.units[slot] ?? '';
  }

  known(slot?: number): Ad | null {
    return this.ads.get(this.unitOf(slot)) ?? null;
  }

  /** A host that makes none is asked again the next time. */
  get(slot: number | undefined, create: (adUnitId: string) => Ad | null): Ad | null {
    const unit = this.unitOf(slot);
    const ad = this.ads.get(unit) ?? create(unit);
    if (ad) this.ads.set(unit, ad);
    return ad;
  }

  all(): Ad[] {
    return [...this.ads.values()];
  }

  clear(): void {
    this.ads.clear();
  }
}
