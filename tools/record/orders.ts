/** What is to be recorded. */
import { open } from 'node:fs/promises';
import { cast, type Line } from '#art/sound/index';
import { hashOf } from '../bundles/cache.ts';
import { projectFolder } from '../bundles/paths.ts';
import { recordingOf } from '../bundles/recordings.ts';
import { symbolsOf } from './reading.ts';
import { speakers } from './speakers.ts';
import { tag } from './tag.ts';

export interface Order {
  line: Line;
  /** What the voice model reads. */
  symbols: string;
  /** The recording's path. */
  file: string;
  /** Stands in the recording, and tells what it was made from. */
  tag: Buffer;
}

export function orderFor(line: Line): Order {
  const symbols = symbolsOf(line.text);
  const file = `${projectFolder}/${recordingOf(line)}`;
  return {
    line,
    symbols,
    file,
    tag: tag(hashOf(JSON.stringify([symbols, speakers[line.speaker], cast[line.speaker]]))),
  };
}

/** Not if its words are read otherwise now, or its speaker has another voice. */
export async function isRecorded({ file, tag }: Order): Promise<boolean> {
  const recording = await open(file).catch(() => null);
  if (!recording) return false;
  const { buffer } = await recording.read(Buffer.alloc(tag.length));
  await recording.close();
  return buffer.equals(tag);
}
