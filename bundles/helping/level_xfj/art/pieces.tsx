/** What lies in the tray. */
import { darker, Letters, lighter, type Picture, picture } from '#art';
import type { Element } from '#engine/jsx-runtime';

const titanium = '#9fb4c9';
const metal = '#aab6c2';

const small = (drawing: Element): Picture => picture(120, 120, drawing);

const Pedal = ({ x }: { x: number }) => (
  <g transform={`translate(${x} 0)`}>
    <path d="M10 92l8-60h14l8 60z" fill="#4b5566" />
    <rect y="16" width="48" height="62" rx="9" fill="#2f3746" />
    <rect y="14" width="48" height="56" rx="9" fill="#5a667c" />
    <path d="M9 28h30M9 42h30M9 56h30" stroke="#39445a" stroke-width="6" stroke-linecap="round" />
  </g>
);

const Pedals = () => (
  <g>
    <Pedal x={6} />
    <Pedal x={66} />
  </g>
);

const Lever = () => (
  <g>
    <path d="M60 108V44" stroke="#cfd6de" stroke-width="14" stroke-linecap="round" />
    <rect x="28" y="8" width="64" height="36" rx="16" fill="#b8322c" />
    <rect x="28" y="6" width="64" height="30" rx="15" fill="#ee5f5b" />
    <path d="M42 15h24" stroke="#ffb3ab" stroke-width="6" stroke-linecap="round" />
  </g>
);

export const Stick = () => (
  <g>
    <path d="M28 104q32-18 64 0v10q-32 8-64 0z" fill="#3a4458" />
    <path d="M60 102V54" stroke="#aeb8c6" stroke-width="15" stroke-linecap="round" />
    <path d="M22 10q16-8 18 12l3 20h34l3-20q2-20 18-12 6 4 4 18-4 34-24 36H42Q22 62 18 28q-2-14 4-18z" fill="#2f3746" />
    <path d="M24 12q10-4 12 12l4 24h40l4-24q2-16 12-12 4 4 2 16-4 26-20 28H42Q26 54 22 28q-2-12 2-16z" fill="#55617a" />
    <circle cx="31" cy="18" r="5" fill="#ee5f5b" />
    <circle cx="89" cy="18" r="5" fill="#ffc23c" />
  </g>
);

const Bar = ({ y }: { y: number }) => (
  <g transform={`translate(0 ${y})`}>
    <path d="M10 34L92 4l18 10v18L28 62 10 52z" fill={darker(titanium, 0.3)} />
    <path d="M10 34L92 4l18 10L28 44z" fill={lighter(titanium, 0.35)} />
    <path d="M28 44L110 14v18L28 62z" fill={titanium} />
  </g>
);

export const pieces = {
  'piece/gujia': small(
    <g>
      <Bar y={46} />
      <Bar y={16} />
      <Letters at={[70, 48]} size={24} fill="#ffffff" turn={-20}>
        钛
      </Letters>
    </g>,
  ),
  'piece/youxiang': small(
    <g>
      <rect x="6" y="34" width="108" height="66" rx="26" fill="#2f8a5c" />
      <rect x="6" y="31" width="108" height="56" rx="25" fill="#4fb57d" />
      <rect x="28" y="18" width="28" height="16" rx="6" fill="#ffc23c" />
      <Letters at={[66, 60]} size={44} fill="#ffffff">
        油
      </Letters>
    </g>,
  ),
  'piece/dizuo': small(
    <g>
      <path d="M4 42H116Q112 92 76 94H44Q12 92 4 42z" fill={darker(metal, 0.2)} />
      <path d="M4 42H116Q112 80 76 82H44Q12 80 4 42z" fill={metal} />
      <path d="M4 40H116V52H8z" fill={lighter(metal, 0.4)} />
      <path d="M22 66H98" stroke="#fff" stroke-width="6" stroke-dasharray="0 15" stroke-linecap="round" />
    </g>,
  ),
  'piece/jiding': small(
    <g>
      <path d="M14 62L4 18h20L46 50z" fill={darker(metal, 0.16)} />
      <path d="M6 88Q10 46 50 44H74Q112 46 116 88z" fill={metal} />
      <path d="M26 54q22-8 48-4" fill="none" stroke={lighter(metal, 0.6)} stroke-width="6" stroke-linecap="round" />
      {[32, 56, 80].map(x => (
        <circle cx={x} cy="70" r="8" fill="#6fb4d8" stroke="#e2eaf1" stroke-width="4" />
      ))}
    </g>,
  ),
  'piece/jiyi': small(
    <g>
      <path d="M50 24H110q8 0 4 10L54 104q-4 6-12 6H16q-10 0-6-12z" fill={darker(metal, 0.28)} />
      <path d="M50 18H110q8 0 4 10L54 98q-4 6-12 6H16q-10 0-6-12z" fill={metal} />
      <path d="M58 30H96L46 88" fill="none" stroke={lighter(metal, 0.5)} stroke-width="6" stroke-linejoin="round" />
    </g>,
  ),
  'piece/hxz': small(
    <g>
      <path d="M40 32V20q0-6 6-6h28q6 0 6 6v12" fill="none" stroke="#7a3212" stroke-width="9" />
      <rect x="8" y="30" width="104" height="76" rx="12" fill="#c9541e" />
      <rect x="8" y="28" width="104" height="66" rx="12" fill="#ff7f32" />
      <path d="M30 28v66M90 28v66" stroke="#fff4dc" stroke-width="10" />
    </g>,
  ),
  'piece/fdj': small(
    <g>
      <rect x="6" y="38" width="78" height="52" rx="22" fill="#3f4b5c" />
      <rect x="6" y="36" width="78" height="43" rx="21" fill="#5d6b80" />
      <path d="M22 46h32" stroke="#8b9ab0" stroke-width="7" stroke-linecap="round" />
      <path d="M94 60Q82 30 94 6 106 30 96 60 106 90 94 114 82 90 94 60z" fill="#8a5a34" />
      <path d="M84 46q26 8 26 15t-26 15z" fill="#ffc23c" />
    </g>,
  ),
  'piece/cangmen': small(
    <g>
      <rect x="28" y="6" width="66" height="108" rx="18" fill={darker(metal, 0.3)} />
      <rect x="32" y="9" width="58" height="98" rx="15" fill={lighter(metal, 0.25)} />
      <rect x="45" y="22" width="32" height="32" rx="11" fill="#6fb4d8" />
      <path d="M54 42l12-12" stroke="#e6f7ff" stroke-width="5" stroke-linecap="round" />
      <rect x="38" y="68" width="20" height="10" rx="5" fill="#ee5f5b" />
    </g>,
  ),
  'piece/boli': small(
    <g>
      <path d="M20 24h80q8 0 9 8l7 58q0 10-10 10H14q-10 0-10-10l7-58q1-8 9-8z" fill="#5f7f96" />
      <path d="M24 32h72q4 0 5 5l6 48q0 6-6 6H19q-6 0-6-6l6-48q1-5 5-5z" fill="#bfe8f7" />
      <path d="M32 80l26-42M52 80l16-26" stroke="#ffffff" stroke-width="9" stroke-linecap="round" />
    </g>,
  ),
  'piece/taban': small(<Pedals />),
  'piece/czg': small(<Stick />),
  'piece/youmen': small(<Lever />),
  'piece/kjt': small(
    <g>
      <path d="M12 36q0-10 10-10h76q10 0 10 10l8 54q0 10-10 10H14q-10 0-10-10z" fill="#2f3746" />
      <path d="M16 36q0-8 8-8h72q8 0 8 8l6 44q0 8-8 8H18q-8 0-8-8z" fill="#4a5568" />
      <rect x="22" y="38" width="38" height="26" rx="5" fill="#5fd0a0" />
      <path d="M26 54l8-8 8 6 12-10" fill="none" stroke="#eafff5" stroke-width="4" />
      <circle cx="76" cy="50" r="9" fill="#ee5f5b" />
      <circle cx="96" cy="50" r="7" fill="#ffc23c" />
      <path d="M24 76h72" stroke="#ffffff" stroke-width="7" stroke-dasharray="0 14" stroke-linecap="round" />
    </g>,
  ),
} satisfies Record<string, Picture>;
