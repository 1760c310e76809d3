import { Garden, Letters, logo, logoSize, looks, Person } from '#art';
import { mynah } from './mynah.tsx';

export const card = logo(
  <Garden {...logoSize} horizon={0.62}>
    <Person
      look={{ ...looks.oldMan, clothes: 'undershirt', colour: '#ffffff' }}
      does="scratchHead"
      height={250}
      at={[232, 286]}
    />
    <g transform="translate(14 74) scale(1.15)">{mynah(true).drawing}</g>
    <Letters at={[100, 42]} size={40} fill="#fff6dc" edge="#3f7f3a" edgeWidth={10}>
      铁公鸡…？
    </Letters>
  </Garden>,
);
