import { createMp3Encoder } from 'wasm-media-encoders';
import { RATE } from './samples.ts';

export interface Quality {
  /** Kilobits a second. */
  bitrate: 32 | 48;
  outputSampleRate: 24000 | 32000;
}

export const SPEECH: Quality = { bitrate: 32, outputSampleRate: 24000 };
export const RICH: Quality = { bitrate: 48, outputSampleRate: 32000 };

export async function encodeMp3(samples: Float32Array, quality: Quality): Promise<Uint8Array> {
  const encoder = await createMp3Encoder();
  encoder.configure({ channels: 1, sampleRate: RATE, ...quality });
  // The encoder reuses its output buffer, hence the copies.
  const body = encoder.encode([samples]).slice();
  return Buffer.concat([body, encoder.finalize().slice()]);
}
