import { Label, type Node } from '#engine';
import type { Beat } from '#game';
import { readingSeconds } from './reading.ts';

/** What stands on a `<Paper>` or another sheet appears letter by letter. A tap shows the whole, and the next one goes on. */
export async function typeOut(beat: Beat, sheet: Node, text: string, every = 0.1): Promise<void> {
  const label = sheet.getComponentInChildren(Label)!;
  const letters = [...text];
  let isWhole = false;
  const write = async () => {
    for (let count = 1; count <= letters.length && !isWhole; count++) {
      label.text = letters.slice(0, count).join('');
      await beat.wait(every);
    }
  };
  label.text = '';
  sheet.active = true;
  void write();
  await beat.linger(letters.length * every);
  isWhole = true;
  label.text = text;
  await beat.linger(readingSeconds(text));
}
