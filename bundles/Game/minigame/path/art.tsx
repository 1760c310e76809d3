/*
 * Draws an evening landscape as large as the page and exports it under its picture name.
 */
import { Country, far, type Picture, picture } from '#art';
import { pageSize } from '../shared/parts.tsx';

const [width, height] = pageSize;

export const pathPictures = {
  'minigame/path/country': far(
    picture(width, height, <Country width={width} height={height} weather="evening" horizon={0.24} />),
  ),
} satisfies Record<string, Picture>;
