import { Dialog, Text, TextButton, Title } from '#art/parts';
import { Node, Sprite } from '#engine';
import { levelWin_qy as LevelWin } from './levelWin_qy.ts';

export default (
  <Node name="levelWin_qy" size={[750, 1334]}>
    <LevelWin />
    <Dialog title="全词拼成！" size={[640, 860]} colour="green" closes={false}>
      <Node name="img_win_sp" size={[500, 300]} at={[0, 200]}>
        <Sprite />
      </Node>
      <Text name="before" text="你所在地区已有" letters={34} at={[0, 14]} />
      <Text name="lab_passNum" text="" letters={62} colour="#e0492e" at={[-34, -48]} />
      <Text name="after" text="位通关" letters={34} at={[150, -52]} />
      <Text name="lab_passTime" text="" letters={38} at={[0, -124]} />
      <Node name="node_rank" at={[0, -190]}>
        <Title name="lab_rank" text="" letters={48} colour="#ffe27a" />
      </Node>
      <TextButton name="btn_back" text="返回" size={[300, 112]} at={[0, -314]} />
    </Dialog>
  </Node>
);
