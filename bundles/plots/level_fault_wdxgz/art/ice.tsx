/** As far south as one can work. */
import { type Picture, Sky, scene, sceneSize, spare } from '#art';

const Aurora = () => (
  <g>
    <defs>
      <linearGradient id="aurora" x2="0" y2="1">
        <stop stop-color="#7dffc8" stop-opacity="0" />
        <stop offset=".6" stop-color="#7dffc8" stop-opacity=".6" />
        <stop offset="1" stop-color="#b48cff" stop-opacity=".1" />
      </linearGradient>
    </defs>
    <path
      d="M-20 20C140-90 240 130 400 20S640-60 780 60v190C640 120 560 220 400 210S140 110-20 250z"
      fill="url(#aurora)"
    />
    <path
      d="M-20 130C160 40 260 230 430 130S660 70 780 170v130C640 230 560 300 420 290S140 230-20 330z"
      fill="url(#aurora)"
    />
  </g>
);

export const station: Picture = scene(
  <g>
    <g transform={`translate(0 ${-spare})`}>
      <Sky {...sceneSize} weather="night" />
    </g>
    <Aurora />
    <path d="M-10 560L90 400l70 70 80-120 110 170 90-80 130 120 90-90 110 130z" fill="#8fb0dc" />
    <path
      d="M90 400l-36 58 40-10 30 24 36-2zM240 350l-46 68 44-8 30 30 22-13zM660 470l-34 34 36-4 24-4z"
      fill="#eaf5ff"
    />
    <rect y="546" width="750" height="530" fill="#dcebf8" />
    <path d="M0 546h750v26Q560 596 375 574T0 584z" fill="#f6fbff" />
    <path
      d="M40 700q90-22 170 0M440 690q120-26 240 0M90 930q130-26 260 0M470 900q100-22 200 0"
      fill="none"
      stroke="#b9d2ea"
      stroke-width="9"
      stroke-linecap="round"
    />
    <g transform="translate(560 560)">
      <path d="M-130 0v-40M130 0v-40M0 0v-40" stroke="#7d8799" stroke-width="14" />
      <rect x="-160" y="-170" width="320" height="140" rx="30" fill="#c8483f" />
      <rect x="-160" y="-170" width="320" height="40" rx="20" fill="#e27a70" />
      {[-100, -30, 100].map(x => (
        <rect x={x - 22} y="-118" width="44" height="40" rx="9" fill="#ffe9a0" />
      ))}
      <rect x="18" y="-122" width="50" height="92" rx="8" fill="#fff3c4" />
    </g>
  </g>,
);
