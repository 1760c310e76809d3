/** Turns a look and the motions it needs into a skeleton with exactly the pictures that those motions show. */
import { type SkeletonAnimation, SkeletonData, type SlotData } from '#engine/skeleton/data';
import type { Picture } from '../picture.ts';
import { named } from '../unknown-name.ts';
import { animate, combine, type MotionList } from './animate.ts';
import { bonesOf } from './bones.ts';
import { builds, heightOf } from './build.ts';
import { Cast } from './cast.ts';
import { type Look, type LookName, looks } from './looks.ts';
import type { Holding, Motion } from './motions.ts';

export interface SkeletonSource {
  data: SkeletonData;
  /** By frame name. */
  pictures: Record<string, Picture>;
}

export interface PersonProps {
  look: LookName | Look;
  /** From the soles to the crown, in design units. */
  height: number;
  /** The level's own names for what the person does: `{ daiji: 'idle', shengqi: ['hips', 'angry'] }`. */
  animations: Record<string, MotionList>;
  /** In every animation. */
  holds?: Holding | Holding['art'];
  facing?: 'left' | 'right';
  shadow?: boolean;
  /** Changes of the look by name, for `skeleton.skin`. They can add a hat, but not take one off. */
  skins?: Record<string, Partial<Look>>;
}

export function person({
  look,
  height,
  animations,
  holds,
  facing,
  shadow = true,
  skins = {},
}: PersonProps): SkeletonSource {
  const person = typeof look === 'string' ? named<Look>('look', looks, look) : look;
  const build = builds[person.build];
  const scale = height / heightOf(build);
  const always: Motion = {
    pose: facing ? { turn: 0.7 } : {},
    ...(holds && { holds: typeof holds === 'string' ? { art: holds } : holds }),
  };
  const rest = always.pose ?? {};
  const cast = new Cast(person, scale, height);
  const played: Record<string, SkeletonAnimation> = {};
  for (const [name, list] of Object.entries(animations)) {
    played[name] = animate(build, scale, combine(always, list), rest, cast);
  }
  const changed = Object.entries(skins).map(([name, changes]) => [name, { ...person, ...changes }] as const);
  for (const one of [person, ...changed.map(([, look]) => look)]) cast.wear(one);
  if (shadow) cast.show('shadow', 'shadow');
  const slots = cast.slots();
  for (const slot of slots) settle(slot, Object.values(played));
  const bones = bonesOf(build, rest, scale, facing === 'left');
  const looksOf = Object.fromEntries(changed.map(([name, look]) => [name, cast.skin(name, look)]));
  return { data: new SkeletonData(bones, slots, played, looksOf), pictures: cast.pictures };
}

/** What a slot shows in every animation all the time, it shows at rest; what no animation shows is worn. */
function settle(slot: SlotData, animations: SkeletonAnimation[]): void {
  const shown = new Set(animations.flatMap(({ slots }) => slots?.[slot.name]?.map(([, name]) => name) ?? ['']));
  const [only] = shown;
  if (shown.size !== 1) return;
  slot.shows = only || slot.name;
  for (const { slots } of animations) delete slots?.[slot.name];
}
