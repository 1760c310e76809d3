/** One of the ten layers of screens: its node, the shade behind its popups, and the screens that are open on it. */
import { loop, type Node, stopTweens, tween } from '#engine';
import { type ViewLayer, viewType } from '../port.ts';

const DARK = 150;
const SHADE_SECONDS = 0.2;

const blocked: readonly ViewLayer[] = [viewType.mbelow, viewType.middle];
const shaded: readonly ViewLayer[] = [viewType.mabove, viewType.above, viewType.desc];

/** Screens of these layers keep touches from all that lies beneath them. */
export const blocksInput = (layer: ViewLayer): boolean => blocked.includes(layer);

/** Screens of these layers lie over the one that is played: they end with it. */
export const overGame: readonly ViewLayer[] = [viewType.middle, viewType.mabove, viewType.above];

/** Screens of these layers are popups: they open over a shade and move as they come and go. */
export const isShaded = (layer: ViewLayer): boolean => shaded.includes(layer);

export class Layer {
  /** Ids of the open screens, the covered ones first. */
  readonly stack: string[] = [];

  constructor(
    readonly node: Node,
    readonly shade: Node,
  ) {}

  get top(): string | undefined {
    return this.stack.at(-1);
  }

  take(id: string): void {
    const index = this.stack.indexOf(id);
    if (index >= 0) this.stack.splice(index, 1);
  }

  /** Brings the shade up and then calls back; false, without a call, when it is up already. */
  darken(then: () => void): boolean {
    const wasUp = this.shade.opacity > 0;
    this.shade.active = true;
    stopTweens(this.shade);
    if (loop.paused) this.shade.opacity = DARK;
    else
      tween(this.shade)
        .to(SHADE_SECONDS, { opacity: DARK }, { easing: 'expoOut' })
        .call(() => wasUp || then())
        .start();
    return !wasUp && !loop.paused;
  }

  async lighten(): Promise<void> {
    stopTweens(this.shade);
    if (this.shade.isActive) await tween(this.shade).to(SHADE_SECONDS, { opacity: 0 }).run();
  }

  switchOffShade(): void {
    stopTweens(this.shade);
    this.shade.opacity = 0;
    this.shade.active = false;
  }
}
