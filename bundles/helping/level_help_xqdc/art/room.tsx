/** The bedroom, with a bath next to it. */
import { darker, Letters, lighter, mix, Prop, picture, Room, Shadow, scene } from '#art';

const wood = '#b9794a';
const tile = '#9fd6dc';

/** Without a door: from the bed one sees the lavatory. */
const Bath = () => (
  <g>
    <defs>
      <clipPath id="bath">
        <path d="M556 572V220Q556 176 600 176H704Q748 176 748 220V572z" />
      </clipPath>
    </defs>
    <path d="M540 572V216Q540 160 596 160H708Q764 160 764 216V572z" fill="#fff6e6" />
    <g clip-path="url(#bath)">
      <rect x="550" y="170" width="210" height="330" fill={tile} />
      {Array.from({ length: 8 }, (_, i) => (
        <path d={`M550 ${206 + i * 42}H760M${572 + i * 42} 170V500`} stroke={lighter(tile, 0.5)} stroke-width="4" />
      ))}
      <rect x="550" y="496" width="210" height="80" fill={mix(tile, '#5b8f9c', 0.4)} />
      <path d="M550 496H760V506H550z" fill="#ffffff" />
    </g>
  </g>
);

export const room = scene(
  <Room place="bedroom">
    <Bath />
    <Prop art="window-evening" at={[168, 262]} size={[216, 236]} />
    <ellipse cx="330" cy="846" rx="270" ry="58" fill="#8d6be0" />
    <ellipse cx="330" cy="843" rx="270" ry="56" fill="#a58aea" />
    <ellipse
      cx="330"
      cy="843"
      rx="236"
      ry="43"
      fill="none"
      stroke="#fff6e6"
      stroke-width="6"
      stroke-dasharray="18 12"
    />
  </Room>,
);

export const things = {
  'image/bed': picture(
    440,
    300,
    <g>
      <Shadow at={[224, 284]} radius={220} height={36} />
      <rect x="30" y="204" width="380" height="78" fill="#5c3a28" />
      <path d="M30 204H410V222H30z" fill="#452a1c" />
      <rect width="36" height="286" rx="14" fill={darker(wood, 0.2)} />
      <rect width="30" height="280" rx="14" fill={wood} />
      <rect x="406" y="118" width="34" height="168" rx="12" fill={darker(wood, 0.2)} />
      <rect x="406" y="118" width="28" height="162" rx="12" fill={wood} />
      <rect x="24" y="104" width="390" height="88" rx="16" fill="#e9e2d8" />
      <rect x="24" y="100" width="390" height="62" rx="16" fill="#fffdf8" />
      <rect x="20" y="180" width="400" height="28" rx="7" fill={darker(wood, 0.12)} />
    </g>,
  ),
  'image/madeQuilt': picture(
    286,
    96,
    <g>
      <path d="M4 22Q4 4 22 4H266Q282 4 282 22V84Q140 100 4 84z" fill="#3f77c4" />
      <path d="M4 22Q4 4 22 4H266Q282 4 282 22V72Q140 88 4 72z" fill="#5f9bd8" />
      <path d="M4 22Q4 4 22 4H60V80Q30 78 4 72z" fill="#fff3dc" />
      <path d="M104 10V84M158 10V86M212 10V84" stroke="#7fb2e6" stroke-width="5" stroke-dasharray="12 9" />
    </g>,
  ),
  'image/badQuilt': picture(
    230,
    110,
    <g>
      <path
        d="M6 96Q-8 60 30 52 28 18 70 22 92-6 128 14 170-2 180 34 222 34 218 70 236 96 204 104 110 116 6 96z"
        fill="#3f77c4"
      />
      <path
        d="M12 86Q0 60 36 56 34 24 72 30 94 4 126 22 164 8 174 42 212 42 208 72 222 88 200 94 110 104 12 86z"
        fill="#5f9bd8"
      />
      <path
        d="M48 60q26-14 34 12M104 34q-4 30 22 40M168 46q-26 8-20 34"
        fill="none"
        stroke="#3f77c4"
        stroke-width="6"
        stroke-linecap="round"
      />
    </g>,
  ),
  'image/wet': picture(
    110,
    44,
    <g>
      <path
        d="M6 20Q2 4 30 6 54-4 78 6 106 4 104 22 110 40 76 36 50 46 30 36 4 38 6 20z"
        fill="#8fc3dd"
        opacity=".85"
      />
      <path d="M22 18q12-8 26-4" fill="none" stroke="#ffffff" stroke-width="5" stroke-linecap="round" />
    </g>,
  ),
  'image/footprints': picture(
    190,
    70,
    <g>
      <g transform="translate(44 36) rotate(64)">
        <Prop art="footprints" at={[0, 0]} size={66} />
      </g>
      <g transform="translate(136 34) rotate(64)">
        <Prop art="footprints" at={[0, 0]} size={46} />
      </g>
    </g>,
  ),
  /** A sign says what hangs there; it hangs on the frame whatever is in it. */
  'image/frame': picture(
    130,
    150,
    <g>
      <rect width="130" height="122" rx="10" fill="#a8702f" />
      <rect x="5" y="4" width="120" height="112" rx="8" fill="#e6b34f" />
      <rect x="16" y="14" width="98" height="92" rx="4" fill="#d7edda" />
      <rect x="38" y="118" width="54" height="32" rx="5" fill="#fff6e6" />
      <Letters at={[65, 134]} size={28}>
        鹿
      </Letters>
    </g>,
  ),
  'image/robe': picture(
    110,
    120,
    <g>
      <path d="M38 8H72L106 40 90 62 82 54 88 114H22L28 54 20 62 4 40z" fill="#2d549c" />
      <path d="M40 6H70L100 38 88 54 78 44 84 106H26L32 44 22 54 10 38z" fill="#3f6fc0" />
      <path d="M44 6q11 18 22 0z" fill="#dfe9f7" />
      <rect x="38" y="36" width="34" height="34" rx="4" fill="#ffc23c" />
      <rect x="43" y="41" width="24" height="24" rx="3" fill="#6f97d6" />
      <path d="M26 96H84V106H26z" fill="#ffc23c" />
    </g>,
  ),
  'image/dress': picture(
    100,
    140,
    <g>
      <path d="M34 6H66L92 34 80 48 72 40 78 134H22L28 40 20 48 8 34z" fill="#b93a64" />
      <path d="M36 4H64L88 32 78 44 68 34 74 126H26L32 34 22 44 12 32z" fill="#e85d88" />
      <path d="M40 4q10 16 20 0M50 14q14 10 18 24" fill="none" stroke="#ffd36b" stroke-width="5" />
      {[
        [42, 58],
        [60, 82],
        [40, 106],
      ].map(([x, y]) => (
        <circle cx={x} cy={y} r="6" fill="#ffb3c9" />
      ))}
      <path d="M26 118H74V126H26z" fill="#ffd36b" />
    </g>,
  ),
  'image/eyeMask': picture(
    110,
    60,
    <g>
      <path d="M6 30Q0 24 4 18M104 30q6-6 2-12" fill="none" stroke="#5b3f7a" stroke-width="5" />
      <path
        d="M8 26Q10 8 32 10 46 12 55 18 64 12 78 10 100 8 102 26 102 52 78 52 62 52 55 40 48 52 32 52 8 52 8 26z"
        fill="#7a5aa8"
      />
      <path
        d="M14 26Q16 14 34 16 47 17 55 24 63 17 76 16 94 14 96 26"
        fill="none"
        stroke="#e7d6fb"
        stroke-width="5"
        stroke-dasharray="0 9"
        stroke-linecap="round"
      />
      <path d="M24 32q9 9 18 0M68 32q9 9 18 0" fill="none" stroke="#ffffff" stroke-width="5" stroke-linecap="round" />
    </g>,
  ),
};
