/** Lanterns of all kinds. Each hangs from the upper edge of a field 128 x 128, or stands in it. */
import { darker, Glow, Letters, lighter } from '#art';

const Tassel = ({ x, y, colour }: { x: number; y: number; colour: string }) => (
  <g>
    <rect x={x - 4} y={y} width="8" height="8" rx="3" fill="#f0c24c" />
    <path d={`M${x - 7} ${y + 8}h14l3 16h-20z`} fill={colour} />
    <path d={`M${x - 3} ${y + 10}v14M${x + 3} ${y + 10}v14`} stroke={darker(colour, 0.25)} stroke-width="2" />
  </g>
);

const cord = <path d="M64 0v14" stroke="#e8b84a" stroke-width="5" />;

/** Red, as they have always been. */
export const round = (
  <g>
    {cord}
    <Glow at={[64, 58]} radius={64} colour="#ffb05a" strength={0.5} />
    <ellipse cx="64" cy="58" rx="52" ry="40" fill="#dc3d33" />
    <ellipse cx="64" cy="58" rx="34" ry="40" fill="#ee5a40" />
    <ellipse cx="64" cy="58" rx="14" ry="40" fill="#ff8a55" />
    <rect x="42" y="12" width="44" height="12" rx="4" fill="#f0c24c" />
    <rect x="42" y="92" width="44" height="11" rx="4" fill="#f0c24c" />
    <Letters at={[64, 58]} size={40} fill="#ffe9a0">
      福
    </Letters>
    <Tassel x={64} y={102} colour="#dc3d33" />
  </g>
);

/** Six panes of painted silk. */
export const palace = (
  <g>
    {cord}
    <Glow at={[64, 60]} radius={64} colour="#ffe08a" strength={0.5} />
    <path d="M16 32L64 12l48 20-6 10H22z" fill="#a8382f" />
    <path d="M16 32l-8-8M112 32l8-8" stroke="#a8382f" stroke-width="7" stroke-linecap="round" />
    <path d="M26 42h76v50H26z" fill="#ffe9b0" />
    <path d="M50 42h28v50H50z" fill="#fff6d8" />
    <path d="M26 42v50M50 42v50M78 42v50M102 42v50" stroke="#a8382f" stroke-width="5" />
    <path d="M56 82q6-20 14-26M62 70l10 2M66 62l-8-4" stroke="#7a5a44" stroke-width="3" fill="none" />
    <circle cx="72" cy="56" r="5" fill="#e8677a" />
    <circle cx="58" cy="60" r="4" fill="#e8677a" />
    <path d="M22 92h84l-10 12H32z" fill="#a8382f" />
    <Tassel x={32} y={100} colour="#f0a43c" />
    <Tassel x={64} y={102} colour="#f0a43c" />
    <Tassel x={96} y={100} colour="#f0a43c" />
  </g>
);

const gourd = (colour: string) => (
  <g>
    <ellipse cx="64" cy="58" rx="48" ry="42" fill={colour} />
    <ellipse cx="64" cy="58" rx="32" ry="42" fill={lighter(colour, 0.2)} />
    <ellipse cx="64" cy="58" rx="13" ry="42" fill={lighter(colour, 0.42)} />
  </g>
);

export const melon = (
  <g>
    {cord}
    <Glow at={[64, 58]} radius={64} colour="#ffd28a" strength={0.45} />
    {gourd('#f09a3e')}
    <path d="M42 22q22-18 44 0l-8 8-14-4-14 4z" fill="#5f9f55" />
    <Tassel x={64} y={100} colour="#5f9f55" />
  </g>
);

const stand = <path d="M34 124l8-20h44l8 20z" fill="#8a5636" />;

export const melonLamp = (
  <g>
    {stand}
    {gourd('#8fb85a')}
    <path d="M42 22q22-18 44 0l-8 8-14-4-14 4z" fill="#d8574c" />
    <path d="M64 16q0-12 12-12" fill="none" stroke="#8a5636" stroke-width="6" />
  </g>
);

/** Up past its bedtime. */
export const moonLamp = (
  <g>
    {stand}
    <circle cx="64" cy="58" r="50" fill="#f3c95f" />
    <circle cx="60" cy="54" r="43" fill="#ffe08c" />
    <path d="M34 54q9 9 18 0M70 54q9 9 18 0" fill="none" stroke="#a8743a" stroke-width="5" stroke-linecap="round" />
    <circle cx="34" cy="68" r="7" fill="#f5ab78" />
    <circle cx="88" cy="68" r="7" fill="#f5ab78" />
    <ellipse cx="61" cy="76" rx="6" ry="8" fill="#a8743a" />
  </g>
);

/** On wheels; children pull it. */
export const rabbitLantern = (
  <g>
    <rect x="14" y="104" width="96" height="9" rx="4" fill="#c9453c" />
    {[32, 92].map(x => (
      <g>
        <circle cx={x} cy="114" r="12" fill="#8a5636" />
        <circle cx={x} cy="114" r="5" fill="#f0c24c" />
      </g>
    ))}
    <path d="M26 104q-8-50 42-54 44 0 44 54z" fill="#fff4ee" />
    <path d="M46 104q-6-40 22-50M70 104V52M92 104q4-34-18-50" fill="none" stroke="#f2bdb0" stroke-width="4" />
    <path d="M20 54Q-2 20 12 4q16 8 22 40zM44 44Q34 10 50 2q14 14 10 44z" fill="#fff4ee" />
    <path d="M20 42Q10 22 14 14q10 10 12 26zM48 38q-4-18 2-26 6 12 4 26z" fill="#f79a9a" />
    <circle cx="36" cy="62" r="26" fill="#fffaf6" />
    <circle cx="28" cy="58" r="5" fill="#d8383f" />
    <circle cx="46" cy="58" r="5" fill="#d8383f" />
    <path d="M32 70q5 6 10 0" fill="none" stroke="#d8383f" stroke-width="3.5" stroke-linecap="round" />
    <circle cx="112" cy="88" r="11" fill="#fffaf6" />
    <circle cx="80" cy="80" r="10" fill="#f7a8b2" />
  </g>
);

export const fishLantern = (
  <g>
    <path d="M64 0v24" stroke="#e8b84a" stroke-width="5" />
    <path d="M4 64q26-44 74-30l34-20q-8 28-2 48 4 20 6 34L80 86Q34 104 4 64z" fill="#f08a34" />
    <path d="M4 64q26-44 74-30-34 8-38 30 4 16 36 24Q30 100 4 64z" fill="#ffc65a" />
    <path d="M56 44q10 16 0 34M72 42q10 18 2 38" fill="none" stroke="#d8573a" stroke-width="5" />
    <circle cx="28" cy="56" r="9" fill="#fff" />
    <circle cx="26" cy="56" r="4.5" fill="#3a2a2a" />
    <path d="M50 34q12-16 28 0zM50 90q8 16 22 2z" fill="#d8573a" />
    <Tassel x={50} y={98} colour="#d8383f" />
  </g>
);
