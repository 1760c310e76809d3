/** What happens on the page, as the game hears it. */
import type { Canvas, Listeners } from '../device.ts';

type On = <E extends Event>(target: EventTarget, name: string, listener: (event: E) => void) => void;

/**
 * With `passive: false` the browser heeds `preventDefault`; it may ignore it in listeners that it
 * takes for passive ones.
 */
const on: On = (target, name, listener) => target.addEventListener(name, listener as EventListener, { passive: false });

function listenToFingers(screen: Canvas, { touch, wheel }: Listeners): void {
  // Counts from the canvas's upper left corner, with y downwards: a clientX of 130 on a canvas
  // whose left is 30 gives 100. Measured at each event, since the canvas may have moved.
  const place = (event: MouseEvent): [x: number, y: number] => {
    const { left, top } = screen.getBoundingClientRect();
    return [event.clientX - left, event.clientY - top];
  };
  on<PointerEvent>(screen, 'pointerdown', event => {
    event.preventDefault();
    // So the browser no longer does it: a tap beside a text field ends the writing.
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
    // From here on the pointer's moves and its end come to the canvas even when the finger leaves
    // it, so a touch that went down also gets its up or cancel.
    screen.setPointerCapture(event.pointerId);
    touch('down', event.pointerId, ...place(event));
  });
  for (const kind of ['move', 'up', 'cancel'] as const) {
    on<PointerEvent>(screen, `pointer${kind}`, event => touch(kind, event.pointerId, ...place(event)));
  }
  on<WheelEvent>(screen, 'wheel', event => {
    event.preventDefault();
    // Only the direction counts, not the distance: a deltaY of 120 becomes -1, one of -3 becomes
    // 1.
    wheel(...place(event), -Math.sign(event.deltaY));
  });
  on(screen, 'contextmenu', event => event.preventDefault());
}

export function listenToPage(screen: Canvas, listeners: Listeners): void {
  const { resized, hidden, back, online } = listeners;
  new ResizeObserver(resized).observe(screen);
  listenToFingers(screen, listeners);
  // Told once at the start, because `visibilitychange` reports only later changes.
  hidden(document.hidden);
  on(document, 'visibilitychange', () => hidden(document.hidden));
  on(window, 'pagehide', () => hidden(true));
  on<KeyboardEvent>(window, 'keyup', event => {
    if (event.key === 'Escape') back();
  });
  on(window, 'online', online);
}
