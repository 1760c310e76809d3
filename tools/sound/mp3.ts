import { createMp3Encoder } from 'wasm-media-encoders';
import { RATE } from './samples.ts';

export async function encodeMp3(samples: Float32Array, bitrate: 32 | 40 | 48): Promise<Uint8Array> {
  const encoder = await createMp3Encoder();
  encoder.configure({ channels: 1, sampleRate: RATE, bitrate });
  // The encoder reuses its output buffer, hence the copies.
  const body = encoder.encode([samples]).slice();
  return Buffer.concat([body, encoder.finalize().slice()]);
}
