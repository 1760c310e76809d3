import { type Picture, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';

/** Lies a little askew. */
export const phoneWith = (screen: Child): Picture =>
  picture(
    80,
    120,
    <g transform="rotate(6 40 60)">
      <rect x="6" y="4" width="68" height="112" rx="12" fill="#23263a" />
      {screen}
    </g>,
  );
