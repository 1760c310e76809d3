import { type Look, looks, person } from '#art';

export const kid: Look = { ...looks.child, hair: 'spiky', clothes: 'pyjamas', colour: '#8fb8e8', trousers: '#8fb8e8' };

export const people = {
  wa: person({
    look: kid,
    height: 330,
    animations: {
      daiji: 'playPhone',
      xuexi: ['sit', 'read'],
      shuohua: 'scared',
    },
  }),
  role: person({
    look: looks.mother,
    height: 290,
    animations: { move: 'walk', idle: 'talkHappy', Anger: 'talkAngry' },
  }),
};
