/**
 * A duel in which each opponent has questions, and leaves when enough of them were answered. The words stand in
 * `ConfigFightLevelAudio.json`, and a `TalkTable` says who asks what.
 */
import { random, shuffled } from '#engine/random';
import { type Challenge, DuelLevel, type Opponent } from './duel-level.ts';
import { spokenWith, type TalkTable } from './talk.ts';

export abstract class QuizDuel extends DuelLevel {
  abstract readonly _talkTxtObj: TalkTable;
  /** Other opponents come on first each time, and with other questions. */
  protected isMixed = true;

  protected override opponents(): readonly Opponent[] {
    const ids = Object.keys(this._talkTxtObj.opponents).map(Number);
    return this.mix(ids).map(id => ({ who: `role_${id}`, challenges: this.mix(this.challengesOf(id)) }));
  }

  private mix<Item>(list: readonly Item[]): readonly Item[] {
    return this.isMixed ? shuffled(list, random) : list;
  }

  private challengesOf(id: number): Challenge[] {
    const textOf = (line: string) => this.getLevelLang(line);
    const { rows } = this._talkTxtObj.opponents[id]!;
    return spokenWith(this._talkTxtObj, id, textOf).map((lines, index) => {
      const [question, ...replies] = rows[index]!;
      return {
        ...lines,
        replies: shuffled(replies, random).map(reply => textOf(`${reply}`)),
        // Questions have the odd ids.
        hint: (question + 1) / 2,
      };
    });
  }
}
