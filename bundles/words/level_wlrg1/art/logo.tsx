import { Letters, logo, Person } from '#art';
import art, { poet } from '../art.tsx';

export const card = logo(
  <g>
    <g transform="translate(0 -120) scale(.41)">{art['image/river'].drawing}</g>
    <Letters at={[204, 62]} size={44} fill="#fff6dc" edge="#4f7f8c" edgeWidth={11}>
      春宵一刻
    </Letters>
    <Letters at={[218, 116]} size={44} fill="#fff6dc" edge="#4f7f8c" edgeWidth={11}>
      值千…？
    </Letters>
    <Person
      look={poet}
      does={{ pose: { left: ['hip'], right: ['chin'], face: 'puzzled', tilt: -5 } }}
      height={250}
      at={[70, 290]}
    />
  </g>,
);
