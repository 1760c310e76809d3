/** The opera stage of a village on the night of its fair. */
import { darker, lighter, Prop, Sky, scene, sceneSize, spare } from '#art';

const RED = '#b3323c';
const GOLD = '#f4c35a';
const WOOD = '#a8623c';

const FLOOR = 560;
const EDGE = 770;

const tiles = Array.from({ length: 26 }, (_, i) => -6 + i * 30);

/** Upper edge of the roof, which swings up at both ends. */
const ridge = (x: number) => 34 - 70 * Math.max(0, (Math.abs(x - 375) - 255) / 140) ** 1.6;

const Roof = () => (
  <g>
    <path d="M-20-40Q60 30 120 34H630Q690 30 770-40V70H-20z" fill="#3f5a5f" />
    <path d={tiles.map(x => `M${x} ${ridge(x)}V70`).join('')} stroke="#31484d" stroke-width="7" />
    <path d="M-20-40Q60 30 120 34H630Q690 30 770-40" fill="none" stroke={lighter('#3f5a5f', 0.25)} stroke-width="14" />
    {tiles.map(x => (
      <circle cx={x + 15} cy="72" r="13" fill="#58777a" />
    ))}
    <rect x="-20" y="84" width="790" height="34" fill={RED} />
    <path d={tiles.map(x => `M${x} 101l14-10 14 10-14 10z`).join('')} fill={GOLD} />
  </g>
);

/** The way in and the way out of every opera. */
const Door = ({ x, words }: { x: number; words: string }) => (
  <g transform={`translate(${x} ${FLOOR})`}>
    <rect x="-64" y="-250" width="128" height="250" fill={darker(RED, 0.5)} />
    {[-1, 1].map(side => (
      <g transform={`scale(${side} 1)`}>
        <path d="M64-250H0Q-4-140 34-84 42-40 40 0h24z" fill="#d8634f" />
        <path d="M20-240q0 90 24 140M46-240q0 80 8 120" fill="none" stroke="#b94a3e" stroke-width="7" />
        <path d="M28-92q20 10 36-4" fill="none" stroke={GOLD} stroke-width="8" />
      </g>
    ))}
    <rect x="-70" y="-306" width="140" height="58" rx="6" fill="#2f4a52" stroke={GOLD} stroke-width="5" />
    <text y="-264" font-size="40" text-anchor="middle" fill={GOLD}>
      {words}
    </text>
  </g>
);

/** Mountains for heroes to stand before. */
const Screen = () => (
  <g>
    <rect x="196" y="236" width="358" height={FLOOR - 236} fill="#f2e2bd" stroke={GOLD} stroke-width="10" />
    <circle cx="460" cy="310" r="34" fill="#e2665a" />
    <path d="M201 470q70-150 120-60 60-130 120-20 60-60 108 60v95H201z" fill="#9cc0b4" />
    <path d="M201 520q80-80 150-20 90-70 198 20v35H201z" fill="#6f9f93" />
  </g>
);

const Plaque = () => (
  <g>
    <rect x="232" y="146" width="286" height="84" rx="8" fill={GOLD} />
    <rect x="240" y="154" width="270" height="68" rx="6" fill="#23343a" />
    <text x="375" y="205" font-size="50" letter-spacing="12" text-anchor="middle" fill={GOLD}>
      以理服人
    </text>
  </g>
);

const Floor = () => (
  <g>
    <rect x="-10" y={FLOOR} width="770" height={EDGE - FLOOR} fill={WOOD} />
    <path
      d={[0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10]
        .map(i => `M${75 * i} ${FLOOR}L${375 + (75 * i - 375) * 1.3} ${EDGE}`)
        .join('')}
      stroke={darker(WOOD, 0.16)}
      stroke-width="4"
    />
    <rect x="-10" y={FLOOR} width="770" height="16" fill={darker(WOOD, 0.4)} opacity=".4" />
    <ellipse cx="375" cy="670" rx="330" ry="74" fill={lighter(WOOD, 0.4)} opacity=".35" />
    <rect x="-10" y={EDGE} width="770" height="18" fill={lighter(WOOD, 0.25)} />
    <rect x="-10" y={EDGE + 18} width="770" height="90" fill={RED} />
    <path
      d={Array.from({ length: 10 }, (_, i) => `M${i * 84 - 12} ${EDGE + 18}q42 56 84 0`).join('')}
      fill={lighter(RED, 0.15)}
      stroke={GOLD}
      stroke-width="6"
    />
  </g>
);

const Pillar = ({ x }: { x: number }) => (
  <g>
    <rect x={x - 26} y="110" width="52" height={EDGE - 110} fill={RED} />
    <rect x={x + 10} y="110" width="16" height={EDGE - 110} fill={darker(RED, 0.2)} />
    <rect x={x - 34} y={EDGE - 30} width="68" height="34" rx="6" fill="#8f9aa3" />
  </g>
);

export const stage = scene(
  <g>
    <g transform={`translate(0 ${-spare})`}>
      <Sky width={sceneSize.width} height={420} weather="night" />
    </g>
    <rect y="110" width="750" height={FLOOR - 110} fill="#7f3b34" />
    <Screen />
    <Door x={116} words="出将" />
    <Door x={634} words="入相" />
    <Plaque />
    <Floor />
    <Pillar x={14} />
    <Pillar x={736} />
    <Roof />
    {[90, 200, 550, 660].map(x => (
      <Prop art="red-paper-lantern" at={[x, 160]} size={96} />
    ))}
    <rect y={EDGE + 108} width="750" height={sceneSize.height - EDGE} fill="#2a2140" />
  </g>,
);
