import { Node, Skeleton, Sprite } from '#engine';
import { AtTop, inScene, Lives, Picture, Prop, Replies, ScenePicture, TalkBubble } from '#kit';
import { questionCfg } from '../quarrels.ts';
import { Plorq_Level57 as Level, STEP } from './level_fault_drds.ts';

const at = inScene();

const quarrels = Object.values(questionCfg);

/** For nine: the tenth is mother. They keep clear of the moon, and of what is said below them. */
const sky = [
  at(60, 180),
  at(140, 120),
  at(225, 190),
  at(310, 125),
  at(395, 200),
  at(460, 130),
  at(70, 285),
  at(150, 250),
  at(310, 250),
];

export default (
  <Node name="level_fault_drds" size={[750, 1334]}>
    <Level />
    <ScenePicture
      frame="image/sky"
      glass={
        <AtTop>
          <Lives name="node_hp" at={[-240, 0]} />
          <Node name="enemyHandRoot" at={[-60, 0]}>
            {quarrels
              .map(({ handName }, index) => (
                <Node name={handName} size={[62, 62]} at={[index * STEP, 0]}>
                  <Sprite frame={`image/tx/${handName}`} />
                </Node>
              ))
              .reverse()}
          </Node>
        </AtTop>
      }
    >
      <Node name="stars">
        {sky.map((place, index) => (
          <Prop name={`star_${index + 1}`} art="glowing-star" size={54} at={place} active={false} />
        ))}
      </Node>
      <Node name="asleep" at={at(200, 712)} />
      <Node name="sk_self" at={at(200, 735)} size={[130, 340]} anchor={[0.5, 0]}>
        <Skeleton data="dreamer" animation="idle" />
      </Node>
      <Picture name="quilt" art="quilt" at={at(262, 690)} active={false} />
      <Node name="enetrSk" at={at(585, 700)} size={[260, 260]} active={false}>
        <Skeleton data="dream" animation="animation" loop={false} />
      </Node>
      {quarrels.map(({ spineName }) => (
        <Node name={`sk_${spineName}`} at={at(585, 800)} size={[130, 340]} anchor={[0.5, 0]} active={false}>
          <Skeleton data={spineName} animation="idle" />
        </Node>
      ))}
      <Prop name="pillow" art="pillow" size={[110, 70]} active={false} />
      <Prop name="heart" art="red-heart" size={80} active={false} />
      <Picture name="feathers" art="feathers" opacity={0} />
      <Node name="talkNode">
        <TalkBubble name="self" size={[400, 150]} letters={34} at={at(210, 390)} />
        {quarrels.map(({ spineName }) => (
          <TalkBubble name={spineName} size={[400, 150]} letters={34} at={at(585, 440)} tail="right" />
        ))}
      </Node>
    </ScenePicture>
    <Replies />
  </Node>
);
