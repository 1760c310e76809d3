/** What lies, hangs and drips about, and what is not right with the two from the yacht. */
import { Cropped, darker, Letters, lighter, Person, type Picture, Prop, picture, Sky } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { curtains } from './hotel.tsx';
import { Roller, Water } from './water.tsx';

// ---- the hotel room

const view = (content: Child) =>
  picture(
    420,
    390,
    <g>
      <Cropped at={[60, 40]} size={[300, 284]}>
        {content}
      </Cropped>
      <path d="M210 40v284M60 182H360" stroke="#fdfbf4" stroke-width="10" />
      <g transform="translate(-312 -30)">
        {curtains.left}
        {curtains.right}
      </g>
    </g>,
  );

const clearView = view(
  <g transform="translate(60 40)">
    <Sky width={300} height={200} />
    <Water from={170} to={300} colour="#28a7c9" waves={4} width={300} />
    <Prop art="sailboat" at={[214, 176]} size={44} />
  </g>,
);

const stormyView = view(
  <g transform="translate(60 40)">
    <rect width="300" height="290" fill="#26344f" />
    <path d="M0 0H300V50q-40 34-80 6-50 34-100 2-50 30-120 0z" fill="#182239" />
    <path d="M206 48l-26 62h22l-18 60 58-80h-26l18-42z" fill="#fff3b4" />
    <Roller y={210} colour="#2b5a70" height={40} />
    <Roller y={250} colour="#1d4358" height={44} />
    {Array.from({ length: 26 }, (_, i) => (
      <path d={`M${(i * 61) % 300} ${(i * 97) % 280}l-10 34`} stroke="#cfe3ee" stroke-width="3" opacity=".6" />
    ))}
  </g>,
);

const television = (screen: Child) =>
  picture(
    240,
    170,
    <g>
      <path d="M84 146h72l12 20H72z" fill="#2a2f3b" />
      <rect width="240" height="150" rx="10" fill="#2a2f3b" />
      <Cropped at={[9, 9]} size={[222, 130]} radius={4}>
        {screen}
      </Cropped>
    </g>,
  );

const greys = ['#e9edf0', '#8f99a3', '#c5ccd2', '#4d5660', '#aab3bb'];
const noise = television(
  <g>
    {Array.from({ length: 22 }, (_, row) =>
      Array.from({ length: 18 }, (_, column) => (
        <rect
          x={9 + column * 13}
          y={9 + row * 6}
          width="13"
          height="6"
          fill={greys[(row * row * 7 + column * 5 + row * column) % greys.length]}
        />
      )),
    )}
  </g>,
);
const news = television(
  <g>
    <rect x="9" y="9" width="222" height="130" fill="#2f5f94" />
    <circle cx="166" cy="64" r="44" fill="#6fb4d8" />
    <path d="M166 64m-26 0a26 26 0 1 0 26-26 14 14 0 1 1-2 28" fill="none" stroke="#ffffff" stroke-width="9" />
    <Person look="teacher" does={['stand', 'serious']} height={250} at={[74, 280]} shadow={false} />
    <rect x="9" y="104" width="222" height="35" fill="#d8434f" />
    <Letters at={[120, 121]} size={24} fill="#ffffff">
      15:00 游艇失联
    </Letters>
  </g>,
);

/** A silver lock that a child gets for a long life. It has broken in two. */
const longLife = picture(
  130,
  110,
  <g>
    <path d="M18 12q48 46 96 0" fill="none" stroke="#c9d3dc" stroke-width="6" stroke-dasharray="9 5" />
    <g stroke="#8796a5" stroke-width="3" fill="#e4ebf1">
      <path d="M56 34l-8 18 10 10-8 16 4 20H32Q8 92 12 62 16 38 40 36z" transform="rotate(-9 40 66)" />
      <path d="M74 34l-6 18 10 10-8 16 6 20h18q24-6 20-36-4-24-24-26z" transform="rotate(13 90 66)" />
    </g>
    <Letters at={[34, 68]} size={27} fill="#5d6f80" turn={-9}>
      长
    </Letters>
    <Letters at={[97, 70]} size={27} fill="#5d6f80" turn={13}>
      命
    </Letters>
  </g>,
);

/** She had given it to him for the journey. */
const charm = picture(
  90,
  140,
  <g>
    <path d="M45 4q-16 14 0 30 16-16 0-30z" fill="none" stroke="#f2bd4e" stroke-width="5" />
    <path d="M14 44l12-12h38l12 12v62q0 8-8 8H22q-8 0-8-8z" fill="#b3263a" />
    <path d="M14 44l12-12h38l12 12v56q0 8-8 8H22q-8 0-8-8z" fill="#e2434d" />
    <rect x="28" y="46" width="34" height="54" rx="5" fill="#ffe9ae" />
    <Letters at={[45, 61]} size={25} fill="#b3263a">
      平
    </Letters>
    <Letters at={[45, 86]} size={25} fill="#b3263a">
      安
    </Letters>
    <path d="M32 114v22M45 114v25M58 114v22" stroke="#f2bd4e" stroke-width="6" stroke-linecap="round" />
  </g>,
);

const drop = picture(26, 38, <path d="M13 2q22 26 0 34-22-8 0-34z" fill="#7fd0ee" />);
const puddle = picture(
  180,
  60,
  <g>
    <ellipse cx="90" cy="32" rx="86" ry="24" fill="#58b4d6" opacity=".75" />
    <ellipse cx="78" cy="26" rx="52" ry="11" fill="#c6ecf8" opacity=".85" />
  </g>,
);

/** From behind, with its screen. */
const camera = picture(
  640,
  500,
  <g>
    <rect x="400" y="0" width="120" height="50" rx="14" fill="#6b7683" />
    <rect y="30" width="640" height="470" rx="44" fill="#252c37" />
    <rect y="30" width="640" height="456" rx="44" fill="#3b4554" />
    <rect x="22" y="62" width="548" height="428" rx="14" fill="#141a22" />
    <circle cx="604" cy="150" r="20" fill="#ee5f5b" />
    {[230, 300, 370].map(y => (
      <circle cx="604" cy={y} r="16" fill="#7c8896" />
    ))}
  </g>,
);

// ---- the two from the yacht

const swelling = picture(
  64,
  58,
  <g>
    <ellipse cx="32" cy="30" rx="29" ry="25" fill="#b48fae" />
    <ellipse cx="32" cy="27" rx="26" ry="21" fill="#d3b3c6" />
    <path d="M9 34q23 15 46 0" stroke="#6d4a68" stroke-width="5" stroke-linecap="round" fill="none" />
    <path d="M14 39l-5 7M32 43v8M50 39l5 7" stroke="#6d4a68" stroke-width="4" stroke-linecap="round" />
    <ellipse cx="24" cy="16" rx="10" ry="5" fill="#f0dde8" />
  </g>,
);
const bandage = (width: number, height: number, bite: boolean) =>
  picture(
    width,
    height,
    <g>
      <rect width={width} height={height} rx="12" fill="#d9cfbd" />
      <rect width={width - 4} height={height - 3} rx="12" fill="#fff8ea" />
      <path
        d={`M4 ${height * 0.3}L${width - 6} ${height * 0.14}M4 ${height * 0.62}L${width - 6} ${height * 0.46}M6 ${height * 0.9}L${width - 6} ${height * 0.76}`}
        stroke="#d9cfbd"
        stroke-width="4"
      />
      {bite && (
        <path d={`M${width - 14} ${height * 0.3}l20 8-20 8z`} fill="#ffffff" stroke="#7f8c99" stroke-width="3" />
      )}
    </g>,
  );
const bruise = picture(
  60,
  60,
  <g fill="#7a6fae">
    <ellipse cx="30" cy="30" rx="27" ry="22" opacity=".4" />
    <ellipse cx="28" cy="30" rx="17" ry="13" opacity=".7" />
    <ellipse cx="25" cy="28" rx="8" ry="6" fill="#4f4785" opacity=".7" />
  </g>,
);
/** Four nails, from top to bottom. */
const scratches = picture(
  110,
  130,
  <g stroke-linecap="round" fill="none">
    {[0, 1, 2, 3].map(i => (
      <g>
        <path d={`M${22 + i * 22} ${12 + (i % 2) * 8}q-6 50 ${-10 + i * 2} 104`} stroke="#4a2c1c" stroke-width="9" />
        <path d={`M${24 + i * 22} ${12 + (i % 2) * 8}q-6 50 ${-10 + i * 2} 104`} stroke="#e2b98c" stroke-width="4" />
      </g>
    ))}
  </g>,
);
/** The one that he wears in the water. */
const shirt = picture(
  130,
  140,
  <g>
    <path d="M30 8h70l28 34-22 20-10-10v82H34V52L24 62 2 42z" fill={darker('#1f9fa8', 0.2)} />
    <path d="M30 8h70l24 32-20 16-12-12v84H40V44L28 56 8 40z" fill="#1f9fa8" />
    <path d="M52 8l13 18L78 8z" fill="#14707a" />
    {[
      [52, 60],
      [80, 48],
      [66, 92],
      [50, 116],
      [84, 112],
      [28, 36],
      [104, 34],
    ].map(([x, y]) => (
      <g transform={`translate(${x} ${y})`} fill="#ffd35c">
        {[0, 72, 144, 216, 288].map(turn => (
          <ellipse cy="-7" rx="4" ry="6" transform={`rotate(${turn})`} />
        ))}
        <circle r="3" fill="#ff8f6b" />
      </g>
    ))}
    <path d="M50 134v6M68 134v5M86 134v6" stroke="#7fd0ee" stroke-width="6" stroke-linecap="round" />
  </g>,
);
/** Without a drop on it. */
export const dress = picture(
  100,
  110,
  <g>
    <path d="M26 8h48l20 26-16 10v18l18 42H4l18-42V44L6 34z" fill="#f2625f" />
    <path d="M38 8q12 14 24 0l8 4q-20 22-40 0z" fill="#fff4e6" />
    <Prop art="sparkles" at={[74, 76]} size={40} />
  </g>,
);

const odd = '#8d5fc4';
const strangeWater = picture(
  230,
  96,
  <g>
    <ellipse cx="115" cy="50" rx="112" ry="42" fill={odd} opacity=".55" />
    <ellipse cx="108" cy="46" rx="78" ry="27" fill={lighter(odd, 0.25)} opacity=".7" />
    <path d="M50 40q14-12 28 0M110 56q18-14 34 0M150 32q10-10 22 0" stroke="#e9d8ff" stroke-width="5" fill="none" />
    <circle cx="92" cy="30" r="7" fill="#e9d8ff" opacity=".8" />
    <circle cx="172" cy="58" r="9" fill="#e9d8ff" opacity=".6" />
  </g>,
);
const fin = picture(
  104,
  110,
  <g>
    <path d="M4 110Q14 30 92 4 72 60 96 110z" fill="#3f5264" />
    <path d="M4 110Q14 30 92 4q-40 34-50 106z" fill="#6a8196" />
  </g>,
);

const bubbles = picture(
  120,
  70,
  <g fill="#d8f2f8" opacity=".85">
    <circle cx="24" cy="46" r="15" />
    <circle cx="60" cy="34" r="20" />
    <circle cx="94" cy="48" r="13" />
    <g fill="#ffffff">
      <circle cx="19" cy="41" r="5" />
      <circle cx="53" cy="27" r="7" />
      <circle cx="90" cy="44" r="4" />
    </g>
  </g>,
);

export const things = {
  'image/view-clear': clearView,
  'image/view-storm': stormyView,
  'image/tv-noise': noise,
  'image/tv-news': news,
  'image/lock': longLife,
  'image/charm': charm,
  'image/drop': drop,
  'image/puddle': puddle,
  'image/camera': camera,
  'image/swelling': swelling,
  'image/leg-bandage': bandage(46, 52, true),
  'image/hand-bandage': bandage(50, 60, false),
  'image/bruise': bruise,
  'image/scratches': scratches,
  'image/shirt': shirt,
  'image/strange-water': strangeWater,
  'image/fin': fin,
  'image/bubbles': bubbles,
} satisfies Record<string, Picture>;
