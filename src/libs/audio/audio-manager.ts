import { AudioClip } from '#engine/assets/audio-clip';
import { AudioPlayer, audio, type Playback } from '#engine/audio';
import { loadAsset } from '../assets/engine-util.ts';
import { surroundings } from '../core/surroundings.ts';
import { VQHttp } from '../net/vq-http.ts';
import { AudioModel } from './audio-model.ts';

interface Effect {
  clip: AudioClip;
  playback: Playback;
  /** It is over, or was stopped. */
  ended?: () => void;
}

/** The framework's own sounds; their volumes travel with the player's data. The game's sounds have a service apart. */
export class AudioManager {
  private static made: AudioManager | undefined;
  static get instance(): AudioManager {
    AudioManager.made ??= new AudioManager();
    return AudioManager.made;
  }

  private readonly player = new AudioPlayer();
  private readonly playing = new Set<Effect>();
  /** The last effect of each clip, by the clip's name. */
  private readonly _clips = new Map<string, Effect>();
  /** What loads and is still wanted. */
  private _loading: string[] = [];

  constructor() {
    this.player.musicVolume = AudioModel.instance.bgmVolume;
  }

  // ---- music

  playBgm(clip: AudioClip, loop = true): void {
    this.player.playMusic(clip, loop);
  }
  async playBgmPath(path: string, bundleName = '', loop = true): Promise<void> {
    const { clip, isWanted } = await this.load(path, bundleName);
    if (clip && isWanted) this.playBgm(clip, loop);
  }
  isBgmPlaying(): boolean {
    return this.player.isMusicPlaying;
  }
  pauseBgm(): void {
    this.player.pauseMusic();
  }
  resumeBgm(): void {
    this.player.resumeMusic();
  }
  stopBgm(): void {
    this.player.stopMusic();
  }

  // ---- effects

  /** Answers the effect's id, or -1 while effects are muted. */
  playEffect(clip: AudioClip, loop = false, ended?: () => void): number {
    // The game's settings move it too.
    const volume = AudioModel.instance.effectVolume;
    if (volume === 0) {
      ended?.();
      return -1;
    }
    this.player.effectsVolume = volume;
    const playback = this.player.playEffect(clip, loop, () => this.end(effect));
    const effect: Effect = { clip, playback, ended };
    this.playing.add(effect);
    this._clips.set(clip.name, effect);
    return playback.id;
  }

  /** With `autoRelease` the clip leaves memory after it was heard, if nobody else needs it. */
  async playEffectPath(path: string, bundleName = '', autoRelease = false, loop = false): Promise<void> {
    const { clip, isWanted } = await this.load(path, bundleName);
    if (!clip) return;
    const release = autoRelease ? () => clip.decRef() : undefined;
    if (autoRelease) clip.addRef();
    if (isWanted) this.playEffect(clip, loop, release);
    else release?.();
  }

  private end(effect: Effect): void {
    if (!this.playing.delete(effect)) return;
    const { name } = effect.clip;
    if (this._clips.get(name) === effect) this._clips.delete(name);
    effect.ended?.();
  }

  pauseEffect(clipName: string): void {
    this._clips.get(clipName)?.playback.pause();
  }
  resumeEffect(clipName: string): void {
    this._clips.get(clipName)?.playback.resume();
  }
  stopEffect(clipName: string): void {
    const effect = this._clips.get(clipName);
    if (effect) this.stop(effect);
  }
  private stop(effect: Effect): void {
    effect.playback.stop();
    this.end(effect);
  }

  /** What still loads will not be heard either, music included. */
  stopAllEffect(): void {
    this._loading = [];
    for (const effect of [...this.playing]) this.stop(effect);
  }

  private async load(path: string, bundleName: string): Promise<{ clip: AudioClip | null; isWanted: boolean }> {
    const key = bundleName + path;
    this._loading.push(key);
    const clip = await loadAsset({ paths: path, bundleName, type: AudioClip }).catch(() => null);
    const index = this._loading.indexOf(key);
    if (index >= 0) this._loading.splice(index, 1);
    return { clip, isWanted: index >= 0 };
  }

  // ---- volumes

  setBgmVolume(volume: number): void {
    AudioModel.instance.bgmVolume = volume;
    this.player.musicVolume = volume;
    if (volume === 0) this.pauseBgm();
    else if (!this.isBgmPlaying()) this.resumeBgm();
    this.saveAudioData();
  }
  setEffectVolume(volume: number): void {
    AudioModel.instance.effectVolume = volume;
    this.player.effectsVolume = volume;
    if (volume === 0) this.stopAllEffect();
    this.saveAudioData();
  }
  setVolume(music: number, effects = music): void {
    this.setBgmVolume(music);
    this.setEffectVolume(effects);
    this.saveAudioData(true);
  }

  saveAudioData(now = false): void {
    const { bgmVolume, effectVolume } = AudioModel.instance;
    VQHttp.instance.saveUserData('audio', { bgmVolume, effectVolume }, now);
  }
}

surroundings.stopAudio = () => audio.stopAll();
