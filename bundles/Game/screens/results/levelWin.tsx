import { Text } from '#art/parts';
import { Node } from '#engine';
import { levelWin as LevelWin } from './levelWin.ts';
import { BigButton, ResultButtons, ResultSheet } from './result-sheet.tsx';
import { VideoChoice, VideoSign } from './video-choice.tsx';

export default (
  <Node name="levelWin" size={[750, 1334]}>
    <LevelWin />
    <ResultSheet won title="通关成功" height={290}>
      <Text name="lab_lv" text="" letters={56} at={[0, 100]} />
      <VideoChoice y={-68} />
      <ResultButtons y={-200}>
        <BigButton name="btn_next" text="下一关">
          <VideoSign />
        </BigButton>
      </ResultButtons>
    </ResultSheet>
  </Node>
);
