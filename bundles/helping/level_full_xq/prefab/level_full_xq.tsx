import { Node, Particles, Skeleton } from '#engine';
import { Blueprint, FillTray, inScene, Picture, Prop, ScenePicture, TalkBubble, Title, Tool, VoiceOver } from '#kit';
import { steps } from '../steps.ts';
import { BridgeSite as Level } from './level_full_xq.ts';

const at = inScene();

const pieces = [
  { name: 'shazi', frame: 'piece/shazi' },
  { name: 'shouji', frame: 'prop:mobile-phone', title: '手机' },
  { name: 'tiegui', frame: 'piece/tiegui', title: '铁轨' },
  { name: 'gangjin', frame: 'piece/gangjin', title: '钢筋' },
  { name: 'jiandao', frame: 'prop:scissors', title: '剪刀' },
  { name: 'dianjiqiang', frame: 'prop:welding-gun', title: '焊枪' },
  { name: 'shihui', frame: 'piece/shihui' },
  { name: 'zhenmu', frame: 'piece/zhenmu', title: '枕木' },
  { name: 'chanzi', frame: 'prop:shovel', title: '铲子' },
  { name: 'shuini', frame: 'piece/shuini', title: '水泥', comesLater: true },
  { name: 'deng', frame: 'prop:vertical-traffic-light', title: '信号灯' },
  { name: 'suishi', frame: 'piece/suishi', title: '碎石' },
  { name: 'jiancai', frame: 'prop:ribbon', title: '彩带' },
];

/** A layer of the bridge: it can be put anywhere near. */
const Layer = ({ name, art, y }: { name: string; art: string; y: number }) => (
  <Picture name={name} art={art} at={at(375, y)} opacity={0}>
    <Node name="size" size={[540, 120]} />
  </Picture>
);

export default (
  <Node name="level_full_xq" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/site" glass={<VoiceOver />}>
      <Blueprint name="blueprint" steps={steps} columns={6} at={at(375, 122)}>
        <Picture name="missing" art="missing" at={[237, -48]}>
          <Title name="words" text="还差一样？" letters={30} edge="#234a86" />
        </Picture>
      </Blueprint>
      <Prop name="hld" art="vertical-traffic-light" at={at(700, 318)} size={96} opacity={70}>
        <Picture name="lightsOut" art="lightsOut" at={[0, 11]} active={false} />
      </Prop>
      <Node name="qiao">
        <Picture name="frame" art="frame" at={at(375, 576)} />
        <Layer name="gangJin" art="steel" y={490} />
        <Picture name="welds" art="welds" at={at(375, 490)} active={false} />
        <Layer name="shiTouQiao" art="deck" y={492} />
        <Layer name="suiShi" art="gravel" y={452} />
        <Layer name="shaZi" art="sand" y={452} />
        <Layer name="zhenMu" art="sleepers" y={443} />
        <Layer name="tieGui" art="rails" y={434} />
        <Picture name="joints" art="joints" at={at(375, 435)} active={false} />
        <Node name="caidai" at={at(375, 500)} size={[520, 90]} opacity={0}>
          <Skeleton data="caidai" animation="daiji" />
        </Node>
      </Node>
      <Node name="commonSize" at={at(375, 480)} size={[540, 150]} />
      <Node name="HuoXing" at={at(375, 460)} size={[380, 10]} active={false}>
        <Particles
          colors={['#ffffff', '#ffe27a', '#6fd3ff']}
          size={[10, 24]}
          amount={160}
          seconds={1.4}
          life={[0.2, 0.5]}
          speed={[120, 360]}
          direction={[20, 160]}
          gravity={-700}
        />
      </Node>
      <Node name="huoche" at={at(850, 430)} size={[150, 170]} anchor={[0.5, 0]} active={false}>
        <Skeleton data="huoche" animation="you" />
      </Node>
      <Picture name="splash" art="splash" at={at(330, 700)} active={false} />
      <Node name="sk_eyu" at={at(410, 778)} size={[300, 110]} anchor={[0.5, 0]}>
        <Skeleton data="eyu" animation="daiji" />
      </Node>
      <Picture name="waves" art="waves" at={at(375, 774)} />
      <Node name="ren" at={at(100, 900)} size={[130, 262]} anchor={[0.5, 0]}>
        <Node name="sk_boy" size={[130, 262]} anchor={[0.5, 0]}>
          <Skeleton data="boy" animation="daiji02" />
        </Node>
      </Node>
      <Node name="commonSizeShazi" at={at(518, 840)} size={[250, 130]} />
      <Picture name="sandHeap" art="sandHeap" at={at(566, 812)} active={false} />
      <Node name="limeHeap" at={at(472, 846)} size={[132, 72]} anchor={[0.5, 0]} active={false}>
        <Skeleton data="shihui" animation="daiji" />
      </Node>
      <Tool name="chanziAnim" art="shovel" does="wipe" spray={['#f4f2ee', '#e9c47a']} />
      <Node name="talkNode">
        <TalkBubble name="boy" at={at(130, 640)} />
        <TalkBubble name="eyu" at={at(300, 700)} tail="right" />
        <TalkBubble name="princess" at={at(540, 570)} tail="right" />
        {/* The same, once she has come across. */}
        <TalkBubble name="rider" at={at(180, 320)} />
      </Node>
    </ScenePicture>
    <FillTray pieces={pieces} size={98} />
  </Node>
);
