import { logo, logoSize, Person, Prop } from '#art';
import { husband, wife } from './people.ts';

export const card = logo(
  <g>
    <rect {...logoSize} fill="#7f93a6" />
    <path d="M0 210L96 40q20-20 40 0l60 90 104 80v90H0z" fill="#4f6a58" />
    <path d="M98 38q18-18 36 0 10 60 50 110 40 60 56 152H20q10-90 46-150 32-60 32-112z" fill="#9a6a3c" />
    <Person look={wife} does="startled" height={190} at={[96, 268]} />
    <Person look={husband} does="startled" height={196} at={[198, 270]} />
    <Prop art="car-body" at={[150, 262]} size={290} />
  </g>,
);
