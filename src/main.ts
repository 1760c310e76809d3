/** Where the page starts. */
import { connection, director, system } from '#engine';
import { loadModule } from '#engine/assets/fetch-file';
import { openNewestVersion } from '#libs/hot-update/newest-version';
import { showBrowserAds } from '#services/browser-ads';
import { sayFarewellAtTheEnd } from './farewell.ts';
import { prepareGame } from './prepare.ts';
import { tellShortcomings } from './shortcomings.ts';

const wants = new URLSearchParams(location.search);

async function start(): Promise<void> {
  if (system.isNative && (await openNewestVersion())) return;
  sayFarewellAtTheEnd();
  // A production build carries neither this nor the next. It comes meanwhile, so that measured starts are no longer.
  const driver = import.meta.env.MODE !== 'production' && wants.has('driver') ? import('./driver.ts') : null;
  const prepared = prepareGame();
  if (import.meta.env.DEV) (await import('./drawing.ts')).tellOfDrawing();
  await prepared;
  (await driver)?.installDriver();
  if (import.meta.env.MODE !== 'production') {
    const level = [...wants.keys()].find(name => name.startsWith('level_'));
    if (level) void import('./driver.ts').then(({ openFirst }) => openFirst(level));
    if (wants.has('ads')) {
      (await import('#libs/devhost/index')).installDevHost(document.querySelector('canvas')!);
      showBrowserAds((await import('#services/dev/ad-overlay')).adOverlay);
    }
  }
  if (system.isHost) {
    const { defineSdk } = await connection.insist(() => loadModule(() => import('#sdk')));
    // It looks at the host's functions once, as it is defined.
    globalThis.rksdk = defineSdk();
  }
  await director.loadScene('Login');
  window.firstAid.started();
  tellShortcomings();
}

start().catch(error => {
  console.error(error);
  window.firstAid.cannotStart(error.message);
});
