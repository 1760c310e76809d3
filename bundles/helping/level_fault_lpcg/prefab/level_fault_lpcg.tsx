import { type AnimationClip, Mask, Node, Skeleton } from '#engine';
import {
  Answer,
  Curtains,
  Draggable,
  inScene,
  keys,
  Lit,
  Moving,
  type PartProps,
  Phone,
  Picture,
  Prop,
  Scene,
  ScenePicture,
  Scenes,
  Shade,
  Shadow,
  sceneAs,
  swing,
  TalkBubble,
  TimeLeft,
  Tool,
  ToucheDirectionExtension,
  UnderScene,
} from '#kit';
import { STREET } from '../art/street.ts';
import { Alibis as Level } from './level_fault_lpcg.ts';

const at = inScene();

interface ManProps extends PartProps {
  of: 'A' | 'B' | 'C' | 'D' | 'fuwuyuan' | 'waifu';
  does: string;
}

const Man = ({ of, does, children, ...node }: ManProps) => (
  <Node {...node} name={of.length > 1 ? `sk_${of}` : `sk_role${of}`} size={[120, 330]} anchor={[0.5, 0]}>
    <Skeleton data={of} animation={does} />
    {children}
  </Node>
);

const Wall = () => (
  <>
    <Moving
      name="lightSk"
      clips={{ tiaowu: swing('angle', -16, 16, 1.2), idle: swing('angle', 0, 1, 3) }}
      at={at(385, 30)}
    >
      <Prop name="ball" art="mirror-ball" at={[0, -46]} size={110} />
    </Moving>
    <Node name="tv" at={at(392, 262)} size={[270, 180]}>
      <Picture name="tv_01" art="tv_01" size={[270, 180]} />
      <Picture name="tv_03" art="tv_03" size={[270, 180]} active={false} />
      <Picture name="tv_02" art="tv_02" size={[270, 180]} active={false} />
    </Node>
    <Curtains name="curtain" at={at(128, 150)} size={[250, 320]} />
    <Node name="curtainTouch" at={at(128, 310)} size={[240, 320]}>
      <ToucheDirectionExtension
        touchDisc={30}
        look="curtain"
        tapEvents="touchCurtainEnd"
        leftCallBackEvents="touchCurtainEnd"
        rightCallBackEvents="touchCurtainEnd"
        upCallBackEvents="touchCurtainEnd"
        downCallBackEvents="touchCurtainEnd"
      />
    </Node>
    <Node name="byWindow" at={at(128, 450)} size={[240, 600]} />
    <Picture name="mount" art="mount" at={at(642, 280)} size={[170, 170]} />
    <Node name="fenshanNode" at={at(642, 280)} size={[170, 170]}>
      <Picture name="fan" art="fan" size={[130, 130]} />
      <Picture name="screw_1" art="screw" at={[-66, 66]} />
      <Picture name="screw_2" art="screw" at={[66, 66]} />
      <Picture name="screw_3" art="screw" at={[66, -66]} />
    </Node>
  </>
);

const People = () => (
  <Lit>
    <Man of="B" does="chidongxi" at={at(300, 780)} />
    <Node name="roleRectB" at={at(310, 640)} size={[200, 260]} />
    <Node name="asleep" at={at(300, 690)} active={false}>
      <Man of="A" does="tang" />
    </Node>
    <Man of="C" does="dahan" at={at(480, 850)} />
    <Node name="roleADragNode" at={at(108, 850)} size={[120, 330]} anchor={[0.5, 0]}>
      <Draggable />
      <Man of="A" does="changge" />
    </Node>
    <Node name="roleDDragNode" at={at(650, 830)} size={[120, 330]} anchor={[0.5, 0]}>
      <Draggable />
      <Man of="D" does="chaoxiao" />
    </Node>
    <Node name="atWindow" at={at(128, 740)} size={[120, 330]} anchor={[0.5, 0]} active={false}>
      <Man of="D" does="daiji02">
        <Picture name="wheel" art="fan" at={[0, 136]} size={[110, 110]} active={false} />
      </Man>
    </Node>
    <Man of="fuwuyuan" does="daiji" at={at(990, 850)} active={false} />
    <Man of="waifu" does="daiji" at={at(880, 880)} active={false} />
  </Lit>
);

const Party = () => (
  <Scene name="party" frame="image/room" opens>
    <Wall />
    <Shade light="party" later={['ceiling']} />
    <People />
    <Prop name="remoteControl" art="remote-control" at={at(190, 835)} size={92} active={false}>
      <Shadow name="shadow" width={60} at={[0, -42]} />
      <Draggable />
    </Prop>
    <Prop name="screwdriverNode" art="screwdriver" at={at(320, 835)} size={92} active={false}>
      <Draggable />
    </Prop>
    <Picture name="dragFenShan" art="fan" at={at(642, 280)} size={[130, 130]} active={false}>
      <Draggable />
    </Picture>
    <Node name="toSleep">
      <Answer at={at(108, 700)} size={[140, 330]} to={at(300, 650)} />
    </Node>
    <Node name="toWork" active={false}>
      <Answer at={at(190, 835)} size={[90, 110]} to={at(392, 270)} />
    </Node>
    <Node name="toOpen" active={false}>
      <Answer at={at(128, 310)} size={[230, 310]} />
      <Answer at={at(320, 835)} size={[110, 110]} to={at(642, 280)} />
    </Node>
    <Node name="toDrive" active={false}>
      <Answer at={at(650, 680)} size={[140, 330]} to={at(128, 420)} />
      <Answer at={at(642, 280)} size={[160, 160]} to={at(150, 330)} />
    </Node>
    <Tool name="qiziAnim" art="screwdriver" does="screw" />
    <Node name="talkNode">
      <TalkBubble name="roleA" at={at(200, 440)} />
      <TalkBubble name="roleB" at={at(330, 400)} />
      <TalkBubble name="roleC" at={at(480, 440)} />
      <TalkBubble name="roleD" at={at(560, 440)} tail="right" />
      <TalkBubble name="fuwuyuan" at={at(560, 440)} tail="right" />
      <TalkBubble name="waifu" at={at(560, 440)} tail="right" />
    </Node>
  </Scene>
);

const passing: AnimationClip = {
  seconds: 2.4,
  loop: true,
  tracks: { '': { x: keys([0, STREET / 2], [2.4, -STREET / 2]) } },
};

const PassingStreet = () => (
  <Moving name="loopBg" clips={{ passing }} plays="passing" at={[STREET / 2, 66]}>
    <Picture name="street" art="street" />
  </Moving>
);

interface CallProps {
  of: 'A' | 'B' | 'D';
  title: string;
  does: string;
  /** Where his feet are on the screen, as large as he is there. */
  stands: [x: number, y: number];
}

const Call = ({ of, title, does, stands }: CallProps) => (
  <Scene name={`call${of}`} frame="image/home">
    <Phone name="phone" title={title}>
      <Node name="view" at={[0, 0]} size={[440, 480]}>
        <Mask />
        {of === 'D' && <PassingStreet />}
        <Picture name="behind" art={`view${of}`} />
        <Node name="sk_man" at={stands} scale={1.7} size={[120, 330]} anchor={[0.5, 0]}>
          <Skeleton data={of} animation={does} />
          {of === 'D' && <Picture name="held" art="fan" at={[0, 136]} size={[110, 110]} />}
        </Node>
      </Node>
      <Node name="self" at={[150, -330]} size={[130, 150]}>
        <Mask />
        {of === 'D' ? (
          <Prop name="noCamera" art="bust-in-silhouette" size={110} />
        ) : (
          <Node name="sk_waifu" at={[0, -230]} size={[120, 330]} anchor={[0.5, 0]}>
            <Skeleton data="waifu" animation="daiji" skin={of === 'A' ? '' : of} />
          </Node>
        )}
      </Node>
    </Phone>
    <Node name="talkNode">
      <TalkBubble name="man" at={at(240, 170)} />
      <TalkBubble name="waifu" at={at(460, 800)} tail="right" />
    </Node>
  </Scene>
);

export default (
  <Node name="level_fault_lpcg" size={[750, 1334]}>
    <Level luosiList={['screw_1', 'screw_2', 'screw_3']} />
    <ScenePicture>
      <Scenes>
        <Party />
        <Call of="A" title="老公" does="tang" stands={[70, -60]} />
        <Call of="B" title="老公" does="dianhua01" stands={[0, -400]} />
        <Call of="D" title="老公" does="daiji03" stands={[0, -330]} />
      </Scenes>
    </ScenePicture>
    <UnderScene>
      <TimeLeft text="距离老婆到达战场" at={[0, -100]} />
    </UnderScene>
  </Node>
);

export const answers = {
  1: sceneAs('party'),
  2: sceneAs('party', { shows: ['toWork', 'remoteControl'], hides: ['toSleep', 'roleADragNode'] }),
  3: sceneAs('party', { shows: ['toOpen', 'screwdriverNode'], hides: ['toWork', 'sk_roleB'] }),
  '3_2': sceneAs('party', { shows: ['toDrive', 'dragFenShan'], hides: ['toOpen', 'curtain', 'fenshanNode'] }),
};
