import { Glow, logo, logoSize, Person, Prop } from '#art';
import { impresario } from './people.ts';

export const card = logo(
  <g>
    <rect {...logoSize} fill="#4a2180" />
    <Glow at={[214, 90]} radius={130} colour="#ff7ad9" />
    <path d="M0 0h308v16q-19 24-38.5 0t-38.5 0-38.5 0-38.5 0-38.5 0-38.5 0-38.5 0-38.5 0z" fill="#e0357c" />
    <path d="M130 176h178v34H130z" fill="#b0568c" />
    <Prop art="goose" stands={[220, 190]} size={128} />
    <Prop art="microphone" at={[162, 92]} size={44} />
    <Person look={impresario} does="boast" height={300} at={[76, 330]} />
  </g>,
);
