/** What Huanhuan has drawn for each day. People, and what can be moved, are not in it yet. */
import { far, Letters, type Picture, Prop, Room, scene } from '#art';
import { entries } from '../diary.ts';
import { Beach } from './beach.tsx';
import { frame } from './frame.ts';
import { page, Sheet } from './page.tsx';

const { width, height } = frame;
const size = { width, height };

const cover = scene(
  <g>
    <rect y="-145" width="750" height="1210" fill="#f2a33a" />
    <rect x="52" y="-110" width="660" height="1140" rx="34" fill="#ffc767" />
    <rect x="120" y="150" width="520" height="230" rx="30" fill="#fffaec" />
    <Letters at={[380, 232]} size={98} fill="#d9573f">
      欢欢日记
    </Letters>
    <Letters at={[380, 328]} size={40} fill="#3f5f9c">
      二年级三班　田欢欢
    </Letters>
    <Prop art="dog-face" at={[250, 560]} size={150} />
    <Prop art="lobster" at={[500, 540]} size={150} />
    <Prop art="soft-ice-cream" at={[380, 700]} size={160} />
    <Letters at={[380, 860]} size={38} fill="#8a4f22">
      老师检查用，里面全是真的！
    </Letters>
    <rect x="0" y="-145" width="34" height="1210" fill="#c9761a" />
  </g>,
);

const photoDay = page(
  entries.mon,
  <Room place="living-room" {...size}>
    <Prop art="window-day" at={[140, 170]} />
    <Prop art="framed-picture" at={[540, 130]} size={110} />
    <Prop art="sofa" stands={[350, 520]} size={[430, 210]} />
    <Prop art="potted-plant" stands={[636, 500]} size={130} />
    <Prop art="rug" at={[345, 620]} size={[560, 130]} />
  </Room>,
);

const lobsterDay = page(
  entries.tue,
  <Room place="restaurant" {...size}>
    <Prop art="red-paper-lantern" at={[90, 110]} size={120} />
    <Prop art="red-paper-lantern" at={[600, 110]} size={120} />
    <Letters at={[345, 110]} size={58} fill="#ffe083" edge="#a3262a">
      大龙虾　四百
    </Letters>
    <Prop art="tropical-fish" at={[345, 230]} size={80} />
  </Room>,
);

const seaDay = page(
  entries.wed,
  <Beach {...size}>
    <Prop art="beach-with-umbrella" stands={[110, 560]} size={190} />
    <Prop art="crab" at={[250, 650]} size={54} />
    <Prop art="spiral-shell" at={[640, 660]} size={44} />
  </Beach>,
);

const bedroom = (
  <Room place="kids-room" night {...size}>
    <Prop art="window-night" at={[150, 180]} />
    <Prop art="bookcase" stands={[610, 450]} size={[150, 230]} tint="#1d2452" tinted={0.35} />
    <Prop art="rug" at={[230, 620]} size={[360, 96]} colour="#5d6fae" />
  </Room>
);
const milkDay = page(entries.thu, bedroom);

const homeworkDay = page(
  entries.fri,
  <Room place="entrance" {...size}>
    <Prop art="wall-clock" at={[110, 120]} size={90} />
    <Prop art="framed-picture" at={[590, 150]} size={110} />
    <Prop art="shoe-rack" stands={[590, 470]} size={150} />
  </Room>,
);

/** What is played on the television. */
const Game = () => (
  <g transform="translate(91 248)">
    <rect width="198" height="112" rx="5" fill="#6fc3f2" />
    <path d="M0 88h198v24H0z" fill="#5bb04a" />
    <path d="M0 88h198" stroke="#3d8433" stroke-width="5" />
    <path d="M112 88V62h26v26zM138 88V44h26v44z" fill="#d98a3f" stroke="#a9632a" stroke-width="3" />
    <path d="M20 24h34M30 14h18M100 18h30" stroke="#fff" stroke-width="9" stroke-linecap="round" />
    <g fill="#ffd23c" stroke="#c98a1c" stroke-width="3">
      <circle cx="76" cy="40" r="7" />
      <circle cx="96" cy="32" r="7" />
    </g>
    <Prop art="dog-face" at={[56, 66]} size={34} />
  </g>
);

const gameRoom = page(
  entries.fri,
  <Room place="kids-room" {...size}>
    <Prop art="window-night" at={[560, 160]} />
    <Prop art="tv-stand" stands={[190, 470]} size={[280, 260]} />
    <Game />
    <Prop art="rug" at={[380, 600]} size={[560, 150]} />
    <Prop art="books" stands={[630, 510]} size={90} />
  </Room>,
);

const cookingDay = page(
  entries.sat,
  <Room place="kitchen" {...size}>
    <Prop art="wall-cabinet" at={[180, 110]} />
    <Prop art="cooker-hood" at={[500, 120]} />
    <Prop art="kitchen-counter" stands={[180, 460]} />
    <Prop art="stove" stands={[500, 460]} />
    <Prop art="fire" at={[500, 300]} size={90} />
    <Prop art="fridge" stands={[640, 480]} />
  </Room>,
);

const livingRoom = (
  <>
    <Prop art="window-day" at={[345, 170]} />
    <Prop art="sofa" stands={[330, 500]} size={[340, 170]} />
  </>
);

const messyDay = page(
  entries.sun,
  <Room place="living-room" {...size}>
    {livingRoom}
    <Prop art="wardrobe" stands={[590, 480]} size={[170, 290]} />
    {(
      [
        ['pizza', 90, 560, 110],
        ['socks', 240, 640, 80],
        ['wastebasket', 640, 620, 120],
        ['sponge', 500, 640, 60],
        ['bento-box', 380, 600, 100],
        ['t-shirt', 160, 460, 110],
        ['steaming-bowl', 480, 560, 90],
        ['banana', 320, 670, 80],
        ['jeans', 420, 470, 100],
        ['joystick', 60, 660, 90],
      ] as const
    ).map(([art, x, y, side]) => (
      <Prop art={art} at={[x, y]} size={side} />
    ))}
  </Room>,
);

const tidyDay = page(
  entries.sun,
  <Room place="living-room" {...size}>
    {livingRoom}
    <Prop art="bouquet" at={[330, 470]} size={80} />
    <Prop art="rug" at={[300, 620]} size={[420, 110]} />
  </Room>,
);

/** Only its paper is seen, and what shines through it. */
const back: Picture = { ...scene(<Sheet />), soft: false };

export const pages = {
  cover,
  mon: photoDay,
  tue: lobsterDay,
  wed: seaDay,
  thu: milkDay,
  fri: homeworkDay,
  youxi: gameRoom,
  sat: cookingDay,
  luan: messyDay,
  sun: tidyDay,
  back: far(back),
};
