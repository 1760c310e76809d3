/** Who and what moves at the bridge. */
import { animal, Cropped, figure, looks, type Move, Person, Prop, person, picture, type SkeletonSource } from '#art';
import { heap, lime } from './bridge.tsx';

/** She travels in the last carriage. */
const princess = (feeling: 'happy' | 'furious') =>
  picture(
    150,
    150,
    <g>
      <Prop art="railway-car" at={[75, 75]} size={150} />
      <rect x="41" y="30" width="70" height="54" rx="9" fill="#fff6e0" />
      <rect x="45" y="34" width="62" height="46" rx="6" fill="#bfe6f2" />
      <Cropped at={[45, 34]} size={[62, 46]} radius={6}>
        <Person
          look={{ ...looks.littleGirl, hat: 'crown', hatColour: '#ffd36b' }}
          does={['handsUp', feeling]}
          height={120}
          at={[76, 150]}
          shadow={false}
        />
      </Cropped>
    </g>,
  );

const band = picture(
  262,
  44,
  <g>
    <path d="M0 8Q130 34 262 8v22Q130 58 0 30z" fill="#c9353a" />
    <path d="M0 8Q130 34 262 8v14Q130 48 0 22z" fill="#ee5f5b" />
  </g>,
);

/** Lengths are shares of the engine's height. */
const crossing: Move = {
  once: true,
  steps: [
    [0, {}],
    [4.2, { at: [-5.9, 0] }, 'quadOut'],
  ],
};
const falling: Move = {
  once: true,
  steps: [
    [0, {}],
    [1.8, { at: [-3.4, 0] }, 'quadOut'],
    [0.25, { at: [-3.44, 0.02], angle: -2 }],
    [0.6, { at: [-3.5, -1.86], angle: -9 }, 'quadIn'],
    [0.3, { at: [-3.5, -1.7], angle: -5 }, 'sineOut'],
    [0.5, { at: [-3.5, -1.78], angle: -7 }, 'sineInOut'],
  ],
  events: { s: 2.0 },
};

/** She waves until the bridge gives way. */
const frightened: Move = {
  once: true,
  steps: [
    [0, { shows: 'glad' }],
    [2, { shows: 'glad' }],
    [0.05, { shows: 'wet' }],
  ],
};

const fallen = (angle: number): Move => ({
  once: true,
  steps: [
    [0, {}],
    [0.5, { angle }, 'bounceOut'],
  ],
});

export const skeletons = {
  boy: person({
    look: looks.worker,
    height: 262,
    animations: {
      daiji02: 'ease',
      daiji01: ['wave', 'happy'],
      shuohua: 'explain',
      dianhua: ['phone', 'talk'],
      yaotou: 'shakeHead',
      diantou: ['nod', 'glad'],
    },
  }),
  eyu: animal({
    kind: 'crocodile',
    length: 350,
    facing: 'left',
    animations: { daiji: 'stand', beida: 'hit', yao: 'bite', jing: 'fright', shuohua: 'call' },
  }),
  shihui: figure({
    parts: { heap: { art: heap(lime), joint: [0.5, 0] } },
    animations: { daiji: 'still', huang01: 'tremble' },
  }),
  caidai: figure({
    parts: {
      left: { art: band, joint: [0, 0.6], at: [-262, 0] },
      right: { art: band, joint: [1, 0.6], at: [262, 0] },
      bow: { art: 'ribbon', size: 96, at: [0, -6] },
    },
    animations: {
      daiji: 'still',
      jian: {
        left: fallen(78),
        right: fallen(-78),
        bow: {
          once: true,
          steps: [
            [0, {}],
            [0.5, { at: [0, -3], angle: 70 }, 'quadIn'],
          ],
        },
      },
    },
  }),
  huoche: figure({
    parts: {
      engine: { art: 'locomotive', size: 170, joint: [0.5, 0] },
      carriage: { on: 'engine', art: 'railway-car', size: 150, joint: [0.5, 0], at: [152, 4] },
      last: {
        on: 'engine',
        art: { glad: princess('happy'), wet: princess('furious') },
        joint: [0.5, 0],
        at: [300, 4],
      },
    },
    animations: { you: crossing, diao: { engine: falling, last: frightened } },
  }),
} satisfies Record<string, SkeletonSource>;
