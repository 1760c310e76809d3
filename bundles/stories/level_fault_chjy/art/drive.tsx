/** The road home, as it is seen from the back seat, and the two in front in the mirror. */
import { Country, darker, lighter, type Picture, Prop, picture, scene } from '#art';

const HORIZON = 300;
const asphalt = '#8a6f7c';

/** It winds along a gorge. */
const road = scene(
  <Country weather="evening" horizon={0.32}>
    <path d={`M350 ${HORIZON}h50L1010 1065H-260z`} fill={asphalt} />
    <path d={`M350 ${HORIZON}h5L-170 1065h-90zM395 ${HORIZON}h5L1010 1065h-90z`} fill="#ffe7c4" opacity=".7" />
    <path d={`M408 ${HORIZON - 8}L1100 700v-90L408 ${HORIZON - 16}z`} fill="#e9d6d0" />
    <path d={`M408 ${HORIZON - 8}L1100 700v-24L408 ${HORIZON - 10}z`} fill="#b3959a" />
    {[440, 486, 550, 640, 740].map(x => {
      const y = HORIZON - 10 + (x - 408) * 0.56;
      return (
        <rect x={x - (x - 400) * 0.02} y={y} width={4 + (x - 408) * 0.05} height={(x - 380) * 0.2} fill="#a3858e" />
      );
    })}
  </Country>,
);

const dash = picture(18, 60, <path d="M5 0h8l5 60H0z" fill="#fff4dc" />);

const leather = '#4a4156';

/** Everything that is nearer than the windscreen. */
const cockpit = picture(
  750,
  1210,
  <g transform="translate(0 145)">
    <path d="M0-145H750V-40Q375-74 0-40z" fill={lighter(leather, 0.12)} />
    <path d="M0-60Q375-94 750-60v22Q375-70 0-38z" fill={darker(leather, 0.3)} />
    <path d="M0-60H34L-6 620H0zM750-60H716L756 620H750z" fill={leather} />
    <path d="M0 0h30L0 560zM750 0h-30l30 560z" fill={darker(leather, 0.2)} />
    <path d="M0 610Q375 520 750 610v455H0z" fill={darker(leather, 0.35)} />
    <path d="M0 622Q375 534 750 622v443H0z" fill={leather} />
    <path
      d="M16 630Q375 546 734 630"
      fill="none"
      stroke={lighter(leather, 0.3)}
      stroke-width="6"
      stroke-linecap="round"
    />
    <rect x="410" y="660" width="250" height="120" rx="16" fill={darker(leather, 0.45)} />
    <path d="M430 680h210M430 702h210M430 724h210M430 746h210" stroke={lighter(leather, 0.1)} stroke-width="8" />
    <Prop art="steering-wheel" at={[210, 800]} size={[450, 410]} />
    <path d="M375-62v96" stroke={darker(leather, 0.4)} stroke-width="18" />
  </g>,
);

const skin = '#e8b48f';

/** He is not looking at the road. */
const hand = picture(
  250,
  480,
  <g>
    <path d="M120 480L168 190Q176 130 214 140t30 66L250 480z" fill="#4f8fc0" />
    <path d="M96 172q-2-40 44-44 66 0 82 58l-10 66q-66 26-104-6z" fill={skin} />
    <g transform="translate(96 112) rotate(-8)">
      <rect x="-60" y="-100" width="122" height="206" rx="18" fill="#22283c" />
      <rect x="-50" y="-88" width="102" height="182" rx="9" fill="#e9f6ff" />
      <rect x="-42" y="-76" width="62" height="30" rx="12" fill="#bfe0f4" />
      <rect x="-18" y="-38" width="62" height="30" rx="12" fill="#8fe07a" />
      <rect x="-42" y="0" width="50" height="30" rx="12" fill="#bfe0f4" />
      <Prop art="grinning-squinting-face" at={[24, 56]} size={50} />
    </g>
    {[150, 182, 214].map(y => (
      <rect x="26" y={y} width="42" height="27" rx="13" fill={skin} stroke={darker(skin, 0.14)} stroke-width="3" />
    ))}
    <path d="M186 160q-30-46-72-40-18 8-4 24 34 4 44 40z" fill={skin} stroke={darker(skin, 0.14)} stroke-width="3" />
  </g>,
);

/** Its glass is cut out of what lies behind it. */
const mirror = picture(
  470,
  190,
  <g>
    <rect width="470" height="190" rx="60" fill="#2a2638" />
    <rect x="12" y="12" width="446" height="166" rx="50" fill="#f3c79a" />
    <path d="M12 120h446v8q0 50-50 50H62q-50 0-50-50z" fill="#a5715e" />
  </g>,
);

export const onRoad = {
  'image/road': road,
  'image/dash': dash,
  'image/cockpit': cockpit,
  'image/hand': hand,
  'image/mirror': mirror,
} satisfies Record<string, Picture>;
