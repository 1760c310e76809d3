/** A file that holds sounds. Each can be heard as soon as the file has come so far. */
import type { LoadedFile } from '../device/device.ts';
import { speaker } from '../speaker.ts';
import { type EarlyRequest, fetchEarly, fetchFile } from './coming-files.ts';

export class SoundPack {
  private content: Uint8Array<ArrayBuffer> | null = null;
  /** So many bytes from the beginning on. */
  private arrived = 0;
  private waiting: { end: number; go: () => void }[] = [];

  constructor(
    private readonly url: string,
    private readonly bytes: number,
  ) {}

  /** Where there is no speaker nothing has to be here. */
  has(end: number): boolean {
    return !speaker.exists || this.arrived >= end;
  }

  /** Somebody waits for all of it. */
  async load(): Promise<void> {
    if (!this.has(this.bytes)) await this.fill(await fetchFile(this.url));
  }

  /** While nobody waits for another file. */
  async fetch({ turn, isWanted = () => true }: EarlyRequest): Promise<void> {
    if (this.has(this.bytes)) return;
    this.content ??= new Uint8Array(this.bytes);
    const request = { turn, isWanted: () => !!this.content && isWanted(), arrived: this.take };
    const whole = await fetchEarly(this.url, request);
    if (whole) await this.fill(whole);
    else this.letGo(this.bytes);
  }

  private async fill(whole: LoadedFile): Promise<void> {
    if (this.has(this.bytes)) return;
    this.content ??= new Uint8Array(this.bytes);
    this.take(new Uint8Array(await whole.arrayBuffer()), 0);
  }

  private readonly take = (part: Uint8Array, at: number): void => {
    // A file that was broken off begins anew; one that was given up meanwhile lacks its beginning.
    if (!this.content || at > this.arrived) return;
    this.content.set(part, at);
    this.arrived = Math.max(this.arrived, at + part.length);
    this.letGo(this.arrived);
  };

  private letGo(until: number): void {
    const done = this.waiting.filter(({ end }) => end <= until);
    this.waiting = this.waiting.filter(({ end }) => end > until);
    for (const { go } of done) go();
  }

  /** A copy of so many bytes, once they are here; null when they do not come. */
  async part(at: number, bytes: number): Promise<ArrayBuffer | null> {
    const end = at + bytes;
    if (!this.has(end)) await new Promise<void>(go => this.waiting.push({ end, go }));
    return this.arrived >= end ? this.content!.buffer.slice(at, end) : null;
  }

  release(): void {
    this.content = null;
    this.arrived = 0;
    this.letGo(this.bytes);
  }
}
