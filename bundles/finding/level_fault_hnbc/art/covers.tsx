/** What the guests hide behind and under, the tools against it, and the list's small pictures. */
import { darker, icon, Letters, lighter, type Picture, Prop, picture, prop, Room } from '#art';
import { dancer } from './dancer.tsx';
import { guests } from './guests.tsx';
import { Crowd, Head } from './heads.tsx';
import { downstairs } from './house.tsx';

// ---- upstairs

/** Closed, as the red sign says. */
const toiletDoor = picture(
  104,
  194,
  <g>
    <rect width="104" height="194" rx="3" fill={darker('#ef8fa8', 0.25)} />
    <rect width="100" height="194" rx="3" fill="#ef8fa8" />
    <rect x="13" y="14" width="74" height="70" rx="5" fill={lighter('#ef8fa8', 0.28)} />
    <rect x="13" y="112" width="74" height="66" rx="5" fill={lighter('#ef8fa8', 0.28)} />
    <Letters at={[50, 49]} size={30} fill="#fff" edge="#b84a6a" edgeWidth={8}>
      厕所
    </Letters>
    <rect x="36" y="86" width="60" height="28" rx="8" fill="#d8382f" />
    <Letters at={[66, 99]} size={24} fill="#fff">
      有人
    </Letters>
    <circle cx="18" cy="99" r="6" fill="#ffd45e" />
  </g>,
);

const wood = '#c98a58';
/** It has not quite closed: somebody's scarf is in the way. */
const wardrobeDoors = picture(
  140,
  200,
  <g>
    {[0, 70].map(x => (
      <g>
        <rect x={x} width="69" height="190" rx="4" fill={darker(wood, 0.22)} />
        <rect x={x + 2} y="2" width="65" height="184" rx="4" fill={wood} />
        <rect x={x + 12} y="14" width="45" height="92" rx="5" fill={lighter(wood, 0.25)} />
        <rect x={x + 12} y="118" width="45" height="56" rx="5" fill={lighter(wood, 0.25)} />
      </g>
    ))}
    <circle cx="60" cy="112" r="5" fill="#ffd45e" />
    <circle cx="80" cy="112" r="5" fill="#ffd45e" />
    <path d="M64 132q14-8 16 4 2 28-4 56l-17-3q7-26 5-57z" fill="#ee5f5b" />
    <path d="M63 160l17 3M61 176l17 3" stroke="#fff" stroke-width="5" />
    <path d="M59 189l-1 9M65 190l-1 9M71 191l-1 9" stroke="#ee5f5b" stroke-width="3" />
  </g>,
);

/** In the evening light three shadows fall on it. */
const curtain = picture(
  158,
  160,
  <g>
    <path d="M2 8h154v138q-8 8-16 0t-15 0-16 0-15 0-16 0-15 0-16 0-15 0-16 0-14 0z" fill="#f58bb0" />
    {[18, 48, 78, 108, 138].map(x => (
      <path d={`M${x} 10q-4 70 0 138`} stroke="#d9648e" stroke-width="6" fill="none" />
    ))}
    <g fill="#8c3b66" opacity=".42">
      <circle cx="38" cy="66" r="19" />
      <path d="M12 148q0-56 26-56t26 56z" />
      <circle cx="118" cy="62" r="19" />
      <path d="M92 148q0-60 26-60t26 60z" />
      <path d="M106 46V26q12-12 24 0v20z" />
      <circle cx="79" cy="92" r="16" />
      <path d="M58 148q0-38 21-38t21 38z" />
    </g>
    <rect width="158" height="10" rx="5" fill="#b9764a" />
  </g>,
);

/** The washing, in a heap. A corner of something looks out. */
const clothes = picture(
  164,
  98,
  <g>
    <rect x="112" y="58" width="40" height="36" rx="3" fill="#fffdf6" transform="rotate(14 132 76)" />
    <rect x="118" y="62" width="30" height="22" fill="#9fdcf2" transform="rotate(14 132 76)" />
    <path d="M10 92Q4 70 26 62q0-24 32-20 22-30 52-8 30 0 26 28 16 8 6 30z" fill="#7a6bd0" />
    <Prop art="jeans" at={[40, 60]} size={66} turn={-64} />
    <Prop art="t-shirt" at={[76, 36]} size={70} turn={12} />
    <Prop art="dress" at={[104, 58]} size={72} turn={70} />
    <Prop art="socks" at={[58, 74]} size={38} turn={-20} />
  </g>,
);

// ---- downstairs

const pine = '#e39a5c';
const desk = picture(
  192,
  126,
  <g>
    <path d="M12 18h16v106H12zM164 18h16v106h-16z" fill={darker(pine, 0.35)} />
    <rect x="20" y="18" width="152" height="78" fill={darker(pine, 0.14)} />
    <rect x="30" y="28" width="132" height="58" rx="5" fill="none" stroke={darker(pine, 0.3)} stroke-width="4" />
    <rect y="5" width="192" height="19" rx="6" fill={darker(pine, 0.25)} />
    <rect width="192" height="17" rx="6" fill={lighter(pine, 0.25)} />
    <path d="M38 124q-4-20 12-20h14v16q0 4-4 4zM70 124v-20h14q16 2 14 20z" fill="#ffffff" />
    <path d="M34 118h30v7H34zM70 118h30v7H70z" fill="#3a3d4c" />
    <path d="M104 124q-2-20 12-20h13v20zM134 124v-20h13q14 2 12 20z" fill="#2c3552" />
  </g>,
);

const screen = picture(
  126,
  90,
  <g>
    <rect y="3" width="126" height="87" rx="9" fill="#1f2338" />
    <rect width="126" height="86" rx="9" fill="#39405f" />
    <rect x="7" y="7" width="112" height="70" rx="4" fill="#58b9e8" />
    <path d="M34 26h22l6 7h30q3 0 3 3v26q0 3-3 3H34q-3 0-3-3V29q0-3 3-3z" fill="#f2a92c" />
    <path d="M31 40h64v22q0 3-3 3H34q-3 0-3-3z" fill="#ffd45e" />
    <g transform="translate(0 -6)">
      <Head at={[50, 42]} size={17} who={4} />
      <Head at={[76, 42]} size={17} who={9} />
    </g>
    <path d="M31 44h64v18q0 3-3 3H34q-3 0-3-3z" fill="#ffd45e" />
  </g>,
);

/** Three trees need a large pot. */
const planter = picture(
  176,
  50,
  <g>
    <path d="M10 14h156l-14 35H24z" fill={darker('#ee7d5e', 0.22)} />
    <path d="M10 14h130l-14 35H24z" fill="#ee7d5e" />
    <rect width="176" height="18" rx="7" fill={lighter('#ee7d5e', 0.25)} />
    <rect y="12" width="176" height="6" rx="3" fill={darker('#ee7d5e', 0.12)} />
  </g>,
);

/** The wall goes on over it, nearly. */
const wallCloth = picture(
  122,
  200,
  <g>
    <defs>
      <clipPath id="cloth">
        <path d="M8 12q52 9 106 0l3 164q-54 8-112 0z" />
      </clipPath>
    </defs>
    <path d="M36 178h22v14q0 5-5 5H32q-4 0-3-5 1-6 7-7zM66 178h22v7q6 1 7 7 1 5-3 5H71q-5 0-5-5z" fill="#2b2d3a" />
    <path d="M8 14q52 9 106 0l4 166q-54 8-114 0z" fill="#3a2010" opacity=".24" />
    <g clip-path="url(#cloth)">
      <g transform="translate(-26 -67)">
        <Room place={downstairs} width={750} height={496} horizon={0.52} />
      </g>
    </g>
    <path d="M8 12q52 9 106 0l3 164q-54 8-112 0z" fill="none" stroke="#fff8de" stroke-width="3" />
    {[12, 110].map(x => (
      <g fill="#e6b491" stroke="#b9825f" stroke-width="1.5">
        <rect x={x - 10} y="4" width="7" height="17" rx="3.5" />
        <rect x={x - 3} y="2" width="7" height="19" rx="3.5" />
        <rect x={x + 4} y="4" width="7" height="17" rx="3.5" />
      </g>
    ))}
  </g>,
);

const tile = '#f0a98f';
/** Somebody laid them in a hurry. */
const looseTiles = picture(
  224,
  118,
  <g>
    <path d="M16 12h192l14 102H2z" fill={darker(tile, 0.35)} />
    <path d="M16 8h192l14 102H2z" fill="#fff0dc" />
    {[0, 1, 2].flatMap(row =>
      [0, 1, 2, 3].map(column => {
        const top = 12 + row * 33;
        const corner = (c: number, y: number) => 16 - (y - 8) * 0.137 + (c * (192 + (y - 8) * 0.274)) / 4;
        const [y1, y2] = [top, top + 29];
        const lifted = row === 1 && column === 2;
        return (
          <path
            d={`M${corner(column, y1) + 2} ${y1}H${corner(column + 1, y1) - 2}L${corner(column + 1, y2) - 2} ${y2}H${corner(column, y2) + 2}z`}
            fill={lifted ? '#4a2a38' : (row + column) % 2 ? lighter(tile, 0.12) : darker(tile, 0.06)}
          />
        );
      }),
    )}
    <g fill="#fff">
      <ellipse cx="130" cy="60" rx="7" ry="8" />
      <ellipse cx="148" cy="60" rx="7" ry="8" />
    </g>
    <g fill="#2d2320">
      <circle cx="132" cy="62" r="3.6" />
      <circle cx="150" cy="62" r="3.6" />
    </g>
    <path d="M118 46l52-9 6 14-54 8z" fill={lighter(tile, 0.25)} stroke={darker(tile, 0.25)} stroke-width="2" />
    <path
      d="M52 16l-8 18 14 12-12 22 10 12M186 84l-16 8 4 12M92 84l12 8-4 14"
      fill="none"
      stroke={darker(tile, 0.45)}
      stroke-width="3"
      stroke-linejoin="round"
    />
  </g>,
);

// ---- tools

const pump = picture(
  84,
  112,
  <g>
    <path d="M50 92q30 6 30-22 0-18-12-20" fill="none" stroke="#39405f" stroke-width="6" stroke-linecap="round" />
    <path d="M62 44l12 2-3 10-11-4z" fill="#ffd45e" />
    <rect x="10" y="100" width="50" height="11" rx="5" fill="#39405f" />
    <rect x="23" y="42" width="24" height="60" rx="6" fill={darker('#3fa9c9', 0.25)} />
    <rect x="23" y="42" width="17" height="60" rx="6" fill="#3fa9c9" />
    <rect x="32" y="10" width="6" height="34" fill="#b9c6de" />
    <rect x="10" y="2" width="50" height="13" rx="6" fill="#ee5f5b" />
    <rect x="14" y="4" width="42" height="4" rx="2" fill="#ff9b8f" />
  </g>,
);

/** What was nobody to see before the last one is found. */
const banner = picture(
  620,
  150,
  <g>
    <path d="M10 4Q310 60 610 4" fill="none" stroke="#8c3b66" stroke-width="5" />
    {[...'奶奶生日快乐'].map((letter, index) => {
      const x = 70 + index * 96;
      const y = 24 + (1 - ((x - 310) / 300) ** 2) * 14;
      return (
        <g transform={`translate(${x} ${y}) rotate(${(310 - x) / 60})`}>
          <path
            d="M-44 0h88v84L0 106l-44-22z"
            fill={['#ee5f5b', '#f59a2e', '#4fae62', '#3fa9c9', '#a25bd0', '#ef6f9c'][index]}
          />
          <path d="M-44 0h88v9h-88z" fill="#fff" opacity=".4" />
          <Letters at={[0, 48]} size={62} fill="#fff">
            {letter}
          </Letters>
        </g>
      );
    })}
  </g>,
);

/** They have all come out. */
const party = picture(
  750,
  176,
  <g>
    <Crowd count={12} columns={12} at={[36, 84]} size={58} step={[62, 0]} first={31} hat />
    <Crowd count={13} columns={13} at={[8, 134]} size={64} step={[61, 0]} first={7} hat />
  </g>,
);

export const covers = {
  'image/toilet-door': toiletDoor,
  'image/wardrobe-doors': wardrobeDoors,
  'image/curtain': curtain,
  'image/clothes': clothes,
  'image/desk': desk,
  'image/screen': screen,
  'image/planter': planter,
  'image/wall-cloth': wallCloth,
  'image/tiles': looseTiles,
  'image/pump': pump,
  'image/banner': banner,
  'image/party': party,
  'image/image/q': dancer,
} satisfies Record<string, Picture>;

const head = (who: number, hat = true) => picture(60, 74, <Head at={[30, 48]} size={48} who={who} hat={hat} />);

/** The photo, which flies as it is, has its own beside the guests. */
const icons: Record<number, Picture> = {
  1: guests['image/image/role_03']!,
  2: guests['image/image/role_02']!,
  3: guests['image/image/role-chuanghu']!,
  4: head(5),
  5: prop('coat'),
  6: prop('toilet'),
  7: prop('mobile-phone'),
  8: screen,
  10: guests['image/image/role/role_01']!,
  11: dancer,
  12: guests['image/image/role_05']!,
};

export const listIcons = Object.fromEntries(
  Object.entries(icons).map(([id, drawn]) => [`image/image/ico/ico_${id}`, icon(drawn)] as const),
);
