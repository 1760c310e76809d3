import { logo, logoSize, Person, Prop } from '#art';
import { inBlack, inWhite, suitor } from './people.ts';

export const card = logo(
  <g>
    <rect {...logoSize} fill="#fbe3dd" />
    <rect x="154" width="154" height={logoSize.height} fill="#4a4f70" />
    <Prop art="red-heart" at={[154, 40]} size={50} />
    <Person look={inWhite} does={['sly']} height={300} shadow={false} at={[62, 330]} />
    <Person look={inBlack} does={['sly']} height={300} shadow={false} at={[246, 330]} />
    <Person
      look={suitor}
      does={{ pose: { arms: [60, 60, 'open'], face: 'nervous' } }}
      height={250}
      shadow={false}
      at={[154, 318]}
    />
  </g>,
);
