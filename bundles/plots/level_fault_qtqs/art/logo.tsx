import { logo, logoSize, Person, Prop } from '#art';
import { captain, cook } from './people.ts';

export const card = logo(
  <g>
    <rect {...logoSize} fill="#17578f" />
    <circle cx="154" cy="96" r="92" fill="#d9a441" />
    <circle cx="154" cy="96" r="76" fill="#0f3560" />
    <Prop art="key" at={[122, 108]} size={44} turn={-50} />
    <Prop art="tropical-fish" at={[170, 92]} size={96} />
    <Person look={cook} does={['talkAngry']} height={190} at={[52, 226]} />
    <Person look={captain} does={['awkward', { pose: { arms: ['belly'] } }]} height={200} at={[256, 226]} />
  </g>,
);
