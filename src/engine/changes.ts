/**
 * Work that many changes ask for and that is done once: arranging children at the end of each update,
 * and drawing anew before the screen shows the next picture. Without a screen nothing is ever drawn.
 */
import { reportError } from './events.ts';

interface Arranges {
  arrange(): void;
}
interface Draws {
  draw(): void;
}

const toArrange = new Set<Arranges>();
const toDraw = new Set<Draws>();

export const arrangeSoon = (component: Arranges): void => void toArrange.add(component);
export const drawSoon = (component: Draws): void => void toDraw.add(component);

export function forgetChanges(component: Partial<Arranges & Draws>): void {
  toArrange.delete(component as Arranges);
  toDraw.delete(component as Draws);
}

/** Arranging one thing may change another, which then takes its turn in the same round. */
export const arrangeChanged = (): void => workOff(toArrange, component => component.arrange());
export const drawChanged = (): void => workOff(toDraw, component => component.draw());

function workOff<T>(waiting: Set<T>, act: (component: T) => void): void {
  for (const component of waiting) {
    waiting.delete(component);
    try {
      act(component);
    } catch (error) {
      reportError(error);
    }
  }
}
