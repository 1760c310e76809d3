/** Sound as the browser gives it out. Where there is none (Node, a bare shell) everything here is quietly nothing. */
import { ceiling } from './ceiling.ts';
import { reportError } from './events.ts';
import { system } from './system.ts';

/** A decoded sound, ready to start at its first audible sample. */
export interface Recording {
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

class Speaker {
  private made: AudioContext | null | undefined;
  /** Where all sounds meet. */
  private way: AudioNode | null = null;
  /** While the game is in the background everything that sounds stands still. */
  private isHidden = false;

  get exists(): boolean {
    return typeof AudioContext !== 'undefined';
  }

  private get context(): AudioContext | null {
    if (this.made === undefined) this.made = this.exists ? this.open() : null;
    return this.made;
  }

  private open(): AudioContext {
    const context = new AudioContext();
    this.way = ceiling(context);
    // Browsers keep quiet until the player touches the page, and some fall silent again after a call.
    for (const touch of ['pointerdown', 'pointerup', 'keydown']) {
      globalThis.addEventListener(touch, () => this.refresh(), { capture: true, passive: true });
    }
    system.events.on('hide', () => this.hide(true));
    system.events.on('show', () => this.hide(false));
    return context;
  }

  private hide(isHidden: boolean): void {
    this.isHidden = isHidden;
    this.refresh();
  }

  private refresh(): void {
    const context = this.made;
    if (!context) return;
    const change = this.isHidden ? context.suspend() : context.state === 'running' ? null : context.resume();
    change?.catch(reportError);
  }

  async decode(file: ArrayBuffer): Promise<Recording | null> {
    const buffer = await this.context?.decodeAudioData(file);
    if (!buffer) return null;
    const first = buffer.getChannelData(0).findIndex(sample => Math.abs(sample) > 0.002);
    return { buffer, start: Math.max(0, first / buffer.sampleRate - 0.003) };
  }

  /** Starts a sound `at` seconds after its beginning; `turn` is how long one turn of a repeating one lasts. */
  play({ buffer, start }: Recording, volume: number, at: number, turn: number | null): Voice | null {
    const context = this.context;
    if (!context) return null;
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
    return new Voice(context, source, gain.gain, at);
  }

  /** Seconds that a sound needs from here to the ear: wireless headphones take a quarter of one. */
  get delay(): number {
    const { outputLatency, baseLatency } = this.context ?? {};
    return outputLatency || baseLatency || 0;
  }
}

/** One sound on its way out. */
export class Voice {
  /** On the clock of the sound card: when its first sample would have left. */
  private readonly began: number;

  constructor(
    private readonly context: AudioContext,
    private readonly source: AudioBufferSourceNode,
    private readonly gain: AudioParam,
    at: number,
  ) {
    this.began = context.currentTime - at;
  }

  /** Which of its seconds the player hears now; null while the browser keeps it back. */
  get heard(): number | null {
    return this.context.state === 'running' ? this.context.currentTime - this.began - speaker.delay : null;
  }

  setVolume(volume: number): void {
    this.gain.setTargetAtTime(volume, this.context.currentTime, SOFTLY);
  }

  stop(): void {
    this.setVolume(0);
    this.source.stop(this.context.currentTime + SOFTLY * 5);
  }

  /** Its time is over: it may ring out, but if the browser has kept it back so far, it comes too late. */
  finish(): void {
    if (this.context.state !== 'running') this.source.stop();
  }
}

export const speaker = new Speaker();
