/** One who hides, and six who are only half as bad as they look. */
import { type Look, looks, type Motion, person, type SkeletonSource } from '#art';

export const hider: Look = {
  ...looks.girl,
  clothes: 'pyjamas',
  colour: '#ffd27a',
  trim: '#fff6e4',
  trousers: '#ffd27a',
  shoes: undefined,
};
const socks: Partial<Look> = { socks: '#5fb2de' };

/** From the west, and proud of it. */
export const western: Look = {
  ...looks.zombie,
  clothes: 'suit',
  colour: '#6f7a5c',
  trim: '#c8443c',
  trousers: '#59624a',
  hair: 'curtains',
};

/** She lives in the plumbing, and cares how she looks. */
export const lady: Look = {
  ...looks.ghost,
  skin: '#b4cfc0',
  charm: true,
  cheeks: true,
  colour: '#c9a3dd',
  trim: '#f3e4fa',
};

const overTheEdge: Motion = {
  pose: { legs: [68, -132], legsInFront: true, face: 'afraid' },
  steps: [
    [0.5, { arms: ['cheek', 'open'], look: [0.5, -0.6], tilt: 4 }],
    [0.9, { arms: ['cheek', 'open'], look: [0.8, -0.8], tilt: 6 }],
    [0.07, { arms: ['mouth', 'fist'], lean: -1.5 }],
    [0.07, { arms: ['mouth', 'fist'], lean: 1.5 }],
    [0.07, { arms: ['mouth', 'fist'], lean: -1.5 }],
    [0.7, { arms: ['mouth', 'fist'], look: [-0.4, -0.5], tilt: -4 }],
  ],
};
const seated = 'sitFloor';

const undead = {
  man: 'sniffStiff',
  shan01: 'hopStiff',
  shan02: 'hopStiff',
  shuohua: ['stiff', 'talk', 'puzzled'],
  kuai: ['clap', 'loving'],
} as const;

export const skeletons = {
  girl: person({
    look: hider,
    height: 300,
    skins: { xiezi: socks },
    animations: {
      daiji: overTheEdge,
      shuohua: [seated, 'whisper', 'pleading'],
      outu: [seated, 'coverNose'],
      jianjiaoji01: [seated, { pose: { face: 'shocked', arms: ['ear', 'open'] } }],
      diaoxia: 'fall',
      zuodi: [seated, 'dizzy'],
    },
  }),
  undead: person({ look: 'undead', height: 340, animations: undead }),
  western: person({
    look: western,
    height: 340,
    animations: { ...undead, man: 'stagger', shan01: 'stagger', shan02: 'stagger', shuohua: ['hips', 'talk', 'proud'] },
  }),
  guest: person({
    look: hider,
    height: 350,
    skins: { xiezi: socks },
    animations: {
      daiji02: 'needy',
      shuohua: ['needy', 'talk', 'pleading'],
      gaoxing: 'talkHappy',
      daiji01: 'run',
      jingxia: 'startled',
    },
  }),
  lady: person({
    look: lady,
    height: 330,
    skins: { pretty: { hat: 'crown', hatColour: '#ffd36b' } },
    animations: {
      daiji01: ['sulk', 'gloomy'],
      daiji02: ['talkHappy', 'loving'],
      daiji03: ['wave', 'happy'],
      shuohua: ['talk', 'cross'],
      chongchulai: 'explode',
    },
  }),
  peeper: person({
    look: 'undead',
    height: 330,
    animations: {
      daiji01: {
        pose: { arms: [30, 128, 'open'], face: 'wondering' },
        steps: [
          [1.1, { tilt: -7, look: [-0.8, 0] }],
          [1.3, { tilt: 7, look: [0.8, 0] }],
        ],
      },
      daiji02: ['hit', 'dizzy'],
      xiaoshi: 'cry',
      shuohua: ['talk', 'shy'],
    },
  }),
  neighbour: person({
    look: western,
    height: 330,
    animations: {
      daiji01: {
        pose: { arms: [44, 120, 'open'], face: 'greedy' },
        steps: [
          [0.9, { tilt: 6, lean: 3 }],
          [1.2, { tilt: -5, lean: -3, look: [0.7, 0] }],
        ],
      },
      daiji02: 'cheer',
      xiaoshi: 'startled',
      shuohua: ['talk', 'greedy'],
    },
  }),
} satisfies Record<string, SkeletonSource>;
