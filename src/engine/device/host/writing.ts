/** The host's keyboard. The game goes on showing the line itself. */
import type { Line, Writing } from '../device.ts';
import { host } from './api.ts';

/** Hosts want a limit. */
const LONGEST = 200;

export function write({ text, maxLength, changed, ended }: Line): Writing | null {
  if (!host.showKeyboard) return null;
  // Held in a constant because `end` has to take off the very function that was put on.
  const typed = ({ value }: { value: string }) => changed(value);
  host.onKeyboardInput?.(typed);
  host.onKeyboardComplete?.(ended);
  host.showKeyboard({
    defaultValue: text,
    maxLength: maxLength || LONGEST,
    multiple: false,
    confirmHold: false,
    confirmType: 'done',
  });
  return {
    showsText: false,
    correct(allowed) {
      host.updateKeyboard?.({ value: allowed });
    },
    // Nothing of the page lies over the line here, so there is nothing to move along with it.
    follow() {},
    end() {
      // The listeners go before the keyboard does, so that a completion reported on hiding no
      // longer reaches `ended`.
      host.offKeyboardInput?.(typed);
      host.offKeyboardComplete?.(ended);
      host.hideKeyboard?.({});
    },
  };
}
