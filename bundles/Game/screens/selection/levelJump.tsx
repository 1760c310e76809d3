import { Node } from '#engine';
import { CardSheet, ChangeButton } from './card-screen.tsx';
import { levelJump as LevelJump } from './levelJump.ts';

export default (
  <Node name="levelJump" size={[750, 1334]}>
    <LevelJump />
    <CardSheet>
      <ChangeButton name="btn_change" video />
    </CardSheet>
  </Node>
);
