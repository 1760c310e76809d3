import { Hut, logo, logoSize, Person, Prop } from '#art';
import { daughter, mother } from './family.ts';
import { hut } from './hut.tsx';

export const card = logo(
  <g>
    <g transform="translate(0 -60) scale(.5)">
      <Hut outside="#b9d2ea" />
    </g>
    <rect width={logoSize.width} height={logoSize.height} fill="#4f74d8" opacity=".22" />
    <Person look={mother} does={['shiver']} height={230} at={[104, 262]} />
    <Person look={daughter} does={['shiver', 'tearful']} height={170} at={[188, 240]} />
    <g transform="translate(228 24) scale(.5)">{hut['image/tube'].drawing}</g>
    <g fill="#fff">
      <Prop art="snowflake" at={[40, 50]} size={44} />
      <Prop art="snowflake" at={[190, 44]} size={30} />
    </g>
  </g>,
);
