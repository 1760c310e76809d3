/** A duct, cut open from the side, and where it leads. */
import { darker, Garden, Letters, lighter, type Picture, picture, scene } from '#art';

const tin = '#8fa3b0';
const seams = [-20, 130, 280, 430];

const duct = scene(
  <g>
    <rect y="-145" width="750" height="1210" fill="#2b323c" />
    {Array.from({ length: 9 }, (_, row) => (
      <path
        d={`M0 ${-120 + row * 130}h750M${row % 2 ? 120 : 40} ${-120 + row * 130}v130M${row % 2 ? 420 : 330} ${-120 + row * 130}v130M${row % 2 ? 660 : 600} ${-120 + row * 130}v130`}
        stroke="#363f4b"
        stroke-width="6"
      />
    ))}
    <rect y="280" width="650" height="400" fill={darker(tin, 0.42)} />
    {seams.map(x => (
      <path d={`M${x} 290v380`} stroke={darker(tin, 0.55)} stroke-width="8" />
    ))}
    <rect y="254" width="660" height="40" fill={tin} />
    <rect y="254" width="660" height="9" fill={lighter(tin, 0.34)} />
    <rect y="666" width="660" height="44" fill={tin} />
    <rect y="666" width="660" height="9" fill={lighter(tin, 0.34)} />
    {seams.map(x => (
      <g fill={darker(tin, 0.3)}>
        <circle cx={x + 24} cy="276" r="6" />
        <circle cx={x + 24} cy="692" r="6" />
      </g>
    ))}
    <rect x="650" y="294" width="100" height="372" fill="#bfe6f5" />
    <path d="M650 560h100v106H650z" fill="#8fcf7c" />
  </g>,
);

const bars = [24, 76, 128, 180, 232, 284, 336];

const grille = (isBent: boolean) =>
  picture(
    80,
    390,
    <g>
      <rect x="8" y="0" width="26" height="388" rx="6" fill={tin} />
      {bars.map(y => (
        <path
          d={isBent && y > 180 ? `M20 ${y}q40 10 48 ${40 + y / 16}` : `M12 ${y}h58`}
          fill="none"
          stroke={darker(tin, 0.24)}
          stroke-width="16"
          stroke-linecap="round"
        />
      ))}
      {isBent ? null : <rect x="54" y="0" width="20" height="388" rx="6" fill={darker(tin, 0.16)} />}
    </g>,
  );

const outside = scene(
  <Garden>
    <rect x="0" y="-145" width="560" height="700" fill="#d8cdbb" />
    <path d="M560-145h20v700h-20z" fill="#a89c88" />
    <path d="M0 460h560v96H0z" fill="#8fb0a8" />
    <g transform="translate(280 104)">
      <rect x="-250" y="-66" width="500" height="150" rx="18" fill="#3a2f5e" />
      <rect x="-240" y="-56" width="480" height="130" rx="12" fill="none" stroke="#ffd75a" stroke-width="5" />
      <Letters at={[0, -18]} size={54} fill="#ffd75a">
        守则疗养院
      </Letters>
      <Letters at={[0, 42]} size={34} fill="#ffffff">
        沉浸式密室 · 两人成行
      </Letters>
    </g>
    <g transform="translate(90 300)">
      <rect x="-62" y="-44" width="124" height="92" rx="6" fill="#5b6670" />
      <rect x="-52" y="-34" width="104" height="72" fill="#182026" />
      <path d="M-52 38h104l16 34h-112z" fill="#8fa3b0" />
    </g>
  </Garden>,
);

export const onTheWayOut = {
  'image/duct': duct,
  'image/grille': grille(false),
  'image/grille-bent': grille(true),
  'image/outside': outside,
} satisfies Record<string, Picture>;
