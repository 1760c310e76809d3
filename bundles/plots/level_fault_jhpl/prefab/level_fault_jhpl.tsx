import { BlockInput, Node, Skeleton, Sprite } from '#engine';
import {
  Answer,
  BlackLayer,
  Choice,
  Fault,
  Fire,
  inScene,
  Lit,
  News,
  Picture,
  Prop,
  Scene,
  ScenePicture,
  Scenes,
  Shade,
  sceneAs,
  TalkBubble,
  VoiceOver,
} from '#kit';
import { trustedHer, trustedHim, wentAlong } from '../lines.ts';
import { level_fault_jhpl as Level } from './level_fault_jhpl.ts';

const at = inScene();

const texts = (said: Record<string, { text: string }>) => Object.values(said).map(({ text }) => text);

/** Over the shade, which would put it out. */
const Moon = ({ y }: { y: number }) => (
  <Node name="moon" at={at(600, y)} size={[300, 300]}>
    <Sprite frame="glow:gold" />
    <Prop name="disc" art="full-moon" size={96} />
  </Node>
);

const ByFire = () => (
  <Scene name="fire" frame="image/clearing">
    <Shade light="fire" source={at(120, 800)} shadows={['sk_role1', 'sk_role2', 'sk_role3']} />
    <Moon y={-8} />
    <Lit>
      <Node name="sk_role1" at={at(310, 880)} size={[150, 340]} anchor={[0.5, 0]}>
        <Skeleton data="role1" animation="daiji" />
      </Node>
      <Node name="sk_role2" at={at(576, 830)} size={[150, 350]} anchor={[0.5, 0]}>
        <Skeleton data="role2" animation="daiji" />
        <Picture name="badge" art="badge" at={[0, 158]} size={[56, 31]} />
      </Node>
      <Node name="sk_role3" at={at(684, 850)} size={[150, 375]} anchor={[0.5, 0]}>
        <Skeleton data="role3" animation="daiji" />
      </Node>
    </Lit>
    <Prop name="logs" art="wood" at={at(120, 826)} size={120} />
    <Fire name="campfire" at={at(120, 826)} width={120} />
    <Node name="node_xj" at={[0, 900]} size={[560, 460]} active={false}>
      <Picture name="taken" art="photo" />
      <Picture name="node_xj_share" art="finder" />
      <Node name="node_xj_sb" size={[560, 460]} active={false}>
        <Sprite frame="plain:white" type="sliced" />
      </Node>
    </Node>
    <Node name="talkNode">
      <TalkBubble name="role1" at={at(330, 620)} />
      <TalkBubble name="role2" at={at(540, 450)} tail="right" />
      <TalkBubble name="role3" at={at(670, 450)} tail="right" />
    </Node>
  </Scene>
);

const AtCamp = () => (
  <Scene name="camp" frame="image/clearing">
    <Shade light="moonlit" />
    <Moon y={-8} />
    <Lit clues>
      <Picture name="in-tent" art="in-tent" at={at(174, 580)} size={[84, 106]} />
      <Picture name="footprints" art="footprints" at={at(300, 720)} />
      <Picture name="cups" art="cups" at={at(160, 826)} />
      <Picture name="node_fx" art="eyes" at={at(690, 540)} active={false} />
      <Picture name="node_gb" art="radio" at={at(390, 826)} active={false} />
      <Node name="node_xxj" at={at(580, 800)} size={[150, 150]}>
        <Answer size={[150, 130]} />
        <Prop name="camera" art="camera" size={130} />
      </Node>
    </Lit>
    <Node name="node_fault" active={false}>
      <Fault id={1} at={at(160, 826)} size={[240, 110]} />
      <Fault id={2} at={at(300, 720)} size={[140, 130]} />
      <Fault id={3} at={at(174, 570)} size={[130, 150]} />
      <Fault id={4} at={at(690, 540)} size={[130, 110]} active={false} />
      <Fault id={5} at={at(390, 826)} size={[140, 120]} active={false} />
    </Node>
    <Node name="node_xj2" size={[750, 1210]} active={false}>
      <BlockInput />
      <Node name="dark" size={[750, 1210]} opacity={150}>
        <Sprite frame="plain:shade" type="sliced" />
      </Node>
      <Picture name="taken" art="photo" />
      <Node name="node_fault_6" at={[186, -20]} size={[120, 250]}>
        <Answer size={[130, 260]} />
      </Node>
    </Node>
  </Scene>
);

const ByRiver = () => (
  <Scene name="river" frame="image/river">
    <Shade light="moonlit" shadows={['sk_role5', 'sk_role6']} />
    <Moon y={-26} />
    <Lit clues>
      <Picture name="bridge" art="bridge" at={at(430, 560)} />
      <Picture name="mark" art="mark" at={at(70, 600)} size={[50, 50]} />
      <Picture name="more-footprints" art="more-footprints" at={at(420, 740)} />
      <Picture name="torch" art="torch" at={at(656, 776)} />
      <Picture name="walkie" art="walkie" at={at(400, 846)} size={[60, 90]} />
      <Picture name="node_xz_box" art="box" at={at(400, 846)}>
        <Answer size={[140, 120]} to={at(400, 706)} />
      </Picture>
    </Lit>
    <Lit>
      <Node name="sk_role5" at={at(150, 850)} size={[150, 340]} anchor={[0.5, 0]}>
        <Skeleton data="role5" animation="daiji" />
      </Node>
      <Node name="sk_role6" at={at(276, 870)} size={[130, 130]} anchor={[0.5, 0]}>
        <Skeleton data="role6" animation="daiji" />
      </Node>
      <Node name="stranger" at={at(540, 850)} active={false}>
        <Node name="sk_role4" size={[150, 350]} anchor={[0.5, 0]}>
          <Skeleton data="role4" animation="daiji" />
          <Picture name="badge" art="wrong-badge" at={[0, 158]} size={[56, 31]} />
        </Node>
      </Node>
    </Lit>
    <Node name="node_fault2" active={false}>
      <Fault id={7} at={at(430, 560)} size={[290, 150]} />
      <Fault id={8} at={at(70, 600)} size={[90, 90]} />
      <Fault id={9} at={at(420, 740)} size={[160, 130]} />
      <Fault id={10} at={at(650, 776)} size={[180, 90]} />
      <Fault id={11} at={at(644, 620)} size={[170, 120]} />
      <Fault id={12} at={at(400, 846)} size={[110, 110]} active={false} />
    </Node>
    <Node name="node_fault3" active={false}>
      <Fault id={13} at={at(500, 878)} size={[150, 60]} />
      <Fault id={14} at={at(540, 835)} size={[130, 50]} />
      <Fault id={15} at={at(276, 810)} size={[130, 130]} />
      <Fault id={16} at={at(540, 690)} size={[100, 80]} />
    </Node>
    <Node name="talkNode">
      <TalkBubble name="role5" at={at(170, 500)} />
      <TalkBubble name="role4" at={at(540, 490)} tail="right" />
    </Node>
  </Scene>
);

const Path = () => (
  <Scene name="path" frame="image/path">
    <Shade light="moonlit" />
    <Moon y={-26} />
    <Picture name="node_fgj1" art="tree" at={at(578, 330)} active={false} />
    <Picture name="node_fgj2" art="hut" at={at(578, 320)} active={false} />
  </Scene>
);

export default (
  <Node name="level_fault_jhpl" size={[750, 1334]}>
    <Level />
    <ScenePicture glass={<VoiceOver />}>
      <Scenes>
        <Scene name="hills" frame="image/hills" opens />
        <ByFire />
        <AtCamp />
        <ByRiver />
        <Path />
      </Scenes>
    </ScenePicture>
    <Choice name="goAlong" question="去后山看看吗？" answers={{ btn_wlx: '我 留 下', btn_wyq: '我 要 去' }} />
    <Choice name="trust" question="你相信谁？" answers={{ btn_xxsy: '相信室友', btn_xxns: '相信女神' }} />
    <BlackLayer />
    <News name="node_over1" photo="image/circles" lines={texts(wentAlong)} />
    <News name="node_over2" photo="image/embrace" lines={texts(trustedHim)} />
    <News name="node_over3" photo="image/morning" lines={texts(trustedHer)} />
  </Node>
);

export const answers = {
  2: sceneAs('camp', { shows: ['node_fault', 'node_gb', 'node_fx', 'fault_4', 'fault_5'] }),
  '2_2': sceneAs('camp', { shows: ['node_xj2'], hides: ['node_fault', 'node_xxj'] }),
  3: sceneAs('river', { shows: ['node_fault2'] }),
  '3_2': sceneAs('river', {
    shows: ['fault_12'],
    hides: ['node_xz_box', ...[7, 8, 9, 10, 11].map(id => `fault_${id}`)],
  }),
  4: sceneAs('river', { shows: ['node_fault3', 'stranger'], hides: ['node_fault2'] }),
};
