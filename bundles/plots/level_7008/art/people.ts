import { type Look, looks, person } from '#art';

export const guard: Look = looks.guard;
export const doll: Look = {
  ...looks.littleGirl,
  skin: '#fbe6d8',
  rearHair: 'long',
  hat: 'bow',
  hatColour: '#ee5f7a',
  colour: '#f0839b',
  trim: '#ffd9e2',
  shoes: '#5a2f3a',
};

/** Drawn large: her face comes near in the dark. */
const near = person({ look: doll, height: 800, shadow: false, animations: { daiji: ['idle', 'haunted'] } });

export const people = {
  near,
  man: person({
    look: guard,
    height: 330,
    animations: {
      daiji: ['idle', 'nervous'],
      shuohua: ['talk', 'suspicious'],
      jingxia: 'scared',
      fangxin: ['hips', 'idle', 'proud'],
    },
  }),
  child: person({
    look: doll,
    height: 240,
    animations: { daiji: ['idle', 'haunted'], shuohua: ['talk', 'glad'], huishou: ['wave', 'glad'] },
  }),
};
