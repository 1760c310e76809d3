import type { Speaker } from './cast.ts';
import type { SpokenLine } from './lines.ts';
import { type Line, say } from './sound.ts';

/** What somebody has to say about a thing. */
export interface Remark {
  remark: string;
  speaker?: Speaker;
  /** Its sound, if that is not named by the id of the thing. */
  clip?: string;
}

/** Each remark as the sound "audio/ID" or "audio/CLIP"; the speaker has those that name nobody. */
export function remarks(things: Record<number, Partial<Remark>>, speaker: Speaker): Record<string, Line> {
  const lines: Record<string, Line> = {};
  for (const [id, thing] of Object.entries(things)) {
    if (thing.remark) lines[`audio/${thing.clip ?? id}`] = say(thing.speaker ?? speaker, thing.remark);
  }
  return lines;
}

/** The sounds of a table made by `spoken`. */
export const voices = (table: Record<string, SpokenLine>): Record<string, Line> =>
  Object.fromEntries(Object.values(table).map(line => [`audio/${line.clip}`, say(line.speaker, line.text, line)]));
