/** One sound of a bundle. Its length is known before it is loaded, and where there is no sound nothing else is needed. */
import { speakers } from '../speakers.ts';
import { Asset } from './asset.ts';
import type { SoundInfo } from './manifest.ts';

export class AudioClip extends Asset {
  readonly seconds: number;
  buffer: AudioBuffer | null = null;

  private readonly url: string;
  private loading: Promise<void> | null = null;

  constructor(name: string, { url, seconds }: SoundInfo) {
    super(name);
    this.url = url;
    this.seconds = seconds;
  }

  get isLoaded(): boolean {
    return !!this.buffer || !speakers;
  }

  load(): Promise<void> {
    this.loading ??= this.decode().catch(error => {
      this.loading = null;
      throw error;
    });
    return this.loading;
  }

  private async decode(): Promise<void> {
    if (!speakers) return;
    const answer = await fetch(this.url);
    if (!answer.ok) throw new Error(`The sound ${this.url} does not load: ${answer.status}`);
    this.buffer = await speakers.decodeAudioData(await answer.arrayBuffer());
  }

  release(): void {
    this.loading = null;
    this.buffer = null;
  }
}
