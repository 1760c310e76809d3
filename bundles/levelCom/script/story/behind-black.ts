import type { Node } from '#engine';
import type { Beat } from '#game';

export interface Blackout {
  /** The old picture is still seen for so long. */
  delay?: number;
  hold?: number;
  /** 0 leaves it black. */
  fade?: number;
}

/** Another picture, or another time: the layer covers the stage while `change` runs. */
export async function behindBlack(
  beat: Beat,
  layer: Node,
  change: () => void,
  { delay = 0.5, hold = 0.5, fade = 0.6 }: Blackout = {},
): Promise<void> {
  await beat.wait(delay);
  layer.active = true;
  layer.opacity = 255;
  change();
  await beat.wait(hold);
  if (!fade) return;
  await beat.move(layer, fade, { opacity: 0 });
  layer.active = false;
}
