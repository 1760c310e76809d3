/** New Year's morning in the hall. Whoever comes in has a red envelope for a child who knows what to call them. */
import { Letters, looks, type Picture, Prop, person, picture, Room, type SkeletonSource, scene } from '#art';
import { matchCards } from '../../levelCom/art/match-cards.tsx';

const Couplet = ({ x, words }: { x: number; words: string }) => (
  <g transform={`translate(${x} 0)`}>
    <rect x="-30" y="-126" width="60" height="116" rx="4" fill="#c8333a" />
    <rect x="-25" y="-121" width="50" height="106" rx="3" fill="#df4a4a" />
    {[...words].map((word, index) => (
      <Letters at={[0, -94 + index * 52]} size={44} fill="#ffd36b" edge="#a3262d" edgeWidth={5}>
        {word}
      </Letters>
    ))}
  </g>
);

/** Under a red cloth, with all that children like. */
const Table = () => (
  <g>
    <rect y="36" width="770" height="180" fill="#c8333a" />
    <path
      d="M0 40h770v26q-27 26-55 0-27 26-55 0-27 26-55 0-27 26-55 0-27 26-55 0-27 26-55 0-27 26-55 0-27 26-55 0-27 26-55 0-27 26-55 0-27 26-55 0-27 26-55 0-27 26-55 0-27 26-55 0z"
      fill="#ffd36b"
    />
    <rect width="770" height="46" rx="6" fill="#a3262d" />
    <rect width="770" height="36" rx="6" fill="#df4a4a" />
    {[150, 385, 620].map(x => (
      <g transform={`translate(${x} 138)`}>
        <rect x="-34" y="-34" width="68" height="68" rx="6" fill="#ffd36b" transform="rotate(45)" />
        <Letters at={[0, 0]} size={54} fill="#c8333a">
          福
        </Letters>
      </g>
    ))}
  </g>
);

export default {
  ...matchCards({ paper: '#fff6e0', edge: '#d8615a', voice: '#c8333a' }),
  'image/hall': scene(
    <Room place="entrance">
      <Prop art="red-paper-lantern" at={[64, -70]} size={100} />
      <Prop art="red-paper-lantern" at={[686, -70]} size={100} />
      <Couplet x={250} words="新年" />
      <Couplet x={500} words="快乐" />
      <Prop art="security-door" stands={[116, 905]} size={[240, 440]} />
    </Room>,
  ),
  'image/table': picture(770, 216, <Table />),
} satisfies Record<string, Picture>;

const animations = {
  daiji: ['idle', 'content'],
  shuohua: 'talkHappy',
  yaotou: 'explain',
  gaoxing: ['give', 'talkHappy'],
} as const;

export const skeletons = {
  stout: person({
    look: looks.auntie,
    height: 350,
    animations: { ...animations },
    skins: {
      bofu: { ...looks.boss, colour: '#a8323c', trim: '#ffd36b' },
      nainai: { ...looks.grandma, clothes: 'cardigan', colour: '#b8475a', trim: '#ffe9c4' },
      shenshen: { clothes: 'qipao', colour: '#d8434f', trim: '#ffd36b' },
    },
  }),
  woman: person({
    look: looks.woman,
    height: 350,
    animations: { ...animations },
    skins: {
      gugu: { hair: 'bun', clothes: 'suit', colour: '#8d3f8a', trim: '#ffd36b', glasses: 'square' },
      yima: { hair: 'curls', hairColour: '#7a4030', clothes: 'qipao', colour: '#3f8a7a', trim: '#f4c35a' },
      saozi: { clothes: 'downJacket', colour: '#f58bb0', trim: '#d8658d' },
      tangjie: { ...looks.student, colour: '#e8574f' },
    },
  }),
  man: person({
    look: { ...looks.man, beard: undefined },
    height: 350,
    animations: { ...animations },
    skins: {
      jiujiu: { hair: 'spiky', clothes: 'downJacket', colour: '#4f8fd0', trim: '#35679c' },
      waigong: { ...looks.oldMan, colour: '#8c3f3a' },
      biaoge: { ...looks.intern, build: 'man', clothes: 'hoodie', colour: '#f2b23a', trim: '#fff1d6' },
    },
  }),
  elder: person({
    look: { ...looks.oldMan, moustache: undefined, beard: 'long', clothes: 'robe', colour: '#7a3038', trim: '#f4c35a' },
    height: 350,
    animations: { daiji: 'idle', shuohua: 'talkHappy', jugong: ['bow', 'talk'] },
  }),
  child: person({
    look: { ...looks.child, clothes: 'downJacket', colour: '#e8463f', trim: '#b3323c' },
    height: 260,
    animations: {
      daiji: ['idle', 'happy'],
      shuohua: 'talkHappy',
      naotou: 'scratchHead',
      gaoxing: 'cheer',
      jingxia: 'startled',
    },
  }),
} satisfies Record<string, SkeletonSource>;
