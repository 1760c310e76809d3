import { Text } from '#art/parts';
import { Node } from '#engine';
import { levelWin2 as LevelWin2 } from './levelWin2.ts';
import { RankRows } from './rank-rows.tsx';
import { BigButton, ResultButtons, ResultSheet } from './result-sheet.tsx';
import { VideoChoice, VideoSign } from './video-choice.tsx';

export default (
  <Node name="levelWin2" size={[750, 1334]}>
    <LevelWin2 />
    <ResultSheet won title="通关成功" height={510} hasAd>
      <Text name="lab_lv" text="" letters={40} at={[0, 168]} />
      <RankRows y={-22} />
      <VideoChoice y={-284} />
      <ResultButtons y={-420}>
        <BigButton name="btn_next" text="下一关">
          <VideoSign />
        </BigButton>
      </ResultButtons>
    </ResultSheet>
  </Node>
);
