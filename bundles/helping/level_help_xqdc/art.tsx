import type { Picture } from '#art';
import { room, things } from './art/room.tsx';

export { skeletons } from './art/figures.ts';

export default { 'image/room': room, ...things } satisfies Record<string, Picture>;
