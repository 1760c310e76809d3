import { FRAME_SECONDS, loop, type Node, tween } from '#engine';
import { GameLogic } from '#services';

const LOOK_AGAIN_SECONDS = 0.2;
const READING_FRAMES = 2 / FRAME_SECONDS;

/**
 * Nobody reads what an interstitial lies over, nor hears it. Called as something begins, this gives what ends it in its
 * time: where an ad has covered it, only once that has gone and the player has had time to read.
 */
export function onceSeen(wait: (seconds: number, then: () => void) => void, end: () => void): () => void {
  const begunAt = loop.frames;
  const endIfSeen = () => {
    const { isInterrupted, uncoveredAt } = GameLogic;
    const isUnread = uncoveredAt > begunAt && loop.frames - uncoveredAt < READING_FRAMES;
    if (isInterrupted || isUnread) wait(LOOK_AGAIN_SECONDS, endIfSeen);
    else end();
  };
  return endIfSeen;
}

/** The same for words that stand there for so long, unless their tweens are stopped. */
export function onceRead(words: Node, seconds: number, end: () => void): void {
  const wait = (longer: number, then: () => void) => void tween(words).delay(longer).call(then).start();
  wait(seconds, onceSeen(wait, end));
}
