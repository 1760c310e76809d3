import { icon, type Picture, picture, prop, type SkeletonSource } from '#art';
import * as papers from './art/papers.tsx';
import { people } from './art/people.ts';
import * as rooms from './art/rooms.tsx';

const things = {
  tracks: picture(210, 120, rooms.tracks),
  shade: picture(180, 320, rooms.shade),
  chainsaw: picture(268, 108, rooms.chainsaw),
  shackle: picture(130, 110, rooms.shackle),
  pants: picture(100, 78, rooms.pants),
  dress: picture(104, 132, rooms.dress),
};

export default {
  'image/villa': rooms.villa,
  'image/crack': picture(170, 350, rooms.crack),
  'image/living': rooms.living,
  'image/street-below': picture(240, 290, rooms.streetBelow),
  'image/in-wardrobe': picture(210, 330, rooms.inWardrobe),
  'image/leaf': picture(105, 330, rooms.leaf),
  'image/slats': rooms.slats,
  'image/feet': picture(166, 34, rooms.feet),
  'image/heels': picture(166, 34, rooms.heels),
  'image/tracks': things.tracks,
  'image/shade': things.shade,
  'image/chainsaw': things.chainsaw,
  'image/shackle': things.shackle,
  'image/pants': things.pants,
  'image/dress': things.dress,
  'image/wanted': papers.wanted,
  'image/television': papers.television,
  'image/policy': papers.policy,
  'image/chat': papers.chat,
  'image/wedding': papers.wedding,
  'image/bill': papers.bill,
  'image/saved': papers.saved,
  'image/unsolved': papers.unsolved,
  'image/leapt': papers.leapt,
  'icon/1': icon(papers.television),
  'icon/2': icon(prop('writing-hand')),
  'icon/3': icon(papers.policy),
  'icon/4': icon(papers.chat),
  'icon/5': icon(papers.wedding),
  'icon/6': icon(papers.bill),
  'icon/7': icon(things.chainsaw),
  'icon/8': icon(things.pants),
  'icon/9': icon(things.dress),
  'icon/10': icon(things.tracks),
  'icon/11': icon(things.shackle),
  'icon/12': icon(things.shade),
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
