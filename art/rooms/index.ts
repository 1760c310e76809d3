export * from './light.tsx';
export * from './lights.ts';
export * from './outdoors.tsx';
export { type PlaceName, places } from './places.ts';
export * from './room.tsx';
export * from './scene.ts';
export type * from './surfaces.ts';
