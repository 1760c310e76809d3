/** The game on a page: in a browser, or in a native shell's web view. */
import { ContextSpeaker } from '../context-speaker.ts';
import type { Device, Frame } from '../device.ts';
import { detectPlatform, findHost } from '../platform.ts';
import { noSpeaker, type Speaker } from '../speaker.ts';
import type { TextStore } from '../text-store.ts';
import { addresses } from './address.ts';
import { listenToPage } from './events.ts';
import { network } from './network.ts';
import { unpackPicture } from './pictures.ts';
import { timeAndChance } from './time-and-chance.ts';
import { openWindow } from './web-window.ts';
import { write } from './writing.ts';

const screen = document.querySelector('canvas')!;

function frame(): Frame {
  const { left, top, width, height } = screen.getBoundingClientRect();
  const style = getComputedStyle(document.documentElement);
  // The page's style passes on what the browser knows of notches.
  const inset = (side: string) => Number.parseFloat(style.getPropertyValue(`--safe-${side}`)) || 0;
  const insets = { top: inset('top'), bottom: inset('bottom'), left: inset('left'), right: inset('right') };
  return { x: left, y: top, width, height, sharpness: devicePixelRatio || 1, insets };
}

function makeCanvas(width: number, height: number): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  return canvas;
}

/** Browsers learn what a module imports only from the module itself: here they hear of all at once. */
function expectScripts(urls: string[]): void {
  for (const href of urls) {
    const link = document.createElement('link');
    // Older browsers know no preload of their own for modules.
    Object.assign(link, { rel: 'preload', as: 'script', crossOrigin: '', href });
    document.head.append(link);
  }
}

function openSpeaker(): Speaker {
  if (typeof AudioContext === 'undefined') return noSpeaker;
  const speaker = new ContextSpeaker(() => new AudioContext());
  for (const touch of ['pointerdown', 'pointerup', 'keydown']) {
    addEventListener(touch, () => speaker.refresh(), { capture: true, passive: true });
  }
  return speaker;
}

function openStore(): TextStore | null {
  try {
    return window.localStorage;
  } catch {
    // A browser that forbids storage throws on the mere look.
    return null;
  }
}

/** A host closes its mini-game, a shell the app with its page. */
function end(): void {
  const host = findHost<{ exitMiniProgram?(): void }>();
  if (host?.exitMiniProgram) host.exitMiniProgram();
  else close();
}

const isMobile = /Mobile|Android|iPhone|iPad/i.test(navigator.userAgent);

export const device: Device = {
  platform: detectPlatform() ?? (isMobile ? 'mobile-browser' : 'desktop-browser'),
  screen,
  frame,
  listen: listeners => listenToPage(screen, listeners),
  makeCanvas,
  expectScripts,
  unpackPicture,
  async addFont(file, name) {
    document.fonts.add(await new FontFace(name, await file.arrayBuffer()).load());
    return name;
  },
  speaker: openSpeaker(),
  store: openStore(),
  write,
  openWindow,
  ...network,
  ...timeAndChance,
  ...addresses,
  end,
  showNotice: notice => window.firstAid.showNotice(notice),
  hideNotice: () => window.firstAid.hideNotice(),
};
