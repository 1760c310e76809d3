import { Text } from '#art/parts';
import { Node, Skeleton } from '#engine';
import { ChangeButton } from '../selection/card-screen.tsx';
import { CardTable } from '../selection/card-table.tsx';
import { levelWin3 as LevelWin3 } from './levelWin3.ts';
import { ResultButtons, ResultSheet } from './result-sheet.tsx';

export default (
  <Node name="levelWin3" size={[750, 1334]}>
    <LevelWin3 />
    <ResultSheet won title="通关成功" height={690}>
      <Text name="lab_lv" text="" letters={52} at={[0, 164]} />
      <Node name="sk_gift_box" at={[0, -140]}>
        <Skeleton data="gift-box" />
      </Node>
      <CardTable at={[0, -136]} scale={0.84} />
      <ResultButtons y={-520}>
        <ChangeButton name="btn_change" video at={[0, 24]} />
      </ResultButtons>
    </ResultSheet>
  </Node>
);
