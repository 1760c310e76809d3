import type { Picture } from '#art';
import { room } from './art/room.tsx';
import { things } from './art/things.tsx';

export default { 'image/room': room, ...things } satisfies Record<string, Picture>;
export { skeletons } from './art/figures.tsx';
