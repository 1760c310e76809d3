/** For the `sounds.ts` of a quiz. */
import { voices } from '#art/sound/remarks';
import type { Line } from '#art/sound/sound';
import texts from '../../../Res/Config/json/ConfigFightLevelAudio.json';
import { spokenWith, type TalkTable } from './talk.ts';

export function talkVoices(levelId: string, talk: TalkTable): Record<string, Line> {
  const own = new Map(texts.filter(row => row.levelId === levelId).map(({ typeId, txt }) => [typeId, txt]));
  const lines = Object.keys(talk.opponents)
    .flatMap(id => spokenWith(talk, Number(id), line => own.get(line)!))
    .flatMap(({ asked, right }) => [asked, right]);
  return voices(Object.fromEntries(lines.map(line => [line.clip, line])));
}
