import { Letters, logo, logoSize, Person, Prop, Sky } from '#art';
import { beggar, girl } from './people.ts';

export const card = logo(
  <g>
    <Sky {...logoSize} />
    <path d="M0 92q80-30 160-8t148-12v140H0z" fill="#9fcf7d" />
    <path d="M136 84h36L300 212H8z" fill="#7f8798" />
    <Prop art="oncoming-automobile" at={[154, 104]} size={84} />
    <Person look={girl} does={['playPhone']} height={170} at={[66, 232]} />
    <Person look={beggar} does={['sitFloor', 'content']} height={170} at={[240, 214]} />
    <Letters at={[154, 34]} size={44} fill="#ffffff" edge="#d8434f">
      先救谁？
    </Letters>
  </g>,
);
