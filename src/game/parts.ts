/** Ready pieces for the prefabs of levels. */

export { comesOut, hop, keys, shake, swing } from './parts/clips.ts';
export { CloseUp } from './parts/close-up.tsx';
export {
  Answer,
  BESIDE_SCENE,
  CountedStrip,
  FoundMark,
  FoundPopUp,
  inScene,
  SceneCover,
  ScenePicture,
  Spot,
  Spots,
  TalkBubble,
  TopLayer,
  UnderScene,
  VoiceOver,
} from './parts/find-scene.tsx';
export { FindSlot, FindStrip } from './parts/find-strip.tsx';
export { Light, Lit, Shade } from './parts/light.tsx';
export { SceneFrame } from './parts/scene-frame.tsx';
export { Moving, Picture } from './parts/things.tsx';
export { UnderBanner } from './parts/under-banner.tsx';
export { WindowCover } from './parts/window-cover.ts';
