/**
 * Plays clips: one piece of music and any number of effects, with a volume for each of the two kinds. Every service
 * that plays has a player of its own, so that none turns the others' volumes.
 *
 * How far a clip is follows from the frames, so that it also ends in time where nothing can be heard.
 */
import type { AudioClip } from './assets/audio-clip.ts';
import { reportError } from './events.ts';
import { loop } from './loop.ts';
import { speakers } from './speakers.ts';

/** Repeating clips are a little longer than one turn: decoders put some silence before the first. */
const LEAD_IN = 0.15;
/** Cutting a sound off sharply clicks. */
const FADE_OUT = 0.03;

export class Playback {
  private source: AudioBufferSourceNode | null = null;
  private readonly gain: GainNode | null;
  private elapsed = 0;
  private paused = false;

  constructor(
    readonly clip: AudioClip,
    private readonly repeats: boolean,
    output: AudioNode | null,
    private readonly onEnd?: () => void,
  ) {
    this.gain = output && speakers ? speakers.createGain() : null;
    this.gain?.connect(output!);
    playing.add(this);
    this.sound();
  }

  get isPlaying(): boolean {
    return playing.has(this) && !this.paused;
  }

  private sound(): void {
    const { buffer, seconds } = this.clip;
    if (!speakers || !buffer || !this.gain) return;
    const source = speakers.createBufferSource();
    source.buffer = buffer;
    source.loop = this.repeats;
    const canLoopInside = buffer.duration >= seconds + LEAD_IN;
    if (this.repeats && canLoopInside) {
      source.loopStart = LEAD_IN;
      source.loopEnd = LEAD_IN + seconds;
    }
    source.connect(this.gain);
    source.start(0, this.repeats ? this.elapsed % seconds : this.elapsed);
    this.source = source;
  }

  private silence(): void {
    if (!speakers || !this.source) return;
    const end = speakers.currentTime + FADE_OUT;
    this.gain!.gain.setTargetAtTime(0, speakers.currentTime, FADE_OUT / 3);
    this.source.stop(end);
    this.source = null;
  }

  pause(): void {
    if (!this.isPlaying) return;
    this.paused = true;
    this.silence();
  }

  resume(): void {
    if (!this.paused || !playing.has(this)) return;
    this.paused = false;
    if (speakers) this.gain?.gain.cancelScheduledValues(speakers.currentTime).setValueAtTime(1, speakers.currentTime);
    this.sound();
  }

  /** Without the notice of its end. */
  stop(): void {
    if (!playing.delete(this)) return;
    this.silence();
  }

  advance(seconds: number): void {
    if (this.paused) return;
    this.elapsed += seconds;
    if (this.repeats || this.elapsed < this.clip.seconds) return;
    playing.delete(this);
    this.onEnd?.();
  }
}

const playing = new Set<Playback>();

loop.events.on('frame', (seconds: number) => {
  for (const playback of playing) {
    try {
      playback.advance(seconds);
    } catch (error) {
      reportError(error);
    }
  }
});

/** A volume that many playbacks share. */
class Volume {
  private level = 1;
  readonly output = speakers?.createGain() ?? null;

  constructor() {
    this.output?.connect(speakers!.destination);
  }

  get value(): number {
    return this.level;
  }
  set value(volume: number) {
    this.level = Math.min(1, Math.max(0, volume));
    if (this.output) this.output.gain.value = this.level;
  }
}

export class AudioPlayer {
  private readonly music = new Volume();
  private readonly effects = new Volume();
  private track: Playback | null = null;

  /** Takes the place of the music that plays. */
  playMusic(clip: AudioClip, repeats = true): void {
    this.stopMusic();
    this.track = new Playback(clip, repeats, this.music.output);
  }
  stopMusic(): void {
    this.track?.stop();
    this.track = null;
  }
  pauseMusic(): void {
    this.track?.pause();
  }
  resumeMusic(): void {
    this.track?.resume();
  }
  get isMusicPlaying(): boolean {
    return !!this.track?.isPlaying;
  }

  /** `onEnd` is called when the clip has played to its end. */
  playEffect(clip: AudioClip, repeats = false, onEnd?: () => void): Playback {
    return new Playback(clip, repeats, this.effects.output, onEnd);
  }

  /** From 0 to 1. */
  get musicVolume(): number {
    return this.music.value;
  }
  set musicVolume(volume: number) {
    this.music.value = volume;
  }
  get effectsVolume(): number {
    return this.effects.value;
  }
  set effectsVolume(volume: number) {
    this.effects.value = volume;
  }
}
