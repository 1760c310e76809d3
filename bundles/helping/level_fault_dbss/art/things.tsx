/** What is used against the undead, and what they look through. */
import { darker, lighter, type Picture, picture } from '#art';

const rubber = '#ffcf3f';

const chicken = picture(
  110,
  120,
  <g>
    <path d="M44 92l-8 20M66 92l8 20" stroke="#f08a2c" stroke-width="8" stroke-linecap="round" />
    <path
      d="M26 114l10-6 10 8M64 116l10-8 10 6"
      fill="none"
      stroke="#f08a2c"
      stroke-width="6"
      stroke-linecap="round"
      stroke-linejoin="round"
    />
    <path
      d="M42 18q14-14 28 0 4 20 2 36 16 10 12 28-8 18-30 18T24 82q-4-18 14-30 0-18 4-34z"
      fill={darker(rubber, 0.14)}
    />
    <path d="M42 16q14-14 28 0 4 20 2 36 16 10 10 24-8 16-28 16T26 76q-2-14 12-26 0-18 4-34z" fill={rubber} />
    <path
      d="M36 58q-14 10-8 22M74 58q14 8 8 20"
      fill="none"
      stroke={darker(rubber, 0.24)}
      stroke-width="5"
      stroke-linecap="round"
    />
    <path d="M40 18q-4-16 8-14 6-10 12 0 12-6 12 12-14-10-32 2z" fill="#e2403c" />
    <circle cx="48" cy="24" r="6" fill="#fff" />
    <circle cx="65" cy="24" r="6" fill="#fff" />
    <circle cx="49" cy="25" r="3" fill="#3a2520" />
    <circle cx="64" cy="25" r="3" fill="#3a2520" />
    <path d="M42 38q14-12 30 0-2 16-15 16T42 38z" fill="#f08a2c" />
    <ellipse cx="57" cy="42" rx="9" ry="7" fill="#8e2430" />
  </g>,
);

const plate = picture(
  230,
  200,
  <g>
    <rect y="6" width="230" height="194" rx="12" fill="#2a2440" opacity=".35" />
    <rect width="230" height="192" rx="12" fill="#7f8ea3" />
    <rect x="6" y="6" width="218" height="180" rx="8" fill="#aab7c8" />
    <path d="M30 186L118 6h40L70 186zM96 186L184 6h14L110 186z" fill="#c9d4e0" />
    {[
      [22, 22],
      [208, 22],
      [22, 170],
      [208, 170],
      [115, 20],
      [115, 172],
    ].map(([x, y]) => (
      <g transform={`translate(${x} ${y})`}>
        <circle r="10" fill="#66748a" />
        <circle r="7" cy="-1" fill="#dfe7ef" />
      </g>
    ))}
  </g>,
);

const FRAME = '#f6efe2';
/** Two small panes over a large one, which a whole face fits into. */
const PANES = 'v48h92V14zM124 14v48h92V14zM14 76v154h202V76z';
const windowFrame = picture(
  230,
  270,
  <g>
    <path d={`M0 0h230v246H0zM14 14${PANES}`} fill={FRAME} fill-rule="evenodd" />
    <rect x="-6" y="244" width="242" height="22" rx="6" fill={darker(FRAME, 0.2)} />
    <rect x="-6" y="242" width="242" height="16" rx="6" fill={lighter(FRAME, 0.5)} />
  </g>,
);

/** Painted from within, with what was left in the pot. */
const blackPanes = picture(
  206,
  222,
  <g>
    <path d="M0 4h206v214H0z" fill="#23222e" />
    <path
      d="M8 30q40-14 92 0t98-4M6 92q50 14 100 0t94 6M8 160q60-16 110 0t80-2"
      fill="none"
      stroke="#373646"
      stroke-width="12"
      stroke-linecap="round"
    />
    <path d="M30 218v-6h10v10zM150 218v-4h12v8z" fill="#23222e" />
    <g fill="none" stroke="#fff6e4" stroke-width="6" stroke-linecap="round">
      <path d="M58 66v10M148 66v10M62 152q42 34 84 0" />
    </g>
  </g>,
);

const sheet = picture(
  210,
  170,
  <g>
    <path d="M4 10l200-6 4 156-202 8z" fill="#8d86a8" opacity=".4" />
    <path d="M2 4l202-4 4 158-200 6z" fill="#fffdf6" />
    <path d="M70 2l4 160M140 2l2 158" stroke="#dcd6c8" stroke-width="3" stroke-dasharray="7 7" />
  </g>,
);

const paint = picture(
  110,
  112,
  <g>
    <path d="M22 36Q56-26 90 36" fill="none" stroke="#8d97a8" stroke-width="6" />
    <path d="M12 36h88l-8 68q-36 12-72 0z" fill="#b8c3d2" />
    <path d="M16 60h80l-4 32q-36 10-72 0z" fill="#23222e" />
    <ellipse cx="56" cy="36" rx="44" ry="13" fill="#8d97a8" />
    <ellipse cx="56" cy="37" rx="38" ry="10" fill="#23222e" />
    <path d="M72 42q2 34 10 34t6-36z" fill="#23222e" />
  </g>,
);

export const things: Record<string, Picture> = {
  'image/chicken': chicken,
  'image/paint': paint,
  'image/plate': plate,
  'image/window-frame': windowFrame,
  'image/black-panes': blackPanes,
  'image/sheet': sheet,
};
