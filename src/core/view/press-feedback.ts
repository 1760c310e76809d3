/** Every button without a transition of its own darkens and sinks a little under the finger. */
import { type Button, buttonEvents, type Tween, tween } from '#engine';

const PRESSED = 173;
const SECONDS = 0.2;
const DEPTH = 2;

interface VaryingView {
  _btn_vary?(released: boolean, data: string): boolean;
}

interface State {
  /** The node's own colour, as it was before its first press. */
  base: number;
  isDown: boolean;
  fading?: Tween;
}

const states = new WeakMap<Button, State>();

buttonEvents.on('press', (button: Button) => {
  if (button.transition !== 'none' || !isAllowed(button, false)) return;
  const state = states.get(button) ?? { base: button.node.color, isDown: false };
  states.set(button, state);
  if (!state.isDown) button.node.y -= DEPTH;
  state.isDown = true;
  fade(button, state, state.base, shadeOf(state.base));
});

buttonEvents.on('release', (button: Button) => {
  const isWanted = button.transition === 'none' && isAllowed(button, true);
  const state = states.get(button);
  // One that went down comes up again, whatever the view now says.
  if (!state?.isDown) return;
  state.isDown = false;
  button.node.y += DEPTH;
  fade(button, state, isWanted ? shadeOf(state.base) : state.base, state.base);
});

/** The view to which the button reports its taps decides. */
function isAllowed(button: Button, released: boolean): boolean {
  const entry = button.clicks.find(click => click.method === '_btn_click');
  const view = entry?.target.getComponent(entry.component) as VaryingView | null | undefined;
  return view?._btn_vary?.(released, entry!.data) ?? true;
}

const channels = (color: number): number[] => [color >> 16, (color >> 8) & 255, color & 255];
const joined = (parts: number[]): number => parts.reduce((color, part) => (color << 8) | Math.round(part), 0);
const shadeOf = (base: number): number => joined(channels(base).map(part => Math.min(part, PRESSED)));

function fade({ node }: Button, state: State, from: number, to: number): void {
  const [start, end] = [channels(from), channels(to)];
  const progress = { at: 0 };
  const color = () => joined(start.map((part, index) => part + (end[index]! - part) * progress.at));
  state.fading?.stop();
  node.color = from;
  // A button that goes out of sight meanwhile must not come back dark.
  if (!node.isActive) {
    node.color = to;
    return;
  }
  const show = () => {
    node.color = color();
  };
  state.fading = tween(progress, node).to(SECONDS, { at: 1 }, { onUpdate: show }).start();
}
