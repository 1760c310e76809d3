/** Which question holds this story together, and what does the last picture turn around? */
import { ref, register } from '#engine';
import { type Beat, ChoicePanel, choose, search, ToldLevel } from '#kit';
import { inHut, lines } from '../lines.ts';

export class Example extends ToldLevel {
  drinkTea = ref(ChoicePanel);

  protected override async tell(story: Beat): Promise<void> {
    await story.say(lines.daole);
    await story.say(lines.huanying);
    await story.turn(search(inHut));
    const isPolite = (await story.turn(choose(this.drinkTea))) === 'yes';
    this.ending(async end => {
      await end.say(isPolite ? lines.buguai : lines.zoule);
      if (isPolite) this.gameLose();
      else this.gameWin();
    });
  }
}
register({ Example });
