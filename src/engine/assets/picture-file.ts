/** Fetches and unpacks a picture; where there is no screen there is nothing to unpack. */
import { device } from '#device';
import type { LoadedFile, Picture } from '../device/device.ts';
import { fetchFile } from './coming-files.ts';
import { LostFile } from './fetch-file.ts';

export interface PictureFile extends Picture {
  /** As it was sent, to be unpacked again. */
  file: LoadedFile;
}

/** From the file, if it is here already. */
export async function loadPicture(url: string, known: LoadedFile | null = null): Promise<PictureFile | null> {
  if (!device.screen) return null;
  try {
    const file = known ?? (await fetchFile(url));
    return { ...(await device.unpackPicture(file)), file };
  } catch (cause) {
    throw cause instanceof LostFile ? cause : new LostFile(`The picture ${url} does not load`, { cause });
  }
}
