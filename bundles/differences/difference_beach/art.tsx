/** A hot day at the sea. */
import { looks, Prop, type PropName, Shadow } from '#art';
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

const Shore = () => (
  <g>
    <defs>
      <linearGradient id="sand" x2="0" y2="1">
        <stop stop-color="#ffe9b0" />
        <stop offset="1" stop-color="#f5cb7c" />
      </linearGradient>
    </defs>
    <rect width="696" height="110" fill="#8fe0f2" />
    <rect y="84" width="696" height="130" fill="#19a9c9" />
    <rect y="84" width="696" height="40" fill="#1592b8" />
    <path d="M0 176q60-20 120 0t120 0 120 0 120 0 120 0 120 0V240H0z" fill="#5fd0dc" />
    <path d="M0 204q70-18 140 0t140 0 140 0 140 0 140 0V260H0z" fill="#fdfdf4" />
    <path d="M0 216q70-18 140 0t140 0 140 0 140 0 140 0V436H0z" fill="url(#sand)" />
    {Array.from({ length: 30 }, (_, i) => (
      <circle cx={(i * 0.618 * 696) % 696} cy={240 + ((i * 0.414) % 1) * 190} r="2.5" fill="#dfae5e" />
    ))}
  </g>
);

const Parasol = ({ colour, guest }: { colour: string; guest?: PropName }) => (
  <g transform="translate(150 0)">
    <Shadow at={[6, 356]} radius={96} opacity={0.3} />
    <path d="M0 180v174" stroke="#fff4dc" stroke-width="8" />
    <path
      d="M-104 216Q-84 134 0 132t104 84q-17-14-34 0-17-14-35 0-17-14-35 0-17-14-35 0-17-14-35 0-17-14-34 0z"
      fill={colour}
    />
    <path d="M-35 216Q-30 136 0 132t35 84q-17-14-35 0-17-14-35 0z" fill="#fff8ea" />
    <path d="M-70 330h120l20 28H-84z" fill="#f58bb0" />
    <path d="M-66 338h120M-72 348h136" stroke="#fff" stroke-width="4" />
    {guest && <Prop art={guest} at={[-10, 314]} size={84} />}
  </g>
);

const Castle = ({ extra }: { extra?: PropName }) => (
  <g transform="translate(336 392)">
    <Shadow at={[0, 0]} radius={60} />
    <path d="M-52 0v-48h12v8h10v-8h12v24h36v-24h12v8h10v-8h12V0z" fill="#e5a950" />
    <path d="M-22-24v-42h10v8h8v-8h8v8h8v-8h10v42z" fill="#f0bd68" />
    <path d="M-9 0v-18q9-14 18 0V0z" fill="#b37a30" />
    <Prop art={extra ?? 'triangular-flag'} at={[4, -82]} size={34} />
  </g>
);

const Kiosk = () => (
  <g transform="translate(576 0)">
    <Shadow at={[0, 352]} radius={92} opacity={0.3} />
    <rect x="-84" y="190" width="168" height="90" fill="#2b7f95" />
    <path d="M-84 150v40M84 150v40" stroke="#fff" stroke-width="8" />
  </g>
);

const KioskFront = () => (
  <g transform="translate(576 0)">
    <rect x="-90" y="270" width="180" height="80" rx="6" fill="#ff7f6a" />
    <rect x="-96" y="262" width="192" height="14" rx="5" fill="#fff4dc" />
    {[0, 1, 2, 3, 4, 5, 6].map(i => (
      <path d={`M${-98 + i * 28} 150h28v28q-14 16-28 0z`} fill={i % 2 ? '#fff8ea' : '#ffc23c'} />
    ))}
    <rect x="-100" y="142" width="200" height="12" rx="5" fill="#ffd97a" />
  </g>
);

export const place: Place = {
  pieces: [
    <Shore />,
    thing(
      'on the horizon',
      { art: 'passenger-ship', at: [80, 66], size: 60 },
      { art: 'ferry' },
      ...jokes('bathtub', 'sauropod'),
    ),
    thing(
      'island',
      { art: 'desert-island', at: [252, 78], size: 66 },
      { art: 'volcano' },
      ...jokes('birthday-cake', 'turtle'),
    ),
    thing('surfer', { art: 'speedboat', at: [392, 120], size: 56 }, ...jokes('toilet', 'couch-and-lamp', 'unicorn')),
    thing('fin', { art: 'dolphin', at: [322, 170], size: 56 }, { art: 'shark' }, ...jokes('hot-dog', 'cow')),
    either(
      'in the sky',
      <Prop art="small-airplane" at={[404, 34]} size={50} turn={24} flip />,
      <Prop art="helicopter" at={[404, 34]} size={50} />,
      joke(<Prop art="pig" at={[404, 34]} size={46} />),
      joke(<Prop art="duck" at={[404, 34]} size={46} />),
    ),
    words(
      'behind the plane',
      text => (
        <g>
          <path d="M428 34h26" stroke="#fff" stroke-width="3" />
          <Board at={[524, 34]} size={[140, 38]} text={text} letters={28} ink="#1592b8" />
        </g>
      ),
      '海水免费',
      '海水涨价',
      '海水放盐',
      '口水免费',
    ),
    either(
      'parasol',
      <Parasol colour="#e0524a" guest="otter" />,
      joke(<Parasol colour="#e0524a" guest="shark" />),
      joke(<Parasol colour="#e0524a" guest="snowman" />),
      joke(<Parasol colour="#e0524a" guest="hot-dog" />),
      <Parasol colour="#e0524a" />,
    ),
    either(
      'on the parasol',
      null,
      joke(<Prop art="sleeping-face" at={[150, 180]} size={36} />),
      joke(<Prop art="eyes" at={[150, 180]} size={36} />),
      joke(<Prop art="fish-cake-with-swirl" at={[150, 180]} size={36} />),
    ),
    <Kiosk />,
    somebody(
      'seller',
      { look: 'seller', does: ['wave', 'happy'], height: 176, at: [574, 346] },
      { does: ['hot'] },
      joke({ look: 'ghost' }),
      joke({ look: disguised('dog', looks.seller) }),
      joke({ holds: 'poultry-leg' }),
      joke({ look: { ...looks.seller, hat: 'bobble', hatColour: '#8d5fd0' } }),
      { holds: 'soft-ice-cream' },
    ),
    <KioskFront />,
    words(
      'offer',
      text => <Board at={[576, 312]} size={[150, 50]} text={text} letters={30} colour="#fff8ea" ink="#e0524a" />,
      '冰棍五毛',
      '冰棍五万',
      '热汤五毛',
      '冰棍化了',
      '冰棍，热的',
      '冰棍有毛',
      '冰箱五毛',
    ),
    goods(
      'ices',
      { art: 'soft-ice-cream', at: [626, 248], size: 34, step: 22, count: 2 },
      { 1: 'cactus' },
      { 0: 'fire' },
      { 1: 'microphone' },
      { 0: 'broccoli' },
    ),
    somebody(
      'swimmer',
      { look: 'bather', does: ['hips', 'proud'], height: 172, at: [256, 352] },
      { does: ['shiver'] },
      joke({ look: { ...looks.bather, clothes: 'downJacket', colour: '#ee5f5b', hat: 'bobble' } }),
      joke({ look: disguised('pig', looks.bather) }),
      joke({ holds: { art: 'skis', size: 24 } }),
      joke({ look: { ...looks.bather, moustache: 'twirl' } }),
      { look: { ...looks.bather, glasses: 'dark' } },
    ),
    somebody(
      'builder',
      { look: 'littleGirl', does: ['sitFloor', 'happy'], height: 128, at: [436, 404] },
      { does: ['sitFloor', 'cry'] },
      joke({ look: { ...looks.littleGirl, hat: 'helmet', moustache: 'twirl' } }),
      joke({ holds: { art: 'drill', size: 22 } }),
      joke({ look: { ...looks.littleGirl, beard: 'full' } }),
      { look: { ...looks.littleGirl, glasses: 'dark' } },
    ),
    either(
      'castle',
      <Castle />,
      joke(<Castle extra="snail" />),
      joke(<Castle extra="ghost" />),
      joke(<Castle extra="police-car" />),
      joke(<Castle extra="satellite-antenna" />),
      joke(<Castle extra="briefs" />),
    ),
    thing(
      'crab',
      { art: 'crab', stands: [268, 416], size: 40 },
      { art: 'lobster' },
      ...jokes('scissors', 'alarm-clock'),
    ),
    thing(
      'ball',
      { art: 'volleyball', stands: [60, 406], size: 46 },
      { art: 'watermelon' },
      ...jokes('blowfish', 'pig'),
    ),
    thing(
      'bottle',
      { art: 'coconut', at: [176, 410], size: 38 },
      { art: 'love-letter' },
      ...jokes('pool-8-ball', 'tooth'),
    ),
    thing('turtle', { art: 'turtle', stands: [532, 418], size: 54 }, ...jokes('hamburger', 'racing-car')),
    thing(
      'bag',
      { art: 'basket', stands: [656, 416], size: 56 },
      { art: 'seal' },
      ...jokes('television', 'washing-machine'),
    ),
  ],
};

export default partsOf(place);
