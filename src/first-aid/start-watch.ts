/** Looks after the page until the game draws for itself: what goes wrong before that is said, and mended where it can be. */
import { hideNotice, showNotice } from './notice.ts';

/** Seconds without a picture after which a player wants to hear something. */
const PATIENCE = 20;
const SECONDS_BETWEEN_TRIES = 3;

let hasStarted = false;
let isWaiting = false;

const reload = (): void => location.reload();

/** Whether every file that the page itself names can be had; they are kept for the new page. */
async function canStart(): Promise<boolean> {
  const named = document.querySelectorAll<HTMLScriptElement | HTMLLinkElement>('script[src], link[rel=modulepreload]');
  const addresses = Array.from(named, part => ('src' in part ? part.src : part.href));
  const get = async (address: string) => {
    const answer = await fetch(address);
    await answer.blob();
    return answer.ok;
  };
  return Promise.all(addresses.map(get)).then(
    gotten => gotten.every(Boolean),
    () => false,
  );
}

/** A script that did not come is asked for again only by a new page. */
function waitForConnection(): void {
  if (isWaiting || hasStarted) return;
  isWaiting = true;
  showNotice({ text: '网络连接断开了，恢复后会自动继续。', button: '再试一次', act: reload });
  const look = async () => {
    if (await canStart()) reload();
    else setTimeout(look, SECONDS_BETWEEN_TRIES * 1000);
  };
  setTimeout(look, SECONDS_BETWEEN_TRIES * 1000);
}

/** Why the game does not come. The player can still have it tried again. */
export function cannotStart(reason: string): void {
  if (hasStarted) return;
  // The empty frame stays: without it the canvas would show.
  const dots = document.querySelector('#waiting');
  if (dots) dots.textContent = '';
  showNotice({ text: reason, button: '再试一次', act: reload });
}

/** The game draws now, and speaks for itself. */
export function started(): void {
  hasStarted = true;
  hideNotice();
  document.querySelector('#waiting')?.remove();
}

export function watchStart(): void {
  if (!('noModule' in HTMLScriptElement.prototype)) {
    return addEventListener('DOMContentLoaded', () => cannotStart('这个浏览器版本太旧，请更新系统或换一个浏览器。'));
  }
  // Elements tell of a file that did not come only on the way down.
  addEventListener('error', event => event.target instanceof HTMLScriptElement && waitForConnection(), true);
  addEventListener('error', ({ message }) => message && cannotStart(`游戏没能启动：${message}`));
  setTimeout(() => {
    if (hasStarted || document.querySelector('#notice')) return;
    showNotice({ text: '还在加载中，请再等一会儿……', button: '重新加载', act: reload });
  }, PATIENCE * 1000);
}
