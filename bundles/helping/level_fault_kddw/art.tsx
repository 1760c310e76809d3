import type { Picture } from '#art';
import { bedroom, gate, livingRoom } from './art/rooms.tsx';
import { things } from './art/things.tsx';

export { skeletons } from './art/figures.tsx';

export default {
  'image/living-room': livingRoom,
  'image/bedroom': bedroom,
  'image/gate': gate,
  ...things,
} satisfies Record<string, Picture>;
