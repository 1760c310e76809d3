import type { Picture } from '#art';
import { river } from './art/river.tsx';
import { things } from './art/things.tsx';

export { skeletons } from './art/figures.ts';

export default { 'image/river': river, ...things } satisfies Record<string, Picture>;
