/** Ready pieces for the prefabs of levels: import them from '#game/parts'. */
export { FindSlot, FindStrip } from './parts/find-strip.tsx';
export { SceneFrame } from './parts/scene-frame.tsx';
