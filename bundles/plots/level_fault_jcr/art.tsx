import { far, type Look, type Picture, Portrait, picture, type SkeletonSource, silhouette } from '#art';
import { kitchen, recipe } from './art/kitchen.tsx';
import { cook, friend, heiress, helper, people } from './art/people.ts';
import { beam, bowls, curtain, feet, midnight, night, noon, shoes } from './art/shop.tsx';
import { bear, bottle, street, table } from './art/street.tsx';

const shadow = (who: keyof typeof people, animation: string) =>
  silhouette(people[who], { animation, size: [260, who === 'child' ? 280 : 390] });

const face = (look: Look, ground: string) =>
  picture(130, 130, <Portrait look={look} feels="stand" at={[65, 65]} size={126} ground={ground} />);

export default {
  'image/noon': noon,
  'image/street': far(street),
  'image/kitchen': kitchen,
  'image/midnight': midnight,

  'image/table': table,
  'image/bear': bear,
  'image/bottle': bottle,
  'image/recipe': recipe,
  'image/curtain': curtain,
  'image/feet': feet,
  'image/beam': beam,
  'image/shoes': shoes,
  'image/bowls': bowls,
  'image/night': { ...night, soft: true },

  'shadow/dad_1': shadow('dad', 'daiji'),
  'shadow/child_1': shadow('child', 'daiji'),
  'shadow/dad_2': shadow('dad', 'haoke'),
  'shadow/child_2': shadow('child', 'huaiyi'),
  'shadow/guimi_2': shadow('guimi', 'daotang'),
  'shadow/dad_3': shadow('dad', 'changtang'),
  'shadow/child_3': shadow('child', 'cangzhi'),
  'shadow/guimi_3': shadow('guimi1', 'xiwan'),
  'shadow/child_4': shadow('child', 'dengni'),
  'shadow/guimi_4': shadow('guimi1', 'toukan'),

  'icon/dad': face(cook, '#ffd27a'),
  'icon/child': face(heiress, '#a8e6d4'),
  'icon/guimi': face(friend, '#d8c2f4'),
  'icon/guimi1': face(helper, '#d9e3c2'),
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
