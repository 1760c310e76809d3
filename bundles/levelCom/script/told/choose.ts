import type { Turn } from '#game';
import type { ChoicePanel } from '../story/choice-panel.ts';
import type { ToldLevel } from './told-level.ts';

export interface Question {
  /** Left out where somebody asks it himself. */
  question?: string;
  /** On the buttons, from the left; what the panel says by itself when left out. */
  answers?: readonly string[];
  hint?: number;
}

/**
 * The player decides, on a `<Choice>`, and answers with the name of the button. A panel can ask again in other words; the
 * buttons keep their names.
 */
export function choose(panel: ChoicePanel, words?: Question): Turn<string, ToldLevel> {
  let level: ToldLevel;
  return {
    hint: words?.hint,
    begin(of, done) {
      level = of;
      if (words) panel.write(words);
      // Whoever decides sees the whole picture, and loses no time when he taps on it.
      level.resetMap(level.node_fault_bg);
      void panel.ask().then(done);
    },
    miss: point => level.showMiss(point),
    close: () => panel.hide(),
  };
}
