/** Whole backdrops that several screens share, by the name that prefabs use: "scene:town-sky". */
import { far } from '../picture.ts';
import { townGround, townLogo, townSky } from './town.tsx';

export const scenes = { 'town-sky': () => far(townSky()), 'town-ground': () => far(townGround()), logo: townLogo };
