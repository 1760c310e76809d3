import { Garden, Letters, logo, logoSize, Prop } from '#art';

export const card = logo(
  <Garden {...logoSize} horizon={0.5}>
    <Prop art="ox" stands={[86, 190]} size={130} />
    <Prop art="musical-notes" at={[160, 74]} size={50} />
    <Prop art="rabbit" stands={[196, 196]} size={70} />
    <Prop art="fox" stands={[258, 192]} size={76} />
    <Letters at={[222, 40]} size={44} fill="#fff6dc" edge="#3f7f3a" edgeWidth={11}>
      对牛…？
    </Letters>
  </Garden>,
);
