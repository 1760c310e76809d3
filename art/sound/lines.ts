/** What is said in a level, in one table: its keys are the names of the sounds. */
import type { Speaker } from './cast.ts';
import type { SayOptions } from './sound.ts';

export interface Saying extends SayOptions {
  text: string;
  /** Whose voice it is; the table's own speaker when left out. */
  speaker?: Speaker;
  /** Name of the bubble and the figure, where they do not bear the voice's. */
  who?: string;
  /** What the figure does meanwhile; "shuohua" when left out. */
  pose?: string;
  /** How long the words stay; as long as the voice when left out. The recorded voice fits its pace to that. */
  seconds?: number;
  /** The words can be read until somebody else speaks. */
  stays?: boolean;
}

export interface SpokenLine extends Saying {
  speaker: Speaker;
  /** The sound "audio/CLIP". */
  clip: string;
}

/** `spoken('girl', { hello: '有人吗？', go: { text: '出去！', speaker: 'boss', pose: 'shengqi' } })` */
export function spoken<K extends string | number>(
  speaker: Speaker,
  table: Record<K, string | Saying>,
): Record<K, SpokenLine> {
  const lines = Object.entries<string | Saying>(table).map(([clip, saying]) => [
    clip,
    { speaker, clip, ...(typeof saying === 'string' ? { text: saying } : saying) },
  ]);
  return Object.fromEntries(lines);
}

/** Lines whose words stand in `ConfigFightLevelAudio.json`, under these numbers: `numbered('man', 1, 2)`. */
export const numbered = <K extends number>(speaker: Speaker, ...ids: K[]): Record<K, SpokenLine> =>
  spoken(speaker, Object.fromEntries(ids.map(id => [id, ''])) as Record<K, string>);

/** What each of many people says, by their names; whoever has no text there says nothing. */
export function saidByEach<Person extends { voice: Speaker }>(
  people: Record<string, Person>,
  read: (person: Person) => readonly [clip: string, text?: string],
): Record<string, SpokenLine> {
  const lines: Record<string, SpokenLine> = {};
  for (const [who, person] of Object.entries(people)) {
    const [clip, text] = read(person);
    if (text) lines[who] = { speaker: person.voice, clip, text, who };
  }
  return lines;
}
