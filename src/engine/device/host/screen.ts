/** The host's canvas, the fingers on it, and what the host lays over it. */
import type { Canvas, Frame, Listeners } from '../device.ts';
import { host } from './api.ts';

/** PixiJS listens to canvases, as pages have them; a host's tells nothing. */
function quiet(canvas: Canvas): Canvas {
  const silent = { addEventListener() {}, removeEventListener() {} };
  for (const [name, value] of Object.entries(silent)) {
    if (!(name in canvas)) Object.defineProperty(canvas, name, { value });
  }
  return canvas;
}

export const screen = quiet(host.createCanvas());

export function makeCanvas(width: number, height: number): Canvas {
  const canvas = quiet(host.createCanvas());
  canvas.width = width;
  canvas.height = height;
  return canvas;
}

/** Asking takes hosts long. */
let known: Frame | null = null;
host.onWindowResize?.(() => {
  known = null;
});

export function frame(): Frame {
  known ??= measure();
  return known;
}

function measure(): Frame {
  const { windowWidth: width, windowHeight: height, pixelRatio, safeArea } = host.getSystemInfoSync();
  const { top, bottom, left, right } = safeArea ?? { top: 0, bottom: height, left: 0, right: width };
  const menu = host.getMenuButtonBoundingClientRect?.().bottom ?? 0;
  const insets = { top: Math.max(top, menu), bottom: height - bottom, left, right: width - right };
  return { x: 0, y: 0, width, height, sharpness: pixelRatio, insets };
}

const touchEvents = { down: 'onTouchStart', move: 'onTouchMove', up: 'onTouchEnd', cancel: 'onTouchCancel' } as const;

export function listen({ resized, touch, hidden, online }: Listeners): void {
  for (const kind of ['down', 'move', 'up', 'cancel'] as const) {
    host[touchEvents[kind]](({ changedTouches }) => {
      for (const { identifier, clientX, clientY } of changedTouches) touch(kind, identifier, clientX, clientY);
    });
  }
  host.onWindowResize?.(resized);
  host.onShow(() => hidden(false));
  host.onHide(() => hidden(true));
  host.onNetworkStatusChange?.(({ isConnected }) => isConnected && online());
}
