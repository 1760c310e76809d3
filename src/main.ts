/** Where the page starts: the bundles are made known, the canvas opens, the Login scene runs. */
import importers, { firstFiles } from 'virtual:bundles';
import font from 'virtual:font';
import { bundles, connection, director, system } from '#engine';
import { loadModule } from '#engine/assets/fetch-file';
import { addFont } from '#engine/font';
import { GameScreen } from '#engine/screen';
// The Login scene is made of it: named here, it comes side by side with the engine.
import '#core';
import { openNewestVersion } from '#libs/hot-update/newest-version';
import { sayFarewellAtTheEnd } from './farewell.ts';

const canvas = document.querySelector<HTMLCanvasElement>('#game')!;
const wants = new URLSearchParams(location.search);

/** What shows until the first picture is there. */
const SKY = 0x7cc9f3;

function tellOfConnection(): void {
  const { showNotice, hideNotice } = window.firstAid;
  const tryNow = () => {
    hideNotice();
    connection.tryNow();
  };
  connection.tell = isWaiting => {
    if (isWaiting) showNotice({ text: '网络不给力，连上后会自动继续。', button: '再试一次', act: tryNow });
    else hideNotice();
  };
  addEventListener('online', () => connection.tryNow());
}

async function openScreen(): Promise<void> {
  try {
    await GameScreen.open(canvas, SKY);
  } catch (cause) {
    throw new Error('这台设备现在不能显示游戏画面（WebGL）。请更新系统，或换一个浏览器。', { cause });
  }
}

async function start(): Promise<void> {
  if (system.isNative && (await openNewestVersion())) return;
  sayFarewellAtTheEnd();
  tellOfConnection();
  bundles.provide(importers, firstFiles);
  const title = connection.insist(() => director.preloadScene('Login'));
  await Promise.all([openScreen(), addFont(font), title]);
  // A production build carries neither of these.
  if (import.meta.env.MODE !== 'production') {
    if (wants.has('driver')) (await import('./driver.ts')).installDriver();
    if (wants.has('ads')) (await import('#libs/devhost/index')).installDevHost(canvas);
  }
  if (system.isHost) {
    const { defineSdk } = await connection.insist(() => loadModule(() => import('#sdk')));
    // It looks at the host's functions once, as it is defined.
    globalThis.rksdk = defineSdk();
  }
  await director.loadScene('Login');
  window.firstAid.started();
}

start().catch(error => {
  console.error(error);
  window.firstAid.cannotStart(error.message);
});
