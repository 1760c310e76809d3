/** A process that speaks lines into files. Sessions of the model in one process would wait for each other. */
import { cast, type Line } from '#art/sound/index';
import { writeWhole } from '../bundles/cache.ts';
import { equalise, Filter } from '../sound/filter.ts';
import { makeSpeech } from '../sound/make-sound.ts';
import { fade, RATE, resample, trim } from '../sound/samples.ts';
import { comeThrough } from '../sound/voice-colour.ts';
import { MODEL_RATE, openModel } from './model.ts';
import type { Order } from './orders.ts';
import { speakers } from './speakers.ts';
import { stretch } from './stretch.ts';

const say = await openModel();

/** Slower than this, the model puts a sound of its own before the first word. */
const SLOWEST_CLEAR = 0.95;

async function speak({ line, symbols }: Order): Promise<Float32Array> {
  const { size, voices, pitch, speed } = speakers[line.speaker];
  const sayIn = async (haste: number) => {
    const pace = (speed * line.speed * haste) / size;
    const spoken = Math.max(pace, SLOWEST_CLEAR);
    const raw = await say(symbols, { voices, pitch: pitch * line.pitch, speed: spoken });
    const sound = resample(raw, (MODEL_RATE * size) / RATE);
    return finish(spoken > pace ? stretch(sound, spoken / pace) : sound, line);
  };
  return line.seconds ? fit(sayIn, line.seconds) : sayIn(1);
}

/** Beyond these, nobody likes to listen. */
const SLOWEST = 0.85;
const FASTEST = 1.8;

/** As slowly as it fits into its time. The model's lengths jump, so no reckoning finds that pace. */
async function fit(sayIn: (haste: number) => Promise<Float32Array>, seconds: number): Promise<Float32Array> {
  for (let haste = SLOWEST; ; haste *= 1.06) {
    const sound = await sayIn(haste);
    if (sound.length <= seconds * RATE || haste > FASTEST) return sound;
  }
}

function finish(samples: Float32Array, { speaker }: Line): Float32Array {
  const voice = equalise(softlyTrimmed(samples), new Filter('high', 70));
  const { through } = cast[speaker] as { through?: keyof typeof comeThrough };
  return fade(through ? softlyTrimmed(comeThrough[through](voice)) : voice, 0.01, 0.04);
}

/** Many syllables begin with a sound hardly louder than silence. */
const softlyTrimmed = (samples: Float32Array) => trim(samples, 0.003, 0.05);

process.on('message', async (order: Order) => {
  try {
    const { mp3 } = await makeSpeech(await speak(order));
    await writeWhole(order.file, Buffer.concat([order.tag, mp3]));
    process.send!({});
  } catch (error) {
    process.send!({ error: (error as Error).message });
  }
});
process.send!({});
