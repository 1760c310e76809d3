/** One picture: a part of a page, drawn at a size in design units. */
import { Rectangle, Texture, type TextureSource } from '../pixi.ts';
import { Asset } from './asset.ts';
import type { FrameInfo } from './manifest.ts';
import { Page } from './page.ts';

/** PixiJS's code for "turned by 90 degrees on the page". */
const QUARTER_TURN = 2;

type PictureSheet = Pick<Page, 'source' | 'isLoaded' | 'load'> & Partial<Pick<Page, 'rest'>>;

export class SpriteFrame extends Asset {
  readonly texture: Texture;

  constructor(
    name: string,
    readonly info: FrameInfo,
    private readonly page: PictureSheet,
  ) {
    super(name);
    this.texture = makeTexture(info, page.source);
  }

  /** Size in design units, cut-off edges included. */
  get width(): number {
    return this.info.width;
  }
  get height(): number {
    return this.info.height;
  }

  get isLoaded(): boolean {
    return this.page.isLoaded;
  }

  load(): Promise<void> {
    return this.page.load();
  }

  /** Its page goes with the bundle: the frames beside it are still in use. */
  release(): void {}

  /** For one that lies alone on its page: it leaves the graphics chip until it is loaded again. */
  rest(): void {
    this.page.rest?.();
  }

  /** A picture from an address, such as a player's avatar. */
  static async fromUrl(url: string): Promise<SpriteFrame> {
    const page = new Page(url, 1, 1);
    await page.load();
    const { width, height } = page.source;
    return new SpriteFrame(url, { page: 0, x: 0, y: 0, w: width, h: height, width, height, pixels: 1 }, page);
  }
}

const whiteSheet: PictureSheet = { source: Texture.WHITE.source, isLoaded: true, load: async () => {} };
const onePixel: FrameInfo = { page: 0, x: 0, y: 0, w: 1, h: 1, width: 1, height: 1, pixels: 1 };

/** A plain white picture, to be stretched and coloured. */
export const whiteFrame = new SpriteFrame('white', onePixel, whiteSheet);

function makeTexture(info: FrameInfo, source: TextureSource): Texture {
  const { x, y, w, h, rotated, width, height, pixels, left = 0, top = 0 } = info;
  // On the page a turned picture is as wide as it is high on the screen.
  const [shownWidth, shownHeight] = rotated ? [h, w] : [w, h];
  return new Texture({
    source,
    frame: new Rectangle(x, y, w, h),
    // All of it was drawn, on whole pixels.
    orig: new Rectangle(0, 0, Math.round(width * pixels), Math.round(height * pixels)),
    trim: new Rectangle(left * pixels, top * pixels, shownWidth, shownHeight),
    rotate: rotated ? QUARTER_TURN : 0,
  });
}
