/** Whole backdrops that several screens share, by the name that prefabs use: "scene:town-sky". */
import { townGround, townLogo, townSky } from './town.tsx';

export const scenes = { 'town-sky': townSky, 'town-ground': townGround, logo: townLogo };

export type SceneName = keyof typeof scenes;
