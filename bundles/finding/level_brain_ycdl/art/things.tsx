/** What stands, hangs and lies about in the office. */
import {
  Cropped,
  darker,
  icon,
  Letters,
  type Look,
  lighter,
  Person,
  type Picture,
  Portrait,
  Prop,
  type PropName,
  picture,
} from '#art';
import { cleaner, cool, costumes, flatterer, intern, runner, streamer } from './people.ts';

const ink = '#3a2a3a';

// ---- on the wall

const clock = picture(
  148,
  190,
  <g>
    <circle cx="76" cy="80" r="72" fill="#3a1a40" opacity=".18" />
    <circle cx="74" cy="74" r="73" fill="#e8553f" />
    <circle cx="74" cy="74" r="60" fill="#fffaf0" />
    {Array.from({ length: 12 }, (_, hour) => (
      <path
        d="M0-56v9"
        stroke={ink}
        stroke-width={hour % 3 ? 3 : 6}
        stroke-linecap="round"
        transform={`translate(74 74) rotate(${hour * 30})`}
      />
    ))}
    <path d="M74 74V30" stroke={ink} stroke-width="5" stroke-linecap="round" />
    <rect x="14" y="152" width="120" height="36" rx="8" fill="#fffaf0" />
    <Letters at={[74, 170]} size={25} fill="#c23a2a">
      五点下班
    </Letters>
  </g>,
);
const hand = picture(
  18,
  46,
  <g>
    <path d="M9 0l9 16H0z" fill="#e8553f" />
    <rect x="5" y="12" width="8" height="34" rx="4" fill="#e8553f" />
  </g>,
);
const hub = picture(16, 16, <circle cx="8" cy="8" r="8" fill={ink} />);

const swatter = picture(
  70,
  150,
  <g>
    <path d="M31 66h8l3 84H28z" fill="#ffd34d" />
    <rect x="4" y="2" width="62" height="70" rx="16" fill="#3fb6a0" />
    <path
      d="M14 12v50M25 10v54M36 10v54M47 10v54M57 14v46M10 22h50M9 34h52M9 46h52M12 58h46"
      stroke={darker('#3fb6a0', 0.35)}
      stroke-width="3"
    />
  </g>,
);
const board = (words: string, colour: string) =>
  picture(
    104,
    42,
    <g>
      <rect width="104" height="42" rx="6" fill={colour} />
      <rect x="4" y="4" width="96" height="34" rx="4" fill="none" stroke="#fff" stroke-width="2" opacity=".7" />
      <Letters at={[52, 21]} size={words.length > 4 ? 17 : 21} fill="#fff">
        {words}
      </Letters>
    </g>,
  );

// ---- desks

const desk = (colour: string) =>
  picture(
    206,
    116,
    <g>
      <rect x="8" y="14" width="190" height="102" rx="6" fill={darker(colour, 0.22)} />
      <rect x="18" y="26" width="170" height="78" rx="6" fill={colour} />
      <rect width="206" height="22" rx="7" fill={lighter(colour, 0.42)} />
      <path d="M4 21h198" stroke={darker(colour, 0.3)} stroke-width="3" opacity=".5" />
    </g>,
  );
const laptop = picture(
  78,
  56,
  <g>
    <rect x="7" width="64" height="46" rx="6" fill="#e9e4f2" />
    <circle cx="39" cy="23" r="7" fill="#a06a9a" />
    <rect y="46" width="78" height="9" rx="4" fill="#b9aecb" />
  </g>,
);
/** She says it is for reading. */
const ringLight = picture(
  86,
  250,
  <g>
    <path d="M43 84v150M43 226l-30 20M43 226l30 20" stroke="#4a3f5e" stroke-width="6" stroke-linecap="round" />
    <circle cx="43" cy="43" r="34" fill="none" stroke="#4a3f5e" stroke-width="18" />
    <circle cx="43" cy="43" r="34" fill="none" stroke="#fffbe0" stroke-width="12" />
  </g>,
);
const paperwork = picture(
  206,
  96,
  <g>
    {[
      [4, 6],
      [142, 3],
    ].map(([x = 0, count = 0]) =>
      Array.from({ length: count }, (_, i) => (
        <g transform={`translate(${x + ((i * 7) % 5)} ${82 - i * 14})`}>
          <rect width="58" height="13" rx="2" fill={i % 3 ? '#fffaf0' : '#f0d9b8'} />
          <path d="M0 12h58" stroke="#b9a58c" stroke-width="2" />
        </g>
      )),
    )}
  </g>,
);

// ---- what can be given away

const urgent = picture(
  100,
  88,
  <g transform="rotate(-5 50 44)">
    <path d="M6 14h34l8 10h46v58H6z" fill="#d8382f" />
    <rect x="12" y="20" width="76" height="54" rx="3" fill="#fffaf0" />
    <rect x="6" y="30" width="88" height="52" rx="5" fill="#f2554a" />
    <circle cx="50" cy="56" r="22" fill="#fff3d0" />
    <Letters at={[50, 56]} size={32} fill="#d8382f">
      急
    </Letters>
  </g>,
);
const contract = picture(
  84,
  104,
  <g>
    <path d="M4 5h80v99H4z" fill="#2a1030" opacity=".2" />
    <rect width="80" height="100" rx="4" fill="#fffaf0" />
    <Letters at={[40, 20]} size={17}>
      购房合同
    </Letters>
    <path d="M12 40h56M12 53h56M12 66h34" stroke="#c9bba8" stroke-width="5" />
    <circle cx="56" cy="78" r="15" fill="none" stroke="#e8453c" stroke-width="4" />
    <Prop art="star" at={[56, 78]} size={16} />
  </g>,
);
const carKey = picture(
  96,
  84,
  <g transform="rotate(-28 48 42)">
    <rect x="50" y="35" width="46" height="14" rx="4" fill="#cfd6e2" />
    <path d="M66 49v8h8v-8M82 49v6h7v-6" fill="#aab4c6" />
    <rect x="2" y="16" width="56" height="52" rx="17" fill="#2d2a3c" />
    <rect x="8" y="21" width="44" height="42" rx="12" fill="#494460" />
    <Prop art="racing-car" at={[30, 42]} size={36} />
  </g>,
);
const melon = picture(
  124,
  122,
  <g>
    <path d="M84 4v50" stroke="#8a5f30" stroke-width="5" stroke-linecap="round" />
    <path d="M84 4h38l-9 12 9 12H84z" fill="#e8453c" />
    <Letters at={[100, 16]} size={13} fill="#fff">
      老板
    </Letters>
    <Prop art="watermelon" at={[56, 76]} size={104} />
  </g>,
);

/** Nobody has ever come to fetch anything. */
const lostAndFound = picture(
  290,
  86,
  <g>
    <rect x="14" y="12" width="262" height="74" rx="6" fill="#c9823f" />
    <rect width="290" height="22" rx="7" fill="#f2b05e" />
    <rect x="74" y="32" width="142" height="42" rx="8" fill="#fff3d0" />
    <Letters at={[145, 53]} size={29} fill="#8a4a1c">
      失物招领
    </Letters>
  </g>,
);
const crate = picture(
  120,
  50,
  <g>
    <rect width="120" height="50" rx="5" fill="#d99a55" />
    <path d="M0 17h120M0 33h120" stroke="#a86b30" stroke-width="4" />
  </g>,
);

// ---- the litter bin

const Bin = () => (
  <g>
    <path d="M6 30h84l-9 84H15z" fill="#4fb6c4" />
    <path d="M24 40l5 66M48 40v66M72 40l-5 66" stroke="#318693" stroke-width="6" stroke-linecap="round" />
    <rect x="1" y="22" width="94" height="16" rx="8" fill="#7ad3de" />
  </g>
);
const Litter = () => (
  <g>
    <Prop art="banana" at={[34, 16]} size={42} />
    <Prop art="fish-cake-with-swirl" at={[66, 16]} size={32} />
  </g>
);
const bin = picture(
  96,
  116,
  <g>
    <Litter />
    <Bin />
  </g>,
);
const fallenBin = picture(
  196,
  100,
  <g>
    <g transform="translate(196 2) rotate(90)">
      <Bin />
    </g>
    <Prop art="banana" at={[48, 72]} size={46} />
    <Prop art="fish-cake-with-swirl" at={[22, 48]} size={32} />
    <Prop art="newspaper" at={[74, 40]} size={40} />
  </g>,
);

// ---- her other life

const comments = ['老板的瓜最甜！', '家人们吃瓜啦', '主播不是在上班吗'];
const live = picture(
  340,
  600,
  <g>
    <rect width="340" height="600" rx="42" fill="#2d2a3c" />
    <Cropped at={[14, 14]} size={[312, 572]} radius={30}>
      <rect x="14" y="14" width="312" height="572" fill="#ffb3cf" />
      <circle cx="170" cy="240" r="170" fill="#ffd9e6" />
      <Person look={{ ...streamer, ...cool }} does={['stand', 'happy']} height={620} at={[170, 760]} shadow={false} />
      <Prop art="watermelon" at={[170, 470]} size={210} turn={-8} />
      <path d="M14 500h312v90H14z" fill="#2d2a3c" opacity=".35" />
    </Cropped>
    <rect x="30" y="34" width="186" height="46" rx="23" fill="#2d2a3c" opacity=".6" />
    <Letters at={[123, 57]} size={25} fill="#fff">
      12345人在看
    </Letters>
    <rect x="240" y="36" width="70" height="42" rx="12" fill="#e8453c" />
    <Letters at={[275, 57]} size={25} fill="#fff">
      直播
    </Letters>
    {comments.map((words, row) => (
      <Letters at={[34, 508 + row * 29]} size={23} anchor="start" fill="#fff">
        {words}
      </Letters>
    ))}
    <Prop art="red-heart" at={[292, 420]} size={46} />
    <Prop art="sparkling-heart" at={[274, 364]} size={36} />
    <Prop art="red-heart" at={[298, 318]} size={26} />
  </g>,
);

// ---- the found ones

const medal = (look: Look, emblem: PropName, ground: string) =>
  picture(
    100,
    100,
    <g>
      <Portrait look={look} feels="proud" at={[50, 50]} size={98} ground={ground} edge="#ffd34d" />
      <Prop art={emblem} at={[79, 78]} size={40} />
    </g>,
  );
const medals = [
  medal({ ...streamer, ...cool }, 'watermelon', '#ff9fc4'),
  medal({ ...cleaner, ...cool }, 'racing-car', '#9fd4f0'),
  medal({ ...flatterer, ...cool }, 'money-bag', '#b7e0a0'),
  medal({ ...runner, ...cool }, '1st-place-medal', '#ffc27a'),
  medal({ ...intern, ...costumes.guowang }, 'sparkles', '#c9a8f0'),
];

export const things: Record<string, Picture> = {
  'image/clock': clock,
  'image/hand': hand,
  'image/hub': hub,
  'image/swatter': swatter,
  'image/for-sale': board('整栋出售', '#e8453c'),
  'image/parking': board('私人停车场', '#2f7fd0'),
  'image/desk-green': desk('#5fb08a'),
  'image/desk-pink': desk('#f08aa8'),
  'image/desk-blue': desk('#5f93d8'),
  'image/desk-wood': desk('#c98a55'),
  'image/laptop': laptop,
  'image/ring-light': ringLight,
  'image/paperwork': paperwork,
  'image/urgent': urgent,
  'image/contract': contract,
  'image/car-key': carKey,
  'image/melon': melon,
  'image/lost-and-found': lostAndFound,
  'image/crate': crate,
  'image/bin': bin,
  'image/fallen-bin': fallenBin,
  'image/live': live,
  ...Object.fromEntries(medals.map((drawn, index) => [`icon/${index + 1}`, icon(drawn)])),
  ...Object.fromEntries(medals.map((drawn, index) => [`image/big/${index + 1}`, icon(drawn, 260)])),
};
