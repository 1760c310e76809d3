import { Node, Sprite } from '#engine';
import { cards, Everybody, FillTray, filled, inScene, Picture, Prop, ScenePicture, Shadow, VoiceOver } from '#kit';
import { neighbours } from '../neighbours.ts';
import { CourtPhoto as Level } from './level_fault_hzgg.ts';

const at = inScene();

/** Those who can come at once lie among those who wait for somebody. */
const order = 'wag xzw zh lf rmm yz fh ygf cy ry fek xyz wlnl fcs'.split(' ');

export default (
  <Node name="level_fault_hzgg" size={[750, 1334]}>
    <Level />
    <ScenePicture
      frame="image/palace"
      glass={
        <>
          <Node name="flash" size={[750, 1210]} opacity={0}>
            <Sprite frame="plain:white" type="sliced" />
          </Node>
          <VoiceOver />
        </>
      }
    >
      <Prop name="four" art="four-oclock" at={at(98, 62)} size={92} />
      <Prop name="five" art="five-oclock" at={at(98, 62)} size={92} active={false} />
      <Picture name="notice" art="notice" at={at(652, 66)} />
      <Shadow name="throneShadow" width={240} at={at(375, 410)} />
      <Prop name="throne" art="throne" at={at(375, 410)} anchor={[0.5, 0]} size={[184, 290]} />
      <Everybody of={neighbours} />
    </ScenePicture>
    <FillTray pieces={cards(neighbours, order)} />
  </Node>
);

export const answers = [filled];
