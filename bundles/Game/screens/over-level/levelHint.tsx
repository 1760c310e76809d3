import { Dialog, Text, TextButton } from '#art/parts';
import { Layout, Node } from '#engine';
import { AboveAd } from '../above-ad.ts';
import { levelHint as LevelHint } from './levelHint.ts';

export default (
  <Node name="levelHint" size={[750, 1334]}>
    <LevelHint />
    <Node name="room" size={[750, 1334]}>
      <AboveAd ad="feed" needs={800} />
      <Dialog title="温馨提示" size={[620, 640]} colour="blue" closes={false}>
        <Node name="waysOn" at={[0, 81]} size={[440, 254]}>
          <Layout type="vertical" spacingY={26} resize />
          <TextButton name="btn_tz" text="继续游戏" colour="green" size={[440, 124]} />
          <Node name="node_helpers" size={[0, 104]}>
            <Layout spacingX={14} resize />
            <TextButton name="btn_jump" text="跳过本关" colour="gold" size={[262, 104]} icon="clapper-board" />
            <TextButton name="btn_fx" text="求助好友" colour="blue" size={[262, 104]} icon="raising-hands" />
          </Node>
        </Node>
        <Text name="lab_note" text="" letters={32} colour="#a9805f" at={[0, -114]} />
        <TextButton name="btn_qr" text="退出本关" colour="cream" size={[300, 96]} at={[0, -206]} />
      </Dialog>
    </Node>
  </Node>
);
