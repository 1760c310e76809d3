/** A villa with more locks than visitors. */
import { darker, Letters, lighter, Prop, Room, scene } from '#art';
import type { Child } from '#engine/jsx-runtime';

const stone = '#b9ab98';

const Stairs = () => (
  <g>
    {[0, 1, 2].map(i => (
      <g>
        <rect
          x={190 - i * 34}
          y={690 + i * 34}
          width={370 + i * 68}
          height="36"
          fill={lighter(stone, 0.24 - i * 0.06)}
        />
        <rect x={190 - i * 34} y={716 + i * 34} width={370 + i * 68} height="10" fill={darker(stone, 0.2)} />
      </g>
    ))}
  </g>
);

export const villa = scene(
  <Room place="building-site" horizon={0.75}>
    <path d="M0 40h750v22H0z" fill={darker(stone, 0.14)} />
    <path d="M0 -145h750V40H0z" fill={darker(stone, 0.26)} />
    <Prop art="window-night" at={[98, 230]} size={190} />
    <Prop art="column" stands={[222, 692]} size={[90, 600]} />
    <Prop art="column" stands={[528, 692]} size={[90, 600]} />
    <path d="M170 70h410l-30 56H200z" fill={lighter(stone, 0.12)} />
    <Letters at={[375, 98]} size={36} fill="#5b4a3a">
      听海别墅
    </Letters>
    <Stairs />
    <Prop art="hedge" stands={[90, 790]} size={330} />
    <Prop art="hedge" stands={[690, 790]} size={300} />
    <Prop art="stone-lion" stands={[650, 850]} size={170} />
  </Room>,
);

/** The way in for whoever looks. */
export const crack = (
  <g>
    <path d="M60 4l44 60-14 40 46 66-30 74 22 62-66 30-50-26 18-70-26-64 34-52-16-60z" fill="#2a2224" />
    <path d="M62 30l22 42-12 34 34 62-22 72 8 44-38 16-26-20 18-62-20-60 28-48-14-44z" fill="#fff0b8" />
    <path d="M60 4L30 -20M136 170l30 10M12 296l-24 30M128 306l30 22" stroke="#5a4e46" stroke-width="5" />
  </g>
);

export const living = scene(
  <Room place="manor" horizon={0.64}>
    <Prop art="wall-clock" at={[92, 140]} size={96} />
    <g transform="translate(536 116)" opacity=".82">
      {['窗', '开', '着'].map((sign, i) => (
        <Letters at={[0, i * 52]} size={44} fill="#8c2f35">
          {sign}
        </Letters>
      ))}
      {['他', '就', '不', '找'].map((sign, i) => (
        <Letters at={[-46, 18 + i * 50]} size={42} fill="#8c2f35">
          {sign}
        </Letters>
      ))}
    </g>
    <Prop art="rug" at={[380, 792]} size={[600, 170]} />
  </Room>,
);

const tread = 'M10 44q-14-40 16-44 30 2 22 44 4 26-6 50-14 12-26 0-10-20-6-50z';

/** Too wide, and one toe too few. */
export const tracks = (
  <g fill="#4a3a2a" opacity=".8">
    <path d={tread} transform="rotate(64 60 20)" />
    <path d={tread} transform="translate(84 34) rotate(84 30 40) scale(1.15)" />
    <circle cx="92" cy="18" r="9" />
    <circle cx="112" cy="34" r="8" />
    <circle cx="168" cy="62" r="11" />
  </g>
);

/** Light falls in below the door, past whoever stands behind it. */
const Gap = ({ children }: { children: Child }) => (
  <g>
    <path d="M0 0h166v26H0z" fill="#ffe2a0" />
    {children}
    <path d="M0 26h166v8H0z" fill="#ffe2a0" opacity=".35" />
  </g>
);

/** The same that have left the tracks. */
export const feet = (
  <Gap>
    <path d="M28 0h30l2 10 14 8q4 8-4 8H14q-6-8 4-14zM100 0h32l10 12q18 4 14 14H88q-6-8 6-14z" fill="#2a2224" />
  </Gap>
);

export const heels = (
  <Gap>
    <path d="M46 0h14l6 8 24 12q4 6-2 6H78L52 6v20h-5zM94 0h14l6 8 24 12q4 6-2 6h-10L100 6v20h-5z" fill="#c8343c" />
  </Gap>
);

/** Whoever stands out there. */
export const shade = (
  <path
    d="M14 300q-10-110 40-140-30-30-16-74 20-50 62-46 44 4 44 58 0 36-24 60 60 24 58 142z"
    fill="#140d20"
    opacity=".62"
  />
);

export const chainsaw = (
  <g>
    <path d="M112 44h128q20 0 20 16t-20 16H112z" fill="#c6ccd6" />
    <path d="M112 52h126q10 0 10 8t-10 8H112z" fill="#e8ecf2" />
    <path d="M116 44h126M116 76h126" stroke="#5a606c" stroke-width="7" stroke-dasharray="9 7" />
    <path d="M26 26h82q14 0 14 16v42q0 14-16 14H34q-18 0-18-18V38q0-12 10-12z" fill="#f07a2c" />
    <path d="M26 26h82q14 0 14 16H16q0-16 10-16z" fill="#ffa45e" />
    <path
      d="M6 42q-10 22 4 44M44 26q2-20 26-20t28 20"
      fill="none"
      stroke="#343a46"
      stroke-width="12"
      stroke-linecap="round"
    />
    <circle cx="62" cy="66" r="16" fill="#343a46" />
    <circle cx="62" cy="66" r="7" fill="#c6ccd6" />
  </g>
);

export const shackle = (
  <g fill="none" stroke-linecap="round">
    <path d="M18 62a34 34 0 1148 8" stroke="#5a606c" stroke-width="15" />
    <path d="M18 62a34 34 0 1148 8" stroke="#98a2b2" stroke-width="7" />
    <path d="M72 66l18 12M94 76l18 6M112 86l10 2" stroke="#5a606c" stroke-width="13" />
    <path d="M73 65l16 11M95 75l14 5" stroke="#98a2b2" stroke-width="6" />
  </g>
);

/** What hangs in the wardrobe. */
export const inWardrobe = (
  <g>
    <rect width="210" height="330" rx="8" fill="#8a5630" />
    <rect x="10" y="14" width="190" height="306" fill="#35201a" />
    <path d="M16 40h178" stroke="#c9a05c" stroke-width="8" />
    <path d="M40 46l-20 130h56L58 46zM150 46l-24 150h62l-18-150z" fill="#5a6a86" />
    <path d="M150 46l-24 150h20l12-150z" fill="#71829f" />
  </g>
);

export const leaf = (
  <g>
    <rect width="105" height="330" rx="6" fill="#a9683f" />
    <rect x="12" y="14" width="82" height="200" rx="5" fill="#c07f50" />
    <rect x="12" y="226" width="82" height="88" rx="5" fill="#c07f50" />
    <circle cx="94" cy="172" r="7" fill="#ffe08a" />
  </g>
);

export const pants = (
  <g>
    <path d="M4 10h92l-4 34q-26 2-34 30H42Q34 46 8 44z" fill="#4f8fd0" />
    <path d="M4 10h92l-1 12H5z" fill="#f4f1ea" />
    <path d="M50 24v44" stroke="#3a72ae" stroke-width="4" />
  </g>
);

export const dress = (
  <g>
    <path d="M26 6h14l12 14L64 6h14l6 44-14 8 28 58q-46 20-94 0l30-58-14-8z" fill="#e86a86" />
    <path d="M34 58h38" stroke="#fff1d6" stroke-width="7" />
  </g>
);

/** Through the gaps of the wardrobe's doors. */
export const slats = scene(
  <g>
    {Array.from({ length: 13 }, (_, i) => (
      <g transform={`translate(0 ${i * 98 - 145})`}>
        <rect width="750" height="38" fill="#1c1014" />
        <rect y="31" width="750" height="7" fill="#3a2320" />
      </g>
    ))}
    <path d="M0 -145h70v1210H0zM680 -145h70v1210h-70zM360 -145h30v1210h-30z" fill="#150b10" />
  </g>,
);

export const streetBelow = (
  <g>
    <rect width="240" height="290" fill="#1c2a52" />
    <path d="M0 120l60-20v190H0zM150 90l90 30v170h-90z" fill="#2b3a66" />
    <path d="M60 290l40-130h40l36 130z" fill="#46527c" />
    <path d="M116 290l2-110h6l4 110z" fill="#e6d9a0" />
    <path d="M86 214h24v12H86zM130 236h26v14h-26z" fill="#e05a4a" />
    <circle cx="186" cy="50" r="22" fill="#fff1bf" />
  </g>
);
