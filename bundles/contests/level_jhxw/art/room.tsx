/** A living room that somebody has furnished without asking whether it is haunted. */
import { darker, type Picture, Prop, picture, Room, Shadow, scene } from '#art';

const inside = scene(
  <Room place="old-house">
    <Prop art="bedside-table" stands={[82, 690]} size={120} />
  </Room>,
);

const wood = '#8a5a3a';
const coffin = picture(
  290,
  190,
  <g>
    <Shadow at={[145, 180]} radius={140} height={18} />
    <path d="M6 70l60-46h160l58 46-44 100H50z" fill={darker(wood, 0.34)} />
    <path d="M6 64l60-46h160l58 46-44 70H50z" fill={wood} />
    <path d="M34 66l44-32h134l44 32-32 48H66z" fill="none" stroke={darker(wood, 0.2)} stroke-width="7" />
    <path d="M50 134h190l-6 38H56z" fill={darker(wood, 0.2)} />
    <path d="M92 150h30M166 150h30" stroke="#f2c14e" stroke-width="9" stroke-linecap="round" />
  </g>,
);
const openCoffin = picture(
  290,
  260,
  <g>
    <Shadow at={[145, 250]} radius={140} height={18} />
    <path d="M150 6l124 44-40 60-130-40z" fill={wood} stroke={darker(wood, 0.3)} stroke-width="6" />
    <path d="M6 140l60-46h160l58 46-44 100H50z" fill={darker(wood, 0.34)} />
    <path d="M28 140l46-34h144l44 34-34 50H62z" fill="#1d1626" />
    <path d="M50 204h190l-6 38H56z" fill={darker(wood, 0.2)} />
  </g>,
);

/** Lines of a carpenter's ink marker. */
const seal = picture(
  290,
  190,
  <path
    d="M60 20l150 116M120 18l110 84M218 20L66 130M160 18L40 96M50 150h190"
    fill="none"
    stroke="#20242f"
    stroke-width="7"
    stroke-linecap="round"
  />,
);

const inkMarker = picture(
  120,
  100,
  <g>
    <path d="M8 40h82l14 22-14 24H8z" fill={wood} />
    <path d="M8 74h92l-10 12H8z" fill={darker(wood, 0.3)} />
    <circle cx="34" cy="42" r="22" fill="#d9a15e" />
    <circle cx="34" cy="42" r="9" fill="#20242f" />
    <rect x="60" y="32" width="26" height="20" rx="4" fill="#20242f" />
    <path d="M54 42h56l6 20" fill="none" stroke="#20242f" stroke-width="5" />
  </g>,
);

const tape = picture(
  120,
  84,
  <g>
    <rect width="120" height="80" rx="10" fill="#f2766b" />
    <rect x="10" y="8" width="100" height="46" rx="6" fill="#fff6e2" />
    <rect x="24" y="22" width="72" height="24" rx="12" fill="#3b3a4c" />
    <circle cx="38" cy="34" r="8" fill="#fff" />
    <circle cx="82" cy="34" r="8" fill="#fff" />
    <path d="M30 80l8-18h44l8 18z" fill="#c9504a" />
  </g>,
);

const skin = { light: '#a5c49c', plain: '#86a87f', dark: '#4c684e' };

/** Each bends twice, and ends in a nail that points on. */
const fingers = [
  { way: 'M98 58L112 30 136 22', nail: [140, 20, -16] },
  { way: 'M122 60L154 38 174 50', nail: [178, 53, 34] },
  { way: 'M130 74L168 64 184 82', nail: [187, 86, 52] },
  { way: 'M126 90L160 94 170 114', nail: [172, 119, 66] },
  { way: 'M114 102L138 118 140 138', nail: [140, 143, 88] },
] as const;

/** Out of the wall. The torn sleeve begins in the dark of the hole. */
const hand = picture(
  200,
  156,
  <g stroke-linecap="round" stroke-linejoin="round" fill="none">
    <path
      d="M30 58L88 52Q134 46 140 78 136 108 104 110L30 104z"
      fill={skin.plain}
      stroke={skin.dark}
      stroke-width="5"
    />
    {fingers.map(({ way }) => (
      <path d={way} stroke={skin.dark} stroke-width="23" />
    ))}
    <path d="M92 56Q130 50 136 78 132 102 104 104L84 102z" fill={skin.plain} />
    {fingers.map(({ way }) => (
      <path d={way} stroke={skin.plain} stroke-width="14" />
    ))}
    {fingers.map(({ way }) => (
      <path d={way} stroke={skin.light} stroke-width="4" transform="translate(-1 -4)" />
    ))}
    {fingers.map(({ nail: [x, y, angle] }) => (
      <path
        d="M-8-6L12 0-8 6z"
        transform={`translate(${x} ${y}) rotate(${angle})`}
        fill="#f3ead0"
        stroke="#6b5a44"
        stroke-width="2.5"
      />
    ))}
    <path d="M70 70l18 4M72 86l16-2M108 72q8 8 2 18" stroke={skin.dark} stroke-width="4" opacity=".6" />
    <path d="M0 50L56 46l8 12-10 10 12 10-10 12 8 12-12 10L0 112z" fill="#4b5478" stroke="#2c3350" stroke-width="5" />
    <path d="M0 48h26q-10 32 0 66H0z" fill="#171a2c" opacity=".7" />
  </g>,
);

/** Pages out of a tear-jerker, which nobody can stand, dead or alive. */
const pages = picture(
  160,
  260,
  <g>
    {[
      [8, 10, -8],
      [70, 60, 7],
      [14, 130, 4],
    ].map(([x, y, angle]) => (
      <g transform={`translate(${x} ${y}) rotate(${angle})`}>
        <rect width="76" height="100" rx="3" fill="#fff8ea" stroke="#d9b98a" stroke-width="3" />
        <path d="M12 20h52M12 36h44M12 52h52M12 68h30" stroke="#b9a48a" stroke-width="5" />
        <path d="M38 92c-30-20-12-40 0-24 12-16 30 4 0 24z" fill="#e0434f" />
      </g>
    ))}
  </g>,
);

/** Whoever was kept out by the window. */
const eyes = picture(
  170,
  120,
  <g>
    {[
      [40, 26, 1],
      [124, 40, 0.8],
      [70, 92, 1.2],
    ].map(([x, y, size]) => (
      <g transform={`translate(${x} ${y}) scale(${size})`}>
        <path d="M-30-8q12-10 24 4-12 12-24-4zM6-4q12-14 24-4-12 16-24 4z" fill="#ffd84a" />
        <circle cx="-17" cy="-4" r="4" fill="#c9344a" />
        <circle cx="18" cy="-4" r="4" fill="#c9344a" />
      </g>
    ))}
  </g>,
);

/** Nobody comes out of that screen any more. */
const cracks = picture(
  100,
  72,
  <g fill="none" stroke="#eef6f8" stroke-linejoin="round">
    <path d="M52 34L30 4M52 34L84 6M52 34l44 12M52 34l14 34M52 34L26 66M52 34L4 28" stroke-width="4" />
    <path d="M38 15l30 5 8 21-16 14-22-5-10-19z" stroke-width="3" />
    <path d="M52 34l8-7 8 12-9 7z" fill="#171c2c" stroke="none" />
  </g>,
);

export const room = {
  'image/room': inside,
  'image/coffin': coffin,
  'image/coffin-open': openCoffin,
  'image/seal': seal,
  'image/ink-marker': inkMarker,
  'image/tape': tape,
  'image/hand': hand,
  'image/pages': pages,
  'image/eyes': eyes,
  'image/cracks': cracks,
} satisfies Record<string, Picture>;
