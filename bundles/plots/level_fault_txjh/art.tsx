import { type Look, type Picture, Portrait, picture, type SkeletonSource, silhouette } from '#art';
import { album, reckoning, reunion, stick } from './art/classroom.tsx';
import { aside, dressingRoom, heap } from './art/dressing-room.tsx';
import { home } from './art/home.tsx';
import { beauty, iceMan, monitor, people, round, treasurer } from './art/people.ts';
import { street } from './art/street.tsx';

const shadow = (who: keyof typeof people, animation: string) =>
  silhouette(people[who], { animation, size: [300, 400] });

const face = (look: Look, ground: string) =>
  picture(130, 130, <Portrait look={look} feels="happy" at={[65, 65]} size={126} ground={ground} />);

export default {
  'image/reunion': reunion,
  'image/home': home,
  'image/street': street,
  'image/dressing-room': dressingRoom,
  'image/reckoning': reckoning,
  'image/heap': heap,
  'image/aside': aside,
  'image/stick': stick,
  'image/album': album,

  'shadow/nansheng_1': shadow('nansheng', 'huanying'),
  'shadow/xiaocha_1': shadow('xiaocha', 'shuaibao'),
  'shadow/xiaomei_1': shadow('xiaomei', 'sikao'),
  'shadow/pangmei_1': shadow('pangmei', 'wuzui'),
  'shadow/xiaomei_2': shadow('xiaomei', 'fanxiangzi'),
  'shadow/xiaoshuai_3': shadow('xiaoshuai', 'maibing'),
  'shadow/xiaomei_3': shadow('xiaomei', 'zhiwen'),
  'shadow/xiaocha_4': shadow('xiaocha', 'dangzhu'),
  'shadow/nansheng_5': shadow('nansheng', 'xinxu'),
  'shadow/pangmei_5': shadow('pangmei', 'jugun'),

  'icon/nansheng': face(monitor, '#a9d3f5'),
  'icon/xiaoshuai': face(iceMan, '#ffc4d3'),
  'icon/xiaocha': face(beauty, '#b9e3bd'),
  'icon/xiaomei': face(treasurer, '#ffd9a8'),
  'icon/pangmei': face(round, '#ffe48a'),
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
