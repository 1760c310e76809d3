/** Animals that act: see docs/figures.md. */
export * from './animal.ts';
export { AnimalFace } from './animal-face.tsx';
export { type Animal, type AnimalName, animals, type Coat } from './kinds.ts';
export { type AnimalMotion, type AnimalMotionName, animalMotions } from './motions.ts';
export type { AnimalPose } from './pose.ts';
