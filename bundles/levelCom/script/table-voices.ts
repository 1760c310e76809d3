/** For the `sounds.ts` of a level whose words stand in `ConfigFightLevelAudio.json`. */
import type { SpokenLine } from '#art/sound/lines';
import { voices } from '#art/sound/remarks';
import type { Line } from '#art/sound/sound';
import texts from '../../Res/Config/json/ConfigFightLevelAudio.json';

/** By their ids. */
export function wordsOf(levelId: string): (line: string) => string {
  const own = new Map(texts.filter(row => row.levelId === levelId).map(({ typeId, txt }) => [typeId, txt]));
  return line => {
    const words = own.get(line);
    if (!words) throw new Error(`ConfigFightLevelAudio.json has no line ${line} of ${levelId}`);
    return words;
  };
}

/** Of lines that are `numbered`. */
export function tableVoices(levelId: string, lines: Record<string, SpokenLine>): Record<string, Line> {
  const textOf = wordsOf(levelId);
  return voices(
    Object.fromEntries(Object.entries(lines).map(([id, line]) => [id, { ...line, text: textOf(line.clip) }])),
  );
}
