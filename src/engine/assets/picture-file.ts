/** Fetches and decodes a picture off the main thread; where there is no screen there is nothing to decode. */
export async function loadPicture(url: string): Promise<HTMLImageElement | null> {
  if (typeof Image === 'undefined') return null;
  const image = new Image();
  // Pictures from other servers (avatars) can only become textures when their server allows it.
  if (/^https?:/.test(url) && !url.startsWith(location.origin)) image.crossOrigin = 'anonymous';
  image.src = url;
  try {
    await image.decode();
  } catch (cause) {
    throw new Error(`The picture ${url} does not load`, { cause });
  }
  return image;
}
