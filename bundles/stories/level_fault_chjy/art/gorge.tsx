/** A road that ends in the air, somebody on a branch, and somebody in the river. */
import { Card, darker, lighter, type Picture, Prop, picture, prop, Sky, scene, sceneSize } from '#art';

const stone = '#c08e74';
const grass = '#9aa95a';
const river = '#5f86b4';

const Ledge = ({ at: [x, y], width }: { at: readonly [number, number]; width: number }) => (
  <g transform={`translate(${x} ${y})`}>
    <path d={`M${-width / 2} 0l26 58 40 12 30 54 40-50 ${width - 180}-14 44-60z`} fill={darker(stone, 0.2)} />
    <path
      d={`M${-width / 2 - 6}-4q${width / 2}-26 ${width + 12} 0v16q-30 16-60 4-40 14-70 0-50 16-${width - 130} 2z`}
      fill={grass}
    />
  </g>
);

const gorge = scene(
  <g>
    <g transform="translate(0 -145)">
      <Sky width={sceneSize.width} height={760} weather="evening" />
    </g>
    <path d="M300 330q60-90 130-60 60-90 150-50 70-60 170-30v400H300z" fill="#b98aa0" />
    <path d="M300 470q90-80 180-30 90-70 270-20v400H300z" fill="#a4748a" />
    <path d="M750 300l-70 24-24 90 26 80-38 110 24 80-30 90h112z" fill={darker(stone, 0.14)} />
    <path d="M750 300l-70 24-10 30 80-12z" fill={grass} />
    <path
      d="M700 400l-20 90 36 60M690 600l30 70"
      fill="none"
      stroke={darker(stone, 0.3)}
      stroke-width="7"
      stroke-linejoin="round"
    />
    <Prop art="evergreen-tree" stands={[716, 318]} size={150} />
    <rect y="690" width="750" height="380" fill={river} />
    <path d="M0 690h750v26q-90 14-180 0t-190 4-190-4-190 4z" fill={lighter(river, 0.3)} />
    <path d="M0 330H344l18 70-34 74 26 96-42 90 26 82-36 70-30 60H0z" fill={stone} />
    <path
      d="M344 330l18 70-34 74 26 96-42 90 26 82-36 70h-46l20-80-28-80 40-90-30-96 30-74-16-70z"
      fill={darker(stone, 0.18)}
    />
    <path
      d="M40 430l60 30 70-14M60 660l50 26M210 430l40 40"
      fill="none"
      stroke={darker(stone, 0.22)}
      stroke-width="8"
      stroke-linecap="round"
      stroke-linejoin="round"
    />
    <path d="M0 312H336l12 30-20 12H0z" fill="#8a7a86" />
    <path d="M0 312H336l4 8H0z" fill="#b4a4ac" />
    <path d="M0 332h60M96 332h60M192 332h60M288 332h34" stroke="#fff0d4" stroke-width="6" />
    <Ledge at={[150, 530]} width={270} />
    <Ledge at={[150, 700]} width={310} />
  </g>,
);

/** Pushed through: the rest of it points into the air. */
const rail = picture(
  350,
  110,
  <g>
    <path d="M20 30v76M110 30v76M200 30v76M286 44l10 60" stroke="#a3858e" stroke-width="13" />
    <path d="M0 26h250q40 0 62-20l30 10q-26 44-84 42H0z" fill="#f4e6e0" />
    <path d="M0 44h256q40 0 74-30l12 2q-26 44-84 42H0z" fill="#c9a8a8" />
    <path d="M30 28l26 28M90 28l26 28M150 28l26 28M210 28l26 28" stroke="#ee5f5b" stroke-width="14" />
  </g>,
);

const bark = '#8a5f46';

const branch = picture(
  330,
  120,
  <g>
    <path d="M0 30Q60 40 130 62T310 50l4 14Q220 104 120 92T0 78z" fill={darker(bark, 0.25)} />
    <path d="M0 30Q60 40 130 62T310 50l2 7Q220 92 120 80T0 64z" fill={bark} />
    <path d="M76 40l10 20-12 10 14 18" fill="none" stroke="#fbe3bd" stroke-width="8" stroke-linejoin="round" />
    <path
      d="M180 64q10-34 44-44M240 62q20-20 50-44"
      fill="none"
      stroke={bark}
      stroke-width="9"
      stroke-linecap="round"
    />
    <Prop art="leaf-fluttering-in-wind" at={[226, 22]} size={44} />
    <Prop art="herb" at={[296, 24]} size={52} />
  </g>,
);

/** Out of the car, down to her. */
const belt = picture(
  60,
  170,
  <g>
    <path d="M30 0q-22 60-2 132" fill="none" stroke="#2f2b3c" stroke-width="17" />
    <path d="M30 0q-22 60-2 132" fill="none" stroke="#6d6580" stroke-width="7" />
    <rect x="14" y="126" width="30" height="38" rx="7" fill="#dfe6ec" />
    <rect x="22" y="146" width="14" height="9" fill="#6d7a8c" />
  </g>,
);

const crests = Array.from({ length: 13 }, (_, i) => `q${i % 2 ? 36 : 32} ${i % 2 ? 22 : -32} 68 0`).join('');

const foam = (y: number, colour: string) => <path d={`M0 ${y}${crests}V400H0z`} fill={colour} />;

/** Wider than the scene: it moves to and fro. */
const water = (colour: string) =>
  picture(
    860,
    400,
    <g>
      {foam(36, '#f4fbff')}
      {foam(50, colour)}
      <path
        d="M60 116q40-20 90 0M300 150q50-22 110 0M560 112q46-20 100 0M150 230q60-24 120 0M470 250q50-22 110 0"
        fill="none"
        stroke={lighter(colour, 0.45)}
        stroke-width="9"
        stroke-linecap="round"
      />
    </g>,
  );

const test = picture(
  110,
  130,
  <g transform="rotate(-9 55 65)">
    <Card at={[8, 8]} size={[92, 112]} fill="#fffaf0" />
    <path d="M18 68h70M18 82h70M18 96h48" stroke="#a9b4c8" stroke-width="5" />
    <Prop art="hundred-points" at={[54, 36]} size={56} />
  </g>,
);

const basket = picture(
  140,
  150,
  <g>
    <Prop art="leafy-green" at={[44, 44]} size={74} />
    <Prop art="herb" at={[92, 42]} size={80} />
    <Prop art="leafy-green" at={[76, 34]} size={66} flip />
    <Prop art="basket" at={[70, 90]} size={118} />
  </g>,
);

const bag = (isOpen: boolean) =>
  picture(
    140,
    150,
    <g>
      {isOpen && (
        <g transform="rotate(9 70 40)">
          <rect x="40" y="10" width="66" height="80" fill="#fffaf0" />
          <path d="M50 28h46M50 42h46M50 56h30" stroke="#7fa8c9" stroke-width="5" />
          <rect x="40" y="10" width="66" height="9" fill="#ee8fa4" />
        </g>
      )}
      <path d="M44 62q0-44 26-44t26 44" fill="none" stroke="#8a3f52" stroke-width="9" opacity={isOpen ? 0.35 : 1} />
      <path d="M16 58h108l10 74q0 12-12 12H18q-12 0-12-12z" fill="#a8475e" />
      <path d="M16 58h104l8 74q0 6-8 6H18q-8 0-8-8z" fill="#cf6178" />
      <path
        d={isOpen ? 'M16 60q54 22 108 0' : 'M18 68h104'}
        fill="none"
        stroke="#ffe08a"
        stroke-width="7"
        stroke-dasharray="7 4"
      />
      <rect x={isOpen ? 112 : 22} y="62" width="12" height="26" rx="5" fill="#ffd04d" />
    </g>,
  );

export const inTheGorge = {
  'image/gorge': gorge,
  'image/rail': rail,
  'image/branch': branch,
  'image/belt': belt,
  'image/water-far': water('#6f96c4'),
  'image/water-near': water(river),
  'image/test': test,
  'image/basket': basket,
  'image/bag': bag(false),
  'image/bag-open': bag(true),
  'image/rock': prop('rock', 190),
} satisfies Record<string, Picture>;
