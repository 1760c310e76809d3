import { Cropped, Glow, logo, Person, Prop } from '#art';
import { ghost, tenant } from './looks.ts';

export const card = logo(
  <g>
    <rect width="308" height="210" fill="#4f6ba8" />
    <Glow at={[90, 90]} radius={150} colour="#ffd98a" strength={0.6} />
    <Prop art="window-rain" at={[234, 86]} size={[140, 152]} />
    <Cropped at={[172, 18]} size={[124, 130]}>
      <Person
        look={ghost}
        does={{ pose: { arms: [112, 60, 'open'], face: 'glad' } }}
        height={260}
        at={[234, 300]}
        shadow={false}
      />
    </Cropped>
    <Prop art="sofa" at={[96, 178]} size={[250, 140]} colour="#e8955a" />
    <Person look={tenant} does={['sit', 'playPhone']} height={230} at={[90, 226]} shadow={false} />
  </g>,
);
