import { Dialog, Panel, Prop, SignButton, Text, TextButton, Title } from '#art/parts';
import { Node, Sprite } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import { levelTip as LevelTip } from './levelTip.ts';

const Stage = ({ name, children }: { name: string; children: Child }) => (
  <Node name={name} size={[640, 820]}>
    {children}
  </Node>
);

export default (
  <Node name="levelTip" size={[750, 1334]}>
    <LevelTip />
    <Dialog title="关卡提示" size={[640, 820]} colour="gold">
      <Stage name="node_1">
        <Prop name="bulb" art="light-bulb" at={[0, 160]} size={240} />
        <TextButton name="btn_ts" text="获取提示" colour="green" size={[400, 120]} icon="clapper-board" at={[0, -80]} />
        <TextButton
          name="btn_ndn"
          text="获取答案"
          colour="grey"
          size={[400, 120]}
          icon="clapper-board"
          at={[0, -240]}
        />
      </Stage>
      <Stage name="node_2">
        <Panel name="node_ts" colour="white" size={[570, 560]}>
          <Prop name="node_bulb" art="light-bulb" at={[0, 240]} size={150} />
          <Text name="lab_ts" text="" letters={38} size={[520, 510]} />
        </Panel>
        <TextButton name="btn_dn" text="获取答案" colour="gold" size={[400, 120]} icon="clapper-board" at={[0, -310]} />
      </Stage>
      <Stage name="node_3">
        <Panel name="answer" colour="white" size={[590, 716]} at={[0, -18]}>
          <Text name="lab_dn" text="" letters={38} size={[550, 640]} />
          <Node name="node_dn" size={[562, 690]}>
            <Node name="img_dn" size={[562, 690]}>
              <Sprite />
            </Node>
          </Node>
        </Panel>
        {/* On both sides of the cross. */}
        <Node name="node_idx" at={[0, -482]} size={[400, 84]}>
          <SignButton name="btn_last" sign="back" size={84} at={[-160, 0]} />
          <Title name="lab_idx" text="1/2" letters={38} at={[0, 84]} />
          <SignButton name="btn_next" sign="next" size={84} at={[160, 0]} />
        </Node>
      </Stage>
    </Dialog>
  </Node>
);
