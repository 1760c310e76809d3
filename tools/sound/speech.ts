/** Lines spoken by a speech synthesiser, each speaker with a throat of their own. */
import run from 'espeak-ng';
import type { Line, Voice } from '#art/sound/index';
import { equalise, Filter } from './filter.ts';
import { readable } from './reading.ts';
import { inRoom } from './room.ts';
import { fade, RATE, resample, trim } from './samples.ts';
import { chorus, comeThrough } from './voice-colour.ts';

/** At a speaker's speed of 1: a little over four syllables a second. */
const WORDS_A_MINUTE = 195;

const VOICE_FILE = '/usr/local/share/espeak-ng-data/voices/!v/speaker';

export async function speak({ text, voice }: Line): Promise<Float32Array> {
  const plain = trim(await synthesise(readable(text), voice));
  if (plain.length < RATE * 0.05) throw new Error(`Nothing to speak in "${text}"`);
  return fade(trim(colour(plain, voice)), 0.01, 0.04);
}

async function synthesise(text: string, voice: Voice): Promise<Float32Array> {
  const complaints: string[] = [];
  const speed = `${Math.round(WORDS_A_MINUTE * voice.speed)}`;
  const program = await run({
    // -D: the same noise each time; -z: no pause after the line.
    arguments: ['-D', '-z', '-v', 'cmn+speaker', '-s', speed, '-f', 'line.txt', '-w', 'line.wav'],
    onRuntimeInitialized() {
      this.FS.writeFile(VOICE_FILE, throat(voice));
      this.FS.writeFile('line.txt', text);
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

/**
 * The speaker as the synthesiser's voice file. A formant is a resonance of throat and mouth: its place, strength and
 * width in percent of a grown man's. Wider ones sound softer and less like a machine.
 */
function throat({ pitch, range, size, breath = 0, rough = 0 }: Voice): string {
  // Higher voices come from shorter throats, whose resonances are wider and weaker towards the top.
  const short = Math.min(1, Math.max(0, (size - 0.95) / 0.3));
  const width = Math.round(115 + 40 * short);
  const strengths = [100, 100, 100 - 10 * short, 95 - 15 * short, 85 - 10 * short, 80, 75, 70, 70].map(Math.round);
  // Tones span about this much of their lower end in lively speech; too narrow, they blur into a drone.
  const span = 0.9 * range;
  const low = pitch / (1 + 0.36 * span);
  return [
    'language variant',
    'name speaker',
    `pitch ${Math.round(low)} ${Math.round(low * (1 + span))}`,
    `flutter ${Math.round(3 + rough * 17)}`,
    `roughness ${Math.round(rough * 4)}`,
    `voicing ${Math.round(100 - breath * 75)}`,
    'consonants 85 85',
    ...strengths.map((strength, i) => `formant ${i} ${Math.round(size * 100)} ${strength} ${width}`),
    `breath ${[75, 75, 50, 40, 15, 10].map(share => Math.round(share * Math.max(breath, 0.04))).join(' ')}`,
    'breathw 150 150 200 200 400 400',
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
  equalise(
    samples,
    new Filter('high', voice.pitch * 0.6),
    new Filter('peak', 280, 0.8, 2),
    new Filter('peak', 3000, 1, -2.5),
    new Filter('highShelf', 4500, 0.7, voice.bright ?? 0),
  );
  return voice.through ? comeThrough[voice.through](samples) : inRoom(chorus(samples), 0.07);
}
