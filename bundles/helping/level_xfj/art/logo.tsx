import { logo, logoSize, Prop, Sky } from '#art';
import { Plane } from './plane.tsx';

export const card = logo(
  <g>
    <Sky {...logoSize} />
    <path d="M-10 176H330V230H-10z" fill="#86c95c" />
    <path d="M-10 186H330V214H-10z" fill="#8b929c" />
    <g transform="translate(22 60) rotate(-7 140 60) scale(.46)">
      <Plane />
    </g>
    <Prop art="wrench" at={[54, 52]} size={66} />
    <Prop art="safety-helmet" at={[268, 170]} size={70} />
  </g>,
);
