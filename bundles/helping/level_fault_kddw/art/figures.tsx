/** Two who want the same things. */
import { looks, type Motion, person, type SkeletonSource } from '#art';

/** It is for the baby. It is for the baby. It smells so good. */
const tempted: Motion = {
  pose: { face: 'wondering', left: ['belly'] },
  steps: [
    [0.5, { look: [0.2, -1], tilt: 4, right: ['chin'] }],
    [0.9, { look: [0.4, -1], tilt: 7, lean: 4, right: ['chin'] }],
    [0.3, { look: [-0.6, 0.6], tilt: -5, right: ['belly'], face: 'awkward' }],
    [0.8, { look: [-0.7, 0.7], tilt: -6, right: ['belly'], face: 'awkward' }],
  ],
};

const drinks = (art: 'baby-bottle' | 'cup-with-straw' | 'glass-of-milk'): Motion => ({
  holds: { art, size: 14, at: [0, 2] },
});

const tantrum: Motion = {
  talks: true,
  pose: { roll: -90, face: 'crying' },
  steps: [
    [0.14, { left: [120, 30, 'fist'], right: [60, 30, 'fist'], leftLeg: [30, -50], rightLeg: [6, 0] }],
    [0.14, { left: [60, 30, 'fist'], right: [120, 30, 'fist'], leftLeg: [6, 0], rightLeg: [30, -50] }],
  ],
};

export const skeletons = {
  dad: person({
    look: 'father',
    height: 390,
    animations: {
      daiji01: tempted,
      daiji02: ['chew', 'content', drinks('cup-with-straw')],
      shuohua: ['talk', 'awkward'],
      deyi: ['talk', 'proud'],
      naiping: ['gulp', drinks('baby-bottle')],
      wangzai01: ['gulp', drinks('cup-with-straw')],
      niunai01: ['angry', 'hurt'],
      niunai05: ['startled'],
      kan: ['lookAbout', 'nervous'],
      animation: ['eat', { holds: { art: 'soft-ice-cream', size: 14, at: [0, 4] } }],
      shouji: 'playPhone',
      huanhu: 'clap',
    },
  }),
  baby: person({
    look: 'baby',
    height: 230,
    animations: {
      daiji: ['sitFloor', 'cry'],
      shuohua: ['sitFloor', 'cry', { talks: true }],
      henai: ['sitFloor', 'chew', 'content', { holds: { art: 'baby-bottle', size: 26, at: [0, 5] } }],
      liuhan: ['sitFloor', 'hot'],
      hewangzai: ['sitFloor', 'chew', 'content', { holds: { art: 'glass-of-milk', size: 22, at: [0, 4] } }],
      bangbangtang: ['sitFloor', 'chew', 'happy', { holds: { art: 'lollipop', size: 24, at: [0, 6] } }],
      wuzui: ['sitFloor', 'shakeHead', 'coverMouth'],
      outu: ['sitFloor', 'vomit'],
      heyao: ['sitFloor', 'clap'],
      daiji02: tantrum,
      jingxia01: ['sitFloor', 'startled'],
      ku: ['sitFloor', 'cry'],
      mo: 'dance',
    },
  }),
  teacher: person({
    look: { ...looks.teacher, clothes: 'apron', colour: '#ffb347', trim: '#fff6e0', trousers: '#4f9f8c' },
    height: 370,
    animations: { daiji: ['wave', 'happy'], shuohua: 'talkHappy', mo: 'dance' },
  }),
} satisfies Record<string, SkeletonSource>;
