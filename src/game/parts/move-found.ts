import { Animation, type Node } from '#engine';
import { bounce } from '../screens/effects.ts';

/** A thing answers that it was found: the node "thing_3" of the picture plays its clip "found", or else bounces. */
export function moveFound(picture: Node, id: number): void {
  const thing = picture.find(`thing_${id}`);
  const movement = thing?.getComponent(Animation);
  if (movement?.clips.found) movement.play('found');
  else if (thing) bounce(thing);
}
