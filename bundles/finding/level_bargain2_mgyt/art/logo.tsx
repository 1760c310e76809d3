import { Letters, logo, Person, Prop } from '#art';
import { Boat } from './boat.tsx';
import { Sky } from './sea.tsx';

export const card = logo(
  <g>
    <g transform="translate(0 -70) scale(.42)">
      <Sky />
    </g>
    <g transform="translate(112 -8) scale(.29)">
      <Boat />
    </g>
    <path d="M0 182q20-12 40 0t40 0 40 0 40 0 40 0 40 0 40 0 40 0V210H0z" fill="#1b93b8" />
    <Person look="seller" does={{ pose: { face: 'greedy', arms: ['belly'] } }} height={290} at={[66, 318]} />
    <Prop art="doughnut" at={[214, 154]} size={34} />
    <Letters at={[236, 34]} size={34} fill="#fff" edge="#d8434f" edgeWidth={10} turn={6}>
      豪华!
    </Letters>
  </g>,
);
