/** One sound of a bundle; its length is known before it is loaded. */
import { Asset } from './asset.ts';
import type { SoundInfo } from './manifest.ts';

export class AudioClip extends Asset {
  readonly seconds: number;
  readonly url: string;
  isLoaded = false;

  constructor(name: string, info: SoundInfo) {
    super(name);
    this.seconds = info.seconds;
    this.url = info.url;
  }

  async load(): Promise<void> {
    this.isLoaded = true;
  }

  release(): void {
    this.isLoaded = false;
  }
}
