/** Which picture each layer of a person shows, moment by moment. */
import type { Cast } from './cast.ts';
import { type Shows, showFaces, showInto, spansOf } from './expression.ts';
import type { Motion } from './motions.ts';
import { handOf, type Pose } from './pose.ts';
import type { Moment } from './timeline.ts';
import type { Layer } from './wardrobe.tsx';

/**
 * Limbs and faces go through `show`, which also tells the cast what is needed; a name left out
 * here gets no picture there.
 */
export function picturesOver(moments: Moment<Pose>[], motion: Motion, seconds: number, cast: Cast): Shows {
  const slots: Shows = {};
  const show = showInto(slots, (layer, name) => cast.show(layer, name));
  for (const { state, from } of spansOf(moments, seconds)) {
    for (const [layer, name] of limbsOf(state)) show(from, layer, name);
  }
  showFaces(moments, seconds, !!motion.talks, show);
  if (motion.holds) {
    const layer = motion.holds.hand === 'left' ? 'heldL' : 'heldR';
    // A single key at 0, because the thing stays in the hand for the whole animation. Without a
    // named hand it is the right one.
    slots[layer] = [[0, cast.hold(layer, motion.holds)]];
  }
  return slots;
}

/**
 * Yields each limb at both of its depths, with an empty name where it is not drawn. Without that,
 * an arm that moves behind the body would stay visible in front too.
 */
function* limbsOf(pose: Pose): Generator<[Layer, string]> {
  // Sitting also brings the legs forward: `thighL+` then shows 'lap' and `thighL` nothing, while
  // `legsInFront` alone gives 'thigh-covered'.
  const isBefore = !!(pose.sit || pose.legsInFront);
  const thigh = pose.sit ? 'lap' : isBefore ? 'thigh-covered' : 'thigh';
  yield ['torso', isBefore ? 'torso-seated' : 'torso'];
  for (const side of ['L', 'R'] as const) {
    const isBehind = pose.behind === 'both' || pose.behind === (side === 'L' ? 'left' : 'right');
    const shape = handOf(side === 'L' ? pose.left : pose.right);
    for (const [depth, isShown] of [
      ['-', isBehind],
      ['', !isBehind],
    ] as const) {
      yield [`upperArm${side}${depth}`, isShown ? 'upperArm' : ''];
      yield [`lowerArm${side}${depth}`, isShown ? 'lowerArm' : ''];
      yield [`hand${side}${depth}`, isShown ? `hand-${shape}` : ''];
    }
    for (const [depth, isShown] of [
      ['', !isBefore],
      ['+', isBefore],
    ] as const) {
      yield [`thigh${side}${depth}`, isShown ? thigh : ''];
      yield [`shin${side}${depth}`, isShown ? 'shin' : ''];
      yield [`foot${side}${depth}`, isShown ? 'foot' : ''];
    }
  }
}
