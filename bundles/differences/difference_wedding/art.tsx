/** A wedding in the garden. Somebody had other plans. */
import { Glow, type Look, looks, Prop, type PropName, Shadow } from '#art';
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

const Lawn = () => (
  <g>
    <defs>
      <linearGradient id="air" x2="0" y2="1">
        <stop stop-color="#ffd9cf" />
        <stop offset="1" stop-color="#fff6e4" />
      </linearGradient>
    </defs>
    <rect width="696" height="436" fill="url(#air)" />
    <path d="M0 190q90-60 200-24t190-20 160 6 146-20v120H0z" fill="#d5e6b4" />
    <path d="M0 226q120-30 240-8t220-10 236 4v224H0z" fill="#a9d18a" />
    <path d="M290 230h116l90 206H200z" fill="#f8e3d3" />
    <path d="M304 230L226 436M392 230l78 206" stroke="#efc9b4" stroke-width="5" />
  </g>
);

const Arch = ({ top = 'red-heart', odd }: { top?: PropName; odd?: PropName }) => (
  <g>
    <path d="M244 310V150q0-104 104-104t104 104v160" fill="none" stroke="#fffaf0" stroke-width="16" />
    {Array.from({ length: 15 }, (_, i) => {
      const turn = (Math.PI * i) / 14;
      const at = [348 - Math.cos(turn) * 106, 148 - Math.sin(turn) * 102] as const;
      const flower = i % 2 ? 'rose' : 'white-flower';
      return i === 7 ? null : <Prop art={(i === 3 && odd) || flower} at={at} size={36} turn={i * 25 - 90} />;
    })}
    <Prop art={top} at={[348, 44]} size={54} />
  </g>
);

const Cake = ({ top, isBitten }: { top: PropName; isBitten?: boolean }) => (
  <g transform="translate(590 0)">
    <Shadow at={[0, 398]} radius={74} />
    <path d="M-64 330h128l14 66H-78z" fill="#fff" />
    <path d="M-64 330q16 22 32 0 16 22 32 0 16 22 32 0 16 22 32 0" fill="#f6d5dd" />
    <rect x="-54" y="284" width="108" height="46" rx="8" fill="#fff6ea" />
    <rect x="-38" y="244" width="76" height="42" rx="8" fill="#ffe1e8" />
    <rect x="-24" y="208" width="48" height="38" rx="8" fill="#fff6ea" />
    <path
      d="M-54 296q13 14 27 0 13 14 27 0 13 14 27 0 13 14 27 0M-38 256q13 14 25 0 13 14 26 0 13 14 25 0"
      fill="none"
      stroke="#ef8fa6"
      stroke-width="6"
    />
    {isBitten && (
      <g fill="#a9d18a">
        <circle cx="56" cy="288" r="12" />
        <circle cx="50" cy="306" r="12" />
        <circle cx="57" cy="322" r="10" />
      </g>
    )}
    <Prop art={top} at={[0, 186]} size={50} />
  </g>
);

const groom: Look = { ...looks.boy, clothes: 'suit', colour: '#3b3f55', trim: '#e0524a' };

export const place: Place = {
  pieces: [
    <Lawn />,
    thing('in the sky', { art: 'dove', at: [150, 60], size: 52 }, ...jokes('pig', 'dragon', 'money-with-wings')),
    thing('balloon', { art: 'balloon', at: [566, 64], size: 60 }, ...jokes('blowfish', 'jellyfish')),
    either(
      'arch',
      <Arch />,
      joke(<Arch top="broken-heart" />),
      joke(<Arch top="pineapple" />),
      joke(<Arch top="sleeping-face" />),
      joke(<Arch odd="tomato" />),
      joke(<Arch odd="doughnut" />),
      joke(<Arch odd="fried-shrimp" />),
    ),
    words(
      'wish',
      text => <Board at={[348, 116]} size={[124, 40]} text={text} letters={27} colour="#e0524a" ink="#fff1c9" />,
      '百年好合',
      '百年好喝',
      '百年好困',
      '百年还贷',
      '百年好贵',
      '百年好胖',
    ),
    words(
      'gifts',
      text => (
        <g>
          <path d="M66 250v84" stroke="#c98d58" stroke-width="7" />
          <Board at={[66, 240]} size={[114, 38]} text={text} letters={25} edge="#e7b8a0" />
        </g>
      ),
      '礼金随意',
      '礼金五百',
      '礼金分期',
      '只收金条',
    ),
    somebody(
      'groom',
      {
        look: groom,
        does: ['give', 'loving'],
        height: 184,
        at: [304, 330],
      },
      { does: ['startled'] },
      joke({ look: { ...groom, clothes: 'pyjamas', colour: '#8fb8e8' } }),
      joke({ look: disguised('pig', groom) }),
      joke({ look: { ...groom, trousers: undefined } }),
      { look: { ...groom, glasses: 'dark' } },
      joke({ look: { ...groom, hat: 'bow' } }),
    ),
    somebody(
      'bride',
      { look: 'bride', does: ['hips', 'happy'], height: 182, at: [394, 330] },
      { does: ['hips', 'furious'] },
      joke({ look: { ...looks.bride, moustache: 'twirl' } }),
      joke({ look: disguised('cat', looks.bride) }),
      joke({ look: { ...looks.bride, beard: 'full' } }),
      joke({ holds: { art: 'hamburger', size: 18 } }),
      { look: { ...looks.bride, glasses: 'round' } },
    ),
    thing('ring', { art: 'ring', at: [348, 246], size: 34 }, ...jokes('doughnut', 'onion')),
    somebody(
      'mother',
      { look: 'brideMother', does: ['cry'], height: 170, at: [178, 346] },
      { look: { ...looks.brideMother, glasses: 'dark' } },
      joke({ does: ['countMoney'] }),
      joke({ look: 'policeman' }),
      joke({ look: { ...looks.brideMother, hat: 'headphones' } }),
    ),
    somebody(
      'rival',
      { look: 'man', does: ['sulk'], height: 178, at: [492, 352] },
      { does: ['sob'] },
      joke({ look: 'ghost' }),
      joke({ look: disguised('wolf', looks.man) }),
      joke({ holds: { art: 'bomb', size: 18 } }),
      joke({ look: { ...looks.man, hat: 'bow' } }),
      { look: { ...looks.man, glasses: 'dark' } },
    ),
    either(
      'cake',
      <Cake top="cherries" />,
      joke(<Cake top="moai" />),
      joke(<Cake top="frog" />),
      joke(<Cake top="cherries" isBitten />),
      joke(<Cake top="poultry-leg" />),
    ),
    words(
      'on the cake table',
      (text: string) => (
        <text x="590" y="384" font-size="36" text-anchor="middle" fill="#e0524a">
          {text}
        </text>
      ),
      '喜',
      '饿',
      '贵',
      '困',
    ),
    <path d="M20 330h120v10H20zM32 340v70M128 340v70" fill="#fff" stroke="#e7d3c0" stroke-width="6" />,
    goods(
      'glasses',
      { art: 'clinking-glasses', at: [44, 310], size: 38, step: 36, count: 3 },
      { 1: 'baby-bottle' },
      { 0: 'oil-drum' },
      { 2: null },
      { 2: 'steaming-bowl' },
    ),
    thing(
      'under the table',
      { art: 'rabbit', stands: [80, 406], size: 48 },
      { art: 'hedgehog' },
      ...jokes('skunk', 'baby'),
    ),
    thing('ring bearer', { art: 'cat', stands: [262, 416], size: 58 }, { art: 'poodle' }, ...jokes('crab', 'goat')),
    thing(
      'flowers',
      { art: 'bouquet', stands: [440, 418], size: 58 },
      ...jokes('leafy-green', 'fried-shrimp', 'broccoli'),
    ),
    thing('gift', { art: 'wrapped-gift', stands: [184, 424], size: 52 }, ...jokes('coffin', 'toilet', 'bomb')),
    thing(
      'on the grass',
      { art: 'swan', stands: [520, 426], size: 54 },
      { art: 'goose' },
      ...jokes('lobster', 'turtle'),
    ),
    thing('music', { art: 'violin', at: [352, 404], size: 50 }, { art: 'banjo' }, ...jokes('carpentry-saw', 'fish')),
  ],
  light: <Glow at={[348, 180]} radius={260} colour="#fff3c4" strength={0.4} />,
};

export default partsOf(place);
