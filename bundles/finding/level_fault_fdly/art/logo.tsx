import { Glow, logo, Person, Prop } from '#art';
import { tycoon } from './looks.ts';

export const card = logo(
  <g>
    <rect width="300" height="240" fill="#5a1f8c" />
    <Glow at={[150, 110]} radius={190} colour="#ffd45a" strength={0.9} />
    <Prop art="throne" at={[150, 128]} size={[190, 290]} />
    <Person look={tycoon} does={['sit', 'proud']} height={300} at={[150, 262]} shadow={false} />
    {[
      [34, 44, 20],
      [262, 36, -24],
      [54, 150, -12],
      [254, 146, 18],
    ].map(([x, y, turn]) => (
      <Prop art="red-envelope" at={[x!, y!]} size={58} turn={turn} />
    ))}
    <Prop art="coin" at={[82, 94]} size={34} />
    <Prop art="coin" at={[226, 92]} size={34} />
    <Prop art="gold-bars" at={[70, 216]} size={90} />
    <Prop art="gold-bars" at={[236, 216]} size={90} />
  </g>,
);
