/** A small harbour on a fine morning. */
import { Cloud, Disc, looks, Prop, type PropName, Shadow } from '#art';
import { Board, disguised, either, joke, jokes, type Place, partsOf, somebody, thing, words } from '#art/differences';

const Sea = () => (
  <g>
    <defs>
      <linearGradient id="air" x2="0" y2="1">
        <stop stop-color="#62bdf0" />
        <stop offset="1" stop-color="#fdf0d0" />
      </linearGradient>
      <linearGradient id="sea" x2="0" y2="1">
        <stop stop-color="#7fd0dc" />
        <stop offset="1" stop-color="#2f8fb5" />
      </linearGradient>
    </defs>
    <rect width="696" height="160" fill="url(#air)" />
    <path d="M430 150q60-46 110-30t90-20 66-10v70H430z" fill="#9cc9a4" />
    <path d="M470 152q60-26 120-14t106-10v30H470z" fill="#7fb787" />
    <rect y="150" width="696" height="290" fill="url(#sea)" />
    <g fill="none" stroke="#dff6f6" stroke-width="3" stroke-linecap="round" opacity=".6">
      {Array.from({ length: 22 }, (_, i) => (
        <path d={`M${(i * 0.618 * 696) % 696} ${172 + ((i * 0.414) % 1) * 130}q7-5 14 0t14 0`} />
      ))}
    </g>
  </g>
);

const Smile = () => (
  <g>
    <path d="M268 62q-26 0-30 18M332 62q22 4 24 20" fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round" />
    <circle cx="290" cy="44" r="3.5" fill="#345" />
    <circle cx="312" cy="44" r="3.5" fill="#345" />
    <path d="M292 54q9 8 18 0" stroke="#345" stroke-width="3" fill="none" />
  </g>
);

const Lighthouse = ({ stripes = '#e5574f', isLit = true }: { stripes?: string; isLit?: boolean }) => (
  <g transform="translate(600 30)">
    {isLit && <path d="M0 14L-150-14V44z" fill="#fff3a8" opacity=".75" />}
    <path d="M-14 26h28l8 96h-44z" fill="#fff8ea" />
    <path d="M-16 44h32l2 20h-36zM-19 82h38l2 20h-42z" fill={stripes} />
    <rect x="-18" y="22" width="36" height="7" rx="3" fill="#5b4a58" />
    <rect x="-11" y="4" width="22" height="19" fill="#ffe17a" />
    <path d="M-15 5L0-12 15 5z" fill={stripes} />
  </g>
);

const Boat = () => (
  <g transform="translate(196 232)">
    <path d="M30-96V-10" stroke="#7a4b31" stroke-width="6" />
    <path d="M33-96l38 12-38 12z" fill="#ffc23c" />
    <rect x="-56" y="-56" width="66" height="52" rx="5" fill="#fff4e0" />
    <rect x="-62" y="-62" width="78" height="10" rx="4" fill="#4f9fd0" />
    <rect x="-46" y="-44" width="20" height="20" rx="3" fill="#7cc6e6" />
    <rect x="-18" y="-44" width="20" height="20" rx="3" fill="#7cc6e6" />
    <path d="M-110-22Q-80-6-40-6H62Q100-8 124-30L98 34q-4 8-14 8H-74q-10 0-14-8z" fill="#e8604f" />
    <path d="M-110-22Q-80-6-40-6H62Q100-8 124-30l-5 14Q96 4 62 6H-40Q-80 6-104-8z" fill="#fff4e0" />
    <path d="M-96 40q12-7 24 0t24 0 24 0 24 0 24 0 24 0 24 0 24 0" fill="none" stroke="#e8fafa" stroke-width="4" />
  </g>
);

const BoatName = (name: string) => (
  <text x="170" y="262" font-size="26" text-anchor="middle" fill="#fff8ea">
    {name}
  </text>
);

const BoatEye = () => (
  <g>
    <circle cx="280" cy="242" r="11" fill="#fff" />
    <circle cx="284" cy="242" r="5" fill="#222" />
  </g>
);

const Pier = () => (
  <g>
    {[40, 190, 340, 490, 640].map(x => (
      <rect x={x} y="326" width="22" height="110" fill="#6f4a33" />
    ))}
    <rect y="300" width="696" height="136" fill="#b98556" />
    <rect y="300" width="696" height="7" fill="#dcae7c" />
    {[334, 368, 402].map(y => (
      <rect y={y} width="696" height="3" fill="#8a5d3b" />
    ))}
    {Array.from({ length: 14 }, (_, i) => (
      <rect x={(i * 137) % 690} y={307 + (i % 4) * 34} width="3" height="30" fill="#8a5d3b" />
    ))}
  </g>
);

const Clothesline = ({ middle }: { middle: PropName }) => (
  <g>
    <path d="M398 196V306M548 196V306" stroke="#7a4b31" stroke-width="7" />
    <path d="M398 204Q473 224 548 204" fill="none" stroke="#fff8ea" stroke-width="3" />
    <Prop art="t-shirt" at={[430, 236]} size={46} />
    <Prop art={middle} at={[474, 240]} size={44} />
  </g>
);

const Catch = ({ fish }: { fish: PropName[] }) => (
  <g transform="translate(230 408)">
    <Shadow at={[0, 0]} radius={52} />
    {fish.map((art, i) => (
      <Prop art={art} at={[-26 + i * 26, -40 - (i % 2) * 5]} size={40} turn={-50 + i * 20} />
    ))}
    <rect x="-46" y="-34" width="92" height="34" rx="4" fill="#4f9fd0" />
    <rect x="-46" y="-34" width="92" height="7" rx="3" fill="#86c3e6" />
    <path d="M-34-18h68M-34-9h68" stroke="#35789f" stroke-width="4" />
  </g>
);

export const place: Place = {
  pieces: [
    <Sea />,
    either(
      'sun',
      <Disc x={90} y={60} radius={26} colour="#ffe275" />,
      <Prop art="sun-with-face" at={[90, 60]} size={66} />,
      joke(<Prop art="cooking" at={[90, 60]} size={66} />),
    ),
    <Cloud x={300} y={50} scale={0.5} colour="#fff" />,
    either('face of the cloud', null, joke(<Smile />)),
    either('lighthouse', <Lighthouse />, <Lighthouse isLit={false} />, <Lighthouse stripes="#3f8f6a" />),
    thing(
      'far ship',
      { art: 'sailboat', at: [404, 134], size: 50 },
      { art: 'ferry' },
      joke({ art: 'duck', size: 54 }),
      joke({ art: 'bathtub' }),
    ),
    thing(
      'sea beast',
      { art: 'spouting-whale', at: [356, 196], size: 60 },
      { art: 'shark' },
      ...jokes('bathtub', 'cow'),
    ),
    <Boat />,
    words('name of the boat', BoatName, '平安', '想家', '漏水', '晕船', '漂了', '不安'),
    either('eye of the boat', null, joke(<BoatEye />)),
    either(
      'at the porthole',
      null,
      joke(<Prop art="pig-face" at={[160, 198]} size={24} />),
      joke(<Prop art="sleeping-face" at={[160, 198]} size={24} />),
      joke(<Prop art="octopus" at={[160, 198]} size={25} />),
    ),
    thing('captain', { art: 'cat', at: [206, 198], size: 50 }, { art: 'dog' }, ...jokes('gorilla', 'octopus')),
    thing(
      'on the mast',
      { art: 'bird', at: [226, 118], size: 36 },
      { art: 'parrot', size: 42 },
      ...jokes('pirate-flag', 'briefs'),
    ),
    <Pier />,
    either(
      'washing',
      <Clothesline middle="socks" />,
      <Clothesline middle="bikini" />,
      joke(<Clothesline middle="octopus" />),
      joke(<Clothesline middle="blowfish" />),
      joke(<Clothesline middle="fish" />),
    ),
    either(
      'last on the line',
      <Prop art="jeans" at={[518, 236]} size={46} />,
      <Prop art="shorts" at={[518, 232]} size={42} />,
      joke(<Prop art="bat" at={[518, 232]} size={46} />),
      joke(<Prop art="sloth" at={[518, 238]} size={46} />),
    ),
    words(
      'on the pier',
      text => <Board at={[420, 330]} size={[108, 36]} text={text} letters={25} />,
      '今日有鱼',
      '今日有雨',
      '今日鱼休',
      '鱼不同意',
    ),
    somebody(
      'angler',
      {
        look: 'oldMan',
        does: 'ease',
        height: 165,
        at: [84, 380],
        holds: { art: 'fishing-pole', size: 44, at: [8, 16] },
      },
      { does: ['ease', 'doze'] },
      joke({ holds: { art: 'lollipop', size: 30 } }),
      joke({ look: disguised('cat', looks.oldMan) }),
      joke({ holds: { art: 'toothbrush', size: 40, at: [6, 12] } }),
      { look: { ...looks.oldMan, glasses: 'dark' } },
      joke({ look: { ...looks.oldMan, trousers: undefined } }),
    ),
    somebody(
      'buyer',
      { look: 'auntie', does: ['hips', 'cross'], height: 160, at: [330, 396] },
      { does: ['hips', 'loving'] },
      joke({ look: disguised('cat', looks.auntie) }),
      joke({ look: 'ghost' }),
      joke({ look: { ...looks.auntie, moustache: 'twirl' } }),
      joke({ holds: { art: 'fork-and-knife', size: 20 } }),
      { look: { ...looks.auntie, glasses: 'dark' } },
    ),
    either(
      'catch',
      <Catch fish={['fish', 'fish', 'fish']} />,
      joke(<Catch fish={['fish', 'running-shoe', 'fish']} />),
      joke(<Catch fish={['fish', 'duck', 'fish']} />),
      <Catch fish={['fish', 'fish']} />,
      joke(<Catch fish={['fish', 'fish', 'hot-dog']} />),
      joke(<Catch fish={['banana', 'fish', 'fish']} />),
    ),
    thing('bucket', { art: 'bucket', stands: [424, 408], size: 50 }, { art: 'basket' }, ...jokes('snowman', 'octopus')),
    thing('thief', { art: 'seal', stands: [504, 396], size: 72 }, { art: 'penguin' }, ...jokes('pig', 'tiger')),
    thing('anchor', { art: 'anchor', stands: [644, 390], size: 84 }, ...jokes('guitar', 'umbrella-on-ground', 'moai')),
    thing('buoy', { art: 'ring-buoy', stands: [578, 428], size: 54 }, ...jokes('doughnut', 'pretzel')),
    thing('crab', { art: 'crab', at: [150, 416], size: 36 }, { art: 'snail' }, ...jokes('scissors', 'thong-sandal')),
  ],
};

export default partsOf(place);
