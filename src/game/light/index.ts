export { InLight } from './in-light.ts';
export { SceneLight } from './scene-light.ts';
