/** Music, sound effects and vibration, with the player's three switches and two volumes. */
import { AudioClip, AudioPlayer, type Playback, storage } from '#engine';
import { log } from '#engine/log';
import { AudioModel } from '#libs';
import { G_Res } from './res.ts';

interface Track {
  name: string;
  bundle: string;
  loop: boolean;
}

interface Effect {
  flag: string;
  isLoop: boolean;
  /** Missing while the clip loads. */
  playback?: Playback;
}

interface EffectOptions {
  /** One effect plays under a key; without one, under its name. */
  key?: string;
  isLoop?: boolean;
  /** The group that can be banned, such as the sounds of one level. */
  flag?: string;
}

const MUSIC_OFF = 'audio_music';
const EFFECTS_OFF = 'audio_effect';
const VIBRATION_ON = 'audio_vibrate';
const MUSIC_VOLUME = 'audio_music_volume';
const EFFECTS_VOLUME = 'audio_effect_volume';

interface VibratingHost {
  vibrateLong(): void;
  vibrateShort(): void;
}

/** Level bundles name their sounds by the whole path, the others by the name in their folder. */
const pathOf = (name: string, bundle: string): string =>
  bundle.toLowerCase().startsWith('level') ? name : `Audio/${name}`;

export class GameAudio {
  private readonly player = new AudioPlayer();

  private isMusicOff = false;
  private isEffectOff = false;
  private vibrates = false;

  private current: Track | null = null;
  private requested: Track | null = null;

  private readonly effects = new Map<string, Effect>();
  private readonly banned = new Set<string>();

  init(): void {
    const isSet = (item: string) => storage.getItem(item) === 'true';
    this.isMusicOff = isSet(MUSIC_OFF);
    this.isEffectOff = isSet(EFFECTS_OFF);
    this.vibrates = isSet(VIBRATION_ON);
    const music = storage.getItem(MUSIC_VOLUME);
    if (music) this.setMusicVolume(Number(music));
    const effects = storage.getItem(EFFECTS_VOLUME);
    if (effects) this.setEffectsVolume(Number(effects));
  }

  save(): void {
    storage.setItem(MUSIC_OFF, String(this.isMusicOff));
    storage.setItem(EFFECTS_OFF, String(this.isEffectOff));
    storage.setItem(VIBRATION_ON, String(this.vibrates));
    storage.setItem(MUSIC_VOLUME, String(this.player.musicVolume));
    storage.setItem(EFFECTS_VOLUME, String(this.player.effectsVolume));
  }

  // ---- music

  /** Goes on when it plays already. While music is off it is kept for later. */
  playMusic(name: string, bundle = 'res', loop = true): void {
    const isCurrent = this.current?.name === name && this.current.bundle === bundle;
    if (!name || isCurrent) return;
    const track = { name, bundle, loop };
    this.requested = track;
    if (this.isMusicOff) return;
    const clip = G_Res.known(pathOf(name, bundle), AudioClip, bundle);
    if (!clip) return;
    this.current = track;
    this.player.playMusic(clip, loop);
  }

  stopMusic(): void {
    this.player.stopMusic();
    this.current = null;
  }

  /** Decodes it ahead, so that it starts at once. */
  prepareMusic(name: string, bundle: string): void {
    void G_Res.known(pathOf(name, bundle), AudioClip, bundle)?.record();
  }

  /** It goes on from where it was. */
  pauseMusic(): void {
    this.player.pauseMusic();
  }
  resumeMusic(): void {
    this.player.resumeMusic();
  }

  /** Which of its seconds the player hears now; null while there is nothing to hear. */
  get musicHeard(): number | null {
    return this.player.musicHeard;
  }
  moveMusicTo(seconds: number): void {
    this.player.moveMusicTo(seconds);
  }

  // ---- effects

  /**
   * The clip's length in seconds, once it plays; 0 when there is no such clip.
   * No value when effects are off or the group is banned.
   */
  async playEffect(name: string, bundle = 'res', options: EffectOptions = {}): Promise<number | undefined> {
    const { key = name, isLoop = false, flag } = options;
    const isBarred = () => this.isEffectOff || this.banned.has(flag ?? '');
    if (!name || isBarred()) return undefined;
    const clip = G_Res.known(pathOf(name, bundle), AudioClip, bundle);
    if (!clip) return 0;

    const previous = this.effects.get(key);
    const effect: Effect = previous?.isLoop ? previous : { flag: flag || 'effect', isLoop };
    if (effect !== previous) {
      this.stopEffect(key);
      this.effects.set(key, effect);
    }
    // Whoever silences a group in the same call means what has played before.
    await null;
    if (isBarred()) {
      this.forget(key, effect);
      return undefined;
    }
    // Whoever stopped or replaced the effect meanwhile has taken it out of the list.
    const isWanted = this.effects.get(key) === effect && !effect.playback;
    if (isWanted) effect.playback = this.player.playEffect(clip, effect.isLoop, () => this.forget(key, effect));
    return clip.seconds;
  }

  private forget(key: string, effect: Effect): void {
    if (this.effects.get(key) === effect) this.effects.delete(key);
  }

  isEffectPlay(key: string): boolean {
    return this.effects.has(key);
  }

  stopEffect(key: string): void {
    this.effects.get(key)?.playback?.stop();
    this.effects.delete(key);
  }

  pauseEffect(key: string): void {
    this.effects.get(key)?.playback?.pause();
  }

  resumeEffect(key: string): void {
    this.effects.get(key)?.playback?.resume();
  }

  stopAllEffect(): void {
    this.player.stopAllEffects();
    this.effects.clear();
  }

  /** Stops what a group plays now. What it has asked for and still loads will be heard. */
  stopEffectByFlag(flag: string): void {
    for (const [key, effect] of [...this.effects]) if (effect.flag === flag && effect.playback) this.stopEffect(key);
  }

  /** Silences a group, and keeps it silent until the ban is lifted. */
  banEffectByFlag(flag: string): void {
    if (!flag) return;
    this.banned.add(flag);
    for (const [key, effect] of [...this.effects]) if (effect.flag === flag) this.stopEffect(key);
  }

  unBanEffectByFlag(flag: string): void {
    this.banned.delete(flag);
  }

  // ---- volumes, from 0 to 1; `save` keeps them

  getMusicVolume(): number {
    return this.player.musicVolume;
  }
  setMusicVolume(volume: number): void {
    this.player.musicVolume = volume;
  }
  getEffectsVolume(): number {
    return this.player.effectsVolume;
  }
  /** The popups of the framework, which make their own clicks, fall silent too. */
  setEffectsVolume(volume: number): void {
    this.player.effectsVolume = volume;
    AudioModel.instance.effectVolume = volume;
  }

  // ---- the player's switches; `save` keeps them

  /** True when music is off. */
  getMusic(): boolean {
    return this.isMusicOff;
  }
  setMusic(off: boolean): void {
    this.isMusicOff = off;
    if (off) this.stopMusic();
    else if (this.requested) void this.playMusic(this.requested.name, this.requested.bundle, this.requested.loop);
  }

  /** True when effects are off. */
  getEffect(): boolean {
    return this.isEffectOff;
  }
  setEffect(off: boolean): void {
    this.isEffectOff = off;
  }

  getVibrate(): boolean {
    return this.vibrates;
  }
  setVibrate(on: boolean): void {
    this.vibrates = on;
  }

  playVibrate(long = false): void {
    if (!this.vibrates) return;
    log('震动');
    const host = (globalThis as { wx?: VibratingHost }).wx;
    if (long) host?.vibrateLong();
    else host?.vibrateShort();
  }
}

export const G_Audio = new GameAudio();
