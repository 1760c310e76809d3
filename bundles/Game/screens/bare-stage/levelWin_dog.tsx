import { Dialog, Prop, Text, TextButton } from '#art/parts';
import { Node } from '#engine';
import { levelWin_dog as LevelWin } from './levelWin_dog.ts';

export default (
  <Node name="levelWin_dog" size={[750, 1334]}>
    <LevelWin />
    <Dialog title="骨头到手！" size={[620, 600]} colour="green" closes={false}>
      <Prop name="bone" art="meat-on-bone" size={200} at={[0, 110]} />
      <Text name="lab_passTime" text="" letters={42} at={[0, -62]} />
      <TextButton name="btn_back" text="返回" size={[300, 112]} at={[0, -194]} />
    </Dialog>
  </Node>
);
