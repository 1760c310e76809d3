/** Unpacks pictures off the main thread. */
import type { LoadedFile, Picture } from '../device.ts';

/**
 * Tries a bitmap first and falls back to an image element if that fails for whatever reason. Then
 * `pack` is null, as the pixels already are the packed form; if the element fails too, the promise
 * rejects.
 */
export async function unpackPicture(loaded: LoadedFile): Promise<Picture> {
  const file = loaded as Blob;
  const pack = () => packed(file);
  const pixels = await unpacked(file).catch(() => null);
  return pixels ? { pixels, pack } : { pixels: await pack(), pack: null };
}

const unpacked = async (file: Blob): Promise<ImageBitmap> =>
  createImageBitmap(file, { premultiplyAlpha: 'premultiply', colorSpaceConversion: 'none' });

function packed(file: Blob): Promise<HTMLImageElement> {
  const image = new Image();
  const address = URL.createObjectURL(file);
  return new Promise<HTMLImageElement>((resolve, reject) => {
    image.onload = () => resolve(image);
    image.onerror = () => reject(new Error('The file is no picture'));
    // The address has to hold until the image has loaded or failed; only then is it given back.
    image.src = address;
  }).finally(() => URL.revokeObjectURL(address));
}
