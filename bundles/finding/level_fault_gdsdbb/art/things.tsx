/** What he would rather not talk about, and what hides it. */
import { darker, Inset, Letters, lighter, looks, Person, type Picture, Portrait, Prop, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { child, father } from './looks.ts';

// ---- on the wall

const wedding = picture(
  124,
  146,
  <g>
    <rect x="2" y="7" width="120" height="139" rx="7" fill="#3a2010" opacity=".2" />
    <rect width="122" height="140" rx="7" fill="#b3322f" />
    <rect x="4" y="4" width="114" height="5" rx="2" fill="#e8726a" />
    <rect x="10" y="10" width="102" height="120" rx="3" fill="#ffe6c9" />
    <Inset at={[10, 10]} size={[102, 120]}>
      <circle cx="51" cy="44" r="40" fill="#ffd0b8" />
      <Letters at={[51, 17]} size={25} fill="#d8382f">
        喜
      </Letters>
      <Person
        look={{ ...looks.boy, hairColour: '#2d2320', clothes: 'suit', colour: '#41465c' }}
        does="happy"
        height={196}
        at={[32, 226]}
        shadow={false}
      />
      <Person look="bride" does="happy" height={188} at={[72, 226]} shadow={false} />
    </Inset>
  </g>,
);

/** Whoever works by day, and whoever works by night. */
const Shift = ({
  x,
  sky,
  sign,
  children,
}: {
  x: number;
  sky: string;
  sign: 'sun' | 'crescent-moon';
  children: Child;
}) => (
  <g>
    <rect x={x} y="42" width="74" height="82" rx="6" fill={sky} />
    <Inset at={[x, 42]} size={[74, 82]}>
      {children}
      <Prop art={sign} at={[16, 17]} size={26} />
    </Inset>
  </g>
);
const roster = picture(
  176,
  142,
  <g>
    <rect x="2" y="7" width="174" height="135" rx="8" fill="#3a2010" opacity=".2" />
    <rect width="176" height="136" rx="8" fill="#5b8f6a" />
    <rect x="6" y="6" width="164" height="124" rx="5" fill="#fffaf0" />
    <Letters at={[88, 24]} size={25} fill="#3f6b4c">
      值班表
    </Letters>
    <Shift x={11} sky="#a9ddf2" sign="sun">
      <Person
        look={{ ...father, hat: 'helmet', hatColour: '#ffc23c' }}
        does="happy"
        height={180}
        at={[42, 194]}
        shadow={false}
      />
    </Shift>
    <Shift x={91} sky="#39407a" sign="crescent-moon">
      <Person
        look={{ ...father, hat: 'helmet', hatColour: '#ffc23c' }}
        does={{ pose: { face: 'content' } }}
        height={180}
        at={[42, 194]}
        shadow={false}
      />
    </Shift>
  </g>,
);

/** Hangs behind him, and tells on him. */
const back = '#ff8a3a';
const mirror = picture(
  132,
  180,
  <g>
    <ellipse cx="66" cy="94" rx="64" ry="86" fill="#3a2010" opacity=".2" />
    <ellipse cx="66" cy="88" rx="65" ry="88" fill="#8a5a38" />
    <ellipse cx="66" cy="86" rx="64" ry="85" fill="#c98a4f" />
    <defs>
      <clipPath id="glass">
        <ellipse cx="66" cy="87" rx="54" ry="76" />
      </clipPath>
    </defs>
    <g clip-path="url(#glass)">
      <rect width="132" height="180" fill="#dff3f6" />
      <path d="M20 180V92q4-24 30-26h32q26 2 30 26v88z" fill={father.colour} />
      <path d="M34 180V72h64v108z" fill={back} />
      <path d="M34 112h64v12H34z" fill="#fff3a8" />
      <path d="M54 54h24v16q-12 8-24 0z" fill={darker(father.skin, 0.12)} />
      <circle cx="38" cy="42" r="8" fill={father.skin} />
      <circle cx="94" cy="42" r="8" fill={father.skin} />
      <path d="M38 40q0-30 28-30t28 30q0 22-28 24-28-2-28-24z" fill={father.hairColour} />
      <path d="M12 130L74 0h16L12 164z" fill="#fff" opacity=".28" />
    </g>
  </g>,
);
/** Good for everything. */
const plaster = picture(
  54,
  46,
  <g>
    <rect x="1" y="3" width="52" height="42" rx="9" fill="#3a2010" opacity=".3" />
    <rect width="53" height="42" rx="9" fill="#f3dcae" />
    <rect x="9" y="7" width="35" height="28" rx="5" fill="#6b4a35" />
    <path d="M44 0q9 0 9 9l-12 2q-2-9 3-11z" fill="#fff6dd" />
  </g>,
);

const cloth = '#6f8fb5';
/** Washed so often that one sees the wall through it. */
const shirt = (day: string, patch: string) =>
  picture(
    118,
    140,
    <g>
      <path d="M42 18L8 36 0 78l22 6 4-14v66h66V70l4 14 22-6-8-42-34-18q-17 14-34 0z" fill={darker(cloth, 0.14)} />
      <path d="M42 16L8 34 0 74l22 6 4-14v64h66V66l4 14 22-6-8-40-34-18q-17 14-34 0z" fill={lighter(cloth, 0.14)} />
      <path d="M42 16q17 14 34 0l5 8q-22 20-44 0z" fill={darker(cloth, 0.2)} />
      <path d="M59 30v100" stroke={darker(cloth, 0.16)} stroke-width="3" />
      <rect x="68" y="88" width="22" height="24" rx="3" fill={patch} transform="rotate(8 79 100)" />
      <path d="M70 90l20 2M68 110l18 3" stroke="#fff" stroke-width="2.5" stroke-dasharray="4 3" />
      <g>
        <rect x="24" y="40" width="30" height="32" rx="5" fill="#fffaf0" />
        <Letters at={[39, 56]} size={24} fill="#d8382f">
          {day}
        </Letters>
      </g>
      <path d="M30 12v18M88 12v18" stroke="#ff9a3d" stroke-width="8" stroke-linecap="round" />
    </g>,
  );

// ---- the locker

const grey = '#7f9fae';
const lockerShape = (inside: Child) => (
  <g>
    <rect x="0" y="0" width="146" height="318" rx="6" fill={darker(grey, 0.3)} />
    <rect x="0" y="0" width="146" height="312" rx="6" fill={grey} />
    <rect x="0" y="0" width="146" height="7" rx="3" fill={lighter(grey, 0.4)} />
    {inside}
  </g>
);
/** A corner of something has been shut in. */
const locker = picture(
  160,
  320,
  <g>
    {lockerShape(
      <g>
        <rect x="10" y="16" width="126" height="284" rx="4" fill={darker(grey, 0.2)} />
        <rect x="13" y="18" width="120" height="278" rx="4" fill={lighter(grey, 0.16)} />
        <path d="M42 40h62M42 52h62M42 64h62" stroke={darker(grey, 0.25)} stroke-width="5" stroke-linecap="round" />
        <rect x="22" y="146" width="11" height="44" rx="5" fill={darker(grey, 0.45)} />
        <rect x="22" y="144" width="9" height="42" rx="4" fill="#eef5f7" />
        <Portrait look={child} feels="happy" at={[82, 118]} size={56} ground="#ffe08a" />
      </g>,
    )}
    <path d="M8 214l-8 4 3 30 10-2z" fill="#f7c2c6" />
  </g>,
);
const lockerOpen = picture(
  188,
  320,
  <g>
    <g transform="translate(42 0)">
      {lockerShape(
        <g>
          <rect x="10" y="16" width="126" height="284" rx="4" fill="#33454f" />
          <rect x="10" y="92" width="126" height="9" fill={lighter(grey, 0.2)} />
          <rect x="10" y="220" width="126" height="9" fill={lighter(grey, 0.2)} />
          <Prop art="rescue-workers-helmet" at={[74, 62]} size={62} />
          <Prop art="toolbox" at={[48, 268]} size={60} />
          <Prop art="kettle" at={[104, 270]} size={54} />
        </g>,
      )}
    </g>
    <path d="M52 16L4 2v312l48-16z" fill={darker(grey, 0.12)} />
    <path d="M46 26L10 16v284l36-12z" fill={lighter(grey, 0.2)} />
    <path d="M16 60l24 5M16 72l24 4" stroke={darker(grey, 0.25)} stroke-width="4" />
  </g>,
);
/** Bought every year. */
const Ticket = ({ turn, year }: { turn: number; year: string }) => (
  <g transform={`rotate(${turn} 52 60)`}>
    <rect x="4" y="32" width="96" height="58" rx="6" fill="#3a2010" opacity=".25" />
    <rect x="4" y="29" width="96" height="58" rx="6" fill="#f9cfd2" />
    <rect x="4" y="74" width="96" height="13" rx="4" fill="#7fb3dc" />
    <Letters at={[52, 43]} size={24}>
      回家
    </Letters>
    <Letters at={[52, 67]} size={24} fill="#c9435a">
      {year}
    </Letters>
  </g>
);
const tickets = picture(
  106,
  112,
  <g>
    <Ticket turn={-16} year="" />
    <Ticket turn={10} year="" />
    <Ticket turn={-3} year="没去成" />
  </g>,
);

/** A present that nobody was meant to find yet. */
const gift = picture(
  128,
  104,
  <g>
    <rect y="22" width="128" height="82" rx="7" fill="#c9435a" />
    <rect y="22" width="128" height="75" rx="7" fill="#f2788a" />
    <rect y="16" width="128" height="20" rx="6" fill="#f8a3ae" />
    <path d="M55 16h18v81H55z" fill="#ffd36b" />
    <path d="M64 16Q34-12 24 6q-2 16 40 10 42 6 40-10Q94-12 64 16z" fill="#ffc23c" />
    <path d="M64 16q-6-8-12 0t12 2q6 6 12-2t-12 0z" fill="#e59a20" />
    <path
      d="M40 66H14M25 54L13 66l12 12"
      fill="none"
      stroke="#fff"
      stroke-width="8"
      stroke-linecap="round"
      stroke-linejoin="round"
    />
  </g>,
);
const tablet = picture(
  132,
  112,
  <g>
    <rect x="8" y="0" width="116" height="84" rx="9" fill="#2d3442" />
    <rect x="15" y="7" width="102" height="70" rx="4" fill="#8fd6f2" />
    <path d="M15 58q30-24 52-8 22-16 50 2v25H15z" fill="#8fca72" />
    <Letters at={[66, 32]} size={24} fill="#fff" edge="#3f77a8">
      学习机
    </Letters>
    <path d="M0 76h132l-9 36H9z" fill="#c9435a" />
    <path d="M0 74h132l-3 12H3z" fill="#f2788a" />
    <path d="M57 74h18v38H57z" fill="#ffd36b" />
  </g>,
);

// ---- on the bed

/** Stamps on all of them, and none of them sent. */
const letter = picture(
  92,
  62,
  <g>
    <rect y="3" width="92" height="59" rx="5" fill="#3a2010" opacity=".22" />
    <rect width="92" height="58" rx="5" fill="#fff8e6" />
    <path d="M0 5l46 30L92 5" fill="none" stroke="#dcc9a2" stroke-width="4" />
    <rect x="72" y="36" width="14" height="16" rx="2" fill="#6cba7c" />
    <path d="M40 36q6-7 12 0 4 8-12 17-16-9-12-17 6-7 12 0z" fill="#ee5f5b" transform="translate(6 -4)" />
  </g>,
);
const pillow = picture(
  112,
  58,
  <g>
    <path d="M8 10Q56-6 104 10q10 20 0 40-48 12-96 0-12-20 0-40z" fill="#d4e6ee" />
    <path d="M8 8Q56-8 104 8q10 18 0 35-48 12-96 0-12-17 0-35z" fill="#fbfeff" />
    <path d="M26 14q30-8 60 0" fill="none" stroke="#d4e6ee" stroke-width="4" stroke-linecap="round" />
  </g>,
);
const phone = picture(
  62,
  102,
  <g>
    <rect x="1" y="4" width="60" height="98" rx="10" fill="#3a2010" opacity=".3" />
    <rect width="60" height="98" rx="10" fill="#23252f" />
    <rect x="5" y="9" width="50" height="78" rx="4" fill="#8fd0f0" />
    <g fill="none" stroke="#fff" stroke-width="2.6" stroke-linejoin="round">
      <path d="M30 38L5 14M30 38L12 87M30 38l25 40M30 38l25-24M30 38L5 58M30 38l6-29" />
      <path d="M18 27l10-6 12 6 4 13-8 12-14-2-8-10z" />
      <path d="M10 22l18-11 20 12 5 22" opacity=".7" />
    </g>
    <rect x="-6" y="66" width="72" height="14" fill="#f3dcae" transform="rotate(-14 30 73)" />
  </g>,
);

// ---- on the crate

/** "Drawing a cake to still one's hunger", as the saying goes. */
const cake = (isBitten: boolean): Picture =>
  picture(
    126,
    120,
    <g>
      <rect x="3" y="5" width="120" height="115" rx="5" fill="#3a2010" opacity=".2" />
      <rect width="122" height="116" rx="5" fill="#fffdf4" />
      <g fill="none" stroke-linecap="round" stroke-width="5">
        <path
          d={
            isBitten
              ? 'M61 36C34 36 22 52 22 66s14 30 39 30 40-14 40-28q-14 2-16-10-14-2-12-18-6-4-12-4z'
              : 'M61 36C34 36 22 52 22 66s14 30 39 30 40-14 40-30-14-30-40-30z'
          }
          fill="#ffd36b"
          stroke="#e5902a"
        />
        <path d="M42 58l5 4M56 76l6 2M40 78l4-4M62 54l4 4" stroke="#a8631c" />
      </g>
      <Letters at={[61, 20]} size={24} fill="#c9435a">
        {isBitten ? '真香！' : '今晚吃饼'}
      </Letters>
    </g>,
  );
const bowl = picture(
  104,
  62,
  <g>
    <ellipse cx="52" cy="18" rx="50" ry="15" fill="#e9f2f4" />
    <ellipse cx="52" cy="19" rx="42" ry="11" fill="#b9ced6" />
    <path d="M2 18q50 30 100 0-2 38-36 42H38Q4 56 2 18z" fill="#fff" />
    <path d="M6 34q46 24 92 0l-3 8q-43 20-86 0z" fill="#4fa3e3" />
    <path d="M14 2L96 16M22-4L98 10" stroke="#b0713c" stroke-width="5" stroke-linecap="round" />
  </g>,
);
const diary = picture(
  76,
  92,
  <g>
    <rect x="4" y="6" width="72" height="86" rx="6" fill="#3a2010" opacity=".25" />
    <rect x="6" y="5" width="66" height="82" rx="4" fill="#fff8e6" />
    <rect width="68" height="86" rx="6" fill="#3f8f83" />
    <rect width="11" height="86" rx="5" fill="#2c6a61" />
    <rect x="18" y="16" width="42" height="30" rx="4" fill="#fff8e6" />
    <Letters at={[39, 31]} size={24}>
      账
    </Letters>
    <Letters at={[39, 66]} size={26} fill="#ffd36b">
      ¥
    </Letters>
  </g>,
);

// ---- on the floor

const leather = '#96592c';
const Boot = () => (
  <g>
    <path d="M10 4h44l2 44q36 4 44 26v16H8z" fill={leather} />
    <path d="M8 4h48v15H8z" fill={darker(leather, 0.25)} />
    <path d="M12 4h40v5H12z" fill="#3b2417" />
    <path d="M6 88h96v12H6z" fill="#4a3324" />
    <path d="M30 34l22-5M31 46l23-3" stroke="#ffe6b0" stroke-width="5" stroke-linecap="round" />
  </g>
);
/** Where the toes are, there is nothing. */
const boots = picture(
  184,
  112,
  <g>
    <g transform="translate(0 2)">
      <Boot />
    </g>
    <g transform="translate(76 10)">
      <Boot />
      <path d="M62 66l6-8 7 5 8-5 5 8 9 2-3 9 2 8H66l2-8z" fill="#2b1a12" />
    </g>
  </g>,
);

// ---- his leg

const leg = '#46597a';
const trouser = picture(
  48,
  84,
  <g>
    <path d="M5 12Q24-8 43 12q7 24 4 58-23 14-46 0-3-34 4-58z" fill={leg} />
    <path d="M1 62q23 14 46 0v9q-23 14-46 0z" fill={darker(leg, 0.2)} />
    <path d="M14 14q8-8 16 0l2 34q-10 4-20 0z" fill={lighter(leg, 0.12)} />
  </g>,
);
const bandage = picture(
  52,
  92,
  <g>
    <path d="M6 8Q26-8 46 8v18H6z" fill={leg} />
    <path d="M4 18h44v10H4z" fill={darker(leg, 0.25)} />
    <path d="M7 28h38l3 50q-22 14-44 0z" fill="#fffdf6" />
    <path d="M7 40l39 8M6 54l41 8M5 68l40 8" stroke="#d9cdb8" stroke-width="4" />
    <path d="M20 44q8-8 14 2 4 10-8 12-12-2-6-14z" fill="#ee5f5b" opacity=".85" />
  </g>,
);

/** He works while others sleep. */
const nightShift = picture(
  150,
  170,
  <g>
    <g fill="#fffdf4">
      <circle cx="52" cy="150" r="9" />
      <circle cx="36" cy="164" r="5" />
      <ellipse cx="75" cy="70" rx="74" ry="66" />
    </g>
    <defs>
      <clipPath id="thought">
        <ellipse cx="75" cy="70" rx="66" ry="58" />
      </clipPath>
    </defs>
    <g clip-path="url(#thought)">
      <rect width="150" height="140" fill="#343a72" />
      <Prop art="crescent-moon" at={[112, 38]} size={34} />
      <path d="M30 30h4v4h-4zM60 20h4v4h-4zM88 52h3v3h-3z" fill="#fff" />
      <path d="M0 106h150v34H0z" fill="#8a6a52" />
      <path d="M96 84h44v24H96zM106 62h34v22h-34z" fill="#c96f4f" stroke="#e8a288" stroke-width="2" />
      <Person
        look={{ ...father, hat: 'helmet', hatColour: '#ffc23c' }}
        does="work"
        holds={{ art: 'hammer', size: 24 }}
        height={104}
        at={[56, 116]}
        shadow={false}
      />
    </g>
  </g>,
);

export const growl = picture(
  170,
  76,
  <g>
    <Letters at={[85, 38]} size={50} fill="#fff" edge="#c9573a" edgeWidth={13}>
      咕噜噜
    </Letters>
  </g>,
);

export const things = {
  'image/wedding': wedding,
  'image/roster': roster,
  'image/mirror': mirror,
  'image/plaster': plaster,
  'image/shirt-odd': shirt('单', '#e8b84a'),
  'image/shirt-even': shirt('双', '#d9828f'),
  'image/locker': locker,
  'image/locker-open': lockerOpen,
  'image/tickets': tickets,
  'image/gift': gift,
  'image/tablet': tablet,
  'image/letter': letter,
  'image/pillow': pillow,
  'image/phone': phone,
  'image/cake': cake(false),
  'image/cake-bitten': cake(true),
  'image/bowl': bowl,
  'image/diary': diary,
  'image/boots': boots,
  'image/trouser': trouser,
  'image/bandage': bandage,
  'image/night-shift': nightShift,
} satisfies Record<string, Picture>;
