import { Garden, logo, logoSize, Prop } from '#art';

export const card = logo(
  <Garden {...logoSize} horizon={0.5}>
    <Prop art="basket" stands={[110, 200]} size={150} />
    <Prop art="pineapple" at={[110, 60]} size={80} />
    <Prop art="watermelon" stands={[216, 196]} size={86} />
    <Prop art="cherries" at={[236, 66]} size={70} />
    <Prop art="tangerine" stands={[278, 198]} size={54} />
  </Garden>,
);
