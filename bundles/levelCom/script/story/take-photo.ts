import type { Node } from '#engine';
import type { Beat } from '#game';

/** A white flash, and the picture is there. */
export async function takePhoto(beat: Beat, flash: Node, photo: Node): Promise<void> {
  flash.active = true;
  photo.active = true;
  photo.scale = 0.7;
  void beat.move(photo, 0.5, { scale: 1 }, { easing: 'backOut' });
  await beat.move(flash, 0.5, { opacity: 0 }, { easing: 'quadIn' });
}
