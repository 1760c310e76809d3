import type { SpokenLine } from '#art/sound/lines';
import type { Node } from '#engine';
import type { Beat } from '#game';

const FADE_SECONDS = 0.3;

/**
 * Opens a `<News>` and shows its text line by line: one every so many seconds, or each as long as the voice that reads it.
 * A tap goes on to the next line.
 */
export async function readOut(beat: Beat, news: Node, read: number | readonly SpokenLine[] = 2): Promise<void> {
  const lines = news.find('lines')!.children;
  for (const line of lines) line.opacity = 0;
  news.active = true;
  for (const [index, line] of lines.entries()) {
    void beat.move(line, FADE_SECONDS, { opacity: 255 });
    if (typeof read === 'number') await beat.linger(read);
    else await beat.hear(read[index]!.clip);
  }
}
