import { far, type Picture, type SkeletonSource } from '#art';
import { across, lens, offended, phone, sill, warning } from './art/across.tsx';
import { bed, bigSlippers, caught, eyes, home, missing, plant } from './art/home.tsx';
import { hisPhone, keys, lobby, photo, wateringCan } from './art/lobby.tsx';
import { people } from './art/people.ts';

export default {
  'image/home': home,
  'image/bed': bed,
  'image/eyes': eyes,
  'image/big-slippers': bigSlippers,
  'image/plant': plant,

  'image/across': far(across),
  'image/sill': sill,
  'image/lens': lens,
  'image/phone': phone,
  'image/warning': warning,
  'image/offended': offended,

  'image/lobby': lobby,
  'image/keys': keys,
  'image/his-phone': hisPhone,
  'image/watering-can': wateringCan,
  'image/photo': photo,

  'image/caught': caught,
  'image/missing': missing,
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
