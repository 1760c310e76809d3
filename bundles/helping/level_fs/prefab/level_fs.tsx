import { Node, Skeleton, Sprite } from '#engine';
import { cards, Everybody, FillTray, filled, inScene, Picture, Prop, ScenePicture, Shadow, TalkBubble } from '#kit';
import { family } from '../family.ts';
import { FamilyTree as Level } from './level_fs.ts';

const at = inScene();

/** It bends from there. */
const [rootX, rootY] = at(380, 905);

/** Old and young, climbers and others: nobody lies beside his next of kin. */
const order = '7 1 12 4 15 10 2 6 14 9 5 16 3 11 8 13 17'.split(' ');

export default (
  <Node name="level_fs" size={[750, 1334]}>
    <Level />
    <ScenePicture
      frame="image/hill"
      glass={
        <>
          <Node name="finder" size={[690, 800]} active={false}>
            <Sprite frame="image/finder" />
          </Node>
          <Node name="flash" size={[750, 1210]} opacity={0}>
            <Sprite frame="plain:white" type="sliced" />
          </Node>
        </>
      }
    >
      <Shadow name="ladderShadow" width={130} at={at(572, 888)} />
      <Prop name="ladder" art="ladder" at={at(570, 890)} anchor={[0.5, 0]} size={210} />
      <Shadow name="dogShadow" width={120} at={at(130, 906)} />
      <Node name="sk_dog" at={at(130, 908)} size={[120, 120]} anchor={[0.5, 0]}>
        <Skeleton data="dog" animation="daiji" />
      </Node>
      <Node name="tree" at={[rootX, rootY]}>
        <Node name="crown" at={[-rootX, -rootY]}>
          <Picture name="wood" art="tree" />
          <Everybody of={family} share={0.87}>
            <TalkBubble name="dog" at={at(140, 800)} />
          </Everybody>
          <Prop name="xian" art="kite" at={at(640, 470)} size={110} />
        </Node>
      </Node>
    </ScenePicture>
    <FillTray pieces={cards(family, order)} />
  </Node>
);

export const answers = [filled];
