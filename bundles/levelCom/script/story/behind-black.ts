import type { Node } from '#engine';
import type { Beat } from '#game';

const BLACK_SECONDS = 0.5;
const FADE_SECONDS = 0.6;

/** Another picture, or another time: the layer covers the stage while `change` runs. The old one is seen until then. */
export async function behindBlack(beat: Beat, layer: Node, change: () => void, delay = 0.5): Promise<void> {
  await beat.wait(delay);
  layer.active = true;
  layer.opacity = 255;
  change();
  await beat.wait(BLACK_SECONDS);
  await beat.move(layer, FADE_SECONDS, { opacity: 0 });
  layer.active = false;
}
