import { Cropped, Letters, logo, logoSize, Person } from '#art';
import { doll, guard } from './people.ts';

export const card = logo(
  <g>
    <rect {...logoSize} fill="#2b3148" />
    <rect x="96" y="18" width="196" height="142" rx="14" fill="#414a68" />
    <rect x="106" y="28" width="176" height="122" rx="9" fill="#c9566e" />
    <Cropped at={[106, 28]} size={[176, 122]} radius={9}>
      <Person look={doll} does={['wave', 'glad']} height={230} at={[200, 262]} />
    </Cropped>
    <Person look={guard} does={['scared']} height={200} at={[56, 226]} />
    <Letters at={[212, 184]} size={34} fill="#ffe08a" edge="#1d2236">
      可以进来吗？
    </Letters>
  </g>,
);
