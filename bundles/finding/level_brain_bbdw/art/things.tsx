/** What three days with dad have left, and what it is hidden under. */
import { Cropped, darker, icon, Letters, lighter, type Picture, Prop, picture, prop } from '#art';
import { keypadPictures } from '../../../levelCom/art/keypad.tsx';
import { stainedDog } from './dog.tsx';

const ink = '#3a2a26';

// ---- on the wall

/** Dad, as his son sees him. */
const scribble = picture(
  196,
  164,
  <g fill="none" stroke-linecap="round" stroke-linejoin="round">
    <path d="M12 30q30-30 60-8t50-10 62 20M8 150q40-24 80-4t98-10" stroke="#4cae5c" stroke-width="8" />
    <circle cx="84" cy="74" r="40" stroke="#ee5f5b" stroke-width="8" fill="#ffc2cf" />
    <path d="M50 50L44 22l26 12M116 50l8-28-26 12" stroke="#ee5f5b" stroke-width="8" fill="#ffc2cf" />
    <ellipse cx="84" cy="84" rx="17" ry="12" stroke="#ee5f5b" stroke-width="6" />
    <path d="M78 82v5M90 82v5" stroke="#ee5f5b" stroke-width="6" />
    <path d="M66 62v6M102 62v6" stroke={ink} stroke-width="8" />
    <path d="M84 114v30M60 128h48" stroke="#3f8fd0" stroke-width="9" />
    <Letters at={[160, 76]} size={36} fill="#a46be8" turn={8}>
      爸
    </Letters>
    <Letters at={[164, 112]} size={36} fill="#a46be8" turn={-6}>
      爸
    </Letters>
  </g>,
);

const vase = picture(
  96,
  118,
  <g>
    <Prop art="bouquet" at={[46, 38]} size={76} turn={-8} />
    <Prop art="vase" at={[48, 82]} size={[64, 72]} colour="#3f8fd0" />
  </g>,
);
const brokenVase = picture(
  110,
  70,
  <g>
    <path d="M22 66l-8-26 16 8 10-18 14 20 16-14 4 14 14-4-8 20z" fill="#3f8fd0" />
    <path d="M22 66l-4-12 70-2-8 14z" fill="#2f70a8" />
    <path d="M4 66l8-12 8 12zM92 66l6-14 10 14z" fill="#5ba8e0" />
    <Prop art="bouquet" at={[56, 28]} size={52} turn={74} />
  </g>,
);

// ---- the wardrobe

const pine = '#7cc0c8';
const clothes = ['#ee5f5b', '#ffc23c', '#a46be8', '#4cae5c', '#ff9a5a', '#f2f2f2'];
const Heap = ({ width, height, count }: { width: number; height: number; count: number }) => (
  <g>
    {Array.from({ length: count }, (_, i) => {
      const y = height - 18 - Math.floor(i / 3) * 26;
      const x = ((i * 53) % (width - 60)) + 30;
      const colour = clothes[i % clothes.length]!;
      return (
        <g>
          <path d={`M${x - 34} ${y + 16}q-6-34 22-30 14-14 32 0 26 2 18 30z`} fill={darker(colour, 0.16)} />
          <path d={`M${x - 32} ${y + 10}q-4-28 22-24 14-14 30 0 24 2 16 24z`} fill={colour} />
        </g>
      );
    })}
  </g>
);
const wardrobe = picture(
  160,
  290,
  <g transform="translate(6 6)">
    <rect y="5" width="148" height="276" rx="8" fill={darker(pine, 0.3)} />
    <rect width="148" height="274" rx="8" fill={pine} />
    <rect x="-5" y="-4" width="158" height="15" rx="6" fill={lighter(pine, 0.35)} />
    <rect x="9" y="18" width="130" height="248" rx="4" fill="#36525e" />
    <Cropped at={[9, 18]} size={[130, 248]}>
      <g transform="translate(6 14)">
        <Heap width={136} height={250} count={24} />
      </g>
    </Cropped>
    <Prop art="briefs" at={[104, 66]} size={44} />
    <Prop art="socks" at={[44, 92]} size={44} />
  </g>,
);
/** Something wants out. */
const leaf = picture(
  67,
  252,
  <g>
    <rect width="67" height="252" rx="5" fill={lighter(pine, 0.2)} />
    <rect x="8" y="9" width="51" height="234" rx="4" fill={darker(pine, 0.12)} />
    <rect x="12" y="13" width="43" height="226" rx="3" fill={pine} />
  </g>,
);
const sleeve = picture(
  76,
  44,
  <g>
    <path d="M4 4q30 0 44 12l20 20-14 8-16-12Q24 22 4 24z" fill={darker('#ee5f5b', 0.16)} />
    <path d="M4 2q30 0 44 12l20 18-14 7-16-11Q24 18 4 20z" fill="#ee5f5b" />
    <path d="M54 39l14-7 4 6-13 7z" fill="#fff" />
  </g>,
);

// ---- the fridge

const mint = '#f2a7b5';
const fridgeInside = picture(
  142,
  290,
  <g>
    <rect y="4" width="142" height="284" rx="16" fill={darker(mint, 0.3)} />
    <rect width="142" height="282" rx="16" fill={mint} />
    <rect x="10" y="12" width="122" height="258" rx="8" fill="#eaf7fb" />
    <rect x="10" y="88" width="122" height="7" fill="#a9d3e0" />
    <rect x="10" y="204" width="122" height="7" fill="#a9d3e0" />
    <Prop art="cheese-wedge" at={[40, 62]} size={48} />
    <Prop art="watermelon" at={[44, 244]} size={48} />
    <Prop art="leafy-green" at={[98, 242]} size={46} />
  </g>,
);
const fridgeDoor = prop('fridge', [142, 290], { colour: mint });
/** All inclusive. */
const holiday = picture(
  124,
  108,
  <g>
    <path d="M4 96q58-16 116 0v12H4z" fill="#f7d58a" />
    <Prop art="umbrella-on-ground" at={[92, 50]} size={74} />
    <path d="M8 72l26 14h46" fill="none" stroke="#e2453c" stroke-width="9" stroke-linecap="round" />
    <path d="M30 88l-6 14M74 88l6 14" stroke="#b8702f" stroke-width="6" stroke-linecap="round" />
    <Prop art="mouse" at={[42, 56]} size={66} />
    <path d="M14 44h28" stroke="#23252f" stroke-width="4" />
    <ellipse cx="22" cy="48" rx="8" ry="6" fill="#23252f" />
    <Prop art="tropical-drink" at={[88, 86]} size={34} />
  </g>,
);

// ---- the computer

const computer = picture(
  146,
  116,
  <g>
    <path d="M56 84h28l6 24H50z" fill="#4b5680" />
    <rect x="36" y="104" width="68" height="10" rx="5" fill="#5d699a" />
    <rect width="140" height="90" rx="10" fill="#2d3558" />
    <rect x="8" y="8" width="124" height="72" rx="4" fill="#3a1f5c" />
    <Prop art="alien-monster" at={[38, 48]} size={42} />
    <Prop art="collision" at={[102, 50]} size={46} />
    <path d="M56 50h24" stroke="#ffe23f" stroke-width="5" stroke-dasharray="7 5" />
    <g transform="rotate(-5 70 16)">
      <rect x="26" y="4" width="90" height="25" rx="2" fill="#ffe58a" />
      <Letters at={[71, 16]} size={20}>
        学习资料
      </Letters>
    </g>
  </g>,
);
const heat = picture(
  110,
  54,
  <path
    d="M20 50q-10-12 0-23t0-22M54 50q-10-12 0-23t0-22M88 50q-10-12 0-23t0-22"
    fill="none"
    stroke="#ff7a45"
    stroke-width="8"
    stroke-linecap="round"
    opacity=".75"
  />,
);
const friedEgg = picture(
  96,
  64,
  <g>
    <path d="M8 34Q0 12 28 12q14-14 32 0 34-4 32 22-2 20-26 20-14 14-30 2Q10 54 8 34z" fill="#e9e0cf" />
    <path d="M8 31Q0 9 28 9q14-13 32 0 34-4 32 20-2 20-26 20-14 13-30 2Q10 51 8 31z" fill="#fffdf6" />
    <circle cx="50" cy="30" r="15" fill="#f59a23" />
    <circle cx="49" cy="28" r="14" fill="#ffc12e" />
    <ellipse cx="44" cy="23" rx="5" ry="3" fill="#fff" opacity=".8" />
  </g>,
);

// ---- the sofa

/** Sewn by somebody who cannot sew. */
const patch = picture(
  112,
  70,
  <g>
    <path d="M10 12q46-16 92 0 8 26-2 48-44 12-88 0Q4 36 10 12z" fill="#c9432e" />
    <path d="M14 16q42-14 84 0 6 22-2 40-40 10-80 0Q10 36 14 16z" fill="#ee6f55" />
    <path
      d="M10 12q46-16 92 0 8 26-2 48-44 12-88 0Q4 36 10 12z"
      fill="none"
      stroke="#fff3d0"
      stroke-width="4"
      stroke-dasharray="10 8"
    />
    <rect x="82" y="-2" width="30" height="19" rx="2" fill="#f08f9d" transform="rotate(24 97 8)" />
    <Letters at={[97, 9]} size={15} fill="#9c2f4a" turn={24}>
      100
    </Letters>
  </g>,
);
const Note = ({ at: [x, y], turn }: { at: [number, number]; turn: number }) => (
  <g transform={`translate(${x} ${y}) rotate(${turn})`}>
    <rect x="-35" y="-18" width="70" height="39" rx="4" fill="#c04a62" />
    <rect x="-35" y="-20" width="70" height="38" rx="4" fill="#f08f9d" />
    <circle cx="-14" r="11" fill="#f9c3cb" />
    <Letters at={[12, -1]} size={21} fill="#9c2f4a">
      100
    </Letters>
  </g>
);
const money = picture(
  170,
  110,
  <g>
    <ellipse cx="85" cy="78" rx="64" ry="26" fill="#7c2a24" />
    <Note at={[40, 62]} turn={-24} />
    <Note at={[128, 60]} turn={22} />
    <Note at={[86, 38]} turn={-6} />
    <Note at={[60, 84]} turn={8} />
    <Note at={[112, 84]} turn={-8} />
  </g>,
);

// ---- under things

const Bottle = ({ x, colour }: { x: number; colour: string }) => (
  <g transform={`translate(${x} 0)`}>
    <rect x="-5" y="2" width="10" height="26" rx="3" fill={colour} />
    <rect x="-6" width="12" height="8" rx="3" fill="#f5c23f" />
    <path d="M-11 70V38q0-12 11-14 11 2 11 14v32z" fill={colour} />
    <rect x="-11" y="44" width="22" height="14" fill="#fff3d0" />
  </g>
);
const crate = picture(
  136,
  92,
  <g>
    <Bottle x={26} colour="#3f9f5c" />
    <Bottle x={54} colour="#2f7f4a" />
    <Bottle x={82} colour="#3f9f5c" />
    <Bottle x={110} colour="#2f7f4a" />
    <rect x="4" y="44" width="128" height="46" rx="6" fill="#b8861f" />
    <rect x="4" y="42" width="128" height="44" rx="6" fill="#f2b632" />
    <rect x="46" y="50" width="44" height="12" rx="6" fill="#a87a1a" />
    <path d="M12 72h112" stroke="#d39a22" stroke-width="5" />
  </g>,
);

const makeUp = picture(
  140,
  92,
  <g>
    <path d="M10 74q-10-20 18-24 10-26 40-14 32-16 44 12 30 6 14 28-54 20-116-2z" fill="#f7a8bd" />
    <path d="M26 70q24-18 40-4t44-10" fill="none" stroke="#d8355a" stroke-width="8" stroke-linecap="round" />
    <Prop art="lipstick" at={[40, 42]} size={60} turn={-40} />
    <Prop art="nail-polish" at={[100, 40]} size={58} turn={30} />
    <Prop art="lotion-bottle" at={[72, 36]} size={56} turn={84} />
  </g>,
);
/** Dad has tidied up. */
const box = picture(
  136,
  108,
  <g>
    <path d="M8 100q-8-8 6-12M124 102q12-6 4-16" stroke="#f7a8bd" stroke-width="12" stroke-linecap="round" />
    <rect x="12" y="10" width="112" height="96" rx="8" fill="#5f46b0" />
    <rect x="12" y="8" width="112" height="92" rx="8" fill="#8d6be0" />
    <rect x="4" y="2" width="128" height="24" rx="8" fill="#b79bf5" />
    <rect x="4" y="19" width="128" height="7" rx="3" fill="#7655cc" />
    <rect x="24" y="40" width="88" height="40" rx="6" fill="#fff3d0" />
    <Letters at={[68, 59]} size={29} turn={-3}>
      已收拾
    </Letters>
  </g>,
);

// ---- the floor

const plank = '#c98c4c';
const boards = picture(
  196,
  92,
  <g>
    <path d="M8 12h172l10 30H2zM0 48h190l4 32H6z" fill={darker(plank, 0.36)} />
    <path d="M8 8h172l10 30H2zM0 44h190l4 31H6z" fill={plank} />
    <path d="M30 82L160 4l12 14L44 92z" fill={darker(plank, 0.3)} />
    <path d="M30 78L160 0l12 14L44 88z" fill={lighter(plank, 0.2)} />
    {[
      [16, 22],
      [176, 24],
      [14, 60],
      [182, 60],
      [44, 78],
      [158, 12],
    ].map(([x, y]) => (
      <circle cx={x} cy={y} r="4.5" fill="#5c4a44" />
    ))}
  </g>,
);
/** As in the old story: nothing is buried here. */
const sign = picture(
  150,
  92,
  <g>
    <rect x="69" y="44" width="12" height="48" fill="#8a5a34" />
    <rect x="3" y="5" width="144" height="50" rx="7" fill="#b08a58" />
    <rect x="3" y="2" width="144" height="48" rx="7" fill="#fff6dc" />
    <Letters at={[75, 26]} size={31} fill="#c9332e">
      下面没东西
    </Letters>
  </g>,
);
const pit = picture(
  196,
  100,
  <g>
    <path d="M12 6h170l12 84H2z" fill="#7a4a2c" />
    <path d="M22 14h150l10 70H14z" fill="#3e2418" />
  </g>,
);
const coupon = picture(
  170,
  92,
  <g transform="rotate(-4 85 46)">
    <path d="M4 10h162v22a14 14 0 0 0 0 28v24H4V60a14 14 0 0 0 0-28z" fill="#a8262a" />
    <path d="M4 6h162v22a14 14 0 0 0 0 28v24H4V56a14 14 0 0 0 0-28z" fill="#ee5f5b" />
    <Letters at={[96, 28]} size={31} fill="#fff">
      足浴
    </Letters>
    <Letters at={[98, 60]} size={25} fill="#ffe58a">
      优惠券
    </Letters>
    <Prop art="foot" at={[38, 44]} size={46} />
  </g>,
);

// ---- tools

const cloth = picture(
  96,
  76,
  <g>
    <path d="M6 20q38-24 84-8 8 30-4 54-40 14-80 0Q0 42 6 20z" fill="#3a86b8" />
    <path d="M6 16q38-24 84-8 8 30-4 52-40 14-80 0Q0 38 6 16z" fill="#7cc8f0" />
    <path
      d="M26 8q-6 28 0 56M48 4v66M70 4q6 30 0 60M4 30q44 10 88 0M4 50q44 10 86 0"
      fill="none"
      stroke="#fff"
      stroke-width="5"
      opacity=".75"
    />
  </g>,
);

const washboard = picture(
  120,
  34,
  <g>
    <path d="M8 4h104l8 28H0z" fill="#a8733c" />
    <path d="M8 0h104l8 26H0z" fill="#e0b070" />
    <path d="M12 7h96M9 14h102M6 21h108" stroke="#a8733c" stroke-width="3.5" />
  </g>,
);

// ---- the safe from near

/** As they are shown when they are found, in the order of their ids. */
const found = [scribble, stainedDog, coupon, money, makeUp, crate, wardrobe, holiday, computer];

export const things = {
  ...Object.fromEntries(found.map((drawn, index) => [`image/big/${index + 1}`, icon(drawn, 260)])),
  ...Object.fromEntries(found.map((drawn, index) => [`icon/${index + 1}`, icon(drawn)])),
  'image/fridge-door': fridgeDoor,
  'image/vase': vase,
  'image/scribble': scribble,
  'image/broken-vase': brokenVase,
  'image/wardrobe': wardrobe,
  'image/leaf': leaf,
  'image/sleeve': sleeve,
  'image/fridge-inside': fridgeInside,
  'image/holiday': holiday,
  'image/computer': computer,
  'image/heat': heat,
  'image/fried-egg': friedEgg,
  'image/patch': patch,
  'image/money': money,
  'image/crate': crate,
  'image/make-up': makeUp,
  'image/box': box,
  'image/boards': boards,
  'image/sign': sign,
  'image/pit': pit,
  'image/coupon': coupon,
  'image/cloth': cloth,
  'image/washboard': washboard,
  ...keypadPictures('密码：结婚纪念日'),
} satisfies Record<string, Picture>;
