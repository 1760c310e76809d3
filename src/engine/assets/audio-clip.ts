/** One sound of a bundle. Its length is known before its file is here, which is decoded when it first plays. */
import { type Recording, speaker } from '../speaker.ts';
import { Asset } from './asset.ts';
import { turn } from './coming-files.ts';
import type { SoundPack } from './sound-pack.ts';

interface Place {
  pack: SoundPack;
  at: number;
  bytes: number;
}

export class AudioClip extends Asset {
  private recording: Promise<Recording | null> | null = null;

  constructor(
    name: string,
    readonly seconds: number,
    readonly place?: Place,
  ) {
    super(name);
  }

  get isLoaded(): boolean {
    return !this.place || this.place.pack.has(this.place.at + this.place.bytes);
  }

  /** What the speaker plays, as soon as it is here; nothing where there is no speaker. */
  record(when: number = turn.now): Promise<Recording | null> {
    this.recording ??= this.decode(when);
    return this.recording;
  }

  private async decode(when: number): Promise<Recording | null> {
    if (!this.place || !speaker.exists) return null;
    const { pack, at, bytes } = this.place;
    void pack.fetch({ turn: when });
    const file = await pack.part(at, bytes);
    if (file) return speaker.decode(file);
    // The next one who wants to hear it asks again.
    this.recording = null;
    return null;
  }

  release(): void {
    this.recording = null;
  }
}
