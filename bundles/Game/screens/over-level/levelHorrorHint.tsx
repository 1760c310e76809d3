import { Dialog, Text, TextButton } from '#art/parts';
import { Node, Sprite } from '#engine';
import { Sway } from '#game';
import { levelHorrorHint as LevelHorrorHint } from './levelHorrorHint.ts';

export default (
  <Node name="levelHorrorHint" size={[750, 1334]}>
    <LevelHorrorHint />
    <Dialog title="嘘……" size={[620, 680]} colour="purple" closes={false}>
      <Node name="door" at={[0, 146]}>
        <Sprite frame="fright/door" />
        <Node name="eyes" at={[-12, 30]} scale={0.8}>
          <Sprite frame="fright/eyes" />
          <Sway x={6} seconds={5} />
        </Node>
      </Node>
      <Text text="此关卡含有恐怖内容" letters={40} at={[0, -20]} />
      <Text text="胆小慎入，是否确定进入?" letters={32} colour="#a9805f" at={[0, -80]} />
      <TextButton name="btn_tg" text="跳过" colour="cream" size={[220, 104]} at={[-152, -210]} />
      <TextButton name="btn_qr" text="是，我不怕" colour="purple" size={[300, 104]} at={[122, -210]} />
    </Dialog>
  </Node>
);
