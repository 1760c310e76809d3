import { type Look, looks, type Motion, type PersonProps, person } from '#art';

export const son: Look = { ...looks.boy, colour: '#5c9ed6' };

const uncle: Look = {
  ...looks.father,
  hat: 'cap',
  hatColour: '#3f6f8f',
  clothes: 'vest',
  colour: '#e9dcc2',
  trim: '#e58b3a',
};

export const aunt: Look = { ...looks.auntie, clothes: 'fur', colour: '#a9436a', trim: '#f6e3d2' };

/** One dumpling after the other leaves no room for questions. */
const swallow: Motion = {
  once: true,
  steps: [
    [0, { face: 'shocked' }],
    [0.12, { face: 'shocked', look: [0, 0.8], lean: -6, arms: [40, 60, 'open'] }],
    [0.16, { face: 'munching', arms: [20, 40, 'open'] }],
    [0.16, { face: 'content', tilt: 4, right: ['mouth'] }],
    [0.16, { face: 'munching', tilt: -4, right: ['mouth'] }],
    [0.16, { face: 'content', tilt: 4, right: ['belly'] }],
  ],
};

const full: Motion = {
  pose: { face: 'happy', arms: ['belly', 'open'], lean: -7 },
  steps: [
    [0.4, { tilt: -3 }],
    [0.4, { tilt: 3, stretch: 0.02 }],
  ],
};

/** Comes from behind the back, and it is warm. */
const toss: Motion = {
  once: true,
  steps: [
    [0, { face: 'sly' }],
    [0.2, { arms: [30, -60], behind: 'both', lean: -8, face: 'sly' }],
    [0.12, { arms: [100, 10, 'open'], lean: 8, face: 'happy' }, 'quadIn'],
    [0.4, { arms: [80, 30, 'open'], lean: 4, face: 'happy' }],
  ],
  events: { hit: 0.32 },
};

type Relative = Pick<PersonProps, 'look' | 'height' | 'holds'>;

const relative = (who: Relative, talk: 'talkHappy' | 'talkAngry' | 'explain') =>
  person({
    ...who,
    facing: 'right',
    animations: {
      daiji: ['idle', 'sly'],
      zou: 'walk',
      shuohua: talk,
      atk: toss,
      shouji01: swallow,
      shouji02: full,
    },
  });

export const people = {
  son: person({
    look: son,
    height: 420,
    facing: 'right',
    // What is thrown at him he has to wear.
    skins: {
      warm: { clothes: 'hoodie', colour: '#d5434a', trousers: '#d5434a', trim: '#ffd36b' },
      warmer: {
        clothes: 'fur',
        colour: '#d5434a',
        trim: '#fff1e0',
        trousers: '#b9333c',
        hat: 'bobble',
        hatColour: '#d5434a',
      },
      warmest: {
        clothes: 'fur',
        colour: '#d5434a',
        trim: '#fff1e0',
        trousers: '#b9333c',
        hat: 'bobble',
        hatColour: '#d5434a',
        blanket: '#e9705f',
      },
    },
    animations: {
      daiji: 'idle',
      shuohua: 'talkHappy',
      atk: 'serve',
      shouji: 'hit',
      ku: 'hot',
      xiao: 'cheer',
    },
  }),
  nephew: relative({ look: 'child', height: 310, holds: 'lollipop' }, 'talkHappy'),
  uncle: relative({ look: uncle, height: 430, holds: 'teacup-without-handle' }, 'explain'),
  aunt: relative({ look: aunt, height: 420, holds: 'red-envelope' }, 'talkAngry'),
};
