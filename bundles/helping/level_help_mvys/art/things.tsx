/** What lies in the snow, and what there is to help with. */
import { darker, lighter, type Picture, picture } from '#art';

const snow = '#f7faff';
const shade = '#bfd0f2';
const wood = '#9a6848';

/** On the roof, until somebody heats it. */
const roofSnow = picture(
  540,
  226,
  <g>
    <path
      d="M6 190Q-4 168 18 156L112 14Q122 2 140 2H540V186q-20 34-46 6-20 40-48 4-24 30-50 0-20 46-50 6-26 24-50-4-26 34-52 0-22 30-48-2-20 32-46 2-24 22-44-4-22 28-44 2-28 10-36-12z"
      fill={shade}
    />
    <path
      d="M10 176Q4 164 22 150L116 12Q124 2 140 2H540V166q-20 24-46 4-20 30-48 4-24 22-50-2-20 34-50 6-26 18-50-4-26 26-52 0-22 22-48-2-20 24-46 2-24 16-44-4-22 20-44 2-24 4-42-2z"
      fill={snow}
    />
    <path
      d="M150 30q60-16 130 0M330 50q50-10 110 4"
      fill="none"
      stroke={shade}
      stroke-width="8"
      stroke-linecap="round"
    />
  </g>,
);

const Log = ({ x, y, width = 150 }: { x: number; y: number; width?: number }) => (
  <g transform={`translate(${x} ${y})`}>
    <rect y="4" width={width} height="36" rx="18" fill={darker(wood, 0.3)} />
    <rect width={width} height="35" rx="17" fill={wood} />
    <path d={`M34 10h${width - 60}M40 24h${width - 80}`} stroke={darker(wood, 0.2)} stroke-width="4" />
    <ellipse cx="17" cy="18" rx="16" ry="18" fill={lighter(wood, 0.45)} />
    <ellipse cx="17" cy="18" rx="8" ry="9" fill="none" stroke={wood} stroke-width="4" />
  </g>
);

const woodPile = picture(
  230,
  128,
  <g>
    <ellipse cx="115" cy="118" rx="112" ry="12" fill="#2a1f4a" opacity=".2" />
    <Log x={4} y={78} />
    <Log x={78} y={80} />
    <Log x={38} y={44} />
    <Log x={62} y={10} width={110} />
  </g>,
);

const Tin = ({ isOpen }: { isOpen: boolean }) => (
  <g>
    {isOpen && (
      <g>
        <ellipse cx="58" cy="18" rx="42" ry="17" fill="#8b97a8" transform="rotate(-16 58 18)" />
        <ellipse cx="58" cy="16" rx="34" ry="12" fill="#cfd8e3" transform="rotate(-16 58 16)" />
      </g>
    )}
    <path d="M12 44v54q46 26 92 0V44z" fill="#d8434f" />
    <path d="M12 56q46 22 92 0v30q-46 24-92 0z" fill="#fff1dc" />
    <path d="M34 76q16-14 36 0l14-10v22l-14-8q-20 12-36-4z" fill="#4fa3e3" />
    <circle cx="44" cy="75" r="3" fill="#fff" />
    <ellipse cx="58" cy="44" rx="46" ry="17" fill="#9aa6b6" />
    <ellipse cx="58" cy="42" rx="40" ry="13" fill={isOpen ? '#7a4a36' : '#dbe3ec'} />
    {isOpen ? (
      <path d="M28 42q14-10 30-4 14-6 30 4-14 8-30 5-16 4-30-5z" fill="#f2a65a" />
    ) : (
      <ellipse cx="58" cy="42" rx="28" ry="8" fill="none" stroke="#a9b5c4" stroke-width="4" />
    )}
  </g>
);

const canOpener = picture(
  120,
  116,
  <g transform="rotate(-24 60 58)">
    <rect x="20" y="62" width="92" height="15" rx="7" fill="#c93f4a" />
    <rect x="20" y="38" width="92" height="15" rx="7" fill="#e2515c" />
    <rect x="26" y="41" width="78" height="4" rx="2" fill="#f7a5a5" />
    <rect x="4" y="40" width="34" height="36" rx="8" fill="#aab4c2" />
    <circle cx="16" cy="36" r="15" fill="#cfd8e3" />
    <circle cx="16" cy="36" r="9" fill="none" stroke="#8b97a8" stroke-width="4" stroke-dasharray="5 4" />
    <rect x="44" y="20" width="34" height="9" rx="4" fill="#8b97a8" transform="rotate(24 44 24)" />
  </g>,
);

/** Herbs that somebody has chewed with good will. */
const poultice = picture(
  120,
  110,
  <g>
    <path d="M10 74Q2 48 30 42 40 16 64 26 92 14 98 42q20 14 6 38-10 22-46 18-40 6-48-24z" fill="#2f7a45" />
    <path d="M12 68Q6 46 32 42 42 18 64 28 90 18 96 44q16 12 5 32-10 18-44 15-38 4-45-23z" fill="#5bb35f" />
    <path
      d="M34 56q12-8 22 2M62 44q14-4 20 8M42 76q16 6 30-2"
      stroke="#a6dc8f"
      stroke-width="6"
      stroke-linecap="round"
      fill="none"
    />
    <path d="M100 58q14 10 6 22-12 4-14-8 0-8 8-14z" fill="#bfe8f7" />
  </g>,
);

const litWindow = picture(
  150,
  170,
  <g>
    <rect width="150" height="170" rx="8" fill="#fff1e2" />
    <rect x="12" y="12" width="126" height="146" fill="#ffd470" />
    <path d="M12 12h40q-4 60-40 92zM138 12H98q4 60 40 92z" fill="#ff9d6b" />
    <g fill="#8a4f3c">
      <circle cx="94" cy="114" r="12" />
      <circle cx="122" cy="114" r="12" />
      <path d="M88 158q-2-36 20-36t20 36z" />
    </g>
    <path d="M75 12v146M12 82h126" stroke="#fff1e2" stroke-width="9" />
    <path d="M-4 164q30-14 60-4 40-12 98 4v8H-4z" fill={snow} />
  </g>,
);

const darkWindow = picture(
  150,
  170,
  <g>
    <rect width="150" height="170" rx="8" fill="#fff1e2" />
    <rect x="12" y="12" width="126" height="146" fill="#3a3f78" />
    <path d="M12 12h40q-4 60-40 92zM138 12H98q4 60 40 92z" fill="#6d4a72" />
    <path d="M75 12v146M12 82h126" stroke="#fff1e2" stroke-width="9" />
    <path d="M-4 164q30-14 60-4 40-12 98 4v8H-4z" fill={snow} />
  </g>,
);

const can = (isOpen: boolean) => picture(116, 116, <Tin isOpen={isOpen} />);

export const things: Record<string, Picture> = {
  'image/roof-snow': roofSnow,
  'image/wood-pile': woodPile,
  'image/can': can(false),
  'image/open-can': can(true),
  'image/can-opener': canOpener,
  'image/poultice': poultice,
  'image/lit-window': litWindow,
  'image/dark-window': darkWindow,
};
