import { far, type Look, type Picture, Portrait, picture, type SkeletonSource, silhouette } from '#art';
import { clinic, scan } from './art/clinic.tsx';
import { love } from './art/cushions.tsx';
import { burst } from './art/feathers.tsx';
import { belly, flat, soup } from './art/flat.tsx';
import { bowls, dinner, evening, thread } from './art/living-room.tsx';
import { elder, husband, nephew, people, younger } from './art/people.ts';
import { plums } from './art/plums.tsx';

const shadow = (who: keyof typeof people, animation: string, skin?: string) =>
  silhouette(people[who], { animation, skin, size: [300, who === 'nephew' ? 260 : 390] });

const face = (look: Look, ground: string) =>
  picture(130, 130, <Portrait look={look} feels="stand" at={[65, 65]} size={126} ground={ground} />);

export default {
  'image/dinner': dinner,
  'image/flat': flat,
  'image/clinic': far(clinic),
  'image/evening': evening,

  'image/bowls': bowls,
  'image/belly': belly,
  'image/plums': plums(0.6),
  'image/soup': soup,
  'image/scan': scan,
  'image/thread': thread,
  'image/love': love,
  'image/burst': burst,

  'shadow/elder_1': shadow('elder', 'duanwan'),
  'shadow/younger_1': shadow('younger', 'zuozhe', 'round'),
  'shadow/younger_2': shadow('younger', 'shenlanyao'),
  'shadow/husband_2': shadow('husband', 'hetang'),
  'shadow/younger_3': shadow('younger', 'xinxu', 'cushion'),
  'shadow/elder_3': shadow('elder', 'kandan'),
  'shadow/younger_4': shadow('younger', 'huangle', 'cushion'),
  'shadow/elder_4': shadow('elder', 'dengzhe'),
  'shadow/nephew_4': shadow('nephew', 'lachu'),

  'icon/elder': face(elder, '#ffd27a'),
  'icon/younger': face(younger, '#a8e6d4'),
  'icon/husband': face(husband, '#c2d4f4'),
  'icon/nephew': face(nephew, '#f7c6d0'),
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
