import { logo, logoSize, Person, Prop, Room } from '#art';
import { parts } from './people.ts';

/** The same face before and after. */
export const card = logo(
  <Room
    place={{
      wall: { colour: '#d9944e', motif: 'damask', motifColour: '#c9803c' },
      floor: { kind: 'tiles', colour: '#a98d74' },
      skirting: '#8a4a2c',
    }}
    {...logoSize}
    horizon={0.84}
  >
    <Prop art="throne" stands={[222, 196]} size={196} />
    <Person
      look={parts.fh!.everyday}
      does={['hold', 'surprised']}
      holds={{ art: 'package', size: 26 }}
      height={178}
      at={[84, 198]}
    />
    <Person
      look={{ ...parts.yz!.everyday, ...parts.yz!.costume }}
      does={['sit', 'proud']}
      height={190}
      at={[222, 196]}
    />
  </Room>,
);
