/** One picture file of a bundle, on which many sprite frames lie. */
import { device } from '#device';
import type { LoadedFile } from '../device/device.ts';
import { TextureSource } from '../pixi.ts';
import { type EarlyRequest, fetchEarly, whenNobodyWaits } from './coming-files.ts';
import { pause } from './fetch-file.ts';
import { NO_PICTURE } from './no-picture.ts';
import { loadPicture, type PictureFile } from './picture-file.ts';

/** Milliseconds until a page that is shown is packed: what it came with has opened by then. */
const SETTLED = 8000;
/** One after another. */
let packing = Promise.resolve();

export class Page {
  /** Sends a picture to the graphics chip; the screen sets it. */
  static send: (source: TextureSource) => void = () => {};

  /** Frames can be made before the file is here; they show up when it is. */
  readonly source: TextureSource;
  private loading: Promise<void> | null = null;
  /** Its pixels lie in memory. */
  private unpacked: PictureFile | null = null;
  private isSent = false;
  private packed: LoadedFile | null = null;

  constructor(
    private readonly url: string,
    width: number,
    height: number,
  ) {
    this.source = new TextureSource({ width, height, autoGarbageCollect: false });
    this.source.uploadMethodId = NO_PICTURE;
  }

  load(): Promise<void> {
    if (this.loading) return this.loading;
    const loading = loadPicture(this.url, this.packed).then(
      picture => {
        if (picture && this.loading === loading) this.take(picture);
      },
      error => {
        if (this.loading === loading) this.loading = null;
        throw error;
      },
    );
    this.loading = loading;
    return loading;
  }

  /** Its file alone, while nobody waits for another one. */
  async fetch(request: EarlyRequest): Promise<void> {
    if (device.screen && !this.loading) this.packed ??= await fetchEarly(this.url, request);
  }

  private take(file: PictureFile): void {
    const { source } = this;
    this.unpacked = file;
    this.isSent = false;
    this.packed = file.file;
    source.resource = file.pixels;
    source.uploadMethodId = 'image';
    source.alphaMode = 'premultiply-alpha-on-upload';
    source.update();
  }

  /** To the graphics chip, for what will show it soon. */
  send(): void {
    if (!this.unpacked || this.isSent) return;
    this.isSent = true;
    Page.send(this.source);
    const file = this.unpacked;
    if (file.pack) void pause(SETTLED).then(() => (packing = packing.then(() => this.pack(file)).catch(() => {})));
  }

  /** The unpacked pixels, which are large, are given back. */
  private async pack(file: PictureFile): Promise<void> {
    await whenNobodyWaits();
    const image = this.unpacked === file && (await file.pack!());
    if (!image || this.unpacked !== file) return;
    this.source.resource = image;
    this.giveBack();
  }

  private giveBack(): void {
    if (this.unpacked?.pack) (this.unpacked.pixels as ImageBitmap).close();
    this.unpacked = null;
  }

  get isLoaded(): boolean {
    return !!this.source.resource;
  }

  release(): void {
    this.packed = null;
    this.rest();
  }

  /** Only its file stays. What still shows it is empty until it is loaded again. */
  rest(): void {
    this.loading = null;
    const { source } = this;
    source.unload();
    source.resource = null;
    source.uploadMethodId = NO_PICTURE;
    this.giveBack();
  }
}
