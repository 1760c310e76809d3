/** Fetches and unpacks a picture off the main thread; where there is no screen there is nothing to unpack. */
export interface PictureFile {
  /** As the graphics chip takes it, without any more work. Large: to be closed when it has been handed over. */
  pixels: ImageBitmap;
  /** The same, still packed; the browser unpacks it should anybody ask for it again. */
  image: HTMLImageElement;
}

export async function loadPicture(url: string): Promise<PictureFile | null> {
  if (typeof createImageBitmap === 'undefined') return null;
  try {
    const answer = await fetch(url);
    if (!answer.ok) throw new Error(`The server answered ${answer.status}`);
    const file = await answer.blob();
    const unpacking = createImageBitmap(file, { premultiplyAlpha: 'premultiply', colorSpaceConversion: 'none' });
    const [pixels, image] = await Promise.all([unpacking, packed(file)]);
    return { pixels, image };
  } catch (cause) {
    throw new Error(`The picture ${url} does not load`, { cause });
  }
}

function packed(file: Blob): Promise<HTMLImageElement> {
  const image = new Image();
  const address = URL.createObjectURL(file);
  return new Promise<HTMLImageElement>((resolve, reject) => {
    image.onload = () => resolve(image);
    image.onerror = () => reject(new Error('The file is no picture'));
    image.src = address;
  }).finally(() => URL.revokeObjectURL(address));
}
