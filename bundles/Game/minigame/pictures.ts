/** Everything that is drawn for the gallery alone. */
import { pipePictures } from './pipes/art.tsx';
import { plusTenFigures, plusTenPictures } from './plus-ten/art.tsx';

export const galleryPictures = { ...plusTenPictures, ...pipePictures };
export const galleryFigures = { ...plusTenFigures };
