import { logo, looks, Person, Prop, Room } from '#art';
import { screens } from './screens.tsx';

export const card = logo(
  <g>
    <Room place="shop" width={308} height={214} horizon={0.86} />
    <Person look={looks.auntie} does={['handsUp', 'happy']} height={230} at={[74, 250]} shadow={false} />
    <g transform="translate(158 20) rotate(8 60 100) scale(.42)">
      <rect x="-16" y="-16" width="302" height="542" rx="38" fill="#7a6fe0" />
      {screens['image/screen3'].drawing}
    </g>
    <Prop art="screwdriver" at={[276, 170]} size={62} />
  </g>,
);
