import type { Picture } from '#art';
import { cockpit, glass } from './art/cockpit.tsx';
import { hangar } from './art/hangar.tsx';
import { pieces } from './art/pieces.tsx';
import { pieces as layers } from './art/plane.tsx';
import { runway } from './art/runway.tsx';

export { skeletons } from './art/figures.tsx';

export default {
  'image/hangar': hangar,
  'image/cockpit': cockpit,
  'image/glass': glass,
  'image/runway': runway,
  ...Object.fromEntries(Object.entries(layers).map(([name, drawn]) => [`image/${name}`, drawn])),
  ...pieces,
} satisfies Record<string, Picture>;
