/** Behind the yard a saucer has come down, and its pilot stands at the wall with a machine that translates all but one word. */
import { Country, type Look, looks, type Picture, Prop, person, picture, type SkeletonSource, scene } from '#art';
import { matchCards } from '../../levelCom/art/match-cards.tsx';
import { LAMPS, lampAt } from './lamps.ts';

export const alien: Look = {
  ...looks.child,
  skin: '#a5dc8f',
  hair: 'bald',
  hairColour: '#a5dc8f',
  hat: 'antennae',
  hatColour: '#f58bb0',
  clothes: 'tracksuit',
  colour: '#c9d3ea',
  trim: '#8d6be0',
  trousers: '#c9d3ea',
  shoes: '#8d6be0',
};

const brick = '#b9745a';

const Wall = () => (
  <g>
    <rect y="30" width="770" height="180" fill="#8f5442" />
    {[0, 1, 2, 3, 4].flatMap(line =>
      Array.from({ length: 11 }, (_, index) => (
        <rect
          x={index * 76 - (line % 2) * 38}
          y={40 + line * 34}
          width="70"
          height="28"
          rx="4"
          fill={(index + line * 2) % 5 ? brick : '#c78468'}
        />
      )),
    )}
    <rect width="770" height="34" rx="8" fill="#5d6472" />
    <rect width="770" height="22" rx="8" fill="#7b8494" />
    {Array.from({ length: 13 }, (_, index) => (
      <path d={`M${index * 62} 4v26`} stroke="#5d6472" stroke-width="5" />
    ))}
  </g>
);

const Machine = () => (
  <g>
    <path d="M150 22V6" stroke="#6a7486" stroke-width="5" stroke-linecap="round" />
    <circle cx="150" cy="7" r="7" fill="#ee5f5b" />
    <rect y="20" width="300" height="64" rx="18" fill="#5f6a80" />
    <rect y="18" width="300" height="58" rx="18" fill="#8e9ab2" />
    <rect x="8" y="26" width="284" height="42" rx="14" fill="#3a4358" />
    {Array.from({ length: LAMPS }, (_, index) => (
      <circle cx={150 + lampAt(index)} cy="47" r="9" fill="#586380" />
    ))}
  </g>
);

export default {
  ...matchCards({ paper: '#f7f3ff', edge: '#7f74b8', voice: '#6a55b0' }),
  'image/yard': scene(
    <Country weather="evening" horizon={0.72}>
      <Prop art="flying-saucer" at={[170, -66]} size={150} />
    </Country>,
  ),
  'image/wall': picture(770, 210, <Wall />),
  'image/machine': picture(300, 86, <Machine />),
  'image/lamp': picture(
    34,
    34,
    <g>
      <circle cx="17" cy="17" r="17" fill="#ffe27a" opacity=".35" />
      <circle cx="17" cy="17" r="10" fill="#ffd23c" />
      <circle cx="14" cy="13" r="4" fill="#fff7d0" />
    </g>,
  ),
} satisfies Record<string, Picture>;

export const skeletons = {
  alien: person({
    look: alien,
    height: 270,
    animations: {
      daiji: ['idle', 'wondering'],
      shuohua: 'talkHappy',
      gaoxing: ['point', 'talkHappy'],
      yun: 'dizzy',
    },
  }),
  aunt: person({
    look: { ...looks.auntie, clothes: 'flowerApron', colour: '#d8655f', trim: '#fff1d6' },
    height: 350,
    animations: { daiji: 'idle', shuohua: 'talkHappy', yaotou: 'explain' },
  }),
} satisfies Record<string, SkeletonSource>;
