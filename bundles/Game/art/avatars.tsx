/** Who the player meets in the ranking: fifty faces, and fifty of the things that others show in place of theirs. */
import { type Look, type LookName, looks, mix, Person, type Picture, Prop, type PropName, picture } from '#art';
import type { Element } from '#engine/jsx-runtime';

const SIZE = 84;
const MIDDLE = SIZE / 2;

const grounds = ['#ffd27a', '#a6dcf5', '#ffb3b8', '#b9e5a8', '#d3c0f7', '#ffc59a', '#9fe0d4', '#f7c5e3'];

const medallion = (index: number, inside: Element): Picture => {
  const ground = grounds[index % grounds.length]!;
  return picture(
    SIZE,
    SIZE,
    <g>
      <defs>
        <clipPath id="disc">
          <circle cx={MIDDLE} cy={MIDDLE} r={MIDDLE - 4} />
        </clipPath>
        <linearGradient id="ground" x2="0" y2="1">
          <stop stop-color={mix(ground, '#ffffff', 0.45)} />
          <stop offset="1" stop-color={ground} />
        </linearGradient>
      </defs>
      <circle cx={MIDDLE} cy={MIDDLE} r={MIDDLE} fill="#fff" />
      <circle cx={MIDDLE} cy={MIDDLE} r={MIDDLE - 4} fill="url(#ground)" />
      <g clip-path="url(#disc)">{inside}</g>
    </g>,
  );
};

// ---- people

/** Friendly ones alone: no ghosts among the neighbours. */
const neighbours = [
  'girl',
  'boy',
  'woman',
  'man',
  'littleGirl',
  'child',
  'student',
  'grandma',
  'teacher',
  'auntie',
  'doctor',
  'oldMan',
  'nurse',
  'cook',
  'courier',
  'waitress',
  'sleeper',
  'policeman',
  'oldWoman',
  'worker',
  'bride',
  'boss',
  'richLady',
  'patient',
  'guard',
] as const satisfies LookName[];

const moods = ['happy', 'glad', 'wink', 'content', 'stand'] as const;
const hairs = ['#2d2320', '#6b3a26', '#4a2f21', '#8a4b2d', '#3b3a40'];
const clothes = ['#f0717d', '#4f8fd0', '#5fae7c', '#ffb43c', '#8d6be0', '#3fa7a0'];

const portrait = (look: LookName | Look, index: number): Picture =>
  medallion(
    index,
    <Person look={look} does={[moods[index % moods.length]!]} height={196} shadow={false} at={[MIDDLE, 208]} />,
  );

/** The second time round they have changed their hair and clothes. */
function neighbour(index: number): Picture {
  const look = looks[neighbours[index % neighbours.length]!];
  if (index < neighbours.length) return portrait(look, index);
  return portrait(
    { ...look, hairColour: hairs[index % hairs.length]!, colour: clothes[index % clothes.length]! },
    index,
  );
}

// ---- animals, sweets and the like

const things = [
  'cat-face',
  'dog-face',
  'panda',
  'fox',
  'bear',
  'koala',
  'rabbit-face',
  'hamster',
  'tiger-face',
  'lion',
  'cow-face',
  'pig-face',
  'frog',
  'monkey-face',
  'penguin',
  'hatching-chick',
  'unicorn',
  'dragon-face',
  'raccoon',
  'mouse-face',
  'polar-bear',
  'owl',
  'duck',
  'hedgehog',
  'otter',
  'sloth',
  'octopus',
  'turtle',
  'spouting-whale',
  'dolphin',
  'crab',
  'butterfly',
  'lady-beetle',
  'honeybee',
  'snail',
  'avocado',
  'strawberry',
  'peach',
  'watermelon',
  'lemon',
  'doughnut',
  'bubble-tea',
  'soft-ice-cream',
  'cupcake',
  'sunflower',
  'cactus',
  'four-leaf-clover',
  'snowman',
  'rainbow',
  'sun-with-face',
] as const satisfies PropName[];

const emblem = (art: PropName, index: number): Picture =>
  medallion(index, <Prop art={art} at={[MIDDLE, MIDDLE]} size={SIZE * 0.66} />);

// ---- all by number, people and things in turn

const rivals = things.flatMap((thing, index) => [neighbour(index), emblem(thing, index * 3 + 1)]);

export const avatars: Record<string, Picture> = Object.fromEntries([
  ...rivals.map((drawn, index) => [`avatar/${index + 1}`, drawn] as const),
  ...(['girl', 'boy', 'littleGirl'] as const).map((look, index) => [
    `avatar/own${index + 1}`,
    portrait(look, index * 5),
  ]),
]);
