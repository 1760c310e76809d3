import { type Motion, person } from '#art';
import { cook, hoodie, inStripes, me, staff, unmasked } from './looks.ts';

const onAllFours: Motion = {
  pose: {
    roll: 68,
    turn: 0.7,
    behind: 'left',
    at: [0, 5],
    tilt: -26,
    right: [84, 0, 'open'],
    left: [-64, 0, 'open'],
    rightLeg: [70, -104],
    leftLeg: [-84, 104],
  },
};

export const people = {
  me: person({
    look: me,
    height: 330,
    animations: {
      daiji: ['idle', 'nervous'],
      shuohua: ['talk', 'nervous'],
      pa: 'crawl',
      tingxia: [onAllFours, 'nervous'],
      jinzhang: [onAllFours, 'afraid', { talks: true }],
      gaoxing: ['cheer', { talks: true }],
      jingya: ['talk', 'shocked'],
    },
  }),
  staff: person({
    look: staff,
    height: 390,
    animations: {
      daiji: ['behindBack', 'serious'],
      shuohua: ['behindBack', 'serious', { talks: true }],
      geiyao: ['give', 'serious', { talks: true, holds: { art: 'pill', size: 20 } }],
      zhua: ['reach', 'serious', { talks: true }],
      pa: ['crawl', 'serious'],
    },
  }),
  unmasked: person({
    look: unmasked,
    height: 390,
    animations: {
      daiji: ['idle', 'happy', { holds: { art: 'mobile-phone', size: 20 } }],
      shuohua: ['give', 'happy', { talks: true, holds: { art: 'mobile-phone', size: 20 } }],
    },
  }),
  roommate: person({
    look: inStripes,
    skins: { own: { clothes: 'hoodie', colour: hoodie, trim: '#ffe3c4', trousers: '#3b4a6b', shoes: '#f4f0ea' } },
    height: 340,
    animations: {
      daiji: ['idle', 'glad'],
      shuohua: ['talk', 'glad'],
      huishou: ['wave', { talks: true }],
      dun: ['squat', 'serious'],
      dunshuo: ['squat', 'serious', { talks: true }],
    },
  }),
  cook: person({
    look: cook,
    height: 370,
    animations: {
      daiji: ['stand', 'gloomy'],
      shuohua: ['talk', 'gloomy'],
      jianjiao: ['scream', { talks: true }],
    },
  }),
};
