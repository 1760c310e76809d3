/** A web page that lies over the game's canvas. */
import type { WebWindow } from '../device.ts';

export function openWindow(): WebWindow {
  const frame = document.createElement('iframe');
  // Whatever is shown may run, but not reach into the game.
  frame.sandbox.add('allow-scripts');
  frame.style.cssText = 'position:fixed;border:0;background:#fff';
  document.body.append(frame);
  return {
    open(url) {
      frame.src = url;
    },
    place({ x, y, width, height }) {
      Object.assign(frame.style, { left: `${x}px`, top: `${y}px`, width: `${width}px`, height: `${height}px` });
    },
    close: () => frame.remove(),
  };
}
