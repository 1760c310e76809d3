import { logo, logoSize, looks, Person, Prop, Sky } from '#art';

export const card = logo(
  <g>
    <Sky {...logoSize} />
    <rect y="166" width={logoSize.width} height="60" fill="#5fb6d9" />
    <path d="M-10 128H96l-6 90H-10zM214 128H330v90H220z" fill="#b98d68" />
    <path d="M-10 122H98v14H-10zM212 122H330v14H212z" fill="#86c95c" />
    <Prop art="locomotive" at={[258, 76]} size={96} />
    <Person look={looks.worker} does={['scratchHead', 'nervous']} height={190} at={[58, 262]} shadow={false} />
  </g>,
);
