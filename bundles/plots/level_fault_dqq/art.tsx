import { far, type Picture, Portrait, picture, type SkeletonSource, silhouette } from '#art';
import { boathouse } from './art/boathouse.tsx';
import { evening } from './art/evening.tsx';
import { boatAfloat, boatSunk, duckRing, goggles, lake, photo, ring, shallows } from './art/lake.tsx';
import { park, seat } from './art/park.tsx';
import { people, planner, swimmer } from './art/people.ts';
import { corkOnThread } from './art/thread.tsx';

const boy = (animation: string) => silhouette(people.boy, { animation, size: [260, 400] });
const girl = (animation: string) => silhouette(people.girl, { animation, size: [260, 380] });

export default {
  'image/park': far(park),
  'image/seat': seat,
  'image/evening': evening,
  'image/boathouse': boathouse,
  'image/lake': lake,
  'image/chuan0': boatAfloat,
  'image/chuan1': boatSunk,
  'image/ripples': ring,
  'image/photo': photo,
  'image/shallows': shallows,
  'image/cork': corkOnThread,
  'image/duck': duckRing,
  'image/goggles': goggles,

  'shadow/boy_1': boy('laxian'),
  'shadow/girl_1': girl('qiuqian'),
  'shadow/boy_2': boy('kandianshi'),
  'shadow/girl_2': girl('kandianshi'),
  'shadow/boy_3': boy('dadianhua'),
  'shadow/boy_4': boy('yingxiong'),
  'shadow/girl_4': girl('kandianshi'),

  'icon/boy': picture(130, 130, <Portrait look={planner} feels="happy" at={[65, 65]} size={126} ground="#9fd0f7" />),
  'icon/girl': picture(130, 130, <Portrait look={swimmer} feels="happy" at={[65, 65]} size={126} ground="#ffb3b8" />),
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
