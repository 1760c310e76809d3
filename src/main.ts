/** Where the page starts: the bundles are made known, the canvas opens, the Login scene runs. */
import importers from 'virtual:bundles';
import font from 'virtual:font';
import { bundles, director, system } from '#engine';
import { addFont } from '#engine/font';
import { GameScreen } from '#engine/screen';
import { sayFarewellAtTheEnd } from './farewell.ts';

const canvas = document.querySelector<HTMLCanvasElement>('#game')!;
const wants = new URLSearchParams(location.search);

/** What shows until the first picture is there. */
const SKY = 0x7cc9f3;

async function start(): Promise<void> {
  sayFarewellAtTheEnd();
  bundles.provide(importers);
  await Promise.all([GameScreen.open(canvas, SKY), addFont(font)]);
  // A production build carries neither of these.
  if (import.meta.env.MODE !== 'production') {
    if (wants.has('driver')) (await import('./driver.ts')).installDriver();
    if (wants.has('ads')) (await import('#libs/devhost/index')).installDevHost(canvas);
  }
  // It looks at the host's functions once, as it is defined.
  if (system.isHost) globalThis.rksdk = (await import('#sdk')).defineSdk();
  await director.loadScene('Login');
  document.querySelector('#waiting')?.remove();
}

void start();
