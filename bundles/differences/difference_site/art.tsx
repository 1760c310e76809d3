/** A house that grows, if only everybody worked. */
import { darker, type Look, looks, Prop, type PropName, Shadow } from '#art';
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

const Ground = () => (
  <g>
    <defs>
      <linearGradient id="air" x2="0" y2="1">
        <stop stop-color="#ffc66e" />
        <stop offset="1" stop-color="#fff0cf" />
      </linearGradient>
    </defs>
    <rect width="696" height="436" fill="url(#air)" />
    <path d="M0 250V170h60v-30h50v50h60v-70h46v60h70v-40h60v110z" fill="#f0b568" opacity=".7" />
    <path d="M0 352q160-14 340-4t356-6v94H0z" fill="#c99a62" />
    <path d="M0 372q160-14 340-4t356-6" fill="none" stroke="#ad7f4b" stroke-width="6" />
  </g>
);

/** Three floors, open to the front. */
const House = () => (
  <g>
    {[52, 154, 256].map(y => (
      <g>
        <rect x="316" y={y} width="360" height="102" fill={darker('#d8d2c6', 0.34)} />
        <rect x="306" y={y + 90} width="380" height="14" fill="#d8d2c6" />
      </g>
    ))}
    {[316, 486, 662].map(x => (
      <rect x={x} y="40" width="14" height="320" fill="#bdb5a6" />
    ))}
    <path d="M306 44h380" stroke="#d8d2c6" stroke-width="12" />
    <path d="M330 40v-26M500 40v-30M676 40v-22" stroke="#8f6a4a" stroke-width="4" />
  </g>
);

const Crane = ({ load }: { load: PropName }) => (
  <g>
    <path d="M60 356V24" stroke="#ee8a2d" stroke-width="16" />
    <path
      d="M52 340l16-30-16-30 16-30-16-30 16-30-16-30 16-30-16-30 16-30"
      fill="none"
      stroke="#ffc23c"
      stroke-width="5"
    />
    <path d="M10 34h280" stroke="#ee8a2d" stroke-width="12" />
    <path d="M60 8L10 34M60 8l200 26" stroke="#b96418" stroke-width="4" />
    <path d="M232 36v84" stroke="#4a3a30" stroke-width="4" />
    <Prop art={load} at={[232, 140]} size={78} />
  </g>
);

const Mixer = ({ rider }: { rider?: PropName }) => (
  <g transform="translate(190 372)">
    <Shadow at={[0, 34]} radius={70} />
    {rider && <Prop art={rider} at={[58, -92]} size={56} />}
    <path d="M-40 30l20-50h40l22 50" fill="none" stroke="#5d6b78" stroke-width="9" />
    <path d="M-44-36l22-34 66-10 18 34-24 44-56 4z" fill="#4f9fd0" />
    <path d="M34-82l26-4 22 40-20 16z" fill="#35789f" />
    <path d="M-30-26l74-12" stroke="#cfe6f2" stroke-width="8" />
    <circle cx="-40" cy="30" r="14" fill="#39424f" />
    <circle cx="42" cy="30" r="14" fill="#39424f" />
  </g>
);

const boss: Look = { ...looks.boss, hat: 'helmet', hatColour: '#fff' };

export const place: Place = {
  pieces: [
    <Ground />,
    thing('sun', { art: 'sun', at: [160, 74], size: 62 }, ...jokes('cooking', 'lion')),
    either(
      'on the hook',
      <Crane load="brick" />,
      joke(<Crane load="cow" />),
      joke(<Crane load="birthday-cake" />),
      joke(<Crane load="bathtub" />),
    ),
    <House />,
    thing(
      'on the roof',
      { art: 'bird', at: [420, 22], size: 38 },
      { art: 'rooster' },
      ...jokes('palm-tree', 'penguin'),
    ),
    somebody(
      'painter',
      { look: 'handyman', does: ['reach', 'happy'], height: 84, at: [392, 142], shadow: false },
      { does: ['faint'] },
      joke({ look: 'zombie' }),
      joke({ look: disguised('monkey', looks.handyman) }),
      joke({ holds: { art: 'toothbrush', size: 44 } }),
      joke({ look: { ...looks.handyman, hat: 'crown' } }),
    ),
    thing('top right', { art: 'paint-bucket', at: [470, 120], size: 36 }, { art: 'bucket' }, ...jokes('fondue', 'owl')),
    thing(
      'window place',
      { art: 'window-day', at: [574, 94], size: [70, 70] },
      ...jokes('television', 'framed-picture'),
    ),
    thing('tenant', { art: 'cat', at: [636, 118], size: 44 }, ...jokes('ghost', 'horse')),
    somebody(
      'boss',
      {
        look: boss,
        does: ['point', 'furious'],
        height: 90,
        at: [566, 244],
        shadow: false,
      },
      { does: ['point', 'loving'] },
      joke({ look: { ...looks.boss, hat: 'bow' } }),
      joke({ look: disguised('pig', boss) }),
      joke({ holds: { art: 'poultry-leg', size: 32 } }),
      { look: { ...boss, glasses: 'dark' } },
    ),
    goods(
      'bricks',
      { art: 'brick', at: [352, 228], size: 32, step: 32, count: 4 },
      { 2: 'shortcake' },
      { 0: 'bread' },
      { 1: null },
      { 3: 'soap' },
    ),
    thing('bath', { art: 'toilet', at: [640, 222], size: 50 }, ...jokes('throne', 'cactus')),
    somebody(
      'idler',
      { look: 'worker', does: ['sitFloor', 'eat'], height: 96, at: [420, 346], shadow: false },
      { does: ['sitFloor', 'sad'] },
      joke({ look: { ...looks.worker, hatColour: '#8d5fd0', glasses: 'dark' } }),
      joke({ look: disguised('dog', looks.worker) }),
      joke({ look: { ...looks.worker, hat: 'bow' } }),
      joke({ holds: { art: 'brick', size: 24 } }),
      { holds: { art: 'pizza', size: 30 } },
    ),
    thing('lunch', { art: 'hamburger', at: [366, 326], size: 40 }, { art: 'hammer' }, ...jokes('octopus', 'brick')),
    thing(
      'ground floor',
      { art: 'wheelbarrow', at: [588, 318], size: [84, 58] },
      { art: 'racing-car', size: 70 },
      ...jokes('ewe', 'bathtub'),
    ),
    words(
      'rule',
      text => (
        <Board at={[96, 238]} size={[126, 44]} text={text} letters={27} colour="#ffe14d" ink="#2d2320" edge="#2d2320" />
      ),
      '安全第一',
      '吃饭第一',
      '倒数第一',
      '下班第一',
      '安全没有',
      '安全第二',
    ),
    either(
      'mixer',
      <Mixer />,
      joke(<Mixer rider="pig" />),
      joke(<Mixer rider="mouse-face" />),
      joke(<Mixer rider="ice-cream" />),
    ),
    words(
      'in the mixer',
      (text: string) => (
        <text transform="translate(197 366) rotate(-8)" font-size="24" text-anchor="middle" fill="#fff">
          {text}
        </text>
      ),
      '水泥',
      '奶茶',
      '豆浆',
      '火锅',
    ),
    thing(
      'digger',
      { art: 'tractor', stands: [74, 424], size: 84 },
      { art: 'pickup-truck' },
      ...jokes('mammoth', 'shopping-cart'),
    ),
    thing(
      'cone',
      { art: 'traffic-cone', stands: [296, 424], size: 48 },
      ...jokes('soft-ice-cream', 'christmas-tree', 'party-popper'),
    ),
    thing('dog', { art: 'dog', stands: [380, 426], size: 54 }, { art: 'beaver' }, ...jokes('flamingo', 'lobster')),
    thing('tool', { art: 'shovel', at: [466, 404], size: 52 }, ...jokes('spoon', 'guitar')),
    thing('pipes', { art: 'toolbox', stands: [558, 424], size: 56 }, ...jokes('handbag', 'accordion')),
    thing('fence', { art: 'construction', stands: [648, 424], size: 66 }, ...jokes('zebra', 'goal-net')),
  ],
};

export default partsOf(place);
