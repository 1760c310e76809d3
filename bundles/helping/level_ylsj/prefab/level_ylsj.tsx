import { Node, Skeleton } from '#engine';
import {
  Blueprint,
  DirectionType,
  Draggable,
  FillTray,
  inScene,
  Picture,
  Prop,
  ScenePicture,
  Smoke,
  TalkBubble,
  TextButton,
  ToucheDirection,
} from '#kit';
import { back, front, placeOf } from '../art/plan.ts';
import { steps } from '../steps.ts';
import { PineapplePhone as Level } from './level_ylsj.ts';

const at = inScene();

const tray = [
  { name: 'dianchi2', frame: 'piece/dianchi2', title: '黄孚电池' },
  { name: 'zhuban', frame: 'piece/zhuban', title: '主板' },
  { name: 'mouse', frame: 'prop:mouth', title: '嘴巴' },
  { name: 'cdmk', frame: 'piece/cdmk', title: '充电模块' },
  { name: 'mada', frame: 'piece/mada', title: '马达' },
  { name: 'tingtong', frame: 'piece/tingtong', title: '听筒' },
  { name: 'dianchi', frame: 'piece/dianchi', title: '鸭梨电池' },
  { name: 'fcz', frame: 'piece/fcz', title: '防尘罩' },
  { name: 'qzsxt', frame: 'piece/qzsxt', title: '前置摄像头' },
  { name: 'pm', frame: 'piece/pm', title: '显示屏' },
  { name: 'huatong', frame: 'piece/huatong', title: '话筒' },
  { name: 'zdzz', frame: 'piece/zdzz', title: '震动装置' },
  { name: 'SIM', frame: 'piece/SIM', title: 'SIM卡' },
  { name: 'mo', frame: 'piece/mo', title: '手机膜' },
  { name: 'suo', frame: 'piece/suo', title: '指纹锁' },
  { name: 'hzsxt', frame: 'piece/hzsxt', title: '后置摄像头' },
];

const PHONE = at(408, 616);

export default (
  <Node name="level_ylsj" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/shop">
      <Blueprint name="blueprint" steps={steps} at={at(375, 166)} />
      <Node name="telephone" at={at(626, 426)} size={[78, 78]} />
      <Node name="radio" at={at(708, 428)} size={[80, 80]} />
      <Node name="toolbox" at={at(640, 574)} size={[88, 88]} />
      <Node name="joystick" at={at(716, 586)} size={[66, 70]} />
      <Node name="sk_aunt" at={at(112, 900)} size={[150, 420]} anchor={[0.5, 0]}>
        <Skeleton data="aunt" animation="daiji01" />
      </Node>
      <Picture name="bench" art="bench" at={at(375, 910)} />
      <Picture name="card" art="SIM" at={at(590, 700)} active={false} />
      <Prop name="plug" art="electric-plug" at={at(408, 916)} size={110} angle={-45} active={false} />
      <Node name="phone" at={PHONE} size={[300, 540]}>
        <Picture name="case" art="front" />
        {Object.entries(front).map(([name, box]) => (
          <Picture name={name} art={name} at={placeOf(box)} opacity={0}>
            {name === 'screen2' && (
              <ToucheDirection driction={DirectionType.Right} touchDisc={60} callBackEvents="moveCallBack" />
            )}
          </Picture>
        ))}
      </Node>
      <Node name="bgNode2" at={PHONE} size={[300, 540]} active={false}>
        <Picture name="case" art="back" />
        {Object.entries(back).map(([name, box]) => (
          <Picture name={name} art={name.replace(/\d/, '')} at={placeOf(box)} opacity={0} />
        ))}
      </Node>
      <Node name="dianchiSke" at={PHONE} active={false}>
        <Smoke name="smoke" width={180} />
        <Skeleton data="dianchiSke" animation="animation" loop={false} />
      </Node>
      <Node name="suoSke" at={at(500, 640)} active={false}>
        <Skeleton data="suoSke" animation="daiji" />
      </Node>
      <Node name="boluo" at={at(664, 842)} size={[120, 170]} anchor={[0.5, 0]}>
        <Draggable />
        <Node name="sk_boluo" size={[120, 170]} anchor={[0.5, 0]}>
          <Skeleton data="boluo" animation="daiji" />
        </Node>
      </Node>
      <Prop name="cdx" art="electric-plug" at={at(132, 852)} size={120}>
        <Draggable />
      </Prop>
      <TextButton
        name="btn_tj"
        text="交货"
        colour="gold"
        size={[150, 80]}
        at={at(662, 680)}
        click="btnTjClick"
        active={false}
      />
      <Node name="talkNode">
        <TalkBubble name="aunt" at={at(160, 405)} />
        <TalkBubble name="boluo" at={at(560, 660)} tail="right" />
        <TalkBubble name="screen" at={at(420, 400)} />
      </Node>
    </ScenePicture>
    <FillTray pieces={tray} size={98} />
  </Node>
);
