import { logo, logoSize, Person, Room } from '#art';
import { place } from './room.tsx';
import { tub } from './tub.tsx';
import { watching } from './watcher.tsx';

const Layer = ({ name }: { name: string }) => (
  <g transform="translate(74 90) scale(.5)">{tub[`image/${name}`]!.drawing}</g>
);

export const card = logo(
  <Room place={place} {...logoSize} horizon={0.72}>
    <g transform="translate(14 10) scale(.46)">
      {watching['image/sky']!.drawing}
      <g transform="translate(20 48)">{watching['image/dog']!.drawing}</g>
      <g transform="translate(-20 -16)">{watching['image/window-frame']!.drawing}</g>
    </g>
    <Layer name="tub-back" />
    <Layer name="ice-back" />
    <Person look="bather" does={['kneel', 'freeze']} seconds={0.5} height={220} at={[189, 176]} />
    <Layer name="tub-front" />
    <Layer name="ice-front" />
    <rect width={logoSize.width} height={logoSize.height} fill="#5f93ea" opacity=".22" />
  </Room>,
);
