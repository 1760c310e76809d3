/** Clues and doubtful points that are not seen at first sight. */
import type { Node, TouchEvent } from '#engine';
import type { Beat } from '#game';
import { toastScreen } from '#game/screens/toast-screen';
import { nodeOf } from '../drops.ts';
import type { ToldLevel } from './told-level.ts';

const LID_SECONDS = 0.25;

/** A `<CloseUp>` opens until it is touched, or what it has to be searched for; `then` is what comes of having seen it. */
export function lookCloser(level: ToldLevel, name: string, then = () => {}, lookFor = name): void {
  const closeUp = nodeOf(level.node, name);
  closeUp.active = true;
  // Who has to search it, or to do something there, may need a hint.
  level.closeUp = lookFor === name && !hasHandles(closeUp) ? closeUp : null;
  void level.playEffect('show');
  closeUp.events.targetOff(level);
  const touched = ({ location }: TouchEvent) => {
    if (lookFor !== name && !level.isHit(nodeOf(closeUp, lookFor), location)) {
      toastScreen()?.showMoneyTip('再看看…', location);
      return;
    }
    closeUp.active = false;
    then();
  };
  closeUp.on('touchend', touched, level);
}

function hasHandles(closeUp: Node): boolean {
  let hasAny = false;
  closeUp.walk(part => {
    hasAny ||= part !== closeUp && part.events.has('touchstart');
  });
  return hasAny;
}

/** `await beat.turn(touched(this.letter))` */
export const touched = (node: Node): Promise<void> => new Promise(resolve => node.once('touchend', () => resolve()));

/** Within a scene: until the player has seen enough of it, and touches it or its `backdrop`. */
export async function lookAt(beat: Beat, closeUp: Node, backdrop = closeUp): Promise<void> {
  closeUp.active = true;
  await beat.turn(touched(backdrop));
  closeUp.active = false;
}

/** What lies over something falls off. */
export function uncover(level: ToldLevel, name: string): void {
  const lid = nodeOf(level.scene, name);
  level.beat(async beat => {
    await beat.move(lid, LID_SECONDS, { y: lid.y - lid.height / 2, opacity: 0 });
    lid.active = false;
  });
}
