export * from './light.tsx';
export * from './outdoors.tsx';
export { type PlaceName, places } from './places.ts';
export * from './room.tsx';
export type * from './surfaces.ts';
