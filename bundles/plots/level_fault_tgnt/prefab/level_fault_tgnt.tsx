import { Node, Skeleton, Sprite } from '#engine';
import {
  Answer,
  Choice,
  Fault,
  inScene,
  keys,
  Moving,
  News,
  Picture,
  Progress,
  Prop,
  Scene,
  SceneCover,
  ScenePicture,
  Scenes,
  sceneAs,
  TalkBubble,
  Title,
  VoiceOver,
} from '#kit';
import { level_fault_tgnt as Level } from './level_fault_tgnt.ts';

const at = inScene();

const calling = {
  seconds: 0.7,
  loop: true,
  tracks: { '': { scale: keys([0, 1], [0.35, 1.12, 'sineInOut'], [0.7, 1, 'sineInOut']) } },
};

/** Shines, since nobody looks there. */
const StopButton = () => (
  <Node name="button" at={at(656, 590)}>
    <Picture name="post" art="post" at={[0, -110]} />
    <Node name="node_zsd" size={[170, 200]} active={false}>
      <Answer size={[170, 200]} />
      <Moving name="shine" clips={{ calling }} plays="calling" size={[460, 460]}>
        <Sprite frame="glow:gold" />
      </Moving>
    </Node>
    <Moving name="box" clips={{ calling }}>
      <Picture name="rest" art="button" />
      <Node name="looks">
        <Picture name="cracked" art="button-cracked" active={false} />
        <Picture name="free" art="button-free" active={false} />
        <Picture name="green" art="button-green" active={false} />
      </Node>
    </Moving>
  </Node>
);

const Faults = () => (
  <Node name="node_fault" active={false}>
    <Fault id={1} at={at(205, 566)} size={[130, 116]} />
    <Fault id={2} at={at(205, 672)} size={[130, 96]} />
    <Fault id={3} at={at(530, 820)} size={[110, 140]} />
    {/* Where a stripe is missing: the zebra has it. */}
    <Node name="fault_9_gap" at={at(246, 835)} size={[50, 130]} />
    <Fault id={4} at={at(322, 846)} size={[110, 110]} />
    <Fault id={5} at={at(704, 330)} size={[90, 190]} />
    <Fault id={6} at={at(400, 490)} size={[140, 90]} />
    <Fault id={7} at={at(672, 772)} size={[140, 180]} />
    <Fault id={8} at={at(70, 856)} size={[120, 90]} />
    <Fault id={9} at={at(290, 350)} size={[120, 110]} />
    <Fault id={10} at={at(90, 620)} size={[130, 130]} />
    <Fault id={11} at={at(656, 590)} size={[150, 180]} />
    <Fault id={12} at={at(520, 330)} size={[100, 130]} />
  </Node>
);

export default (
  <Node name="level_fault_tgnt" size={[750, 1334]}>
    <Level />
    <ScenePicture glass={<VoiceOver />}>
      <Scenes>
        <Scene name="crossing" frame="image/crossing" opens>
          <Prop name="zebra" art="zebra" at={at(290, 350)} size={110} />
          <Node name="sk_man" at={at(520, 385)} size={[150, 330]} anchor={[0.5, 0]} scale={0.34}>
            <Skeleton data="man" animation="daiji" />
          </Node>
          <Picture name="guest" art="guest" at={at(90, 620)} />
          <Picture name="node_che" art="car" anchor={[0.5, 1]} active={false} />
          <Picture name="traffic-light" art="traffic-light" at={at(704, 390)} />
          <Picture name="node_lg" art="bar" at={at(640, 640)} anchor={[0.5, 0.04]} />
          <StopButton />
          <Picture name="notice" art="notice" at={at(672, 772)} />
          <Node name="sk_girl" at={at(205, 850)} size={[150, 330]} anchor={[0.5, 0]}>
            <Skeleton data="girl" animation="daiji" />
          </Node>
          <Node name="sk_oldMan" at={at(430, 870)} size={[150, 330]} anchor={[0.5, 0]}>
            <Skeleton data="oldMan" animation="daiji" />
          </Node>
          <Picture name="code" art="code" at={at(530, 820)} />
          <Picture name="bowl" art="bowl" at={at(322, 846)} />
          <Picture name="peel" art="peel" at={at(70, 856)} />
          <Faults />
          <Node name="node_jdt" at={at(300, 80)} active={false}>
            <Title name="caption" text="车来了！" letters={36} edge="#b8322c" at={[0, 44]} />
            <Progress name="img_jdt" size={[460, 34]} colour="red" />
          </Node>
          <Node name="talkNode">
            <TalkBubble name="oldMan" at={at(430, 600)} />
            <TalkBubble name="girl" at={at(240, 500)} />
            <TalkBubble name="man" at={at(500, 250)} tail="right" />
          </Node>
        </Scene>
      </Scenes>
      <SceneCover name="node_zh" frame="plain:white" opacity={0} active={false} />
      <Node name="node_sz" scale={0} active={false}>
        <Picture name="boom" art="boom" />
      </Node>
    </ScenePicture>
    <Choice name="node_btn" question="来不及了，先救谁？" answers={{ btn_jns: '救 女 生', btn_jqg: '救 乞 丐' }} />
    <News name="tooLate" photo="image/in-shop" lines={['', '', '', '']} />
  </Node>
);

export const answers = {
  1: sceneAs('crossing', { shows: ['node_fault'] }),
  2: sceneAs('crossing', { shows: ['node_zsd'], hides: ['node_fault'] }),
};
