/**
 * Four-legged animals that act:
 *
 *     animal({ kind: 'dog', height: 190, animations: { daiji: 'stand', zou: 'walk', jingxia: 'fright' } })
 *
 * All have the same bones and motions; what differs is written down in `kinds.ts`.
 */
import { type BoneData, type SkeletonAnimation, SkeletonData, type SlotData } from '#engine/skeleton/data';
import { framed } from '../people/part.tsx';
import type { SkeletonSource } from '../people/person.ts';
import { round } from '../people/timeline.ts';
import type { Picture } from '../picture.ts';
import { named } from '../unknown-name.ts';
import { animate } from './animate.ts';
import { type Channel, jointsOf, parents } from './joints.ts';
import { type Animal, type AnimalName, animals } from './kinds.ts';
import { type AnimalMotion, type AnimalMotionName, animalMotions } from './motions.ts';
import { layersOf, partNamed } from './pictures.tsx';
import { stanceOf } from './pose.ts';

/** A motion of the library, one of the level's own, or several joined, as people have them. */
export type AnimalMotionList = AnimalMotionName | AnimalMotion | readonly (AnimalMotionName | AnimalMotion)[];

interface AnimalProps {
  kind: AnimalName | Animal;
  /** From the floor to the top of the skull as it stands, in design units; a person is about 380 high. */
  height?: number;
  /** Or from the nose to the end of the tail, for crocodiles. */
  length?: number;
  animations: Record<string, AnimalMotionList>;
  facing?: 'left' | 'right';
}

export function animal({ kind, height, length = 300, animations, facing }: AnimalProps): SkeletonSource {
  const made: Animal = typeof kind === 'string' ? named<Animal>('animal', animals, kind) : kind;
  const scale = height ? height / heightOf(made) : length / lengthOf(made);
  const wardrobe = new Wardrobe(made, scale);
  const played: Record<string, SkeletonAnimation> = {};
  for (const [name, list] of Object.entries(animations)) {
    played[name] = animate(made, joined(list), scale, wardrobe.show);
  }
  return {
    data: new SkeletonData(bonesOf(made, scale, facing === 'left'), wardrobe.slots, played),
    pictures: wardrobe.pictures,
  };
}

/** Poses lie over each other; of all the rest the later motion's counts. */
function joined(list: AnimalMotionList): AnimalMotion {
  const names = (Array.isArray(list) ? list : [list]) as readonly (AnimalMotionName | AnimalMotion)[];
  const all = names.map(
    (one): AnimalMotion => (typeof one === 'string' ? named('motion of animals', animalMotions, one) : one),
  );
  const { face } = Object.assign({}, ...all.map(({ pose }) => pose));
  const motion: AnimalMotion = {
    ...Object.assign({}, ...all),
    pose: Object.assign({}, ...all.map(({ pose }) => pose)),
  };
  // A feeling that is added lasts through all steps.
  if (all.length > 1 && face) motion.steps = motion.steps?.map(([time, pose, ease]) => [time, { ...pose, face }, ease]);
  return motion;
}

function heightOf({ legs, trunk, neck: [neck, lean], face, head }: Animal): number {
  return legs + trunk[2] * 0.2 + Math.cos((lean * Math.PI) / 180) * neck + (face.skull[1] / 2) * head;
}

const lengthOf = ({ trunk: [length, hips, chest], tail, face, head }: Animal): number =>
  length + hips + chest + tail.length + face.muzzle[0] * head;

function bonesOf(animal: Animal, scale: number, isMirrored: boolean): BoneData[] {
  const stance = stanceOf({});
  const none = [0, 0] as const;
  const feet = { nearFore: none, farFore: none, nearHind: none, farHind: none };
  const joints = jointsOf(animal, { stance, feet, before: () => stance, breath: 0, lag: 0 });
  return Object.entries(parents).map(([name, parent]) => ({
    name,
    ...(parent && { parent }),
    ...Object.fromEntries(
      (Object.entries(joints[name] ?? {}) as [Channel, number][]).map(([channel, value]) => [
        channel,
        round(channel === 'x' || channel === 'y' ? value * scale : value),
      ]),
    ),
    ...(name === 'figure' && isMirrored && { scaleX: -1 }),
    ...(name === 'above' && { isReadable: true }),
  }));
}

/** Collects the pictures that the animations ask for. */
class Wardrobe {
  readonly pictures: Record<string, Picture> = {};
  readonly slots: SlotData[];

  constructor(
    private readonly animal: Animal,
    private readonly scale: number,
  ) {
    this.slots = layersOf(animal).map(({ name, bone, shows }) => ({
      name,
      bone,
      pictures: {},
      ...(shows && { shows }),
    }));
    for (const { name, shows } of this.slots) if (shows) this.show(name, shows);
  }

  readonly show = (layer: string, name: string): string => {
    const { pictures } = this.slots.find(slot => slot.name === layer)!;
    if (pictures[name]) return name;
    const part = partNamed(this.animal, name);
    const scale = this.scale * (part.isOnHead ? this.animal.head : 1);
    const [left, top, width, height] = part.box;
    this.pictures[name] ??= framed(part, scale);
    pictures[name] = {
      frame: name,
      x: round((left + width / 2) * scale),
      y: round(-(top + height / 2) * scale),
      width: round(width * scale),
      height: round(height * scale),
    };
    return name;
  };
}
