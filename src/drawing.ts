/**
 * While the game is developed, its server draws what a bundle shows when the page first asks for it. The page says so, and
 * waits as long as that takes: the connection has no part in it.
 */
import { bundles, connection } from '#engine';

/** Answers once the bundle behind it is drawn, and at once without one. */
const DRAWN = '/.drawn/';
const TEXT = '正在绘制……';
/** Milliseconds after which somebody wonders. */
const UNTIL_TOLD = 1000;

const say = (): void => window.firstAid.showNotice({ text: TEXT });

/** What others have to say stays. */
function fallSilent(): void {
  if (document.querySelector('#notice')?.textContent === TEXT) window.firstAid.hideNotice();
}

let awaited = 0;

async function untilDrawn(bundle: string): Promise<void> {
  awaited++;
  const timer = setTimeout(say, UNTIL_TOLD);
  // Whether it could be drawn is told when it loads.
  await fetch(DRAWN + bundle).catch(() => {});
  clearTimeout(timer);
  if (--awaited === 0) fallSilent();
}

export function tellOfDrawing(): void {
  bundles.untilMade = untilDrawn;

  const blame = connection.tell;
  let isLate = false;
  connection.tell = isWaiting => {
    isLate = isWaiting;
    if (!isWaiting) return blame(false);
    // A server that answers is at work.
    fetch(DRAWN).then(
      () => isLate && say(),
      () => isLate && blame(true),
    );
  };
}
