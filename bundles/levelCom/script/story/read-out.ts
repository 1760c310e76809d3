import type { Node } from '#engine';
import type { Beat } from '#game';

const FADE_SECONDS = 0.3;

/** Opens a `<News>` and shows its text line by line, one every so many seconds; the last has as long to be read. */
export async function readOut(beat: Beat, news: Node, every = 2): Promise<void> {
  const lines = news.child('lines')!.children;
  for (const line of lines) line.opacity = 0;
  news.active = true;
  for (const line of lines) {
    void beat.move(line, FADE_SECONDS, { opacity: 255 });
    await beat.wait(every);
  }
}
