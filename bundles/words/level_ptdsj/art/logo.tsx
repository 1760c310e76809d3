import { Letters, logo, Prop } from '#art';
import art from '../art.tsx';

export const card = logo(
  <g>
    <g transform="translate(0 -44) scale(.41)">{art['image/theatre'].drawing}</g>
    <g transform="translate(28 24) scale(.57)">{art['image/cloth'].drawing}</g>
    <Prop art="black-cat" stands={[154, 134]} size={92} />
    <Letters at={[154, 176]} size={40} fill="#fff6dc" edge="#7a2c2c" edgeWidth={11}>
      愚公移…？
    </Letters>
  </g>,
);
