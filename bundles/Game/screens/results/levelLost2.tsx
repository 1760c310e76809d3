import { Text } from '#art/parts';
import { Node } from '#engine';
import { levelLost2 as LevelLost2 } from './levelLost2.ts';
import { RankRows } from './rank-rows.tsx';
import { BigButton, ResultButtons, ResultSheet } from './result-sheet.tsx';

export default (
  <Node name="levelLost2" size={[750, 1334]}>
    <LevelLost2 />
    <ResultSheet won={false} title="挑战失败" height={510} hasAd>
      <Text name="lab_lv" text="" letters={40} at={[0, 168]} />
      <RankRows y={-22} />
      <ResultButtons y={-420}>
        <BigButton name="btn_tz" text="再来一次" />
      </ResultButtons>
    </ResultSheet>
  </Node>
);
