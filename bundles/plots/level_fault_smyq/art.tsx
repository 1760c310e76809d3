import { far, icon, type Picture, Portrait, picture, prop, type SkeletonSource } from '#art';
import { faces, people } from './art/people.ts';
import * as villa from './art/villa.tsx';

const face = (who: keyof typeof faces) =>
  picture(110, 110, <Portrait look={faces[who]} feels="stand" at={[55, 55]} size={106} ground="#ffe0a8" />);

export default {
  'image/hall': far(villa.hall),
  'image/study': far(villa.study),
  'image/bedroom': far(villa.bedroom),
  'image/photo': villa.photo,
  'image/thread': villa.thread,
  'image/cup': villa.cup,
  'image/iou': villa.iou,
  'image/big-shoes': villa.bigShoes,
  'image/letter': villa.letter,
  'image/newspaper': villa.newspaper,
  'image/album': villa.phone,
  'image/morning': villa.morning,

  'face/ajie': face('ajie'),
  'face/xiaobai': face('xiaobai'),
  'face/chen': face('chen'),
  'face/dingding': face('dingding'),
  'face/laoe': face('laoe'),

  'icon/1': icon(prop('envelope')),
  'icon/2': icon(prop('newspaper')),
  'icon/3': icon(villa.cup),
  'icon/4': icon(prop('footprints')),
  'icon/5': icon(villa.thread),
  'icon/6': icon(prop('twelve-oclock')),
  'icon/7': icon(villa.photo),
  'icon/8': icon(prop('closed-umbrella')),
  'icon/9': icon(prop('medicine-bottle')),
  'icon/10': icon(villa.iou),
  'icon/11': icon(prop('ribbon')),
  'icon/12': icon(prop('old-key')),
  'icon/13': icon(prop('teapot')),
  'icon/14': icon(prop('footprints')),
  'icon/15': icon(prop('ribbon')),
  'icon/16': icon(prop('mobile-phone')),
  'icon/17': icon(prop('rightwards-hand')),
  'icon/18': icon(prop('mans-shoe')),
  'icon/19': icon(prop('leftwards-hand')),
  'icon/20': icon(prop('ribbon')),
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
