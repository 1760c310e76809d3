import { type Motion, person, type SkeletonSource } from '#art';
import { nightMan, onDuty, partner, partnerBefore, wanted } from './looks.ts';

const onScreen: Motion = { pose: { left: [14, 18, 'fist'], right: [30, 30, 'fist'] } };

/** What he is asked about stays where it was found: his hands keep still. */
const excuse: Motion = {
  talks: true,
  pose: { arms: [9, -8] },
  steps: [
    [0.5, { tilt: -2 }],
    [0.45, { tilt: 4 }],
  ],
};

const behindBars: Motion = { pose: { left: [60, 110, 'fist'], right: [60, 110, 'fist'] } };

export const people = {
  man: person({
    look: nightMan,
    skins: { uniform: onDuty },
    height: 400,
    animations: {
      daiji: ['sitSide', 'type', 'gloomy'],
      shuohua: ['sitSide', 'talk', 'gloomy'],
      jingxia: ['sitSide', 'startled'],
      haqian: ['sitSide', 'yawn'],
      deyi: ['idle', 'hips', 'proud'],
      xunhua: ['talk', 'hips', 'happy'],
    },
  }),
  /** As the camera saw him. */
  wanted: person({
    look: wanted,
    skins: { sharp: { glasses: undefined } },
    height: 520,
    animations: { daiji: ['idle', onScreen, 'serious'], huitou: ['lookAbout', onScreen] },
  }),
  youth: person({
    look: wanted,
    height: 560,
    animations: {
      daiji: ['idle', onScreen, 'happy'],
      shuohua: ['talk', 'happy'],
      jieshi: [excuse, 'happy'],
      xinxu: [excuse, 'awkward'],
      liukai: 'walk',
      qiao: 'sneak',
      ku: ['idle', behindBars, 'sad'],
    },
  }),
  boss: person({
    look: partner,
    height: 560,
    animations: {
      daiji: ['idle', 'serious'],
      shuohua: ['talk', 'cross'],
      xinxu: ['talk', 'nervous'],
      ku: ['idle', behindBars, 'tearful'],
    },
  }),
} satisfies Record<string, SkeletonSource>;

export { partnerBefore };
