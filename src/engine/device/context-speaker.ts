/** Sounds that go through an audio context, as browsers and many hosts have one. */
import { ceiling } from '../ceiling.ts';
import { reportError } from '../events.ts';
import type { Speaker, Voice } from './speaker.ts';

/** Ready to start at its first audible sample. */
interface Recording {
  buffer: AudioBuffer;
  start: number;
}

/**
 * Decoders put up to this many seconds of silence before a sound. A clip made to repeat goes on into its next turn, so
 * one turn can be repeated from here on.
 */
const DECODER_SILENCE = 0.1;

/** Short enough to feel immediate, long enough not to click. */
const SOFTLY = 0.012;

export class ContextSpeaker implements Speaker {
  private made: AudioContext | undefined;
  /** Where all sounds meet. */
  private way: AudioNode | null = null;
  private isHidden = false;

  readonly exists = true;

  /** The context is made when the first sound needs it. */
  constructor(
    private readonly open: () => AudioContext,
    private readonly unpack = (context: AudioContext, file: ArrayBuffer) => context.decodeAudioData(file),
  ) {}

  private get context(): AudioContext {
    if (!this.made) {
      this.made = this.open();
      this.way = ceiling(this.made);
    }
    return this.made;
  }

  hide(isHidden: boolean): void {
    this.isHidden = isHidden;
    this.refresh();
  }

  /** Devices keep quiet until the player touches the game, and some fall silent again after a call. */
  refresh(): void {
    const context = this.made;
    if (!context) return;
    const change = this.isHidden ? context.suspend() : context.state === 'running' ? null : context.resume();
    change?.catch(reportError);
  }

  async decode(file: ArrayBuffer): Promise<Recording> {
    const buffer = await this.unpack(this.context, file);
    const first = buffer.getChannelData(0).findIndex(sample => Math.abs(sample) > 0.002);
    return { buffer, start: Math.max(0, first / buffer.sampleRate - 0.003) };
  }

  play({ buffer, start }: Recording, volume: number, at: number, turn: number | null): Voice {
    const { context } = this;
    const source = context.createBufferSource();
    source.buffer = buffer;
    if (turn !== null) {
      source.loop = true;
      source.loopStart = Math.max(0, Math.min(DECODER_SILENCE, buffer.duration - turn));
      source.loopEnd = source.loopStart + turn;
    }
    const gain = context.createGain();
    gain.gain.value = volume;
    source.connect(gain).connect(this.way!);
    source.start(0, start + (turn === null ? at : at % turn));
    return new ContextVoice(context, source, gain.gain, at, () => this.delay);
  }

  get delay(): number {
    const { outputLatency, baseLatency } = this.made ?? {};
    return outputLatency || baseLatency || 0;
  }
}

class ContextVoice implements Voice {
  /** On the clock of the sound card: when its first sample would have left. */
  private readonly began: number;

  constructor(
    private readonly context: AudioContext,
    private readonly source: AudioBufferSourceNode,
    private readonly gain: AudioParam,
    at: number,
    private readonly delay: () => number,
  ) {
    this.began = context.currentTime - at;
  }

  get heard(): number | null {
    return this.context.state === 'running' ? this.context.currentTime - this.began - this.delay() : null;
  }

  setVolume(volume: number): void {
    this.gain.setTargetAtTime(volume, this.context.currentTime, SOFTLY);
  }

  stop(): void {
    this.setVolume(0);
    this.source.stop(this.context.currentTime + SOFTLY * 5);
  }

  finish(): void {
    if (this.context.state !== 'running') this.source.stop();
  }
}
