/** Everything that somebody might take for money. */
import { Card, darker, Letters, lighter, type Picture, Prop, picture, prop } from '#art';
import { car } from './car.tsx';

/** Under the smear it says something else. */
const Sign = ({ word, colour }: { word: string; colour: string }) => (
  <g>
    <rect y="6" width="420" height="110" rx="14" fill="#2a1020" opacity=".25" />
    <rect width="420" height="108" rx="14" fill="#b9362f" />
    <rect x="7" y="7" width="406" height="94" rx="10" fill="#fff6e2" />
    <Letters at={[138, 54]} size={64} fill="#b9362f">
      本站卖
    </Letters>
    <Letters at={[276, 54]} size={72} fill={colour}>
      {word}
    </Letters>
    <Letters at={[356, 54]} size={64} fill="#b9362f">
      油
    </Letters>
  </g>
);
const sign = picture(
  420,
  118,
  <g>
    <Sign word="真" colour="#b9362f" />
    <path d="M236 26q18-20 44-12 36-6 40 20 12 26-8 46-24 20-50 8-30 2-34-24-4-22 8-38z" fill="#4a3a34" opacity=".34" />
    <path d="M250 84q0 18 6 20t5-20M292 88q0 12 5 14t4-16" fill="#4a3a34" opacity=".4" />
  </g>,
);
const wiped = picture(420, 118, <Sign word="假" colour="#1f7f5c" />);

const toolbox = picture(
  150,
  120,
  <g>
    <path d="M14 62L26 8h98l12 54z" fill="#a32a35" />
    <path d="M24 56L34 16h82l10 40z" fill="#5c1d2a" />
    <path d="M58 8V0h34v8" fill="none" stroke="#3b4156" stroke-width="7" />
    <rect x="4" y="58" width="142" height="62" rx="8" fill={darker('#e0443f', 0.25)} />
    <rect x="4" y="58" width="142" height="56" rx="8" fill="#e0443f" />
    <rect x="4" y="58" width="142" height="9" rx="4" fill="#ff8a7a" />
    <rect x="62" y="78" width="26" height="16" rx="4" fill="#ffc23c" />
  </g>,
);

const rag = picture(
  100,
  100,
  <g>
    <path d="M14 14q34-14 70 0l8 60-14 18-20-10-18 12-18-12-16 6z" fill="#5c8fc4" />
    <path d="M14 14q34-14 70 0l3 20q-38-12-76 2z" fill="#8fbce6" />
    <path d="M26 30l-4 50M44 28l-2 52M64 28l4 50" stroke="#fff" stroke-width="5" opacity=".6" />
    <circle cx="56" cy="60" r="9" fill="#4a3a34" opacity=".5" />
    <circle cx="49" cy="12" r="8" fill="#ffc23c" />
  </g>,
);

const Bottle = ({ x }: { x: number }) => (
  <g transform={`translate(${x} 0)`}>
    <rect x="6" width="16" height="14" rx="4" fill="#4fae62" />
    <path d="M4 12h20l4 16v46H0V28z" fill="#fff" />
    <rect y="34" width="28" height="26" fill="#4fae62" />
    <Letters at={[14, 47]} size={17} fill="#fff">
      AB
    </Letters>
  </g>
);
const milk = picture(
  150,
  118,
  <g>
    {[12, 44, 76, 108].map(x => (
      <Bottle x={x} />
    ))}
    <rect y="52" width="150" height="66" rx="8" fill={darker('#4fae62', 0.3)} />
    <rect y="52" width="150" height="60" rx="8" fill="#4fae62" />
    <Letters at={[75, 83]} size={38} fill="#fff">
      ab钙奶
    </Letters>
  </g>,
);

const bin = picture(
  108,
  136,
  <g>
    <path d="M10 36h88l-9 92q0 8-8 8H27q-8 0-8-8z" fill={darker('#6f7f78', 0.25)} />
    <path d="M10 36h88l-8 84q-36 10-72 0z" fill="#7f918a" />
    <path d="M34 50l5 66M54 50v68M74 50l-5 66" stroke={darker('#7f918a', 0.25)} stroke-width="6" />
    <path d="M20 32q-2-20 16-20 4-14 20-10 20-6 24 12 14 4 10 20z" fill="#d9c27a" />
    <path d="M58 4l26-4 6 22-22 8z" fill="#ee7f5b" />
    <rect y="28" width="108" height="16" rx="8" fill="#9db0a8" />
    <Letters at={[54, 84]} size={36} fill="#fff">
      垃圾
    </Letters>
  </g>,
);

/** Says it in small letters, and then in large ones. */
const ticket = picture(
  108,
  132,
  <g>
    <Card size={[104, 128]} radius={8} fill="#ffc23c" />
    <Letters at={[52, 28]} size={32} fill="#b9362f">
      刮刮乐
    </Letters>
    <rect x="12" y="50" width="80" height="34" rx="6" fill="#b8bfcc" />
    <path d="M20 74l20-16M40 76l22-18M62 76l20-16" stroke="#e3e8f0" stroke-width="5" stroke-linecap="round" />
    <Letters at={[52, 106]} size={22} fill="#b9362f">
      刮中必买
    </Letters>
  </g>,
);
const bigTicket = picture(
  600,
  560,
  <g>
    <rect y="12" width="600" height="548" rx="30" fill="#2a1020" opacity=".35" />
    <rect width="600" height="548" rx="30" fill="#ffc23c" />
    <path d="M0 60V30Q0 0 30 0h540q30 0 30 30v30L300 150z" fill="#ffdb7a" />
    <Letters at={[300, 76]} size={92} fill="#b9362f" edge="#fff6e2" edgeWidth={18}>
      加油刮刮乐
    </Letters>
    <rect x="44" y="160" width="512" height="240" rx="20" fill="#b9362f" />
    <Letters at={[300, 452]} size={54} fill="#b9362f">
      刮中了，必须买！
    </Letters>
    <Letters at={[300, 510]} size={34} fill="#8a5a24">
      一箱十万，概不赊账
    </Letters>
  </g>,
);
const foil = picture(
  480,
  210,
  <g>
    <rect width="480" height="210" rx="12" fill="#b8bfcc" />
    {[30, 110, 190, 270, 350].map(x => (
      <path d={`M${x} 196L${x + 86} 14`} stroke="#d3d9e3" stroke-width="20" stroke-linecap="round" />
    ))}
    <Letters at={[240, 105]} size={68} fill="#8089a0">
      刮这里
    </Letters>
  </g>,
);
const prize = picture(
  480,
  210,
  <g>
    <rect width="480" height="210" rx="12" fill="#fff6e2" />
    <Prop art="fuel-pump" at={[80, 108]} size={120} />
    <Letters at={[308, 72]} size={64} fill="#ee5f5b">
      恭喜中奖
    </Letters>
    <Letters at={[308, 146]} size={56} fill="#b9362f">
      再来一箱！
    </Letters>
  </g>,
);

/** She calls it jade. */
const oil = picture(
  64,
  104,
  <g>
    <path d="M32 0q-16 14-6 28h12q10-14-6-28z" fill="none" stroke="#d8434f" stroke-width="5" />
    <rect x="20" y="26" width="24" height="18" rx="5" fill="#ffc23c" />
    <rect x="10" y="42" width="44" height="60" rx="13" fill={darker('#2fae6a', 0.25)} />
    <rect x="10" y="42" width="44" height="56" rx="13" fill="#3fc47c" />
    <rect x="14" y="58" width="36" height="26" fill="#fff6e2" />
    <Letters at={[32, 71]} size={22} fill="#1f7f5c">
      风油
    </Letters>
    <path d="M18 50v4" stroke="#fff" stroke-width="5" stroke-linecap="round" />
  </g>,
);

/** Always there for her. */
const spare = picture(
  130,
  130,
  <g>
    <circle cx="65" cy="67" r="62" fill="#272b3a" />
    <circle cx="65" cy="64" r="60" fill="#3b4156" />
    {Array.from({ length: 16 }, (_, i) => (
      <path d="M61 5h8v11h-8z" fill="#272b3a" transform={`rotate(${i * 22.5} 65 64)`} />
    ))}
    <circle cx="65" cy="64" r="36" fill="#f58bb0" />
    <Letters at={[65, 64]} size={32} fill="#fff" edge="#c8344e" edgeWidth={7}>
      备胎
    </Letters>
  </g>,
);

const Scooter = () => (
  <g>
    <Prop art="motor-scooter" at={[104, 92]} size={176} />
    <rect x="138" y="10" width="72" height="66" rx="8" fill={darker('#ffb52e', 0.3)} />
    <rect x="138" y="10" width="72" height="60" rx="8" fill="#ffc531" />
    <Letters at={[174, 41]} size={30} fill="#33405a">
      外卖
    </Letters>
  </g>
);
const scooter = picture(216, 184, <Scooter />);

const coat = (colour: string, trim: string) => (
  <g>
    <path d="M40 20L8 110l26 12 14-36-8 80q36 14 70 0l-8-80 14 36 26-12-32-90q-34-16-70 0z" fill={colour} />
    <path d="M66 20l4 150h10l4-150z" fill={darker(colour, 0.35)} />
    <g fill={trim}>
      {[-1, 1].map(side =>
        [0, 1, 2, 3].map(tuft => <circle cx={75 + side * (34 - tuft * 6)} cy={18 + tuft * 17} r={17 - tuft} />),
      )}
    </g>
  </g>
);
const mink = picture(150, 180, coat('#8a5638', '#d9a67a'));
const suit = picture(
  150,
  180,
  <g>
    <path d="M42 14L8 110l26 10 14-36-6 90q34 10 66 0l-6-90 14 36 26-10-34-96q-34-12-66 0z" fill="#34456f" />
    <path d="M54 12l21 66 21-66q-21-8-42 0z" fill="#fff" />
    <path d="M70 18h10l5 40-10 16-10-16z" fill="#d8434f" />
    <path d="M52 12l18 70-24-30 8-10-12-8zM98 12L80 82l24-30-8-10 12-8z" fill="#24335a" />
    <path d="M75 80v94" stroke="#24335a" stroke-width="4" />
  </g>,
);

const fakeOil = picture(
  130,
  150,
  <g>
    <path d="M24 34V14q0-10 10-10h44q10 0 10 10v20h-14V18H38v16z" fill="#8a5a24" />
    <rect x="4" y="30" width="122" height="118" rx="14" fill={darker('#ffb52e', 0.3)} />
    <rect x="4" y="30" width="122" height="111" rx="14" fill="#ffb52e" />
    <path d="M16 44h98v84H16z" fill="#fff6e2" />
    <Letters at={[65, 86]} size={68} fill="#1f7f5c">
      假
    </Letters>
    <rect x="98" y="12" width="20" height="24" rx="5" fill="#d8434f" />
  </g>,
);

const money = lighter('#ffc23c', 0.2);
const card = picture(
  96,
  66,
  <g>
    <rect y="3" width="96" height="63" rx="9" fill={darker(money, 0.3)} />
    <rect width="96" height="62" rx="9" fill={money} />
    <path d="M0 14h96v12H0z" fill="#5b3a29" />
    <Letters at={[48, 44]} size={22}>
      余额250
    </Letters>
  </g>,
);

export const things = {
  ...car,
  'image/sign': sign,
  'image/wiped': wiped,
  'image/toolbox': toolbox,
  'image/rag': rag,
  'image/milk': milk,
  'image/bin': bin,
  'image/ticket': ticket,
  'image/big-ticket': bigTicket,
  'image/foil': foil,
  'image/prize': prize,
  'image/oil': oil,
  'image/spare': spare,
  'image/scooter': scooter,
  'image/card': card,
} satisfies Record<string, Picture>;

/** In the order of their ids, as they go into the list. */
export const finds: Picture[] = [
  card,
  suit,
  spare,
  oil,
  mink,
  car['image/roof'],
  car['image/wheel'],
  car['image/door'],
  car['image/seat'],
  prop('fuel-dispenser'),
  milk,
  ticket,
  fakeOil,
  scooter,
  prop('watch'),
  bin,
];
