/** Sky, hills, canal and snow. */
import { Cloud, Glow, lighter } from '#art';
import type { Element } from '#engine/jsx-runtime';

export const snow = '#d5def0';

/** They carry wishes, most of them about exams. */
export const SkyLantern = ({ at: [x, y], size }: { at: [number, number]; size: number }) => (
  <g transform={`translate(${x} ${y}) scale(${size})`}>
    <Glow at={[0, 0]} radius={70} colour="#ffb55a" strength={0.6} />
    <path d="M-20-30q20-12 40 0l6 46q-26 12-52 0z" fill="#ff9d4a" />
    <path d="M-10-34q10-5 20 0l3 52q-13 5-26 0z" fill="#ffd88a" />
  </g>
);

const Firework = ({ at: [x, y], size, colour }: { at: [number, number]; size: number; colour: string }) => (
  <g transform={`translate(${x} ${y}) scale(${size})`} stroke={colour} stroke-width="5" stroke-linecap="round">
    {Array.from({ length: 16 }, (_, index) => (
      <g transform={`rotate(${index * 22.5})`}>
        <path d={`M0-24V${index % 2 ? -82 : -104}`} />
        <circle cy={index % 2 ? -98 : -122} r="5" fill={lighter(colour, 0.5)} stroke="none" />
      </g>
    ))}
  </g>
);

const Sky = () => (
  <g>
    <defs>
      <linearGradient id="dusk" x2="0" y2="1">
        <stop stop-color="#16224f" />
        <stop offset=".55" stop-color="#3c3f86" />
        <stop offset="1" stop-color="#c9708a" />
      </linearGradient>
    </defs>
    <rect width="2400" height="1000" fill="url(#dusk)" />
    {Array.from({ length: 90 }, (_, index) => (
      <circle
        cx={(index * 0.618034 * 2400) % 2400}
        cy={((index * 0.414214) % 1) * 620}
        r={2 + (index % 3) * 1.2}
        fill="#fff"
        opacity={0.5 + (index % 3) * 0.2}
      />
    ))}
    <circle cx="1200" cy="330" r="220" fill="#ffeeb8" opacity=".12" />
    <circle cx="1200" cy="330" r="170" fill="#ffeeb8" opacity=".2" />
    <circle cx="1200" cy="330" r="126" fill="#fff1c2" />
    <circle cx="1160" cy="300" r="22" fill="#f2dc9e" />
    <circle cx="1240" cy="370" r="32" fill="#f2dc9e" />
    <circle cx="1250" cy="276" r="14" fill="#f2dc9e" />
    <Cloud x={1010} y={420} scale={0.8} colour="#5a5a9c" />
    <Cloud x={1400} y={250} scale={0.6} colour="#5a5a9c" />
    <Firework at={[900, 190]} size={1} colour="#ff8f9c" />
    <Firework at={[1530, 150]} size={0.9} colour="#8fe0d0" />
    <Firework at={[1590, 400]} size={0.62} colour="#ffd86a" />
    <SkyLantern at={[850, 420]} size={1} />
    <SkyLantern at={[1030, 90]} size={0.7} />
    <SkyLantern at={[1380, 80]} size={0.84} />
    <SkyLantern at={[1480, 520]} size={0.66} />
    <rect y="820" width="2400" height="330" fill="#474a80" />
    <path d="M700 900q140-190 300-110 130-130 290-20 150-90 270 20 90-20 180 110v160H700z" fill="#57538c" />
    <path d="M700 960q200-130 420-50 260-90 620 50v120H700z" fill="#474a80" />
  </g>
);

/** Folded by children, lit by their parents. */
const Lotus = ({ at: [x, y] }: { at: [number, number] }) => (
  <g transform={`translate(${x} ${y})`}>
    <Glow at={[0, -12]} radius={64} colour="#ffc06a" strength={0.6} />
    <ellipse cy="6" rx="52" ry="9" fill="#ffd89a" opacity=".4" />
    <path d="M-40-6q6-22 26-18 4-20 14-24 10 4 14 24 20-4 26 18-16 16-40 16T-40-6z" fill="#f58fa8" />
    <path d="M-18 8q-4-26 18-40Q22-18 18 8z" fill="#ffc0cc" />
    <path d="M-6-30q6-16 6-22 10 14 6 22z" fill="#ffe58a" />
  </g>
);

const Canal = () => (
  <g>
    <defs>
      <linearGradient id="canal" x2="0" y2="1">
        <stop stop-color="#2f4f86" />
        <stop offset="1" stop-color="#3f86a0" />
      </linearGradient>
    </defs>
    <rect x="640" y="960" width="1130" height="290" fill="url(#canal)" />
    <g fill="none" stroke="#bfe3ea" stroke-linecap="round" opacity=".4" stroke-width="5">
      {Array.from({ length: 22 }, (_, index) => (
        <path d={`M${680 + ((index * 0.618034) % 1) * 1000} ${1010 + ((index * 0.414214) % 1) * 190}q22-8 44 0t44 0`} />
      ))}
    </g>
    <g fill="#ffe9a6" opacity=".7">
      {[0, 1, 2].map(line => (
        <rect x={1200 - 74 + line * 11} y={1160 + line * 26} width={148 - line * 22} height="9" rx="4" />
      ))}
    </g>
  </g>
);

/** Lamps are drawn after the bridge: they have come through below it. */
export const Lamps = (): Element => (
  <g>
    {(
      [
        [880, 1170],
        [1040, 1206],
        [1370, 1200],
        [1530, 1166],
      ] as const
    ).map(([x, y]) => (
      <Lotus at={[x, y]} />
    ))}
  </g>
);

const Snow = () => (
  <g>
    <defs>
      <linearGradient id="snow" x2="0" y2="1">
        <stop stop-color={lighter(snow, 0.4)} />
        <stop offset="1" stop-color="#b9c5e0" />
      </linearGradient>
    </defs>
    <path d="M0 1130h700q20 96 190 108 310 30 620 0 170-12 190-108h700v670H0z" fill="#8f9cc0" />
    <path d="M0 1140h686q30 104 204 114 310 28 620 0 174-10 204-114h686v660H0z" fill="url(#snow)" />
    <g fill="none" stroke="#a9b7d8" stroke-width="7" stroke-linecap="round" opacity=".6">
      {Array.from({ length: 34 }, (_, index) => (
        <path d={`M${(index * 0.618034 * 2400) % 2400} ${1300 + ((index * 0.414214) % 1) * 480}q40-14 80 0`} />
      ))}
    </g>
    {(
      [
        [360, 1560],
        [1160, 1520],
        [2020, 1560],
      ] as const
    ).map(at => (
      <Glow at={at} radius={420} colour="#ffc98a" strength={0.55} />
    ))}
  </g>
);

export const Night = () => (
  <g>
    <Sky />
    <Canal />
    <Snow />
  </g>
);
