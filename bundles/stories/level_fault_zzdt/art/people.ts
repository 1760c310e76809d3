import { person } from '#art';
import { checker, lady, rider, traveller, unmasked } from './looks.ts';

/** They stand behind the counter, and are seen from the waist up. */
const height = 620;
const shadow = false;

export const people = {
  youth: person({
    look: checker,
    height: 330,
    shadow,
    animations: {
      daiji: ['idle', 'suspicious'],
      shuohua: ['talk', 'suspicious'],
    },
  }),
  man: person({
    look: rider,
    height,
    shadow,
    animations: {
      zou: 'walk',
      daiji: ['idle', 'nervous'],
      shuohua: 'talk',
      zhaoji: ['talkHappy', 'nervous'],
      mohu: ['talk', { pose: { left: ['chin'] } }],
      kaixin: 'talkHappy',
      shengqi: 'talkAngry',
    },
  }),
  boss: person({
    look: traveller,
    height,
    shadow,
    animations: {
      zou: 'walk',
      daiji: ['idle', 'awkward'],
      shuohua: 'talk',
      xinxu: ['talk', 'awkward'],
      kaixin: 'talkHappy',
      shengqi: 'talkAngry',
    },
  }),
  aunt: person({
    look: lady,
    height,
    shadow,
    animations: {
      zou: 'walk',
      daiji: ['idle', 'content', { steps: [], pose: { right: [40, 112, 'open'], left: ['hip'], tilt: 4 } }],
      shuohua: 'talkHappy',
      sajiao: ['talk', 'shy', { pose: { left: ['cheek', 'open'], tilt: 8 } }],
      zhedang: ['talk', { pose: { left: [132, 40, 'open'], tilt: -6 } }],
      jingxia: ['talk', 'surprised', { pose: { left: ['cheek', 'open'] } }],
      shengqi: 'talkAngry',
    },
  }),
  /** Without the hair that was not his. */
  wanted: person({ look: unmasked, height, shadow, animations: { fanu: 'angry' } }),
};
