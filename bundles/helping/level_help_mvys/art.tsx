import type { Picture } from '#art';
import { things } from './art/things.tsx';
import { yard } from './art/yard.tsx';

export default { 'image/yard': yard, ...things } satisfies Record<string, Picture>;
export { skeletons } from './art/figures.tsx';
