import { logo, logoSize, Person, Prop, Room } from '#art';
import { inDisguise } from './looks.ts';

export const card = logo(
  <Room place="entrance" {...logoSize} horizon={0.82}>
    <rect x="84" y="14" width="132" height="160" fill="#8ec6e8" />
    <Person look={inDisguise} does={['stand', 'nervous']} height={184} at={[150, 206]} />
    <Prop art="dog-face" at={[52, 164]} size={84} />
    <Prop art="question-mark" at={[254, 60]} size={56} />
  </Room>,
);
