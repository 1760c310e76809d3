/** What is this level about, and what is the joke? */
import { register } from '#engine';
import { FindListLevel } from '#kit';
import { lines, things } from '../lines.ts';

export class Example extends FindListLevel {
  override findItemCfg = things;
  override reactions = { window: lines.chuanghu };

  override init(): void {
    super.init();
    this.speak(lines.kaitou);
  }
}
register({ Example });
