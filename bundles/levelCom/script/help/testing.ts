/** For tests of a `HelpLevel`. */
import { drag, get, run, tap } from '#engine/play';
import { canTouch } from '#game/testing';
import { MoodMeter } from './mood-meter.ts';

export const mood = (): number => get('mood').getComponent(MoodMeter)!.points;

/** "hammer > heater" drags, out of the tray if it lies there; a single name is tapped. */
export async function act(step: string): Promise<void> {
  const [what, where] = step.split(' > ') as [string, string?];
  if (!where) return tap(what);
  const tray = get('tray');
  const slot = tray.child(what);
  if (!slot) return drag(what, where);
  tray.x += get('trayFrame').worldPosition().x - slot.worldPosition().x;
  // Along the tray a finger would only scroll it.
  const corners = tray.child(where) ? [get('scene')] : [];
  return drag(slot.child(what)!, tray.child(where) ?? where, 0.3, ...corners);
}

/** One after the other, each as soon as the one before has had its answer. */
export async function does(...steps: string[]): Promise<void> {
  for (const step of steps) {
    await act(step);
    await run(0.1);
    await canTouch();
  }
}
