import { logo, logoSize, Person, Prop, Room } from '#art';
import { friend } from './people.ts';
import { Box, Drawing } from './shop.tsx';

export const card = logo(
  <Room
    place={{
      wall: { colour: '#3a3560', motif: 'stripes', motifColour: '#433d6c' },
      floor: { kind: 'planks', colour: '#4a3450' },
      skirting: '#2c2648',
    }}
    {...logoSize}
    horizon={0.82}
  >
    <path d="M232 150L20 10h190z" fill="#fff2b8" opacity=".5" />
    <g transform="translate(92 66) scale(.62)">
      <Drawing />
    </g>
    <g transform="translate(90 204) scale(.9)">
      <Box />
    </g>
    <Person
      look={{ ...friend, glasses: 'mask' }}
      does={{ pose: { left: [70, 40, 'fist'], right: ['mouth', 'point'], face: 'sly', look: [-0.8, 0] } }}
      height={250}
      at={[250, 296]}
      shadow={false}
    />
    <Prop art="flashlight" at={[196, 146]} size={42} />
  </Room>,
);
