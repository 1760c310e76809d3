/*
 * Lays out the hint dialog as three stages of equal size: a choice between hint and answer, the
 * hint's text, and the answer. The stages lie in the same place, so two shown together would
 * overlap. The answer panel holds both a label and a picture, with a pager below it for going back
 * and forth. The layout has no logic of its own; the levelTip component placed in the root node
 * brings that.
 */
import { Dialog, Panel, Prop, SignButton, Text, TextButton, Title } from '#art/parts';
import { Node, Sprite } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import { levelTip as LevelTip } from './levelTip.ts';

/**
 * Has the size of the dialog, so positions inside a stage are measured from the same centre as in
 * the dialog itself.
 */
const Stage = ({ name, children }: { name: string; children: Child }) => (
  <Node name={name} size={[640, 740]}>
    {children}
  </Node>
);

export default (
  <Node name="levelTip" size={[750, 1334]}>
    <LevelTip />
    <Dialog title="关卡提示" size={[640, 740]} colour="gold">
      <Stage name="node_1">
        <Prop name="bulb" art="light-bulb" at={[0, 150]} size={200} />
        <TextButton name="btn_ts" text="获取提示" colour="green" size={[400, 120]} icon="clapper-board" at={[0, -50]} />
        <TextButton
          name="btn_ndn"
          text="获取答案"
          colour="grey"
          size={[400, 120]}
          icon="clapper-board"
          at={[0, -200]}
        />
      </Stage>
      <Stage name="node_2">
        <Panel name="note" colour="white" size={[560, 400]} at={[0, 60]}>
          <Text name="lab_ts" text="" letters={38} size={[500, 340]} />
        </Panel>
        <TextButton name="btn_dn" text="获取答案" colour="gold" size={[400, 120]} icon="clapper-board" at={[0, -240]} />
      </Stage>
      <Stage name="node_3">
        <Panel name="answer" colour="white" size={[560, 520]} at={[0, 0]}>
          <Text name="lab_dn" text="" letters={36} size={[500, 460]} />
          <Node name="node_dn" size={[510, 470]}>
            <Node name="img_dn" size={[510, 470]}>
              <Sprite />
            </Node>
          </Node>
        </Panel>
        <Node name="node_idx" at={[0, -304]} size={[360, 70]}>
          <SignButton name="btn_last" sign="back" size={72} at={[-130, 0]} />
          <Title name="lab_idx" text="1/2" letters={38} />
          <SignButton name="btn_next" sign="next" size={72} at={[130, 0]} />
        </Node>
      </Stage>
    </Dialog>
  </Node>
);
