import { createMp3Encoder } from 'wasm-media-encoders';
import { RATE } from './samples.ts';

export interface Quality {
  /** Kilobits a second. */
  bitrate: 32 | 48;
  outputSampleRate: 24000 | 32000;
}

export const SPEECH: Quality = { bitrate: 32, outputSampleRate: 24000 };
export const RICH: Quality = { bitrate: 48, outputSampleRate: 32000 };

let made: ReturnType<typeof createMp3Encoder> | undefined;

export async function encodeMp3(samples: Float32Array, quality: Quality): Promise<Uint8Array> {
  made ??= createMp3Encoder();
  const encoder = await made;
  // From here to the end nothing waits, so sounds made side by side never meet in the encoder.
  encoder.configure({ channels: 1, sampleRate: RATE, ...quality });
  // The encoder reuses its output buffer, hence the copies.
  const body = encoder.encode([samples]).slice();
  return Buffer.concat([body, encoder.finalize().slice()]);
}
