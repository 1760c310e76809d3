import { logo, logoSize, Prop, Room } from '#art';

export const card = logo(
  <Room place="old-house" night {...logoSize} horizon={0.8}>
    <Prop art="shark" stands={[150, 190]} size={110} />
  </Room>,
);
