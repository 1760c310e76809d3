import { Country, Letters, logo, logoSize, Person, Prop } from '#art';
import { alien } from '../art.tsx';

export const card = logo(
  <Country {...logoSize} weather="evening" horizon={0.7}>
    <Prop art="flying-saucer" at={[226, 96]} size={120} />
    <Person look={alien} does="scratchHead" height={210} at={[84, 250]} />
    <Letters at={[212, 172]} size={42} fill="#fff6dc" edge="#5f4f8f" edgeWidth={11}>
      啥意思？
    </Letters>
  </Country>,
);
