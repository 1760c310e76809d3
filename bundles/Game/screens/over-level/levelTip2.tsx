import { Dialog, Panel, Prop, Text } from '#art/parts';
import { Node } from '#engine';
import { levelTip2 as LevelTip2 } from './levelTip2.ts';

export default (
  <Node name="levelTip2" size={[750, 1334]}>
    <LevelTip2 />
    <Dialog title="下一步" size={[640, 500]} colour="gold">
      <Panel name="paper" colour="white" size={[570, 390]} at={[0, -22]}>
        <Prop name="bulb" art="light-bulb" at={[0, 92]} size={130} />
        <Text name="lab_msg" text="" letters={38} at={[0, -76]} size={[520, 190]} />
      </Panel>
    </Dialog>
  </Node>
);
