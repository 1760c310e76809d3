/** A long table with a red cloth, laid for guests from everywhere. */
import { darker, Person, type Picture, Prop, picture, Room, scene } from '#art';
import { dish } from './art/dish.tsx';
import { dishes } from './art/dishes.tsx';
import { guests } from './menu.ts';

const cloth = '#c9403a';
const tray = '#e3b673';

export default {
  'image/table': scene(
    <Room
      place={{
        wall: { colour: '#f0d3a0', motif: 'damask' },
        floor: { kind: 'tiles', colour: '#b5764a' },
        skirting: '#8a4f30',
      }}
      horizon={0.1}
    >
      <rect x="-10" y="-8" width="770" height="964" rx="40" fill={darker(cloth, 0.35)} />
      <rect x="-10" y="-16" width="770" height="960" rx="40" fill={cloth} />
      <rect x="8" y="2" width="734" height="924" rx="28" fill="none" stroke="#f4c65a" stroke-width="5" />
      <rect
        x="18"
        y="12"
        width="714"
        height="904"
        rx="22"
        fill="none"
        stroke="#f4c65a"
        stroke-width="2"
        stroke-dasharray="12 8"
      />
      <rect x="446" y="796" width="206" height="104" rx="30" fill={darker(tray, 0.35)} />
      <rect x="446" y="788" width="206" height="104" rx="30" fill={tray} />
      <rect x="456" y="797" width="186" height="86" rx="23" fill={darker(tray, 0.1)} />
      <Prop art="teapot" at={[510, 826]} size={92} />
      <Prop art="teacup-without-handle" at={[594, 818]} size={50} />
      <Prop art="teacup-without-handle" at={[614, 850]} size={50} />
    </Room>,
  ),
  'image/plate': dish('plate', null),
  ...Object.fromEntries(
    guests.map(([look, mood], index) => [
      `image/guest/${index}`,
      picture(130, 102, <Person look={look} does={[mood]} height={230} shadow={false} at={[65, 236]} />),
    ]),
  ),
  ...Object.fromEntries(Object.entries(dishes).map(([title, drawn]) => [`image/dish/${title}`, drawn])),
} satisfies Record<string, Picture>;
