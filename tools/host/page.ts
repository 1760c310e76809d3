/** Puts a host's global object on the page. Nothing here may load the engine, which looks for hosts as it loads. */

import type { AdStage } from '#libs/devhost/dev-ads';
import { sdkSettings } from '#sdk/settings';
import { settings } from '#services/settings';
import type { HostKey } from '../../src/sdk/hosts/keys.ts';
import type { Ending } from '../../src/sdk/testing/fake-ad.ts';
import { createFakeHost, globalsOf } from '../../src/sdk/testing/fake-host.ts';
import { APP_KEY, PUBLISHER } from './settings.ts';

const wants = new URLSearchParams(location.search);
const key = wants.get('host') as HostKey;
const publisher = location.origin + PUBLISHER;

// Filled in before the host is made, at the end of the page, so that whatever reads these settings
// later finds the trial values.
Object.assign(settings, { projectId: 'trial', appKey: APP_KEY, offerId: 'trial', cloudEnvironment: 'trial' });
for (const base of ['analytics', 'service', 'configuration', 'userServices', 'accountServer'] as const)
  sdkSettings[base] = publisher;

/**
 * Sends every request to the publisher of this page, whatever server its address names; only path
 * and query are kept. PUBLISHER is cut from the path first, or addresses that already hold it
 * would have it twice. Without a body it is a GET, and an answer that is not ok throws its status.
 */
async function send(url: string, body?: string): Promise<unknown> {
  const { pathname, search } = new URL(url);
  const address = publisher + pathname.replace(PUBLISHER, '') + search;
  const response = await fetch(address, { method: body === undefined ? 'GET' : 'POST', body });
  if (!response.ok) throw new Error(String(response.status));
  return response.json();
}

/** Draws ads over the game. It knows the engine, so it comes last. */
const stage = async () => {
  // Loaded on first use and not at the top, since imports there run before any line of this page,
  // and the engine would find no host.
  const { createPageStage } = await import('#libs/devhost/page-stage');
  // Nothing is awaited between the test and the assignment, so calls that come at the same time
  // still share one stage.
  drawn ??= createPageStage(document.querySelector<HTMLCanvasElement>('#game')!, () => ({
    windowWidth: innerWidth,
    windowHeight: innerHeight,
  }));
  return drawn;
};
let drawn: AdStage | undefined;

/** Ads end as whoever sits before the screen decides. */
const play = async (kind: string, unit: unknown): Promise<Ending> =>
  (await stage()).play(kind === 'rewarded' ? 'rewarded' : 'interstitial', String(unit));

/** And so do payments. */
const payments = { watched: 'pays', closed: 'cancels', failed: 'fails' } as const;

/**
 * Returns at once, while the stage may still be loading. Showing and hiding wait for the same
 * promise, in the order they were asked for, so a banner hidden early is not left on the screen.
 */
function lay(style: object = {}): () => void {
  const placard = stage().then(({ place }) => place('banner', { ...acrossTheBottom, ...style }));
  void placard.then(({ show }) => show());
  return () => void placard.then(({ hide }) => hide());
}
/**
 * Measured once as the page loads; a window resized later keeps the old strip.
 */
const acrossTheBottom = { left: 0, top: innerHeight - 75, width: innerWidth, height: 75 };

/** Its lower edge is what phones without a notch tell, in parts of the game's height. */
function layMenuButton(): void {
  // The game is measured as 750 by 1334, and the tighter side sets the scale. In a window of 375
  // by 667 the unit is 0.5, so the button starts at 26, is 32 high, and the safe top is 58.
  const unit = Math.min(innerWidth / 750, innerHeight / 1334);
  const [top, height] = [52 * unit, 64 * unit];
  const button = document.createElement('div');
  button.style.cssText = `position:fixed;top:${top}px;right:${14 * unit}px;width:${174 * unit}px;height:${height}px;
    box-sizing:border-box;border:1px solid #8888;border-radius:${height}px;background:#fff9;
    text-align:center;font:${height * 0.6}px/${height * 0.9}px sans-serif`;
  button.textContent = '•••  ⊙';
  document.body.append(button);
  document.documentElement.style.setProperty('--safe-top', `${top + height}px`);
}
layMenuButton();

const host = createFakeHost(key, {
  platform: wants.get('system') ?? 'android',
  screen: { width: innerWidth, height: innerHeight },
  launch: { scene: 1001, query: Object.fromEntries(wants) },
  // Waits until the payment shown on the stage is ended by hand, then translates that ending into
  // what the host calls it.
  pay: async () => payments[await (await stage()).play('payment', '')],
  isSessionValid: true,
  ads: { load: 'loads', loadsAlone: key === 'wx', promises: true, show: 'opens', loadTime: 800, play, lay },
  send,
  // Tells the publisher of the payment without making the host wait for the answer.
  paid: payment => void send(`${publisher}/host/payment`, JSON.stringify(payment)),
  latency: 100,
  notice: text => console.log(text),
});

// The globals appear only now, when the host is complete, so the engine must be loaded after this
// line.
Object.assign(globalThis, globalsOf(key, host));
// Only the return is passed on: the host hears nothing when the page is hidden.
document.addEventListener('visibilitychange', () => {
  if (!document.hidden) host.comeBack();
});
