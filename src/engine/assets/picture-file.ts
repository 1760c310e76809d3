/** Fetches and unpacks a picture off the main thread; where there is no screen there is nothing to unpack. */
import { fetchFile } from './coming-files.ts';
import { LostFile } from './fetch-file.ts';

export interface PictureFile {
  /**
   * As the graphics chip takes it, without any more work. Large: to be closed when it has been handed over. Some old
   * browsers can't unpack a picture in this way.
   */
  pixels: ImageBitmap | null;
  /** The same, still packed; the browser unpacks it should anybody ask for it again. */
  image: HTMLImageElement;
  /** As it was sent, to be unpacked again. */
  file: Blob;
}

export const hasScreen = typeof Image !== 'undefined';

/** From the file, if it is here already. */
export async function loadPicture(url: string, known: Blob | null = null): Promise<PictureFile | null> {
  if (!hasScreen) return null;
  try {
    const file = known ?? (await fetchFile(url));
    const [pixels, image] = await Promise.all([unpacked(file).catch(() => null), packed(file)]);
    return { pixels, image, file };
  } catch (cause) {
    throw cause instanceof LostFile ? cause : new LostFile(`The picture ${url} does not load`, { cause });
  }
}

const unpacked = async (file: Blob): Promise<ImageBitmap> =>
  createImageBitmap(file, { premultiplyAlpha: 'premultiply', colorSpaceConversion: 'none' });

function packed(file: Blob): Promise<HTMLImageElement> {
  const image = new Image();
  const address = URL.createObjectURL(file);
  return new Promise<HTMLImageElement>((resolve, reject) => {
    image.onload = () => resolve(image);
    image.onerror = () => reject(new Error('The file is no picture'));
    image.src = address;
  }).finally(() => URL.revokeObjectURL(address));
}
