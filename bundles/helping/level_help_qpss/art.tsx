import type { Picture } from '#art';
import { blackout, room } from './art/room.tsx';
import { things } from './art/things.tsx';

export { skeletons } from './art/figures.tsx';

export default { 'image/room': room, 'image/blackout': blackout, ...things } satisfies Record<string, Picture>;
