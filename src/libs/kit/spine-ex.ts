import { clock, SkeletonData } from '#engine';

/** A figure of the same parts under a name of its own: what is changed in one leaves the other as it is. */
export function copy(data: SkeletonData | null): SkeletonData | null {
  if (!data) return null;
  const { bones, slots, animations, skins } = structuredClone({ ...data, source: null });
  return new SkeletonData(bones, slots, animations, skins, `${data.name}_${clock.now()}_copy`, data.source);
}
