import { type AnimationClip, Node, Skeleton } from '#engine';
import {
  Answer,
  ClueList,
  Doors,
  inScene,
  Moving,
  NodeDragComNew,
  type PartProps,
  Picture,
  Prop,
  SceneCover,
  ScenePicture,
  Shadow,
  ShakeCompoent,
  TalkBubble,
} from '#kit';
import * as clips from '../clips.ts';
import { treasures } from '../lines.ts';
import { level_tcbwg as Level } from './level_tcbwg.ts';

/** Places are read off the drawing of the hall. */
const at = inScene();

interface LeftoverProps extends PartProps {
  /** Of the thing whose place it loses. */
  id: number;
  clips: Record<string, AnimationClip>;
}

const Leftover = ({ id, clips: falls, children, ...node }: LeftoverProps) => (
  <Moving {...node} name={`thing_${id}`} clips={falls}>
    <Node name="fallen">{children}</Node>
  </Moving>
);

const Fireside = () => (
  <>
    <Node name="portrait" at={at(102, 113)} size={[140, 144]} />
    <Node name="fire" at={at(92, 470)} size={[130, 140]} />
    <Leftover id={3} clips={clips.flower} at={at(56, 252)}>
      <Prop name="flower" art="sunflower" size={92} />
    </Leftover>
    <Picture name="huapingNode" art="jadeVase" at={at(56, 294)} />
    <Shadow name="shadow" width={150} at={at(240, 604)} />
    <Picture name="wood" art="wood" at={at(240, 524)} />
    <Moving name="gushuNode" clips={clips.book} at={at(240, 500)} size={[110, 120]}>
      {[1, 2, 3, 4].map(number => (
        <Picture name={`page_${number}`} art="sheet" opacity={0} />
      ))}
      <Picture name="volume" art="book" />
    </Moving>
    <Picture name="basket" art="logs" at={at(240, 564)} />
  </>
);

const Wall = () => (
  <>
    <Picture name="bricks" art="bricks" at={at(392, 286)} />
    <Picture name="bihuaNode" art="mural" at={at(392, 286)} />
    <Picture name="qiangbiNode" art="wallpaper" at={at(392, 286)} />
    <Shadow name="shadow" width={150} at={at(376, 566)} />
    <Node name="paibianNode" at={at(376, 440)} size={[130, 250]}>
      <Picture name="lower" art="lower-half" at={[4, -74]} />
      <Picture name="upper" art="upper-half" at={[-8, 50]} angle={5} />
    </Node>
    <Picture name="bracket" art="bracket" at={at(546, 118)} />
    <Moving name="zhongNode" clips={clips.bell} at={at(546, 178)}>
      <Picture name="bell" art="bell" />
    </Moving>
  </>
);

const Cupboards = () => (
  <>
    <Picture name="wardrobe" art="wardrobe" at={at(662, 372)} />
    <Picture name="guzhuangNode" art="robe" at={at(662, 342)} scale={0.88} />
    <Leftover id={11} clips={clips.rag} at={at(662, 384)}>
      <Picture name="tag" art="tag-rag" />
    </Leftover>
    <Doors name="yiguiNode" art="wardrobe-leaf" size={[150, 276]} at={at(662, 372)} />

    <Shadow name="shadow" width={200} at={at(654, 850)} />
    <Picture name="cabinet" art="shoe-cabinet" at={at(654, 790)} />
    <Picture name="hutouxieNode" art="shoes" at={at(654, 796)} />
    <Doors name="xieguiNode" art="shoe-leaf" size={[146, 88]} at={at(654, 793)} />
    <Picture name="ciqiNode" art="porcelain" at={at(668, 650)} />
    <Leftover id={12} clips={clips.tap} at={at(610, 676)}>
      <Picture name="tap" art="tap" />
    </Leftover>
  </>
);

const Floor = () => (
  <>
    <Picture name="hole" art="hole" at={at(410, 862)} />
    <Picture name="zhubaoNode" active={false} art="jewels" at={at(410, 850)} />
    <Picture name="diban" art="slab" at={at(410, 862)}>
      <Moving name="glint" clips={clips.glint} plays="shine" at={[0, 10]}>
        <Prop name="star" art="glowing-star" size={56} />
      </Moving>
    </Picture>

    <Shadow name="shadow" width={150} at={at(290, 776)} />
    <Prop name="table" art="coffee-table" at={at(290, 736)} size={[150, 86]} />
    <Picture name="yuzhanNode" art="cup" at={at(290, 660)} />
    <Leftover id={1} clips={clips.teaBag} at={at(318, 674)}>
      <Picture name="bag" art="tea-bag" />
    </Leftover>
  </>
);

const Thief = () => (
  <Node name="sk_boss" at={at(510, 796)} size={[110, 250]} anchor={[0.5, 0]}>
    <Skeleton data="boss" animation="daiji01" />
    <Node name="onHead" at={[0, 232]}>
      <Node name="bossTou" at={[0, 40]} size={[90, 90]} />
      <Picture name="bump" art="bump" at={[30, 62]} anchor={[0.5, 0]} angle={-28} />
      <Picture name="fengguanNode" art="crown" at={[0, 92]} scale={0.86}>
        <Moving name="glint" clips={clips.glint} plays="shine" at={[34, 26]}>
          <Prop name="star" art="glowing-star" size={44} />
        </Moving>
      </Picture>
    </Node>
  </Node>
);

const Front = () => (
  <>
    <Node name="sk_girl" at={at(72, 784)} size={[100, 272]} anchor={[0.5, 0]}>
      <Skeleton data="girl" animation="daiji" />
    </Node>
    <Shadow name="shadow" width={110} at={at(110, 904)} />
    <Moving name="thing_4" clips={clips.dog} plays="wait" at={at(110, 906)} anchor={[0.5, 0]}>
      <Node name="body">
        <Prop name="dog" art="dog" size={116} at={[0, 58]} />
      </Node>
    </Moving>
    <Shadow name="shadow" width={120} at={at(222, 902)} />
    <Node name="wanNode" at={at(222, 868)} size={[124, 80]}>
      <Prop name="bone" art="bone" size={70} at={[10, 46]} angle={-20} />
      <Picture name="bowl" art="bowl" />
    </Node>
  </>
);

const Mallet = () => (
  <Moving name="chuiziNode" clips={clips.mallet} at={at(546, 330)} size={[90, 90]}>
    <Picture name="mallet" art="mallet" />
    <Picture name="weight" art="weight" active={false} />
    <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragPropEnd" isNotThrough />
  </Moving>
);

const Museum = () => (
  <SceneCover name="museum" active={false} frame="image/museum">
    <Node name="sk_cleaner" at={at(618, 912)} scale={0.82}>
      <Skeleton data="boss" animation="tuodi" />
    </Node>
    <Node name="sk_heroine" at={at(420, 908)}>
      <Skeleton data="girl" animation="daiji" />
    </Node>
  </SceneCover>
);

/** Where something can be taken, or lies hidden. */
const hidden = [
  [290, 660, 120, 100],
  [56, 280, 120, 170],
  [222, 860, 140, 100],
  [546, 178, 124, 146],
  [654, 796, 150, 100],
  [510, 466, 150, 110],
  [376, 440, 140, 260],
  [240, 500, 120, 130],
  [662, 342, 150, 180],
  [668, 650, 130, 180],
] as const;

export default (
  <Node name="level_tcbwg" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/room">
      <Node name="house">
        <ShakeCompoent />
        <Fireside />
        <Wall />
        <Cupboards />
        <Floor />
        <Mallet />
        <Thief />
        <Front />
        <Picture name="seal" active={false} art="seal" />
      </Node>
      {hidden.map(([x, y, width, height]) => (
        <Answer at={at(x, y)} size={[width, height]} />
      ))}
      <Answer at={at(460, 140)} size={[100, 100]} to={at(330, 310)} />
      <Answer at={at(546, 330)} size={[110, 110]} to={at(410, 862)} />
      <Museum />
      <Node name="talkNode">
        <TalkBubble name="girl" at={at(96, 516)} />
        <TalkBubble name="boss" at={at(536, 452)} />
        <TalkBubble name="heroine" at={at(446, 632)} size={[380, 130]} tail="right" />
      </Node>
    </ScenePicture>
    <ClueList clues={[treasures]} scrollsFrom={4} />
  </Node>
);

/** The cupboards stand open. */
export const answers = [
  (scene: Node) => {
    for (const name of ['yiguiNode', 'xieguiNode']) scene.find(name)!.active = false;
  },
];
