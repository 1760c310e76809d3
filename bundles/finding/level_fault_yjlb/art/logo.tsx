import { Forecourt, logo, logoSize, Person, Prop } from '#art';
import { boss, customer } from './people.ts';

export const card = logo(
  <Forecourt weather="evening" {...logoSize} horizon={0.7}>
    <Prop art="fuel-dispenser" stands={[262, 206]} size={130} />
    <Person look={customer} does={['awkward', 'explain']} height={240} at={[74, 300]} />
    <Person look={boss} does={['hips', 'suspicious']} height={250} at={[184, 300]} />
  </Forecourt>,
);
