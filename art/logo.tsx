/** What the level list shows of a level: its scene in small, with the moment that makes one curious. */
import type { Child } from '#engine/jsx-runtime';
import { type Picture, picture } from './picture.ts';

export const logoSize = { width: 308, height: 210 };

export const logo = (scene: Child): Picture => picture(logoSize.width, logoSize.height, <g>{scene}</g>);
