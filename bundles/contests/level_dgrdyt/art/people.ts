/** One with a telephone, and six who write to him. */
import { type Look, looks, type MotionName, person } from '#art';

export const hero: Look = { ...looks.tenant, hair: 'parted' };

/** In the order in which they write; the hero comes last. */
export const faces: readonly Look[] = [
  { ...looks.girl, hair: 'fringe', rearHair: 'shoulder', clothes: 'cardigan', colour: '#ffb3a0', trim: '#fff6e8' },
  { ...looks.auntie, clothes: 'apron', colour: '#5fae9a', trim: '#fff1d6' },
  looks.boss,
  looks.thief,
  looks.rider,
  looks.littleGirl,
  hero,
];

/** What they do while they wait, after a right reply, and after a wrong one. */
const writer = (index: number, dui: MotionName[], cuo: MotionName[]) =>
  person({
    look: faces[index]!,
    height: 470,
    shadow: false,
    animations: { daiji: 'playPhone', nanguo: ['playPhone', 'tearful'], dui, cuo },
  });

export const people = {
  dx_1: writer(0, ['loving', 'talkHappy'], ['stamp', 'furious']),
  dx_2: writer(1, ['clap', 'glad'], ['talkAngry']),
  dx_3: writer(2, ['sweatWipe'], ['explode']),
  /** He had hoped for something else. */
  dx_4: writer(3, ['gasp'], ['countMoney']),
  dx_5: writer(4, ['talkHappy'], ['cry']),
  dx_6: writer(5, ['cheer'], ['sulk']),
  zj: writer(6, ['cheer'], ['facepalm']),
};
