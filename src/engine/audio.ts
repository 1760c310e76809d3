/**
 * Music and sound effects. How long a sound lasts is counted in the game's own frames, so that a level goes on at the
 * same moments with sound, without a speaker, and when a test lets time pass at once.
 */
import type { AudioClip } from './assets/audio-clip.ts';
import { turn } from './assets/coming-files.ts';
import { clock } from './clock.ts';
import { reportError } from './events.ts';
import { loop } from './loop.ts';
import { speaker, type Voice } from './speaker.ts';

const playing = new Set<Playback>();
let lastId = 0;

/** Seconds. A sound that comes so late is still heard from its beginning. */
const LITTLE_LATE = 0.7;

/** One sound while it plays. Its time runs whether its file is here or not. */
export class Playback {
  readonly id = ++lastId;
  private played = 0;
  private isPaused = false;
  private voice: Voice | null = null;

  constructor(
    readonly clip: AudioClip,
    private readonly isLoop: boolean,
    private volume: number,
    private readonly onEnd?: () => void,
    private readonly when: number = turn.now,
  ) {
    playing.add(this);
    void this.sound();
  }

  /** Neither stopped nor at its end; a paused sound still counts. */
  get isAlive(): boolean {
    return playing.has(this);
  }
  get isPlaying(): boolean {
    return this.isAlive && !this.isPaused;
  }

  stop(): void {
    playing.delete(this);
    this.silence();
  }

  pause(): void {
    this.isPaused = true;
    this.silence();
  }

  resume(): void {
    if (!this.isPaused) return;
    this.isPaused = false;
    void this.sound();
  }

  setVolume(volume: number): void {
    this.volume = volume;
    this.voice?.setVolume(volume);
  }

  /** Which of its seconds the player hears now, by the clock of the sound card; null where nothing sounds. */
  get heard(): number | null {
    return clock.isFrozen ? null : (this.voice?.heard ?? null);
  }

  /** Goes on from there, so that it is heard at once. */
  moveTo(seconds: number): void {
    this.played = seconds + speaker.delay;
    this.silence();
    if (!this.isPaused) void this.sound();
  }

  advance(seconds: number): void {
    if (this.isPaused) return;
    this.played += seconds;
    if (this.isLoop || this.played < this.clip.seconds) return;
    playing.delete(this);
    this.voice?.finish();
    try {
      this.onEnd?.();
    } catch (error) {
      reportError(error);
    }
  }

  private async sound(): Promise<void> {
    const start = this.played;
    try {
      const recording = await this.clip.record(this.when);
      // Much can happen while a clip is on its way.
      if (!recording || !this.isPlaying || this.voice) return;
      if (this.isLoop) this.voice = speaker.play(recording, this.volume, this.played, this.clip.seconds);
      // Nobody understands a line from its middle.
      else if (this.played - start < LITTLE_LATE) this.voice = speaker.play(recording, this.volume, start, null);
    } catch (error) {
      reportError(error);
    }
  }

  private silence(): void {
    this.voice?.stop();
    this.voice = null;
  }
}

/** The one music of the game, whichever player started it. */
let music: Playback | null = null;

/** Each service that plays sounds has a player, and with it volumes of its own. */
export class AudioPlayer {
  private readonly effects = new Set<Playback>();
  private music: Playback | null = null;
  private volumes = { music: 1, effects: 1 };

  /** From 0 to 1, as the effects' volume; both change what plays already. */
  get musicVolume(): number {
    return this.volumes.music;
  }
  set musicVolume(volume: number) {
    this.volumes.music = volume;
    this.music?.setVolume(volume);
  }

  get effectsVolume(): number {
    return this.volumes.effects;
  }
  set effectsVolume(volume: number) {
    this.volumes.effects = volume;
    for (const effect of this.effects) if (effect.isAlive) effect.setVolume(volume);
  }

  /** Takes the place of whatever music plays. */
  playMusic(clip: AudioClip, isLoop = true): void {
    music?.stop();
    music = this.music = new Playback(clip, isLoop, this.volumes.music, undefined, turn.music);
  }

  stopMusic(): void {
    this.music?.stop();
    this.music = null;
  }

  pauseMusic(): void {
    this.music?.pause();
  }

  resumeMusic(): void {
    this.music?.resume();
  }

  get isMusicPlaying(): boolean {
    return this.music?.isPlaying ?? false;
  }

  /** See `Playback.heard` and `moveTo`. */
  get musicHeard(): number | null {
    return this.music?.heard ?? null;
  }
  moveMusicTo(seconds: number): void {
    this.music?.moveTo(seconds);
  }

  /** `onEnd` is called when the clip has played to its end, not when it is stopped. */
  playEffect(clip: AudioClip, isLoop = false, onEnd?: () => void): Playback {
    for (const effect of this.effects) if (!effect.isAlive) this.effects.delete(effect);
    const effect = new Playback(clip, isLoop, this.volumes.effects, onEnd);
    this.effects.add(effect);
    return effect;
  }

  stopAllEffects(): void {
    for (const effect of this.effects) effect.stop();
    this.effects.clear();
  }
}

/** What concerns every player. */
class Audio {
  stopAllEffects(): void {
    for (const playback of playing) if (playback !== music) playback.stop();
  }

  stopAll(): void {
    for (const playback of playing) playback.stop();
  }

  /** Time passes for everything that plays; the loop's frames call it. */
  advance(seconds: number): void {
    for (const playback of playing) playback.advance(seconds);
  }
}

export const audio = new Audio();
loop.events.on('frame', seconds => audio.advance(seconds));
