/** Everything that is drawn for the gallery alone. */
import { boxFigures, boxPictures } from './boxes/art.tsx';
import { linePictures } from './line/art.tsx';
import { pathPictures } from './path/art.tsx';
import { pipePictures } from './pipes/art.tsx';
import { plusTenFigures, plusTenPictures } from './plus-ten/art.tsx';
import { ringPictures } from './rings/art.tsx';
import { rodFigures, rodPictures } from './rods/art.tsx';
import { shoePictures } from './shoes/art.tsx';
import { skewerPictures } from './skewers/art.tsx';

/**
 * Of two equal keys the later one would silently win, so each game puts its own folder into its
 * keys, as in minigame/line/rock.
 */
export const galleryPictures = {
  ...plusTenPictures,
  ...ringPictures,
  ...rodPictures,
  ...linePictures,
  ...boxPictures,
  ...shoePictures,
  ...pipePictures,
  ...skewerPictures,
  ...pathPictures,
};

/**
 * These three games bring figures besides their pictures; here too equal keys would replace each
 * other.
 */
export const galleryFigures = { ...plusTenFigures, ...rodFigures, ...boxFigures };
