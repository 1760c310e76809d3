import { logo, logoSize, Person, Prop } from '#art';
import { landlord } from './people.ts';

export const card = logo(
  <g>
    <rect width={logoSize.width} height={logoSize.height} fill="#c9714f" />
    <Prop art="red-paper-lantern" at={[34, 40]} size={64} />
    <Prop art="red-paper-lantern" at={[270, 40]} size={64} />
    <Person look="grandma" does="cheer" seconds={0.1} height={290} at={[88, 318]} />
    <Person look={landlord} does="shocked" height={290} at={[226, 330]} />
    <rect y="190" width={logoSize.width} height="90" fill="#2f7d6b" />
    <rect y="190" width={logoSize.width} height="12" fill="#9a5a36" />
    <Prop art="fish" stands={[156, 196]} size={62} />
  </g>,
);
