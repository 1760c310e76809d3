/** One picture file of a bundle, on which many sprite frames lie. */
import { TextureSource } from '../pixi.ts';
import { loadPicture } from './picture-file.ts';

export class Page {
  /** Frames can be made before the file is here; they show up when it is. */
  readonly source: TextureSource;
  private loading: Promise<void> | null = null;

  constructor(
    private readonly url: string,
    width: number,
    height: number,
  ) {
    this.source = new TextureSource({ width, height, autoGarbageCollect: false });
  }

  load(): Promise<void> {
    this.loading ??= loadPicture(this.url)
      .then(picture => {
        if (!picture) return;
        this.source.resource = picture;
        this.source.uploadMethodId = 'image';
        this.source.alphaMode = 'premultiply-alpha-on-upload';
        this.source.update();
      })
      .catch(error => {
        this.loading = null;
        throw error;
      });
    return this.loading;
  }

  get isLoaded(): boolean {
    return !!this.source.resource;
  }

  release(): void {
    if (!this.loading) return;
    this.loading = null;
    this.source.unload();
    (this.source.resource as ImageBitmap | null)?.close?.();
    this.source.resource = null;
  }
}
