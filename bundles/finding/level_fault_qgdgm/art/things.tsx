/** What is odd about the flat tonight, and what hides it. */
import {
  Darkness,
  darker,
  Letters,
  type LookName,
  lighter,
  type MotionName,
  Person,
  type Picture,
  Portrait,
  Prop,
  picture,
  Room,
  Shadow,
  scene,
} from '#art';
import { girl } from './girl.ts';
import { lamp, plum } from './room.tsx';

/** Water, a fish, and a bowl around them. */
const fishBowl = picture(
  120,
  104,
  <g>
    <path d="M26 8h68q26 20 26 50 0 28-28 46H28Q0 86 0 58 0 28 26 8z" fill="#cfeefa" opacity=".55" />
    <path d="M4 42h112q4 8 4 16 0 28-28 46H28Q0 86 0 58q0-8 4-16z" fill="#5fc0e6" opacity=".85" />
    <ellipse cx="60" cy="42" rx="56" ry="7" fill="#a8e2f6" />
    <path d="M20 92q14-14 28-4 12-12 26-2 14-8 26 4l-8 14H28z" fill="#e9cf9a" />
    <Prop art="tropical-fish" at={[60, 66]} size={54} />
    <path d="M14 40q-8 22 4 42" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".75" />
    <ellipse cx="60" cy="8" rx="35" ry="6" fill="none" stroke="#eefaff" stroke-width="4" />
  </g>,
);

/** The strokes of the two letters. */
const letters = { s: 'M29 14c-5-5-15-3-14 3s14 4 14 11-11 8-16 2', o: 'M22 12a8 10 0 1 0 .1 0z' };

const bubble = (letter: keyof typeof letters) =>
  picture(
    44,
    44,
    <g fill="none" stroke-linecap="round">
      <circle cx="22" cy="22" r="20" fill="#e6f8ff" stroke="#7fcdec" stroke-width="3" opacity=".95" />
      <path d="M7 20q1-8 7-12" stroke="#fff" stroke-width="4" />
      <path d={letters[letter]} stroke="#d8382f" stroke-width="5.5" />
    </g>,
  );

const chime = picture(
  130,
  176,
  <g>
    <path d="M65 0v52" stroke="#e9dff5" stroke-width="4" />
    <Prop art="wind-chime" at={[65, 110]} size={128} />
  </g>,
);

/** A paper cut-out in its three poses; the arms are given. */
const paperDoll = (arms: string, face: 'calm' | 'wink' | 'grin') =>
  picture(
    96,
    124,
    <g>
      <path d={arms} fill="none" stroke="#d43b3b" stroke-width="15" stroke-linecap="round" />
      <path d={arms} fill="none" stroke="#f7e7c8" stroke-width="7" stroke-linecap="round" />
      <path d="M34 60h28l16 50q-30 14-60 0z" fill="#e0453f" />
      <path d="M48 64v46M36 76l24 0M31 92h34" stroke="#ffd166" stroke-width="4" stroke-linecap="round" />
      <path d="M36 112v10M60 112v10" stroke="#f7e7c8" stroke-width="10" stroke-linecap="round" />
      <circle cx="20" cy="20" r="11" fill="#2d2320" />
      <circle cx="76" cy="20" r="11" fill="#2d2320" />
      <circle cx="48" cy="36" r="30" fill="#fff6e4" />
      <path d="M18 34Q20 6 48 6t30 28Q66 18 48 20T18 34z" fill="#2d2320" />
      <circle cx="30" cy="46" r="7" fill="#f2766e" />
      <circle cx="66" cy="46" r="7" fill="#f2766e" />
      {faces[face]}
    </g>,
  );

const line = { fill: 'none', stroke: '#2d2320', 'stroke-width': 4, 'stroke-linecap': 'round' };
const faces = {
  calm: (
    <g>
      <circle cx="38" cy="37" r="4" fill="#2d2320" />
      <circle cx="58" cy="37" r="4" fill="#2d2320" />
      <path d="M43 51h10" {...line} />
    </g>
  ),
  wink: (
    <g>
      <circle cx="38" cy="37" r="4" fill="#2d2320" />
      <path d="M53 38q5-6 10 0M42 49q6 7 12 0" {...line} />
    </g>
  ),
  grin: (
    <g>
      <path d="M33 38q5-7 10 0M53 38q5-7 10 0" {...line} />
      <path d="M39 47h18q-1 13-9 13t-9-13z" fill="#a52a32" />
      <path d="M44 55q4-3 8 0v8q-4 5-8 0z" fill="#ff8f8f" />
    </g>
  ),
};

/** The cup is 74 wide; the tea in it is a picture of its own, of which less and less is seen. */
const cup = picture(
  74,
  112,
  <g>
    <path d="M7 34h60l-7 70q-1 8-9 8H23q-8 0-9-8z" fill="#f4f8fb" opacity=".6" />
    <path d="M7 34h60l-7 70q-1 8-9 8H23q-8 0-9-8z" fill="none" stroke="#fff" stroke-width="3" opacity=".9" />
  </g>,
);
const tea = picture(
  60,
  58,
  <g>
    <path d="M1 0h58l-5 50q-1 8-9 8H15q-8 0-9-8z" fill="#d9a06c" />
    <path d="M1 0h58l-1 8H2z" fill="#efc79b" />
    <g fill="#4a2c20">
      {[
        [17, 50],
        [29, 51],
        [41, 50],
        [23, 41],
        [36, 41],
        [46, 39],
        [13, 38],
      ].map(([x, y]) => (
        <circle cx={x} cy={y} r="5.4" />
      ))}
    </g>
  </g>,
);
const lid = picture(
  82,
  112,
  <g>
    <path d="M46 0l9 3-11 36h-9z" fill="#8d6be0" />
    <path d="M9 28q0-12 12-12h40q12 0 12 12z" fill="#63c79a" />
    <rect x="3" y="27" width="76" height="11" rx="5" fill="#4aa97e" />
    <path d="M20 46l5 52" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".6" />
    <path d="M13 66h56l-3 30H16z" fill="#fff3dc" opacity=".92" />
    <Letters at={[41, 81]} size={24} fill="#c9435a">
      奶茶
    </Letters>
  </g>,
);

const frost = '#e8f8ff';
const thermometer = picture(
  112,
  196,
  <g>
    <g fill={frost} opacity=".7">
      <path d="M4 60l16-8 6-22 12 14 18-16 14 16 20-8 2 24 18 12-12 20 12 22-14 16 6 24-22 4-8 22-16-10-18 14-12-18-22 2 2-24L2 130l12-16L2 94l12-14z" />
    </g>
    <rect x="26" y="14" width="60" height="172" rx="16" fill="#7f5030" />
    <rect x="26" y="14" width="60" height="166" rx="16" fill="#fff6e4" />
    <path d="M74 34H62M74 52H66M74 70H62M74 88H66M74 106H62" stroke="#5b3a29" stroke-width="3" />
    <rect x="40" y="28" width="14" height="92" rx="7" fill="#d5e2ea" />
    <rect x="43" y="106" width="8" height="20" fill="#3f8fe0" />
    <circle cx="47" cy="128" r="12" fill="#3f8fe0" />
    <circle cx="43" cy="124" r="4" fill="#fff" opacity=".7" />
    <rect x="27" y="142" width="58" height="34" rx="7" fill="#24406e" />
    <Letters at={[56, 159]} size={24} fill="#aee9ff">
      -50°
    </Letters>
    <path d="M28 186l5 10 5-10zM46 186l6 10 5-10zM66 186l5 10 6-10z" fill={frost} />
  </g>,
);

const black = '#33232b';
const shine = '#8a6478';

/** A wig with a ribbon, out of a drawer and down to the floor. */
const hair = picture(
  84,
  104,
  <g>
    <path d="M2 0h80v10H2z" fill="#3a2418" />
    <path
      d="M14 2h56c10 16 12 30 8 48 6 18 4 34-6 50-2-8-4-12-8-16-2 8-8 16-16 20 0-8-2-12-6-16-4 6-10 12-18 14 2-8 0-14-2-20-4 4-10 8-16 8 4-12 4-24 0-36-6-20-2-38 8-52z"
      fill={black}
    />
    <g fill="none" stroke={shine} stroke-width="3" stroke-linecap="round">
      <path d="M18 20q-6 14 0 30M30 14q-4 14 0 26M54 14q5 14 0 26M66 20q7 14 1 30" />
      <path d="M16 62q4 12 0 24M30 60q2 16-2 28M46 60q4 16 2 28M62 62q2 12 0 18" opacity=".55" />
    </g>
    <path d="M42 47L18 36q-5 11 0 23zM42 47l24-11q5 11 0 23z" fill="#ff7d9c" />
    <path d="M42 47L22 42M42 47l20-5" stroke="#d84f74" stroke-width="2.5" stroke-linecap="round" />
    <circle cx="42" cy="47" r="7" fill="#ff5d84" />
  </g>,
);

/** Over the eyes of the library's bear. */
const lids = picture(
  110,
  110,
  <g>
    <circle cx="45.4" cy="27" r="5.5" fill="#a65f3e" />
    <circle cx="69.2" cy="30" r="5.5" fill="#a65f3e" />
    <path d="M40 27q5 5 11 0M64 30q5 5 11 0" fill="none" stroke="#4a2618" stroke-width="2.6" stroke-linecap="round" />
  </g>,
);

const drop = picture(
  46,
  46,
  <g>
    <circle cx="23" cy="23" r="21" fill="#c9ecfb" opacity=".85" />
    <circle cx="23" cy="23" r="21" fill="none" stroke="#8fcfee" stroke-width="2.5" />
    <path d="M10 20q2-9 10-11" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" />
  </g>,
);

const coat = '#14122a';
/** From afar a person with wild arms; from near a coat that somebody hung out to dry. */
const fallingCoat = picture(
  120,
  150,
  <g fill={coat} stroke="#8ea4ee" stroke-width="3" stroke-linejoin="round">
    <circle cx="60" cy="22" r="17" />
    <path d="M40 40h40l34-26 6 18-32 34 10 76q-16-8-24 2-14-10-28 0-8-8-22-2l8-76L0 36l8-18z" />
    <path d="M60 44v92M48 60h4M48 80h4" stroke={lighter(coat, 0.3)} stroke-width="3" fill="none" />
  </g>,
);

/** Comes from under the sofa with the fingers first. */
const hand = picture(
  84,
  130,
  <g>
    <path d="M25 0h32v70H25z" fill="#f3cda8" />
    <path d="M50 0h7v70h-7z" fill="#b5703a" opacity=".55" />
    <path d="M17 0h48v26q-24 8-48 0z" fill="#6a5acd" />
    <path d="M17 18h48v8q-24 8-48 0z" fill="#8f82e6" />
    <Prop art="hand-with-fingers-splayed-light-skin-tone" at={[42, 88]} size={80} turn={180} />
  </g>,
);

/** What the television shows: this very room, and her in it. */
const news = picture(
  180,
  100,
  <g>
    <g transform="scale(.25)">
      <Room place={plum} width={720} height={400} horizon={0.7}>
        <Prop art="table-lamp" at={[130, 176]} size={110} colour="#ffb35c" />
        <Prop art="bedside-table" at={[130, 262]} size={80} />
        <Prop art="sofa" at={[520, 214]} size={[300, 156]} colour="#3f97a6" />
      </Room>
    </g>
    <Person look={girl} does="startled" height={66} at={[84, 80]} />
    <rect y="70" width="180" height="30" fill="#d8382f" />
    <rect x="6" y="5" width="58" height="28" rx="6" fill="#d8382f" />
    <Letters at={[35, 19]} size={24} fill="#fff">
      直播
    </Letters>
    <Letters at={[90, 85]} size={24} fill="#fff">
      有人不睡觉！
    </Letters>
  </g>,
);

/** Lies over the whole scene until all is well; it leaves the lamp its light. */
const night = {
  ...scene(<Darkness strength={0.5} spots={[{ at: lamp, radius: 430 }]} />),
  soft: true,
};

/** The bars go over what falls outside. */
const bars = picture(
  172,
  198,
  <g>
    <rect x="80" width="12" height="198" fill="#f4e6d3" />
    <rect x="88" width="4" height="198" fill={darker('#f4e6d3', 0.16)} />
    <rect y="69" width="172" height="10" fill="#f4e6d3" />
    <rect y="76" width="172" height="4" fill={darker('#f4e6d3', 0.16)} />
  </g>,
);

/** As dark as those of everything else. */
const shadow = picture(
  150,
  44,
  <g>
    <Shadow at={[75, 22]} radius={72} height={40} opacity={0.75} />
  </g>,
);

/** Who writes in the chat. */
const face = (look: LookName, feels: MotionName, ground: string) =>
  picture(72, 72, <Portrait look={look} feels={feels} at={[36, 36]} size={72} ground={ground} />);

export const things = {
  'image/face-landlord': face('landlord', 'nervous', '#a6dcf5'),
  'image/face-neighbour': face('father', 'shocked', '#ffd27a'),
  'image/face-courier': face('rider', 'puzzled', '#b9e5a8'),
  'image/face-janitor': face('guard', 'suspicious', '#ffc59a'),
  'image/face-friend': face('student', 'afraid', '#f7c5e3'),
  'image/shadow': shadow,
  'image/fish-bowl': fishBowl,
  'image/bubble-s': bubble('s'),
  'image/bubble-o': bubble('o'),
  'image/chime': chime,
  'image/doll-1': paperDoll('M36 70L16 92M60 70l20 22', 'calm'),
  'image/doll-2': paperDoll('M36 70L16 92M60 70l24-22', 'wink'),
  'image/doll-3': paperDoll('M36 70L12 48M60 70l24-22', 'grin'),
  'image/cup': cup,
  'image/tea': tea,
  'image/lid': lid,
  'image/thermometer': thermometer,
  'image/hair': hair,
  'image/lids': lids,
  'image/drop': drop,
  'image/coat': fallingCoat,
  'image/bars': bars,
  'image/hand': hand,
  'image/news': news,
  'image/night': night,
} satisfies Record<string, Picture>;
