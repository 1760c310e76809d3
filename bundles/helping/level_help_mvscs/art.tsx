import type { Picture } from '#art';
import { lavatory } from './art/lavatory.tsx';
import { things } from './art/things.tsx';

export { skeletons } from './art/figures.ts';

export default { 'image/lavatory': lavatory, ...things } satisfies Record<string, Picture>;
