import { Prop, Text, Title } from '#art/parts';
import type { PartProps } from '#art/parts/part';
import { Animation, type AnimationClip, Graphics, Node, Skeleton, Sprite } from '#engine';
import { keys } from '#game/parts';
import { COLUMNS, ROWS } from '../plus-ten/board.ts';
import { PlusTenGame } from '../plus-ten/plus-ten-game.ts';
import { PlusTenMoveItem } from '../plus-ten/plus-ten-move-item.ts';
import { AgainButton, Background, Hand, Outcome, PageTitle, TouchMask } from '../shared/parts.tsx';

const STEP = 100;
const MIDDLE = -28;

const Picture = ({ art, children, ...node }: PartProps & { art: string }) => (
  <Node {...node} size={[96, 96]}>
    <Sprite frame={`minigame/ten/${art}`} />
    {children}
  </Node>
);

/** A basket: what lies later covers what lies before. */
const Face = ({ children }: PartProps) => (
  <Node name="green">
    {children}
    <Picture name="lid" art="lid" />
    <Picture name="white" art="bun" />
    <Picture name="red" art="cross" />
    <Text name="lab_num" text="" letters={50} at={[0, 4]} />
  </Node>
);

const placeOf = (index: number): [x: number, y: number] => {
  const [column, row] = [index % COLUMNS, Math.floor(index / COLUMNS)];
  return [(column - (COLUMNS - 1) / 2) * STEP, MIDDLE + ((ROWS - 1) / 2 - row) * STEP];
};

const Cell = ({ index }: { index: number }) => (
  <Node name={`cell${index}`} at={placeOf(index)} size={[STEP, STEP]}>
    <Face>
      <Node name="tray" size={[STEP, STEP]}>
        <Sprite frame="minigame/ten/tray" />
      </Node>
    </Face>
  </Node>
);

const puff = (x: number, y: number) => ({
  x: keys([0, 0], [0.45, x, 'quadOut']),
  y: keys([0, 0], [0.45, y, 'quadOut']),
  scale: keys([0, 0.3], [0.45, 1, 'quadOut']),
  opacity: keys([0, 240], [0.15, 220], [0.45, 0]),
});

/** Steam escapes. */
const bombAnim: AnimationClip = {
  seconds: 0.45,
  tracks: { steam1: puff(-46, 30), steam2: puff(48, 36), steam3: puff(4, 80) },
};

export default (
  <Node name="plusTen_game" size={[722, 1050]}>
    <PlusTenGame />
    <Background art="ten/cloth" />
    <Node name="cat" at={[-90, -300]}>
      <Skeleton data="fullCat" animation="shui" />
    </Node>
    <PageTitle text="10点消除" rule="ten/rule" />
    <Node name="plusTen_game_mask" size={[722, 1050]}>
      <Node name="gridRoot">
        {Array.from({ length: COLUMNS * ROWS }, (_, index) => (
          <Cell index={index} />
        ))}
      </Node>
      <Node name="reach">
        <Graphics />
      </Node>
      <Node name="effectAnim">
        <Animation clips={{ bombAnim }} />
        {['steam1', 'steam2', 'steam3'].map(name => (
          <Node name={name} size={[120, 113]}>
            <Sprite frame="minigame/ten/steam" />
          </Node>
        ))}
      </Node>
      <Node name="moveItem">
        <PlusTenMoveItem />
        <Face />
      </Node>
      <Hand way={[placeOf(16), placeOf(17)]} />
      <Prop name="erro" art="cross-mark" size={64} />
      <Title name="why" text="" letters={72} edge="#a3212a" />
      <TouchMask />
    </Node>
    <Title name="left" text="" letters={40} at={[0, -478]} />
    <Outcome name="win" text="挑战成功" says="原来都是它吃的，还没饱！" art="dumpling" at={[0, 288]} />
    <Outcome name="lose" text="挑战失败" says="" art="takeout-box" at={[0, 40]}>
      <AgainButton name="btnOk" text="再蒸一锅" click="reStart" />
    </Outcome>
  </Node>
);
