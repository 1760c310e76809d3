import { Dialog, Prop, Text, TextButton } from '#art/parts';
import { Node } from '#engine';
import { levelLoset_qy as LevelLost } from './levelLoset_qy.ts';

export default (
  <Node name="levelLoset_qy" size={[750, 1334]}>
    <LevelLost />
    <Dialog title="槽位已满" size={[600, 620]} closes={false}>
      <Prop name="moon" art="new-moon-face" size={190} at={[0, 130]} />
      <Text name="words" text="月有阴晴圆缺，再来一次吧！" letters={36} at={[0, -20]} />
      <TextButton name="btn_again" text="再来一次" size={[350, 112]} at={[0, -122]} />
      <TextButton name="btn_back" text="返回" colour="cream" size={[240, 84]} at={[0, -236]} />
    </Dialog>
  </Node>
);
