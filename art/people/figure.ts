/**
 * Animals, machines and other things that move, put together from a few parts:
 *
 *     figure({
 *       parts: { cat: { art: 'cat', size: 160 } },
 *       animations: { daiji: 'breathe', tiao: 'jump' },
 *     })
 *
 *     figure({
 *       parts: {
 *         frame: { art: 'door-frame', size: [150, 280] },
 *         leaf: { on: 'frame', art: 'door', size: [130, 260], joint: [0, 0], at: [-65, 0] },
 *       },
 *       animations: { guan: 'still', kai: { leaf: 'open' } },
 *     })
 */
import {
  type BoneTracks,
  type Key,
  type SkeletonAnimation,
  SkeletonData,
  type SlotPicture,
} from '#engine/skeleton/data';
import type { Picture } from '../picture.ts';
import { type PropName, prop } from '../props.tsx';
import { type Move, type MoveName, moves, type PartState } from './moves.ts';
import type { SkeletonSource } from './person.ts';
import { type Moment, round, timeline } from './timeline.ts';

type Art = PropName | Picture;

export interface FigurePart {
  /** A thing of the library, a drawing, or several by name, the first of which is shown at rest. */
  art: Art | Readonly<Record<string, Art>>;
  /** For things of the library; a drawing has its own. */
  size?: number | readonly [width: number, height: number];
  /** The part that carries this one. */
  on?: string;
  /** Where its joint lies, from the joint of what carries it: to the right and up. */
  at?: readonly [x: number, y: number];
  /** The point of the picture that it turns about, as a share of its width and height from the lower left. */
  joint?: readonly [x: number, y: number];
  /** Clockwise. */
  angle?: number;
}

/** One move of the first part, or a move for each part that has one. */
export type FigureAnimation<Part extends string> = MoveName | Move | { readonly [Name in Part]?: MoveName | Move };

export interface FigureProps<Part extends string> {
  /** The rearmost first, and what carries before what is carried. */
  parts: Record<Part, FigurePart>;
  animations: Record<string, FigureAnimation<Part>>;
  /** Other pictures for some parts, for `skeleton.skin`. */
  skins?: Record<string, { readonly [Name in Part]?: FigurePart['art'] }>;
}

export function figure<Part extends string>({ parts, animations, skins = {} }: FigureProps<Part>): SkeletonSource {
  const all = Object.entries<FigurePart>(parts);
  const pictures: Record<string, Picture> = {};
  const slots = all.map(([name, part]) => {
    const shown = picturesOf(name, part, pictures);
    return { name, bone: name, pictures: shown, shows: Object.keys(shown)[0]! };
  });
  const bones = all.map(([name, { on, at = [0, 0], angle = 0 }]) => ({
    name,
    ...(on && { parent: on }),
    x: at[0],
    y: at[1],
    angle: -angle,
  }));
  const played: Record<string, SkeletonAnimation> = {};
  for (const [name, animation] of Object.entries<FigureAnimation<Part>>(animations)) {
    played[name] = animate(parts, slots, movesOf(animation, all[0]![0]));
  }
  const changed = Object.entries(skins).map(([skin, arts]) => [
    skin,
    Object.fromEntries(
      Object.entries(arts as Record<string, FigurePart['art']>).map(([name, art]) => [
        name,
        picturesOf(name, { ...(parts as Record<string, FigurePart>)[name]!, art }, pictures, `@${skin}`),
      ]),
    ),
  ]);
  return { data: new SkeletonData(bones, slots, played, Object.fromEntries(changed)), pictures };
}

function picturesOf(
  name: string,
  part: FigurePart,
  pictures: Record<string, Picture>,
  skin = '',
): Record<string, SlotPicture> {
  const { art, size, joint = [0.5, 0] } = part;
  const isOne = typeof art === 'string' || 'drawing' in art;
  const all = Object.entries<Art>(isOne ? { '': art as Art } : (art as Record<string, Art>));
  return Object.fromEntries(
    all.map(([variant, drawn]) => {
      const frame = (variant ? `${name}-${variant}` : name) + skin;
      const picture = typeof drawn === 'string' ? prop(drawn, size) : drawn;
      pictures[frame] = picture;
      const { width, height } = picture;
      return [variant || name, { frame, x: (0.5 - joint[0]) * width, y: (0.5 - joint[1]) * height, width, height }];
    }),
  );
}

function movesOf(animation: FigureAnimation<string>, first: string): [part: string, move: Move][] {
  const named = (move: MoveName | Move): Move => (typeof move === 'string' ? moves[move] : move);
  if (typeof animation === 'string' || 'steps' in animation) return [[first, named(animation as MoveName | Move)]];
  return Object.entries(animation as Record<string, MoveName | Move>).map(([part, move]) => [part, named(move)]);
}

type Slots = { name: string; pictures: Record<string, SlotPicture> }[];

/** Parts may move at their own pace: the shorter rounds are stretched a little, so that all end together. */
function animate(parts: Record<string, FigurePart>, slots: Slots, moving: [string, Move][]): SkeletonAnimation {
  const timelines = moving.map(([part, move]) => ({ part, move, moments: timeline(move.steps, move.once) }));
  const seconds = Math.max(...timelines.map(({ moments }) => moments.at(-1)!.seconds));
  const animation: Required<SkeletonAnimation> = { seconds, bones: {}, slots: {}, events: [] };
  for (const { part, move, moments } of timelines) {
    const slot = slots.find(({ name }) => name === part);
    if (!slot) throw new Error(`The figure has no part "${part}"`);
    const own = moments.at(-1)!.seconds;
    const rounds = move.once ? 1 : Math.max(1, Math.round(seconds / (own || seconds)));
    const pace = move.once ? 1 : seconds / ((own || seconds) * rounds);
    const repeated = repeat(moments, rounds, pace);
    const { height } = Object.values(slot.pictures)[0]!;
    animation.bones[part] = tracksOf(parts[part]!, repeated, height);
    const shown = repeated.filter(({ state }) => state.shows);
    if (shown.length) animation.slots[part] = shown.map(({ seconds: at, state }) => [at, state.shows!]);
    for (const [name, at] of Object.entries(move.events ?? {})) animation.events.push([round(at * pace), name]);
  }
  animation.events.sort(([one], [other]) => one - other);
  return animation;
}

function repeat(moments: Moment<PartState>[], rounds: number, pace: number): Moment<PartState>[] {
  const length = moments.at(-1)!.seconds;
  return Array.from({ length: rounds }, (_, turn) =>
    moments.slice(turn && 1).map(moment => ({ ...moment, seconds: round((moment.seconds + turn * length) * pace) })),
  ).flat();
}

function tracksOf(part: FigurePart, moments: Moment<PartState>[], height: number): BoneTracks {
  const { at: [left, up] = [0, 0], angle: turned = 0 } = part;
  const values: Record<keyof BoneTracks, (state: PartState) => number> = {
    x: ({ at = [0, 0] }) => left + at[0] * height,
    y: ({ at = [0, 0] }) => up + at[1] * height,
    angle: ({ angle = 0 }) => -turned - angle,
    scaleX: ({ scale = 1 }) => (typeof scale === 'number' ? scale : scale[0]),
    scaleY: ({ scale = 1 }) => (typeof scale === 'number' ? scale : scale[1]),
  };
  const tracks: BoneTracks = {};
  for (const [channel, valueIn] of Object.entries(values) as [keyof BoneTracks, (state: PartState) => number][]) {
    const keys = moments.map(({ seconds, state, ease }): Key => [seconds, round(valueIn(state)), ease]);
    if (keys.some(([, value]) => value !== round(valueIn({})))) tracks[channel] = keys;
  }
  return tracks;
}
