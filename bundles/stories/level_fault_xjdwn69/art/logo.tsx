import { logo, logoSize, Person, Room } from '#art';
import { blind } from './looks.ts';

export const card = logo(
  <Room place="police" night {...logoSize} horizon={0.7}>
    <path d="M120-10h68L280 210H28z" fill="#fff3c4" opacity=".3" />
    <Person look={blind} does={['sit', { pose: { face: 'content' } }]} height={250} at={[154, 250]} />
    <path d="M30 160h248l30 34H0z" fill="#9a8672" />
    <path d="M0 194h308v16H0z" fill="#5f5044" />
  </Room>,
);
