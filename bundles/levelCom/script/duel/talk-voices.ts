/** For the `sounds.ts` of a quiz. */
import { voices } from '#art/sound/remarks';
import type { Line } from '#art/sound/sound';
import { wordsOf } from '../table-voices.ts';
import { spokenWith, type TalkTable } from './talk.ts';

export function talkVoices(levelId: string, talk: TalkTable): Record<string, Line> {
  const lines = Object.keys(talk.opponents)
    .flatMap(id => spokenWith(talk, Number(id), wordsOf(levelId)))
    .flatMap(({ asked, right }) => [asked, right]);
  return voices(Object.fromEntries(lines.map(line => [line.clip, line])));
}
