import { Letters, logo, logoSize, Person, Room } from '#art';
import { lady } from './looks.ts';

export const card = logo(
  <Room place="station" night {...logoSize} horizon={0.7}>
    <rect x="40" y="10" width="228" height="38" rx="8" fill="#1d2836" />
    <Letters at={[154, 29]} size={25} fill="#7fe08a">
      检票口3
    </Letters>
    <Person look={lady} does={['chat', 'sly']} height={300} at={[154, 352]} />
    <path d="M0 176h308v34H0z" fill="#4f7fa8" />
    <path d="M0 170h308v12H0z" fill="#a9c6de" />
  </Room>,
);
