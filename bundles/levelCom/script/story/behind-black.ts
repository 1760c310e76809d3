import type { SpokenLine } from '#art/sound/lines';
import { Label, type Node } from '#engine';
import type { Beat } from '#game';

export interface SceneChange {
  /** Stands on the black, as "第二天" does; it is given time to be read. */
  caption?: string;
  /** Called by somebody who cannot be seen: the words stand on the black as long as they are heard. */
  says?: SpokenLine;
  /** Until it is black, as long as it is, and until the new scene is seen. */
  seconds?: readonly [delay: number, black: number, fade: number];
  /** Rain goes on falling. */
  keepsSounds?: boolean;
}

const CAPTION_SECONDS = 1.5;

/** Another picture, or another time: the layer covers the stage while `change` runs. The old one is seen until then. */
export async function behindBlack(
  beat: Beat,
  layer: Node,
  change: () => void,
  { says, caption = says?.text ?? '', seconds = [0.5, caption ? CAPTION_SECONDS : 0.5, 0.6] }: SceneChange = {},
): Promise<void> {
  const [delay, black, fade] = seconds;
  await beat.wait(delay);
  layer.active = true;
  layer.opacity = 255;
  layer.child('caption')!.getComponent(Label)!.text = caption;
  change();
  if (says) await beat.hear(says.clip);
  else await (caption ? beat.linger(black) : beat.wait(black));
  await beat.move(layer, fade, { opacity: 0 });
  layer.active = false;
}
