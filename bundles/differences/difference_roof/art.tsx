/** Lunch on the roof of a school, in cherry blossom time. */
import { Cloud, looks, Prop, type PropName } from '#art';
import { Board, disguised, either, joke, jokes, type Place, partsOf, somebody, thing, words } from '#art/differences';

const Spring = () => (
  <g>
    <defs>
      <linearGradient id="air" x2="0" y2="1">
        <stop stop-color="#8fd0f5" />
        <stop offset="1" stop-color="#fdeef2" />
      </linearGradient>
    </defs>
    <rect width="696" height="300" fill="url(#air)" />
    <Cloud x={250} y={60} scale={0.55} colour="#fff" />
    <Cloud x={470} y={120} scale={0.4} colour="#fff" />
    <path
      d="M0 250V190h40v-20h46v34h40v-46h60v30h44v-18h54v40h50v-52h44v30h60v-22h50v44h50v-30h54v24h50v-40h54v110z"
      fill="#c9cfe6"
    />
    {Array.from({ length: 9 }, (_, i) => (
      <g fill={i % 2 ? '#f7b6c9' : '#f9c8d6'}>
        <circle cx={i * 90} cy={252} r={36 + ((i * 7) % 14)} />
        <circle cx={i * 90 + 44} cy={262} r="30" />
      </g>
    ))}
    <rect y="286" width="696" height="150" fill="#b9c4b4" />
    <path
      d="M0 330h696M0 384h696M110 286L50 436M260 286l-30 150M420 286l20 150M580 286l60 150"
      stroke="#a3af9e"
      stroke-width="3"
    />
  </g>
);

const Fence = () => (
  <g>
    <defs>
      <clipPath id="mesh">
        <rect y="180" width="506" height="110" />
      </clipPath>
    </defs>
    <path
      d={Array.from({ length: 40 }, (_, i) => `M${i * 16} 180l110 110M${i * 16} 180l-110 110`).join('')}
      stroke="#fff"
      stroke-width="1.6"
      opacity=".75"
      clip-path="url(#mesh)"
    />
    {[4, 130, 256, 382, 502].map(x => (
      <rect x={x - 4} y="172" width="8" height="124" rx="3" fill="#4f8f7d" />
    ))}
    <rect y="176" width="506" height="7" rx="3" fill="#4f8f7d" />
    <rect y="288" width="506" height="8" fill="#8f9c8c" />
  </g>
);

const Stairs = () => (
  <g>
    <rect x="506" y="120" width="190" height="216" fill="#f0e2c8" />
    <rect x="498" y="108" width="200" height="16" rx="3" fill="#d0805f" />
    <rect x="506" y="124" width="190" height="10" fill="#cbb994" />
    <rect x="546" y="176" width="84" height="160" rx="4" fill="#8b7355" />
  </g>
);

const Door = ({ peeping }: { peeping?: PropName }) => (
  <g>
    <rect x="552" y="182" width="72" height="154" fill="#5f9bb8" />
    <rect x="566" y="196" width="44" height="44" rx="3" fill="#cfeaf5" />
    {peeping && <Prop art={peeping} at={[588, 219]} size={36} />}
    <circle cx="614" cy="266" r="5" fill="#f4cf6b" />
  </g>
);

const DarkDoorway = ({ who }: { who: PropName }) => (
  <g>
    <rect x="552" y="182" width="72" height="154" fill="#2e2a3c" />
    <Prop art={who} at={[588, 232]} size={42} />
  </g>
);

const Tank = ({ hasFace, colour = '#dfe6ee' }: { hasFace?: boolean; colour?: string }) => (
  <g transform="translate(638 60)">
    <path d="M-34 30v20M34 30v20" stroke="#7c8794" stroke-width="7" />
    <rect x="-46" y="-34" width="92" height="68" rx="14" fill={colour} />
    <path d="M-46-12h92M-46 12h92" stroke="#9fb0c0" stroke-width="4" />
    {hasFace && (
      <g>
        <circle cx="-14" cy="-4" r="5" fill="#345" />
        <circle cx="14" cy="-4" r="5" fill="#345" />
        <path d="M-12 14q12 10 24 0" stroke="#345" stroke-width="4" fill="none" />
      </g>
    )}
  </g>
);

const blossoms = [
  [10, 30],
  [44, 16],
  [70, 48],
  [104, 40],
  [116, 12],
  [140, 76],
  [28, 58],
  [88, 14],
] as const;

const Branch = () => (
  <g>
    <path
      d="M-10 20Q70 30 150 74M60 34q30-6 56-26"
      fill="none"
      stroke="#8a5a4a"
      stroke-width="9"
      stroke-linecap="round"
    />
    {blossoms.map((at, i) => (
      <Prop art="cherry-blossom" at={at} size={36 + (i % 3) * 5} turn={i * 40} />
    ))}
  </g>
);

const Lunch = ({ middle }: { middle: PropName }) => (
  <g>
    <path d="M176 372h150l26 50H150z" fill="#e8748a" />
    <path d="M182 378h138l16 38H164z" fill="none" stroke="#fff" stroke-width="3" stroke-dasharray="8 6" />
    <Prop art="bento-box" at={[208, 394]} size={44} />
    <Prop art={middle} at={[254, 392]} size={40} />
    <Prop art="teacup-without-handle" at={[296, 396]} size={32} />
  </g>
);

const Banner = (text: string) => (
  <g>
    <path d="M18 212Q90 226 168 212" stroke="#fff" stroke-width="3" fill="none" />
    <path d="M36 214q60 10 116 0v52q-58 10-116 0z" fill="#fffdf4" />
    <text x="94" y="252" font-size="27" fill="#e8604f" text-anchor="middle">
      {text}
    </text>
  </g>
);

const Petals = () => (
  <g fill="#f7a8bf" opacity=".9">
    {Array.from({ length: 26 }, (_, i) => {
      const [x, y] = [(i * 0.618 * 696) % 696, (i * 0.414 * 436) % 436];
      return <ellipse cx={x} cy={y} rx="5" ry="3" transform={`rotate(${i * 37} ${x} ${y})`} />;
    })}
  </g>
);

export const place: Place = {
  pieces: [
    <Spring />,
    thing('kite', { art: 'kite', at: [360, 54], size: 68 }, { art: 'parachute' }, ...jokes('briefs', 'fish')),
    thing('far away', { art: 'airplane', at: [470, 40], size: 42 }, ...jokes('dragon', 'pig')),
    either(
      'tower',
      null,
      <Prop art="tokyo-tower" at={[206, 152]} size={66} />,
      joke(<Prop art="sauropod" at={[206, 158]} size={66} />),
      joke(<Prop art="gorilla" at={[206, 150]} size={58} />),
    ),
    <Fence />,
    words('banner', Banner, '春游', '春眠', '春困', '救命', '饿了', '春卷'),
    <Stairs />,
    words(
      'over the door',
      text => <Board at={[588, 153]} size={[104, 30]} text={text} letters={23} edge="#d0805f" />,
      '请勿喂鸟',
      '请勿喂我',
      '请勿起飞',
      '请勿变鸟',
    ),
    either(
      'door',
      <Door />,
      joke(<DarkDoorway who="eyes" />),
      <DarkDoorway who="ghost" />,
      joke(<Door peeping="pig-face" />),
      joke(<Door peeping="eyes" />),
      joke(<Door peeping="sleeping-face" />),
    ),
    either('tank', <Tank />, joke(<Tank hasFace />), <Tank colour="#f5b7c6" />),
    <Branch />,
    thing(
      'in the tree',
      { art: 'bird', at: [152, 50], size: 42 },
      { art: 'owl' },
      ...jokes('socks', 'fish-cake-with-swirl'),
    ),
    somebody(
      'teacher',
      { look: 'teacher', does: ['hips', 'furious'], height: 172, at: [654, 372] },
      { does: ['hips', 'shy'] },
      joke({ look: disguised('goat', looks.teacher) }),
      joke({ look: { ...looks.teacher, glasses: 'dark', hat: 'crown' } }),
      joke({ look: { ...looks.teacher, moustache: 'twirl' } }),
      { look: { ...looks.teacher, glasses: undefined } },
      joke({ holds: { art: 'plunger', size: 20 } }),
    ),
    somebody(
      'dreamer',
      { look: 'student', does: 'think', height: 160, at: [420, 356] },
      { does: 'cheer' },
      joke({ does: 'dance' }),
      joke({ look: disguised('cat', looks.student) }),
      joke({ look: { ...looks.student, hat: 'crown' } }),
      { look: { ...looks.student, glasses: 'round' } },
    ),
    thing('telescope', { art: 'telescope', stands: [500, 396], size: 84 }, ...jokes('trumpet', 'giraffe')),
    either(
      'lunch',
      <Lunch middle="rice-ball" />,
      joke(<Lunch middle="hedgehog" />),
      joke(<Lunch middle="pile-of-poo" />),
      joke(<Lunch middle="brick" />),
      joke(<Lunch middle="soap" />),
      joke(<Lunch middle="bomb" />),
    ),
    somebody(
      'eater',
      { look: 'girl', does: ['sitFloor', 'happy'], height: 158, at: [116, 404] },
      { does: ['sitFloor', 'sad'] },
      joke({ look: disguised('pig', looks.girl) }),
      joke({ look: 'ghost' }),
      { holds: { art: 'rice-ball', size: 18 } },
      joke({ holds: { art: 'brick', size: 18 } }),
      joke({ look: { ...looks.girl, moustache: 'twirl' } }),
    ),
    somebody(
      'glutton',
      { look: 'boy', does: ['sitFloor', 'greedy'], height: 158, at: [380, 414] },
      { does: ['sitFloor', 'hurt'] },
      joke({ look: { ...looks.boy, glasses: 'dark', beard: 'long' } }),
      joke({ look: disguised('monkey', looks.boy) }),
      { holds: { art: 'poultry-leg', size: 18 } },
      joke({ holds: { art: 'running-shoe', size: 19 } }),
      joke({ look: { ...looks.boy, hat: 'bow' } }),
    ),
    thing('guest', { art: 'cat', stands: [258, 356], size: 50 }, { art: 'rabbit' }, ...jokes('tiger', 'octopus')),
    thing(
      'plant',
      { art: 'potted-plant', stands: [36, 356], size: 70 },
      { art: 'cactus' },
      ...jokes('broccoli', 'flamingo'),
    ),
    thing(
      'ball',
      { art: 'basketball', stands: [578, 418], size: 44 },
      { art: 'soccer-ball' },
      ...jokes('tangerine', 'watermelon'),
    ),
    thing(
      'shoes',
      { art: 'running-shoe', at: [466, 412], size: 36 },
      { art: 'slippers' },
      ...jokes('roller-skate', 'baguette-bread'),
    ),
    <Petals />,
  ],
};

export default partsOf(place);
