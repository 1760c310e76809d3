/** Where the car stops if nobody stops it. */
import { Letters, newsPhoto, Person, type Picture, Prop, Sky } from '#art';
import { beggar, girl } from './people.ts';

export const inShop: Picture = newsPhoto(
  <g>
    <Sky width={560} height={200} />
    <path d="M0 60h560v300H0z" fill="#f0c08a" />
    <path d="M0 40h560v36H0z" fill="#b9463c" />
    <rect x="150" y="88" width="260" height="62" rx="8" fill="#a8323a" />
    <Letters at={[280, 120]} size={48} fill="#ffe08a">
      老王面馆
    </Letters>
    <rect y="350" width="560" height="110" fill="#cfc2ae" />
    <path d="M150 360l20-60-26-40 50-50 36 16 60-34 50 26 44-10 20 60 30 40-18 52z" fill="#5a3a2c" />
    <Prop art="oncoming-automobile" at={[280, 290]} size={190} />
    <path
      d="M214 214q16-26 34-4t34-4 34 4 30 8M222 230q14 20 30 2t32 6 34-6 24 10M230 218v60M300 224v38M338 222v52"
      stroke="#ffe9a8"
      stroke-width="9"
      fill="none"
      stroke-linecap="round"
    />
    <Prop art="steaming-bowl" at={[280, 186]} size={70} turn={-8} />
    <Person look={girl} does={['playPhone']} height={250} at={[90, 436]} />
    <Person look={beggar} does={['eat', 'content']} height={240} at={[470, 440]} />
  </g>,
);
