/** Turns that are tables of taps and drops; they are over with the first row that `ends`, and answer with its word. */
import type { Turn } from '#game';
import { type Drop, dropped, placesOf, type Rule, tapped } from '../drops.ts';
import type { ToldLevel } from './told-level.ts';

export interface Rules {
  taps?: readonly Rule[];
  drops?: readonly Drop[];
  hint?: number;
  /** Whether that has been done which the hints of these numbers ask for. */
  done?: Readonly<Record<number, () => boolean>>;
}

type RulesTurn = Turn<string, ToldLevel>;

const following = (rulesNow: (level: ToldLevel) => Rules, hint?: number): RulesTurn => {
  let level: ToldLevel;
  let end: (word: string) => void;
  return {
    hint,
    begin(of, done) {
      level = of;
      end = done;
    },
    tap: point => tapped(rulesNow(level).taps ?? [], point, level, end),
    drop: thing => dropped(rulesNow(level).drops ?? [], thing, level, end),
    left: () => {
      const places = (rulesNow(level).taps ?? []).flatMap(({ on }) => placesOf(on, level));
      return places.filter(({ isActive }) => isActive).map(place => place.worldBox());
    },
    isFound: id => !!rulesNow(level).done?.[id]?.(),
  };
};

/** These rules hold in this turn alone. */
export const follow = (rules: Rules): RulesTurn => following(() => rules, rules.hint);

/** A tap on one of these goes on, with its name. */
export const tapOn = (...names: string[]): RulesTurn => follow({ taps: names.map(on => ({ on, ends: on })) });

/** Scenes to walk through, by their names: only the rules of the one that is shown hold. `does` opens doors by `enter`. */
export const roam = (rooms: Readonly<Record<string, Rules>>, hint?: number): RulesTurn =>
  following(level => rooms[level.scene.name] ?? {}, hint);
