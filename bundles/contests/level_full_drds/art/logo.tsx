import { logo, logoSize, Person, Prop } from '#art';
import { pepper, storyteller } from './people.ts';

export const card = logo(
  <g>
    <rect width={logoSize.width} height={logoSize.height} fill="#7f3b34" />
    <path d="M40 210q50-130 100-50 50-90 130 50z" fill="#a85a48" />
    <rect width={logoSize.width} height="20" fill="#b3323c" />
    <Prop art="red-paper-lantern" at={[30, 44]} size={56} />
    <Prop art="red-paper-lantern" at={[278, 44]} size={56} />
    <Person look={pepper} does="talkAngry" facing="right" height={300} at={[84, 330]} />
    <Person look={storyteller} does="hit" seconds={0.1} facing="left" height={300} at={[226, 330]} />
    <Prop art="collision" at={[196, 70]} size={70} />
  </g>,
);
