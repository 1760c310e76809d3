import { type Node, Sprite } from '#engine';
import type { Beat, levelBase } from '#game';
import { GameUtil } from '../game-util/index.ts';

const PAUSE = 0.7;

/** Until the player touches anything, the level's `<ShowingHand>` drags a picture of the thing to the place, and again. */
export function showHow(level: levelBase, thing: Node, place: Node): void {
  const hand = level.node.find('showingHand')!;
  const showing = level.aside(beat => dragAgain(beat, hand, thing, place));
  level.isShowingHow = true;
  level.node.captureEvents.once('touchstart', () => {
    showing.cancel();
    level.isShowingHow = hand.active = false;
  });
}

async function dragAgain(beat: Beat, hand: Node, thing: Node, place: Node): Promise<void> {
  hand.getComponentInChildren(Sprite)!.frame = thing.getComponent(Sprite)!.frame;
  while (!beat.isOver) {
    GameUtil.nodeToNodePos(hand, thing);
    hand.opacity = 0;
    hand.active = true;
    await beat.move(hand, 0.3, { opacity: 255 });
    await beat.move(hand, 1.1, GameUtil.node2NodePos(hand, place), { easing: 'sineInOut' });
    await beat.move(hand, 0.3, { opacity: 0 });
    await beat.wait(PAUSE);
  }
}
