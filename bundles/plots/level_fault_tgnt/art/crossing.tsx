/** A crossing at the edge of town, seen from the pavement; the road comes out of the hills. */
import { darker, Letters, lighter, type Picture, Prop, picture, Shadow, Sky, scene, sceneSize } from '#art';

const road = '#7f8798';
const grass = '#9fcf7d';
const pavement = '#dccfbc';

const Stripes = () => (
  <g fill="#fff8ea">
    {/* One is missing. */}
    {[0, 1, 2, 4, 5].map(i => (
      <path d={`M${i * 96 - 24} 770h58l-14 132h-66z`} />
    ))}
  </g>
);

const NoodleShop = () => (
  <g>
    <path d="M-10 170h214v250l-214 96z" fill="#f0c08a" />
    <path d="M204 170l34 16v212l-34 22z" fill="#c9925f" />
    <path d="M-10 150h232l26 30H-10z" fill="#b9463c" />
    <rect x="12" y="188" width="172" height="62" rx="8" fill="#a8323a" />
    <Letters at={[98, 220]} size={48} fill="#ffe08a">
      老王面馆
    </Letters>
    <path d="M10 282h92v134l-92 42z" fill="#ffe3a0" />
    <path d="M122 282h62v134l-62 28z" fill="#7a4b31" />
    <path d="M0 262h204v24q-17 16-34 0-17 16-34 0-17 16-34 0-17 16-34 0-17 16-34 0-17 16-34 0z" fill="#fff3da" />
    <Prop art="steaming-bowl" at={[56, 376]} size={70} />
  </g>
);

export const crossing: Picture = scene(
  <g>
    <g transform="translate(0 -145)">
      <Sky width={sceneSize.width} height={420} />
    </g>
    <path d="M0 190q120-80 260-30 110-90 230-20 120-60 260 10v160H0z" fill="#a8d4c4" />
    <path d="M0 230q200-60 380-20t370-30v900H0z" fill={grass} />
    <Prop art="evergreen-tree" stands={[330, 262]} size={90} />
    <Prop art="deciduous-tree" stands={[410, 246]} size={80} />
    <Prop art="deciduous-tree" stands={[716, 300]} size={130} />
    <path d="M598 204C560 262 60 300-160 720V1070H560C560 560 650 330 628 204z" fill={darker(road, 0.25)} />
    <path d="M600 204C568 268 90 310-130 720V1070H540C540 560 642 330 626 204z" fill={road} />
    <path
      d="M612 214C590 300 330 420 214 720"
      fill="none"
      stroke="#fff4d0"
      stroke-width="9"
      stroke-dasharray="34 30"
      opacity=".8"
    />
    <path d="M750 420C640 470 560 640 552 1070H750z" fill={darker(pavement, 0.2)} />
    <path d="M750 432C652 482 574 640 568 1070H750z" fill={pavement} />
    <path
      d="M590 780h160M578 900h172M610 660h140M660 560h90M660 660l-10 120M690 780v120M630 900l-8 160"
      stroke={darker(pavement, 0.14)}
      stroke-width="4"
    />
    <Stripes />
    <NoodleShop />
    <g fill="#3d3a52" opacity=".75">
      {[
        [462, 404, 14],
        [424, 440, 20],
      ].map(([x, y, r]) => (
        <ellipse cx={x} cy={y} rx={r} ry={r! * 0.5} />
      ))}
      <path d="M340 500q20-26 62-22 46 4 40 26-8 22-58 20-50 2-44-24z" />
    </g>
    <path d="M366 492q18-10 40-6" fill="none" stroke="#b9a8e8" stroke-width="6" stroke-linecap="round" />
  </g>,
);

/** Comes by itself. */
export const car: Picture = picture(
  440,
  440,
  <g>
    <Shadow at={[220, 390]} radius={200} height={34} />
    <Prop art="oncoming-automobile" at={[220, 210]} size={430} />
  </g>,
);

export const trafficLight: Picture = picture(
  90,
  330,
  <g>
    <Shadow at={[45, 318]} radius={36} />
    <rect x="38" y="130" width="14" height="188" rx="5" fill="#5a6072" />
    <rect x="8" y="4" width="74" height="150" rx="18" fill="#2f3444" />
    <circle cx="45" cy="40" r="25" fill="#ff5a52" />
    <circle cx="45" cy="78" r="8" fill="#5a5440" />
    <circle cx="45" cy="116" r="25" fill="#4be07a" />
    <path d="M30 32q6-10 16-10M30 108q6-10 16-10" stroke="#fff" stroke-width="5" fill="none" stroke-linecap="round" />
  </g>,
);

export const code: Picture = picture(
  110,
  140,
  <g>
    <Shadow at={[55, 130]} radius={46} />
    <path d="M20 60L12 132M90 60l8 72" stroke="#8a5c3a" stroke-width="9" stroke-linecap="round" />
    <rect x="4" y="4" width="102" height="112" rx="8" fill="#3fae6a" />
    <rect x="14" y="12" width="82" height="76" rx="4" fill="#fff" />
    <path
      d="M20 18h22v22H20zM68 18h22v22H68zM20 62h22v20H20zM50 20h10v12H50zM48 44h16v12H48zM70 48h18v10H70zM54 64h12v16H54zM74 66h14v14H74zM22 46h14v8H22z"
      fill="#23263a"
    />
    <Letters at={[55, 102]} size={22} fill="#ffffff">
      扫我
    </Letters>
  </g>,
);

export const bowl: Picture = picture(
  120,
  110,
  <g>
    <Shadow at={[60, 98]} radius={46} />
    <Prop art="gem-stone" at={[60, 36]} size={66} />
    <path d="M12 48h96q-2 50-48 50T12 48z" fill="#d9e4ec" />
    <path d="M12 48h96l-2 12H14z" fill="#8fa3b8" />
  </g>,
);

export const notice: Picture = picture(
  150,
  200,
  <g>
    <Shadow at={[75, 190]} radius={62} />
    <path d="M30 130v58M120 130v58" stroke="#8a5c3a" stroke-width="11" stroke-linecap="round" />
    <rect x="4" y="4" width="142" height="140" rx="8" fill="#8a5c3a" />
    <rect x="14" y="14" width="122" height="120" rx="3" fill="#fffaf0" />
    <Letters at={[75, 34]} size={28} fill="#d8434f">
      寻车启事
    </Letters>
    <Prop art="automobile" at={[75, 78]} size={66} />
    <Letters at={[75, 118]} size={22}>
      没有刹车
    </Letters>
  </g>,
);

/** A guest from below, with a lid for a hat. */
export const guest: Picture = picture(
  130,
  130,
  <g>
    <ellipse cx="65" cy="106" rx="60" ry="20" fill="#2a2c3c" />
    <ellipse cx="65" cy="102" rx="50" ry="14" fill="#11121c" />
    <Prop art="octopus" at={[65, 66]} size={88} />
    <ellipse cx="65" cy="26" rx="44" ry="13" fill="#4a5062" />
    <ellipse cx="65" cy="21" rx="44" ry="13" fill="#8b93a6" />
    <path d="M36 18h58M40 25h50" stroke="#5a6072" stroke-width="4" />
  </g>,
);

export const peel: Picture = picture(
  110,
  70,
  <g>
    <Shadow at={[55, 60]} radius={46} />
    <path d="M52 14q6-8 12 0l4 18q26 4 38 26-26 4-42-8-8 14-24 14-2-14 6-22-18 10-40 6 8-20 40-20z" fill="#ffd23f" />
    <path d="M64 30q22 6 36 26-22 0-38-14zM46 42q-14 10-34 4 14-10 34-12z" fill="#fff2b0" />
  </g>,
);

/** The post with the bar, and the button that nobody remembers. */
const Box = ({ lamp, cover }: { lamp: string; cover?: 'whole' | 'cracked' }) => (
  <g>
    <rect x="6" y="6" width="138" height="168" rx="16" fill="#23263a" />
    <rect x="12" y="12" width="126" height="156" rx="12" fill="#ffd02e" />
    <path d="M12 148h126v8q0 12-12 12H24q-12 0-12-12z" fill="#23263a" />
    <path d="M24 150h18l-10 16H14zM62 150h18l-10 16H52zM100 150h18l-10 16H90z" fill="#ffd02e" />
    <Letters at={[75, 32]} size={29} fill="#23263a">
      拦车
    </Letters>
    <circle cx="75" cy="96" r="46" fill="#fff" />
    <circle cx="75" cy="98" r="38" fill={darker(lamp, 0.3)} />
    <circle cx="75" cy="92" r="38" fill={lamp} />
    <path d="M50 82q8-20 28-20" stroke="#fff" stroke-width="9" fill="none" stroke-linecap="round" />
    {cover && <circle cx="75" cy="95" r="48" fill="#cfeaff" opacity=".2" />}
    {cover === 'cracked' && (
      <path
        d="M75 94L40 62M75 94l40-24M75 94L62 140M75 94l34 30M75 94L34 106M52 74l8-12M98 80l10 8M66 120l-16 2"
        stroke="#ffffff"
        stroke-width="5"
        fill="none"
        stroke-linecap="round"
      />
    )}
  </g>
);

export const button = {
  'image/button': picture(150, 180, <Box lamp="#ff3b30" cover="whole" />),
  'image/button-cracked': picture(150, 180, <Box lamp="#ff3b30" cover="cracked" />),
  'image/button-free': picture(150, 180, <Box lamp="#ff7a2e" />),
  'image/button-green': picture(150, 180, <Box lamp="#35d66b" />),
};

export const post: Picture = picture(
  90,
  300,
  <g>
    <Shadow at={[45, 286]} radius={42} />
    <rect x="24" y="20" width="42" height="266" rx="8" fill="#4a5062" />
    <rect x="30" y="20" width="12" height="266" rx="5" fill={lighter('#4a5062', 0.3)} />
  </g>,
);

/** Points up as long as nobody wants anything from it. */
export const bar: Picture = picture(
  44,
  560,
  <g>
    <rect x="8" y="4" width="28" height="540" rx="12" fill="#ffffff" />
    <path
      d="M8 60l28-30v50L8 110zM8 160l28-30v50L8 210zM8 260l28-30v50L8 310zM8 360l28-30v50L8 410zM8 460l28-30v50L8 510z"
      fill="#ee4f48"
    />
    <circle cx="22" cy="536" r="20" fill="#2f3444" />
    <circle cx="22" cy="536" r="8" fill="#a9b3c4" />
  </g>,
);
