/** Eighteen hours by train. */
import { darker, type Look, looks, Prop, type PropName } from '#art';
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

const Compartment = () => (
  <g>
    <rect width="696" height="436" fill="#e9efd8" />
    <rect width="696" height="26" fill="#9fb08a" />
    <rect y="352" width="696" height="84" fill="#8a7a68" />
    <path d="M0 352h696" stroke="#6d5f50" stroke-width="8" />
    {[0, 1].map(side => (
      <g transform={side ? 'translate(696 0) scale(-1 1)' : undefined}>
        <path d="M0 86h176v16H0z" fill="#7f8f9a" />
        <path d="M160 26v62M20 26v62" stroke="#7f8f9a" stroke-width="6" />
        <path d="M0 176h190v14H0z" fill="#c98d58" />
        <path d="M0 160h186q8 0 8 16H0z" fill="#f7faf4" />
        <path d="M0 268h200v56H0z" fill={darker('#3f8f6a', 0.12)} />
        <path d="M0 252h196q10 0 10 18H0z" fill="#3f8f6a" />
        <path d="M186 324v30M20 324v30" stroke="#5d6b60" stroke-width="9" />
      </g>
    ))}
  </g>
);

const Window = ({ view, far }: { view: PropName; far?: PropName }) => (
  <g>
    <rect x="222" y="46" width="252" height="168" rx="16" fill="#8fa08f" />
    <rect x="234" y="58" width="228" height="144" rx="8" fill="#a9def7" />
    <path d="M234 160q50-40 110-16t118-10v60q0 8-8 8H242q-8 0-8-8z" fill="#8fcf74" />
    <path d="M234 182q70-14 228 0v12q0 8-8 8H242q-8 0-8-8z" fill="#6fb559" />
    <Prop art={view} at={[326, 146]} size={92} />
    {far && <Prop art={far} at={[420, 92]} size={38} />}
    <path d="M262 58h26l-40 144h-10z" fill="#fff" opacity=".3" />
  </g>
);

const Table = () => (
  <g>
    <rect x="262" y="252" width="172" height="14" rx="5" fill="#fff8ea" />
    <path d="M348 266v86" stroke="#9fb08a" stroke-width="12" />
    <path d="M262 266h172" stroke="#c9bfa8" stroke-width="5" />
  </g>
);

const Curtain = ({ colour }: { colour: string }) => (
  <g fill={colour}>
    <path d="M214 40h44q-4 90-30 176h-14zM482 40h-44q4 90 30 176h14z" />
    <path d="M206 34h284v12H206z" fill="#6d5f50" />
  </g>
);

const conductor: Look = { ...looks.guard, hatColour: '#2f6f4f', colour: '#3f8f6a' };

export const place: Place = {
  pieces: [
    <Compartment />,
    either(
      'view',
      <Window view="cow" />,
      joke(<Window view="whale" />),
      joke(<Window view="flying-saucer" />),
      joke(<Window view="t-rex" />),
      joke(<Window view="cow" far="flying-saucer" />),
      joke(<Window view="cow" far="pig" />),
      <Window view="cow" far="small-airplane" />,
    ),
    words(
      'on the pane',
      text => <Board at={[416, 172]} size={[56, 54]} text={text} letters={23} />,
      '禁止\n跳车',
      '禁止\n喂牛',
      '禁止\n泡脚',
      '禁止\n放羊',
    ),
    either('curtain', <Curtain colour="#4f9fc4" />, <Curtain colour="#e58bb0" />),
    thing(
      'left rack',
      { art: 'luggage', at: [58, 60], size: 54 },
      { art: 'shopping-bags' },
      ...jokes('coffin', 'goat'),
    ),
    thing(
      'left rack too',
      { art: 'backpack', at: [130, 62], size: 48 },
      { art: 'basket' },
      ...jokes('chicken', 'baby'),
    ),
    thing(
      'right rack',
      { art: 'guitar', at: [570, 60], size: 58 },
      { art: 'violin' },
      ...jokes('crocodile', 'baguette-bread'),
    ),
    thing('far right rack', { art: 'wrapped-gift', at: [646, 62], size: 48 }, ...jokes('bomb', 'pig')),
    thing('upper left', { art: 'cat', at: [112, 136], size: 56 }, ...jokes('sloth', 'lobster')),
    thing('upper right', { art: 'teddy-bear', at: [600, 134], size: 60 }, { art: 'baby' }, ...jokes('moai', 'snowman')),
    <Table />,
    goods(
      'noodles',
      { art: 'steaming-bowl', at: [288, 234], size: 38, step: 38, count: 3 },
      { 1: 'octopus' },
      { 0: 'cactus' },
      { 2: null },
      { 2: 'spaghetti' },
    ),
    thing(
      'thermos',
      { art: 'baby-bottle', at: [410, 234], size: 38 },
      { art: 'teapot' },
      ...jokes('oil-drum', 'trophy'),
    ),
    somebody(
      'hungry',
      { look: 'boss', does: ['sit', 'eat'], height: 176, at: [130, 366] },
      { does: ['sit', 'hurt'] },
      joke({ look: { ...looks.boss, clothes: 'pyjamas', colour: '#f2a7c0', trim: '#fff' } }),
      joke({ look: disguised('pig', looks.boss) }),
      { holds: { art: 'steaming-bowl', size: 18 } },
      joke({ holds: { art: 'running-shoe', size: 18 } }),
      { look: { ...looks.boss, moustache: undefined } },
      joke({ look: { ...looks.boss, charm: true } }),
    ),
    somebody(
      'talker',
      { look: 'auntie', does: ['sit', 'talkHappy'], height: 162, at: [552, 366] },
      { does: ['sit', 'furious'] },
      joke({ look: { ...looks.auntie, hat: 'rider' } }),
      joke({ look: disguised('goat', looks.auntie) }),
      joke({ look: { ...looks.auntie, moustache: 'twirl' } }),
      { look: { ...looks.auntie, glasses: 'dark' } },
      joke({ holds: { art: 'microphone', size: 18 } }),
    ),
    somebody(
      'listener',
      { look: 'student', does: ['sit', 'coverEars'], height: 158, at: [640, 366] },
      { does: ['sit', 'doze'] },
      joke({ look: 'zombie' }),
      joke({ look: disguised('mouse', looks.student) }),
      joke({ look: { ...looks.student, hat: 'headphones' } }),
      { look: { ...looks.student, glasses: 'round' } },
      joke({ look: { ...looks.student, moustache: 'twirl' } }),
    ),
    thing(
      'fellow traveller',
      { art: 'duck', at: [48, 232], size: 58 },
      { art: 'cat' },
      ...jokes('robot', 'watermelon'),
    ),
    somebody(
      'conductor',
      {
        look: conductor,
        does: ['point', 'serious'],
        height: 176,
        at: [266, 418],
      },
      { does: ['wave', 'happy'] },
      joke({ does: ['dance'] }),
      joke({ look: disguised('dog', conductor) }),
      joke({ holds: { art: 'hot-dog', size: 18 } }),
      { look: { ...conductor, glasses: 'dark' } },
      joke({ look: { ...conductor, trousers: undefined } }),
      joke({ look: { ...conductor, hat: 'bow' } }),
    ),
    thing(
      'trolley',
      { art: 'shopping-cart', stands: [396, 420], size: 78 },
      ...jokes('carousel-horse', 'bathtub', 'sled'),
    ),
    words(
      'announcement',
      text => (
        <Board at={[348, 16]} size={[210, 30]} text={text} letters={21} colour="#20283a" ink="#7df0a0" corner={4} />
      ),
      '晚点五分钟',
      '晚点五天',
      '司机睡着了',
      '坐反方向了',
      '轮子少一个',
      '晚饭五分钟',
    ),
    thing(
      'shoes',
      { art: 'running-shoe', at: [190, 412], size: 38 },
      { art: 'roller-skate' },
      ...jokes('fish', 'duck'),
    ),
    thing('peels', { art: 'sunflower', at: [486, 412], size: 36 }, { art: 'banana' }, ...jokes('snail', 'tooth')),
    thing('in the corner', { art: 'basket', stands: [58, 424], size: 54 }, ...jokes('toilet', 'rooster')),
    thing(
      'in the other corner',
      { art: 'shopping-bags', stands: [650, 424], size: 52 },
      { art: 'backpack' },
      ...jokes('turtle', 'penguin'),
    ),
  ],
};

export default partsOf(place);
