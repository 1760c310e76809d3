/** The neural voice: symbols in, sound out. */
import { readFile } from 'node:fs/promises';
import { fromStudio, inStudio } from './studio.ts';

type Tensor = object;

interface Runtime {
  InferenceSession: {
    create(model: Buffer, options: object): Promise<{ run(inputs: Record<string, Tensor>): Promise<Output> }>;
  };
  Tensor: new (type: 'int64' | 'float32', data: BigInt64Array | Float32Array, shape: number[]) => Tensor;
}

interface Output {
  audio: { data: Float32Array };
}

export interface Manner {
  /** Voices of the model, mixed in equal shares. */
  voices: string[];
  speed: number;
  /** Raises the melody and leaves the throat as it is. */
  pitch: number;
}

/** Samples a second of what it speaks. */
export const MODEL_RATE = 24000;
/** The model has a style for each number of symbols up to this one. */
const STYLES = 510;
const STYLE_LENGTH = 256;

/** Two constants of the model that scale the melody. */
const MELODY = 'encoder.predictor.F0_proj.weight_scale';
const MELODY_BASE = 'encoder.predictor.F0_proj.bias';

export async function openModel(): Promise<(symbols: string, manner: Manner) => Promise<Float32Array>> {
  const { InferenceSession, Tensor }: Runtime = fromStudio('onnxruntime-node');
  const { vocab }: { vocab: Record<string, number> } = JSON.parse(await readFile(inStudio('symbols.json'), 'utf8'));
  const { model, melody, melodyBase } = withOpenMelody(await readFile(inStudio('model.onnx')));
  // Errors only: the runtime has remarks on how the model was written.
  const session = await InferenceSession.create(model, {
    intraOpNumThreads: 1,
    interOpNumThreads: 1,
    logSeverityLevel: 3,
  });
  const floats = (values: ArrayLike<number>, shape: number[]) =>
    new Tensor('float32', Float32Array.from(values), shape);

  return async (symbols, { voices, speed, pitch }) => {
    const tokens = [...symbols].map(symbol => vocab[symbol]).filter(token => token !== undefined);
    if (tokens.length > STYLES) throw new Error(`Too long to be spoken in one breath: ${symbols}`);
    const { audio } = await session.run({
      tokens: new Tensor('int64', BigInt64Array.from([0, ...tokens, 0].map(BigInt)), [1, tokens.length + 2]),
      style: floats(await styleOf(voices, tokens.length), [1, STYLE_LENGTH]),
      speed: floats([speed], [1]),
      [MELODY]: floats([melody * pitch], []),
      [MELODY_BASE]: floats([melodyBase * pitch], [1]),
    });
    return audio.data;
  };
}

async function styleOf(voices: string[], length: number): Promise<Float32Array> {
  const style = new Float32Array(STYLE_LENGTH);
  for (const voice of voices) {
    const file = await readFile(inStudio(`voices/${voice}.bin`));
    const start = (length - 1) * STYLE_LENGTH;
    for (let i = 0; i < STYLE_LENGTH; i++) style[i] += file.readFloatLE((start + i) * 4) / voices.length;
  }
  return style;
}

/**
 * Turns both constants into inputs. The file is a protobuf message, and one that is appended to another is merged with it:
 * so the appended part asks for inputs of their names, and the constants themselves get other ones.
 */
function withOpenMelody(file: Buffer): { model: Buffer; melody: number; melodyBase: number } {
  const melody = takeConstant(file, MELODY);
  const melodyBase = takeConstant(file, MELODY_BASE);
  const graph = Buffer.concat([inputField(MELODY, []), inputField(MELODY_BASE, [1])]);
  return { model: Buffer.concat([file, field(7, graph)]), melody, melodyBase };
}

/** Tells the value of a constant, and renames it by a letter. */
function takeConstant(file: Buffer, name: string): number {
  const value = Buffer.from([(9 << 3) | 2, 4]);
  const at = file.indexOf(Buffer.concat([Buffer.from(name), value]));
  if (at < 0) throw new Error(`The voice model has no constant ${name}`);
  const end = at + name.length;
  file.write('_', end - 1);
  return file.readFloatLE(end + value.length);
}

/** A graph's input: name, and a type with the kind of its numbers (1 is float) and its shape. */
function inputField(name: string, shape: number[]): Buffer {
  const sizes = shape.map(size => field(1, Buffer.from([8, size])));
  const type = field(1, Buffer.concat([Buffer.from([8, 1]), field(2, Buffer.concat(sizes))]));
  return field(11, Buffer.concat([field(1, Buffer.from(name)), field(2, type)]));
}

function field(id: number, content: Buffer): Buffer {
  const { length } = content;
  // Seven bits a byte; the highest one says that more follow.
  const size = length < 128 ? [length] : [(length & 127) | 128, length >> 7];
  return Buffer.concat([Buffer.from([(id << 3) | 2, ...size]), content]);
}
