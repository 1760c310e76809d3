import type { PartProps } from '#art/parts/part';
import { Node } from '#engine';
import { UnderHead } from '../screens/under-head.ts';
import { BESIDE_SCENE } from './find-scene.tsx';

/** Highest and lowest of what may lie in it, from the middle of the screen. */
const TOP = 460;
const BOTTOM = -500;

/** For what is read over the whole darkened window: the banner with the task covers none of it. */
export const UnderBanner = ({ children }: PartProps) => (
  <Node name="underBanner" size={[750, TOP - BOTTOM]} anchor={[0.5, BOTTOM / (BOTTOM - TOP)]}>
    <UnderHead head={BESIDE_SCENE} />
    {children}
  </Node>
);
