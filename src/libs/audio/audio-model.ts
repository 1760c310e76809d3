import { ModelBase } from '../core/model-base.ts';

/** Volumes, from 0 to 1, of players who never chose any; the server may set them otherwise. */
export const AudioConfig = { effectVolume: 1, bgmVolume: 1 };

export class AudioModel extends ModelBase {
  private static made: AudioModel | undefined;
  static get instance(): AudioModel {
    AudioModel.made ??= new AudioModel();
    return AudioModel.made;
  }

  private _bgmVolume: number | null = null;
  private _effectVolume: number | null = null;

  /** The first look settles it: later settings of the server change nothing any more. */
  get bgmVolume(): number {
    this._bgmVolume ??= AudioConfig.bgmVolume;
    return this._bgmVolume;
  }
  set bgmVolume(volume: number) {
    this._bgmVolume = volume;
  }

  get effectVolume(): number {
    this._effectVolume ??= AudioConfig.effectVolume;
    return this._effectVolume;
  }
  set effectVolume(volume: number) {
    this._effectVolume = volume;
  }
}
