/** What is this level about, and what is the joke? */
import { register } from '#engine';
import { type Beat, closingSeconds, findAll, ToldLevel } from '#kit';
import { lines, things } from '../lines.ts';

export class Example extends ToldLevel {
  override reactions = { window: lines.chuanghu };

  protected override async tell(story: Beat): Promise<void> {
    this.speak(lines.kaitou);
    await story.turn(findAll(things));
    this.ending(async () => this.gameWin(closingSeconds));
  }
}
register({ Example });
