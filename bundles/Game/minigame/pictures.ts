/** Everything that is drawn for the gallery alone. */
import { plusTenFigures, plusTenPictures } from './plus-ten/art.tsx';

export const galleryPictures = { ...plusTenPictures };
export const galleryFigures = { ...plusTenFigures };
