import type { Picture } from '#art';
import { hut } from './art/hut.tsx';
import { things } from './art/things.tsx';

export { skeletons } from './art/figures.ts';

export default { 'image/hut': hut, ...things } satisfies Record<string, Picture>;
