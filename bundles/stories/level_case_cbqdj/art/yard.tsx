/** The yard behind the house, somebody in the doorway, and a morning. */
import { darker, Garden, Letters, type Picture, Prop, picture, Room, Shadow, scene } from '#art';

const yard = scene(
  <Garden weather="night">
    <path d="M0 300h750v190H0z" fill="#cfc3ac" />
    {[0, 1, 2, 3].map(row => (
      <path
        d={`M0 ${346 + row * 46}h750${[0, 1, 2, 3, 4, 5, 6, 7].map(i => `M${i * 110 + (row % 2) * 55} ${300 + row * 46}v46`).join('')}`}
        stroke="#b3a68c"
        stroke-width="5"
      />
    ))}
    <path d="M0 288h750v18H0z" fill="#a4967c" />
    <Prop art="garden-gate" stands={[375, 506]} size={[260, 290]} />
  </Garden>,
);

const grave = (isWet: boolean) =>
  picture(
    240,
    230,
    <g>
      <Shadow at={[120, 214]} radius={112} height={26} />
      <path d="M60 190V70q0-56 60-56t60 56v120z" fill="#a9b0b4" />
      <path d="M72 186V74q0-44 48-44 30 0 42 20-10-10-30-10-44 0-44 44v102z" fill="#c9d0d3" />
      <Prop art="ribbon" at={[122, 92]} size={58} />
      <path d="M10 208q20-50 110-48 90-2 110 48z" fill={isWet ? '#6f4a2c' : '#b08a5c'} />
      {isWet ? (
        <path
          d="M70 176v-22M70 164l-12-10M120 168v-26M120 154l12-12M172 176v-22M172 166l12-10"
          stroke="#6fbf4c"
          stroke-width="8"
          stroke-linecap="round"
        />
      ) : (
        <path d="M60 186l24 10M120 180l10 16M160 184l24 8" stroke="#8a6a44" stroke-width="5" stroke-linecap="round" />
      )}
    </g>,
  );

const well = picture(
  220,
  280,
  <g>
    <Shadow at={[110, 266]} radius={104} height={28} />
    <path d="M30 150V40M190 150V40" stroke="#7a4f30" stroke-width="15" stroke-linecap="round" />
    <path d="M2 56L110 2l108 54-14 16L110 26 16 72z" fill="#a8503c" />
    <path d="M110 40v90" stroke="#d9c08c" stroke-width="6" />
    <path d="M14 150h192v92q-96 40-192 0z" fill="#a7adb3" />
    <path
      d="M14 186h192M14 222h192M60 160v26M140 160v26M100 186v36M180 186v36M50 222v28M140 222v32"
      stroke={darker('#a7adb3', 0.2)}
      stroke-width="5"
    />
    <ellipse cx="110" cy="150" rx="96" ry="24" fill="#c4cacf" />
    <ellipse cx="110" cy="152" rx="76" ry="16" fill="#2f4f6a" />
  </g>,
);

const porch = scene(
  <Room place="living-room">
    <rect x="190" y="40" width="370" height="560" fill="#fff1c4" />
    <path d="M190 40h370v560h-24V64H214v536h-24z" fill="#7a4f30" />
    <path d="M190 600h370l120 465H70z" fill="#fff1c4" opacity=".5" />
  </Room>,
);

const live = picture(
  190,
  330,
  <g>
    <path d="M95 210v100M95 250l-60 72M95 250l60 72" stroke="#3a3f4c" stroke-width="10" stroke-linecap="round" />
    <rect x="22" y="4" width="146" height="220" rx="20" fill="#20242c" />
    <rect x="32" y="18" width="126" height="190" rx="10" fill="#3b4a78" />
    <rect x="40" y="28" width="82" height="32" rx="10" fill="#ee4a46" />
    <Letters at={[81, 44]} size={23} fill="#ffffff">
      直播中
    </Letters>
    <Letters at={[95, 100]} size={30} fill="#ffffff">
      10万人
    </Letters>
    <Letters at={[95, 136]} size={25} fill="#ffe27a">
      在看
    </Letters>
    <Prop art="police-car-light" at={[95, 178]} size={42} />
  </g>,
);

const hospital = scene(
  <Room place="ward">
    <Prop art="window-day" at={[540, 190]} size={[240, 260]} />
    <g transform="translate(140 180)">
      <rect x="-96" y="-64" width="192" height="140" rx="14" fill="#dfe8ec" />
      <rect x="-82" y="-50" width="164" height="104" rx="6" fill="#123a34" />
      <path
        d="M-78 6h34l10-10 8 10h16l8-36 14 62 10-26h16l8-10 8 10h20"
        fill="none"
        stroke="#6fe0a4"
        stroke-width="6"
        stroke-linejoin="round"
      />
    </g>
    <Prop art="bedside-table" stands={[90, 690]} size={[140, 150]} />
    <Prop art="bouquet" at={[90, 490]} size={120} />
  </Room>,
);

const hospitalBed = picture(
  480,
  290,
  <g>
    <Shadow at={[240, 276]} radius={220} height={30} />
    <path d="M20 40v220M460 90v170" stroke="#9fb2bd" stroke-width="16" stroke-linecap="round" />
    <rect x="20" y="160" width="440" height="36" rx="10" fill="#c4d2d8" />
    <rect x="28" y="124" width="424" height="46" rx="18" fill="#ffffff" />
    <rect x="36" y="84" width="130" height="56" rx="26" fill="#eef5f8" />
  </g>,
);

const blanket = picture(
  300,
  90,
  <g>
    <path d="M0 30Q40 0 120 6h140q40 4 40 30v48H0z" fill="#86c4b0" />
    <path d="M0 30Q40 0 120 6L96 84H0z" fill="#a5d8c6" />
  </g>,
);

export const outside = {
  'image/yard': yard,
  'image/grave': grave(false),
  'image/grave-wet': grave(true),
  'image/well': well,
  'image/porch': porch,
  'image/live': live,
  'image/hospital': hospital,
  'image/hospital-bed': hospitalBed,
  'image/blanket': blanket,
} satisfies Record<string, Picture>;
