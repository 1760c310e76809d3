import { GameLogic } from '#services';

const LOOK_AGAIN_SECONDS = 0.2;
const READING_SECONDS = 2;

/**
 * Nobody reads what an interstitial lies over, nor hears it: its end waits until the ad has gone, and then until the player
 * has had time for it. Without an ad it comes at once.
 */
export function onceSeen(wait: (seconds: number, then: () => void) => void, end: () => void): void {
  let wasCovered = false;
  const look = () => {
    const isCovered = GameLogic.isInterrupted;
    if (!isCovered && !wasCovered) return end();
    wasCovered = isCovered;
    wait(isCovered ? LOOK_AGAIN_SECONDS : READING_SECONDS, look);
  };
  look();
}
