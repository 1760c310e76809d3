import { Letters, logo, looks, Person, Prop } from '#art';
import art from '../art.tsx';

export const card = logo(
  <g>
    <g transform="translate(0 -4) scale(.41)">{art['image/stall'].drawing}</g>
    <Person look="auntie" does={['shakeHead', 'talk']} height={230} at={[70, 262]} />
    <Person
      look={{ ...looks.boy, clothes: 'apron', colour: '#7fc4e8', trim: '#3f77a8' }}
      does="scratchHead"
      height={230}
      at={[244, 262]}
    />
    <Letters at={[156, 66]} size={40} fill="#fff6dc" edge="#a2553a" edgeWidth={10}>
      海椒？
    </Letters>
    <g transform="translate(-6 158) scale(.42)">{art['image/crates'].drawing}</g>
    {(['ear-of-corn', 'hot-pepper', 'eggplant', 'potato', 'tomato', 'herb'] as const).map((thing, index) => (
      <Prop art={thing} at={[26 + index * 52, 158]} size={44} />
    ))}
  </g>,
);
