import { Text } from '#art/parts';
import { Node } from '#engine';
import { levelLost as LevelLost } from './levelLost.ts';
import { BigButton, ResultButtons, ResultSheet } from './result-sheet.tsx';

export default (
  <Node name="levelLost" size={[750, 1334]}>
    <LevelLost />
    <ResultSheet won={false} title="挑战失败" height={290}>
      <Text name="lab_lv" text="" letters={56} at={[0, 100]} />
      <ResultButtons y={-130}>
        <BigButton name="btn_tz" text="再来一次" />
      </ResultButtons>
    </ResultSheet>
  </Node>
);
