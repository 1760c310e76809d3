import { logo, Person } from '#art';
import { handsome } from './looks.ts';
import { outside } from './outside.tsx';

/** There is room for another one. */
export const card = logo(
  <g>
    <rect width="308" height="210" fill="#7c5b48" />
    <path d="M0 40h308M0 130h308" stroke="#634636" stroke-width="5" />
    <g transform="rotate(-7 154 105) translate(54 -70) scale(.46)">{outside['image/photo'].drawing}</g>
    <g transform="rotate(-7 154 105)">
      <Person
        look={handsome}
        does={['happy', { pose: { left: [72, 20, 'open'] } }]}
        height={170}
        at={[190, 214]}
        shadow={false}
      />
    </g>
  </g>,
);
