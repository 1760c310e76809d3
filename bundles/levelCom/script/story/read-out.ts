import type { Node } from '#engine';
import type { Beat } from '#game';

const FADE_SECONDS = 0.3;

/** Shows a text line by line, each after so many seconds; the last one has as long to be read. */
export async function readOut(beat: Beat, lines: Node, every = 2): Promise<void> {
  for (const line of lines.children) line.opacity = 0;
  for (const line of lines.children) {
    void beat.move(line, FADE_SECONDS, { opacity: 255 });
    await beat.wait(every);
  }
}
