import { Country, Letters, logo, logoSize, Person, Prop } from '#art';
import { linXia, liu } from './people.ts';
import { Tent } from './places.tsx';

export const card = logo(
  <Country {...logoSize} weather="night" horizon={0.5}>
    <Tent at={[150, 160]} scale={0.4} />
    <Person look={linXia} does={['serious', 'point']} height={170} at={[64, 208]} />
    <Person look={liu} does={['idle', { pose: { aloft: true, face: 'sly' } }]} height={178} at={[240, 206]} />
    <Prop art="dog" at={[124, 186]} size={46} />
    <Letters at={[154, 32]} size={40} fill="#ffe08a" edge="#2a1f4f">
      他是谁？
    </Letters>
  </Country>,
);
