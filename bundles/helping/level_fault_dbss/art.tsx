import type { Picture } from '#art';
import { bathroom, bedroom } from './art/rooms.tsx';
import { things } from './art/things.tsx';

export { skeletons } from './art/figures.tsx';

export default { 'image/bedroom': bedroom, 'image/bathroom': bathroom, ...things } satisfies Record<string, Picture>;
