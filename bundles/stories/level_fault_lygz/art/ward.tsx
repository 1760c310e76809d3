/** A ward for two, and the sheet on its wall. */
import { darker, Letters, lighter, type Picture, Prop, picture, Room, Shadow, scene } from '#art';
import { hoodie } from './looks.ts';

const steel = '#9fb2bd';

/** Somebody sleeps up there: a foot tells it. */
const bunk = picture(
  300,
  470,
  <g>
    <Shadow at={[150, 458]} radius={150} height={30} />
    {[20, 268].map(x => (
      <rect x={x} y="0" width="14" height="458" rx="7" fill={darker(steel, 0.2)} />
    ))}
    {[70, 290].map(y => (
      <g>
        <rect x="24" y={y + 64} width="254" height="18" rx="6" fill={steel} />
        <rect x="30" y={y + 30} width="242" height="38" rx="12" fill="#f5f8f6" />
        <path d={`M34 ${y + 34}q-2-30 34-30t34 26v10z`} fill="#ffffff" />
      </g>
    ))}
    <path d="M94 104q14-62 70-60 62-20 92 20 14 16 14 44z" fill="#86c4b0" />
    <path d="M94 104q60-22 176 0v-6q-80-20-172 0z" fill={darker('#86c4b0', 0.14)} />
    <path d="M224 94q34 0 36 34 0 14-12 16h-22q-12-2-8-14l8-4z" fill="#f1c3a5" />
    <path d="M214 82h44l4 24q-24 10-46 0z" fill="#ee8f3a" />
    <path d="M96 324q20-22 60-16h104q14 2 12 16v22H96z" fill="#86c4b0" />
    <path d="M216 134v150M250 134v150M216 170h34M216 210h34M216 250h34" stroke={steel} stroke-width="9" />
  </g>,
);

const sheet = picture(
  130,
  170,
  <g>
    <rect x="4" y="6" width="126" height="164" rx="6" fill="#1a0e16" opacity=".2" />
    <rect width="126" height="164" rx="6" fill="#fffaf0" />
    <rect width="126" height="44" rx="6" fill="#d8504a" />
    <Letters at={[63, 23]} size={27} fill="#ffffff">
      病人守则
    </Letters>
    <path d="M16 64h94M16 84h94M16 104h70M16 128h94M16 146h50" stroke="#8d8378" stroke-width="6" />
  </g>,
);

const wood = '#c9935c';

const openWardrobe = picture(
  300,
  370,
  <g>
    <rect x="36" y="4" width="228" height="352" rx="10" fill={wood} />
    <rect x="50" y="26" width="200" height="314" fill={darker(wood, 0.56)} />
    <rect x="50" y="52" width="200" height="9" fill="#c8d0d6" />
    <path d="M36 14L2 34v314l34-10zM264 14l34 20v314l-34-10z" fill={lighter(wood, 0.16)} />
    <path d="M12 180v30M288 180v30" stroke="#f2c14e" stroke-width="6" stroke-linecap="round" />
    <path d="M52 356v14M232 356v14" stroke={darker(wood, 0.3)} stroke-width="18" />
  </g>,
);

const Hoodie = () => (
  <g>
    <path
      d="M58 20q32-22 64 0l44 30-16 96-22-6v74H52v-74l-22 6L14 50z"
      fill={hoodie}
      stroke={darker(hoodie, 0.14)}
      stroke-width="4"
      stroke-linejoin="round"
    />
    <path d="M58 20q32 44 64 0 10 40-32 46-42-6-32-46z" fill={darker(hoodie, 0.2)} />
    <path d="M64 150h52l10 40H54z" fill={darker(hoodie, 0.1)} />
    <path d="M80 62v30M100 62v30" stroke="#fff1dc" stroke-width="5" stroke-linecap="round" />
  </g>
);

const hung = picture(
  180,
  230,
  <g>
    <path d="M90 24V4q12 0 10 10" fill="none" stroke="#c8d0d6" stroke-width="5" />
    <g transform="translate(0 8)">
      <Hoodie />
    </g>
  </g>,
);

const onFloor = picture(
  210,
  120,
  <g transform="translate(16 8) scale(1 .5) rotate(-9 90 100)">
    <Hoodie />
  </g>,
);

export const ward = scene(
  <Room place="ward" horizon={0.64}>
    <Prop art="window-night" at={[470, 110]} size={[170, 160]} />
    <path d="M410 38v142M440 38v142M470 38v142M500 38v142M530 38v142" stroke={darker(steel, 0.3)} stroke-width="8" />
    <ellipse cx="124" cy="610" rx="150" ry="16" fill="#2a1020" opacity=".12" />
    <g transform="translate(250 372)">
      <rect x="-24" y="-30" width="48" height="60" rx="8" fill="#4f8fc0" />
      <Letters at={[0, 0]} size={38} fill="#ffffff">
        拉
      </Letters>
    </g>
    <path d="M20 668h260l-40 190H-40z" fill="#b9d6d8" opacity=".5" />
  </Room>,
);

export const inWard = {
  'image/ward': ward,
  'image/bunk': bunk,
  'image/sheet': sheet,
  'image/wardrobe-open': openWardrobe,
  'image/hoodie-hung': hung,
  'image/hoodie': onFloor,
} satisfies Record<string, Picture>;
