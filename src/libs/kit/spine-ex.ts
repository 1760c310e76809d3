import { clock, SkeletonData } from '#engine';

/** A figure of the same parts under a name of its own: what is changed in one leaves the other as it is. */
export function copy(data: SkeletonData | null): SkeletonData | null {
  if (!data) return null;
  const { bones, slots, animations, skins } = JSON.parse(JSON.stringify({ ...data, source: null })) as SkeletonData;
  return new SkeletonData(bones, slots, animations, skins, `${data.name}_${clock.now()}_copy`, data.source);
}
