/** One sound of a bundle. Its length is known before it is loaded, and its file is decoded when it first plays. */
import { type Recording, speaker } from '../speaker.ts';
import { Asset } from './asset.ts';
import { fetchAtOnce } from './fetch-file.ts';
import type { SoundInfo } from './manifest.ts';

export class AudioClip extends Asset {
  readonly seconds: number;
  readonly url: string;

  private file: Promise<ArrayBuffer> | null = null;
  private recording: Promise<Recording | null> | null = null;
  private arrived = false;

  constructor(name: string, info: SoundInfo) {
    super(name);
    this.seconds = info.seconds;
    this.url = info.url;
  }

  get isLoaded(): boolean {
    return this.arrived;
  }

  async load(): Promise<void> {
    if (speaker.exists && !this.recording) {
      this.file ??= fetchAtOnce(this.url).then(file => file.arrayBuffer());
      try {
        await this.file;
      } catch (error) {
        this.file = null;
        throw error;
      }
    }
    this.arrived = true;
  }

  /** What the speaker plays; nothing where there is no speaker. */
  async record(): Promise<Recording | null> {
    await this.load();
    if (this.file && !this.recording) {
      // The decoder takes the file's memory over.
      this.recording = this.file.then(file => speaker.decode(file));
      this.file = null;
    }
    return this.recording;
  }

  release(): void {
    this.file = null;
    this.recording = null;
    this.arrived = false;
  }
}
