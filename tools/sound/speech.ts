/** Lines spoken by a speech synthesiser, each speaker with a throat of their own. */
import run from 'espeak-ng';
import type { Line, Voice } from '#art/sound/index';
import { equalise, Filter } from './filter.ts';
import { inRoom } from './room.ts';
import { fade, RATE, resample, trim } from './samples.ts';

const WORDS_A_MINUTE = 150;

export async function speak({ text, voice }: Line): Promise<Float32Array> {
  const raw = trim(await synthesise(text, voice));
  if (raw.length < RATE * 0.05) throw new Error(`Nothing to speak in "${text}"`);
  return fade(trim(colour(raw, voice)), 0.008, 0.03);
}

async function synthesise(text: string, voice: Voice): Promise<Float32Array> {
  const complaints: string[] = [];
  const program = await run({
    // -D: the same noise each time.
    arguments: [
      '-D',
      '-z',
      '-w',
      'line.wav',
      '-v',
      'cmn+speaker',
      '-s',
      `${Math.round(WORDS_A_MINUTE * voice.speed)}`,
      text,
    ],
    onRuntimeInitialized() {
      this.FS.writeFile('/usr/local/share/espeak-ng-data/voices/!v/speaker', throat(voice));
    },
    print() {},
    printErr: line => complaints.push(line),
  });
  try {
    return readWav(program.FS.readFile('line.wav'));
  } catch {
    throw new Error(`"${text}" could not be spoken: ${complaints.join(' ')}`);
  }
}

/** The speaker as the synthesiser's voice file. */
function throat({ pitch, range, size, breath = 0, rough = 0 }: Voice): string {
  const low = pitch / 1.1;
  const percent = Math.round(size * 100);
  return [
    'language variant',
    'name speaker',
    `pitch ${Math.round(low)} ${Math.round(low * (1 + 0.44 * range))}`,
    `flutter ${Math.round(2 + rough * 18)}`,
    `roughness ${Math.round(rough * 4)}`,
    `voicing ${Math.round(100 - breath * 75)}`,
    'consonants 80 80',
    ...[0, 1, 2, 3, 4, 5, 6, 7, 8].map(formant => `formant ${formant} ${percent} 100 100`),
    ...(breath ? [`breath ${[75, 75, 50, 40, 15, 10].map(share => Math.round(share * breath)).join(' ')}`] : []),
    '',
  ].join('\n');
}

function readWav(file: Uint8Array): Float32Array {
  const view = new DataView(file.buffer, file.byteOffset, file.byteLength);
  const header = 44;
  const samples = Float32Array.from(
    { length: (file.length - header) >> 1 },
    (_, i) => view.getInt16(header + i * 2, true) / 32768,
  );
  return resample(samples, view.getUint32(24, true) / RATE);
}

function colour(samples: Float32Array, voice: Voice): Float32Array {
  equalise(samples, new Filter('high', 90), new Filter('highShelf', 3500, 0.7, voice.bright ?? 0));
  return inRoom(samples, 0.08);
}
