/** Runs the speech synthesiser, a WebAssembly program that reads and writes files of its own. */
import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import run from 'espeak-ng';
import { RATE, resample } from './samples.ts';

const VOICES = '/usr/local/share/espeak-ng-data/voices/!v';

/** The text spoken in Mandarin by the voice that the voice file describes. */
export async function synthesise(text: string, voiceFile: string, wordsAMinute: number): Promise<Float32Array> {
  const complaints: string[] = [];
  const code = await compiled();
  const program = await run({
    // -D: the same noise each time; -z: no pause after the line.
    arguments: ['-D', '-z', '-v', 'cmn+speaker', '-s', `${wordsAMinute}`, '-f', 'line.txt', '-w', 'line.wav'],
    instantiateWasm(imports, ready) {
      void WebAssembly.instantiate(code, imports).then(instance => ready(instance, code));
      return {};
    },
    onRuntimeInitialized() {
      this.FS.writeFile(`${VOICES}/speaker`, voiceFile);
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

let code: Promise<WebAssembly.Module> | undefined;

/** Each line needs a fresh run, but the program is compiled only once. */
function compiled(): Promise<WebAssembly.Module> {
  const script = createRequire(import.meta.url).resolve('espeak-ng');
  code ??= readFile(script.replace(/js$/, 'wasm')).then(file => WebAssembly.compile(file));
  return code;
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
