import { Dialog, Prop, Text, TextButton } from '#art/parts';
import { Node } from '#engine';
import { Sway } from '#game';
import { levelHorrorHint as LevelHorrorHint } from './levelHorrorHint.ts';

export default (
  <Node name="levelHorrorHint" size={[750, 1334]}>
    <LevelHorrorHint />
    <Dialog title="胆小慎入" size={[620, 620]} colour="purple" closes={false}>
      <Prop name="ghost" art="ghost" at={[0, 132]} size={180}>
        <Sway x={14} y={10} angle={6} seconds={2.6} />
      </Prop>
      <Text text="此关卡含有恐怖内容" letters={40} at={[0, -6]} />
      <Text text="胆小慎入，是否确定进入?" letters={32} colour="#a9805f" at={[0, -66]} />
      <TextButton name="btn_tg" text="跳过" colour="cream" size={[220, 104]} at={[-152, -194]} />
      <TextButton name="btn_qr" text="是，我不怕" colour="purple" size={[300, 104]} at={[122, -194]} />
    </Dialog>
  </Node>
);
