import { IconButton, Prop, Text, TextButton } from '#art/parts';
import { Button, Node, Slider, Sprite } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import { DialogAboveAd } from '../dialog-above-ad.tsx';
import { setting as Setting } from './setting.ts';

interface RowProps {
  text: string;
  art: 'musical-notes' | 'bell' | 'vibration-mode';
  y: number;
  children: Child;
}

const Row = ({ text, art, y, children }: RowProps) => (
  <Node name="row" at={[0, y]} size={[540, 100]}>
    <Prop name="icon" art={art} at={[-224, 0]} size={68} />
    <Text text={text} letters={38} at={[-134, 0]} />
    {children}
  </Node>
);

interface VolumeProps {
  name: string;
  /** The filled part of the track. */
  fill: string;
  slides: string;
}

/** Higher than it looks, since a finger is. */
const Volume = ({ name, fill, slides }: VolumeProps) => (
  <Node name={name} at={[86, 0]} size={[280, 100]}>
    <Slider handle={`${name}/knob`} slides={[slides]} />
    <Node name="track" size={[292, 44]}>
      <Sprite frame="progress-track:brown:88x44" type="sliced" />
    </Node>
    <Node name={fill} size={[280, 32]}>
      <Sprite frame="progress-fill:green:280x32" type="filledAcross" />
    </Node>
    <Node name="knob" size={[68, 68]}>
      <Sprite frame="knob:gold:68" />
    </Node>
  </Node>
);

const Vibration = () => (
  <Node name="btn_shake" at={[86, 0]} size={[180, 76]}>
    <Sprite frame="progress-track:grey:152x76" type="sliced" />
    <Button transition="none" />
    <Node name="node_shake_img" size={[168, 64]}>
      <Sprite frame="progress-fill:green:128x64" type="sliced" />
    </Node>
    <Node name="node_shake_Hander" size={[68, 68]}>
      <Sprite frame="knob:white:68" />
    </Node>
  </Node>
);

export default (
  <Node name="setting" size={[750, 1334]}>
    <Setting />
    <DialogAboveAd title="设置" size={[620, 620]} colour="blue">
      <Row text="音乐" art="musical-notes" y={152}>
        <Volume name="node_music_slider" fill="img_music" slides="setMusicVolume" />
      </Row>
      <Row text="音效" art="bell" y={40}>
        <Volume name="node_sound_slider" fill="img_sound" slides="setSoundVolume" />
      </Row>
      <Row text="震动" art="vibration-mode" y={-72}>
        <Vibration />
      </Row>
      <TextButton name="btn_private" text="隐私政策" colour="cream" size={[250, 88]} at={[-138, -194]} />
      <TextButton name="btn_user" text="用户协议" colour="cream" size={[250, 88]} at={[138, -194]} />
      <Text name="lab_id" text="反馈邮箱:" letters={26} colour="#a9805f" at={[0, -266]} size={[540, 36]} />
      <IconButton name="btn_miniGame" art="joystick" colour="purple" size={104} text="小游戏" at={[-160, -384]} />
    </DialogAboveAd>
  </Node>
);
