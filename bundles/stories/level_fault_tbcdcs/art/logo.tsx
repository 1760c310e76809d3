import { Corridor, logo, Person } from '#art';
import { masked } from './looks.ts';

export const card = logo(
  <g>
    <g transform="translate(-6 -20) scale(.43)">
      <Corridor wall="#4a5a66" dado="#35505a" floor="#46505c" doors="#3a3f4c" lamp={3} />
    </g>
    <circle cx="150" cy="128" r="86" fill="#ffd98a" opacity=".22" />
    <Person look={masked} does={['bellyache']} height={210} at={[150, 214]} />
  </g>,
);
