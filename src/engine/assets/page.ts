/** One picture file of a bundle, on which many sprite frames lie. */
import { TextureSource } from '../pixi.ts';
import { loadPicture, type PictureFile } from './picture-file.ts';

export class Page {
  /** Hands a picture over to the graphics chip. The screen sets it; until then a picture goes there when it is first drawn. */
  static upload: (source: TextureSource) => void = () => {};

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
    if (this.loading) return this.loading;
    const loading = loadPicture(this.url).then(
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

  /** At once, so that the frame that first shows the picture does not have to wait for it. */
  private take({ pixels, image }: PictureFile): void {
    const { source } = this;
    source.resource = pixels;
    source.uploadMethodId = 'image';
    source.alphaMode = 'premultiply-alpha-on-upload';
    source.update();
    Page.upload(source);
    source.resource = image;
    pixels.close();
  }

  get isLoaded(): boolean {
    return !!this.source.resource;
  }

  /** What still shows it is empty until it is loaded again. */
  release(): void {
    this.loading = null;
    if (!this.isLoaded) return;
    const { source } = this;
    source.unload();
    source.resource = null;
    source.uploadMethodId = 'unknown';
  }
}
