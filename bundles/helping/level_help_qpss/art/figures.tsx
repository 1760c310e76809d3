/** A family in summer, and the neighbour. */
import { type Look, looks, type Motion, person, type SkeletonSource } from '#art';

export const dad: Look = { ...looks.landlord, blanket: '#8fd3f2' };
export const mum: Look = { ...looks.mother, clothes: 'blouse', colour: '#ffd0c2', trim: '#ee7f6b' };
export const youth: Look = { ...looks.tenant, clothes: 'tee', colour: '#8fc96f', trim: '#fff4dc' };

/** Seen from behind. */
const withTablet: Motion = { holds: { art: 'tablet', size: 32, at: [-4, 3] } };

export const skeletons = {
  dad: person({
    look: dad,
    height: 330,
    skins: {
      cut: { blanket: undefined },
      charged: { hair: 'spiky' },
      cutCharged: { blanket: undefined, hair: 'spiky' },
    },
    animations: {
      daiji01: ['sit', 'content'],
      daiji02: ['sit', 'wondering'],
      shuohua: ['sit', 'talk'],
      shengqi: ['sit', 'talkAngry'],
      motou01: ['sit', 'zapped'],
      motou03: ['sit', 'talk', 'proud'],
      huanhu: ['sit', 'laugh'],
    },
  }),
  kid: person({
    look: 'child',
    height: 270,
    animations: {
      daiji02: ['sitFloor', 'playPhone', 'glad', withTablet],
      daiji01: ['sitFloor', 'playPhone', 'sad', withTablet],
      shuohua: ['sitFloor', 'talk', 'pleading'],
      gaoxing: ['sitFloor', 'laugh'],
    },
  }),
  youth: person({
    look: youth,
    height: 300,
    skins: { burnt: { skin: '#bdb2b2', hairColour: '#1d1a20', colour: '#5c5a58', trim: '#7a7470' } },
    animations: {
      daiji: ['sit', 'bellyache'],
      manzu: ['sit', 'content'],
      chi: ['sit', 'eat'],
      shuohua: ['sit', 'talk'],
      fashi: ['sit', { talks: true, pose: { right: [150, 10, 'open'], left: ['chest', 'open'], face: 'loving' } }],
      beidian01: ['sit', 'zapped'],
      beidian02: ['sit', 'dizzy'],
    },
  }),
  mum: person({
    look: mum,
    height: 340,
    animations: {
      daiji02: ['hot', { holds: { art: 'folding-hand-fan', size: 18, at: [0, 5] } }],
      daiji03: ['behindBack', 'content'],
      daiji01: ['handsUp', 'happy'],
      shuohua: ['talk', 'pleading'],
      deyi: 'boast',
      huanhu: 'cheer',
    },
  }),
  neighbour: person({ look: 'auntie', height: 330, animations: { daiji: ['hips', 'furious'], shuohua: 'talkAngry' } }),
} satisfies Record<string, SkeletonSource>;
