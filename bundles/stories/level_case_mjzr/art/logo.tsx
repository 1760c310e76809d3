import { logo, logoSize, Person, Prop, Room } from '#art';
import { wanted } from './looks.ts';

export const card = logo(
  <Room place="police" night {...logoSize} horizon={0.82}>
    <rect x="84" y="18" width="132" height="190" fill="#16203a" />
    <path d="M216 18l46 14v190l-46-14z" fill="#a9754a" />
    <path d="M96 206L60 250h150l6-44z" fill="#ffe9ac" opacity=".16" />
    <Person look={wanted} does={['stand', 'sly']} height={190} at={[150, 218]} />
    <Prop art="cloud-with-lightning-and-rain" at={[44, 46]} size={64} />
  </Room>,
);
