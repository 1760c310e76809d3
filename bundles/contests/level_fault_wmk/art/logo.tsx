import { logo, logoSize, Person, Prop } from '#art';
import { sweeper } from './people.ts';

export const card = logo(
  <g>
    <rect width={logoSize.width} height={logoSize.height} fill="#4b3d7c" />
    <path d="M130 0L40 250H270L180 0z" fill="#fff3b8" opacity=".25" />
    <Prop art="stage-curtain" at={[155, 96]} size={[330, 250]} />
    <Prop art="dragon-face" at={[62, 190]} size={90} />
    <Prop art="drum" at={[256, 200]} size={84} />
    <Person look={sweeper} does="dance" seconds={0.3} height={230} at={[155, 258]} />
  </g>,
);
