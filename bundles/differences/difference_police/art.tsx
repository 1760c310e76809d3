/** Night shift at the police station. */
import { Glow, looks, Prop, type PropName, Room } from '#art';
import {
  Board,
  disguised,
  either,
  goods,
  joke,
  jokes,
  type Place,
  partsOf,
  somebody,
  thing,
  words,
} from '#art/differences';

const Wanted = ({ who }: { who: PropName }) => (
  <g transform="translate(82 92) rotate(-3)">
    <rect x="-46" y="-58" width="92" height="118" rx="4" fill="#fff1cf" />
    <Prop art={who} at={[0, 0]} size={60} />
    <text y="-34" font-size="22" text-anchor="middle" fill="#b3402e">
      通缉
    </text>
  </g>
);

const Reward = (text: string) => (
  <text transform="translate(82 92) rotate(-3)" y="54" font-size="23" text-anchor="middle" fill="#5b3a29">
    {text}
  </text>
);

const Cell = () => (
  <g>
    <rect x="470" y="58" width="206" height="232" fill="#2c3a52" />
    <path d="M470 246h206v44H470z" fill="#3a4b68" />
  </g>
);

const Bars = () => (
  <g>
    {Array.from({ length: 8 }, (_, i) => (
      <path d={`M${482 + i * 26} 58v232`} stroke="#8fa0b3" stroke-width="7" />
    ))}
    <path d="M464 60h218M464 206h218M464 290h218" stroke="#a9b8c8" stroke-width="11" />
  </g>
);

const Desk = () => (
  <g>
    <rect x="150" y="290" width="250" height="16" rx="4" fill="#d9a066" />
    <rect x="160" y="306" width="230" height="74" fill="#a8713f" />
    <rect x="174" y="316" width="92" height="54" rx="4" fill="#bd8450" />
    <rect x="284" y="316" width="92" height="54" rx="4" fill="#bd8450" />
  </g>
);

const Lamp = () => (
  <g>
    <path d="M276 0v38" stroke="#2b3a55" stroke-width="5" />
    <path d="M236 64q6-28 40-28t40 28z" fill="#3f8f5a" />
    <path d="M246 64h60" stroke="#fff3b8" stroke-width="8" stroke-linecap="round" />
  </g>
);

export const place: Place = {
  pieces: [
    <Room place="police" night width={696} height={436} horizon={0.68} />,
    <Lamp />,
    either(
      'wanted',
      <Wanted who="clown-face" />,
      joke(<Wanted who="pig-face" />),
      joke(<Wanted who="cat-face" />),
      joke(<Wanted who="broccoli" />),
    ),
    words('reward', Reward, '赏五元', '赏大饼', '赏饭吃', '别赏了'),
    words(
      'slogan',
      text => (
        <Board at={[394, 78]} size={[124, 70]} text={text} letters={25} colour="#2f5f9f" ink="#fff" edge="#fff" />
      ),
      '坦白从宽\n抗拒从严',
      '坦白从宽\n抗拒回家',
      '坦白从宽\n抗拒加宽',
      '坦白管饭\n抗拒洗碗',
      '坦白从宽\n抗拒减肥',
    ),
    thing('clock', { art: 'twelve-oclock', at: [178, 62], size: 46 }, ...jokes('doughnut', 'cyclone')),
    <Cell />,
    somebody(
      'prisoner',
      { look: 'thief', does: ['hips', 'gloomy'], height: 172, at: [534, 284] },
      { does: ['hips', 'furious'] },
      joke({ does: ['dance'] }),
      joke({ look: 'grandma' }),
      joke({ look: 'policeman' }),
      joke({ holds: { art: 'carpentry-saw', hand: 'left', size: 24 } }),
      joke({ look: { ...looks.thief, hat: 'crown' } }),
    ),
    thing('cellmate', { art: 'goose', stands: [620, 284], size: 74 }, { art: 'pig' }, ...jokes('cactus', 'bathtub')),
    <Bars />,
    thing('lock', { art: 'locked', at: [574, 220], size: 42 }, ...jokes('cheese-wedge', 'pretzel')),
    somebody(
      'inspector',
      { look: 'policeman', does: ['phone', 'serious'], height: 190, at: [232, 378] },
      { does: ['doze'] },
      joke({ look: { ...looks.policeman, hat: 'beanie', glasses: 'mask' } }),
      joke({ look: disguised('dog', looks.policeman) }),
      joke({ does: ['phone', 'serious', { holds: { art: 'banana', size: 13, at: [-1, 1.5] } }] }),
      joke({ does: ['phone', 'serious', { holds: { art: 'running-shoe', size: 15, at: [-1, 1.5] } }] }),
      { look: { ...looks.policeman, glasses: 'dark' } },
    ),
    somebody(
      'witness',
      { look: 'auntie', does: ['talkAngry'], height: 168, at: [342, 376] },
      { does: ['sob'] },
      joke({ look: disguised('cat', looks.auntie) }),
      joke({ look: { ...looks.auntie, moustache: 'twirl', hat: 'detective' } }),
      joke({ look: { ...looks.auntie, hat: 'crown' } }),
      { look: { ...looks.auntie, glasses: 'dark' } },
    ),
    <Desk />,
    thing(
      'snack',
      { art: 'hamburger', at: [176, 274], size: 36 },
      { art: 'doughnut' },
      ...jokes('hedgehog', 'poultry-leg'),
    ),
    thing('telephone', { art: 'telephone', at: [288, 272], size: 40 }, ...jokes('banana', 'crab')),
    thing(
      'papers',
      { art: 'card-index', at: [380, 272], size: 38 },
      { art: 'bento-box' },
      ...jokes('frog', 'roll-of-paper'),
    ),
    goods(
      'cups',
      { art: 'hot-beverage', at: [186, 342], size: 30, step: 32, count: 3 },
      { 1: 'baby-bottle' },
      { 0: 'cactus' },
      { 2: null },
      { 2: 'beer-mug' },
    ),
    somebody(
      'lost child',
      { look: 'littleGirl', does: ['sitFloor', 'tearful'], height: 132, at: [74, 414] },
      { does: ['sitFloor', 'sly'] },
      joke({ look: { ...looks.littleGirl, hat: 'police', moustache: 'twirl' } }),
      joke({ look: disguised('pig', looks.littleGirl) }),
      joke({ holds: { art: 'money-bag', size: 26 } }),
      joke({ look: { ...looks.littleGirl, beard: 'full' } }),
      { look: { ...looks.littleGirl, glasses: 'dark' } },
    ),
    thing('police dog', { art: 'guide-dog', stands: [446, 420], size: 74 }, { art: 'dog' }, ...jokes('poodle', 'cat')),
    thing(
      'evidence',
      { art: 'running-shoe', at: [350, 412], size: 44 },
      { art: 'high-heeled-shoe' },
      ...jokes('fish', 'banana'),
    ),
    thing(
      'bicycle',
      { art: 'bicycle', stands: [566, 418], size: 84 },
      { art: 'police-car' },
      ...jokes('rocking-horse', 'snail'),
    ),
    thing('bag', { art: 'money-bag', stands: [656, 420], size: 50 }, ...jokes('potato', 'bomb')),
    thing('on the floor', { art: 'key', at: [246, 412], size: 40 }, ...jokes('carrot', 'mouse')),
  ],
  light: <Glow at={[276, 200]} radius={240} colour="#ffe9a0" strength={0.3} />,
};

export default partsOf(place);
