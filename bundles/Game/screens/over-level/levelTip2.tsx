import { Dialog, Panel, Prop, Text } from '#art/parts';
import { Node } from '#engine';
import { levelTip2 as LevelTip2 } from './levelTip2.ts';

export default (
  <Node name="levelTip2" size={[750, 1334]}>
    <LevelTip2 />
    {/* As high as the hints of other levels: a thumb that knows their cross finds it in the same place. */}
    <Dialog title="下一步" size={[640, 820]} colour="gold">
      <Panel name="paper" colour="white" size={[590, 716]} at={[0, -18]}>
        <Prop name="bulb" art="light-bulb" at={[0, 180]} size={240} />
        <Text name="lab_msg" text="" letters={38} at={[0, -110]} size={[540, 280]} />
      </Panel>
    </Dialog>
  </Node>
);
