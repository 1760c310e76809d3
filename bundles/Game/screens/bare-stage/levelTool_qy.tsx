import { Dialog, Text, TextButton } from '#art/parts';
import { Node, Sprite } from '#engine';
import { levelTool_qy as LevelTool } from './levelTool_qy.ts';

const tools = [
  ['icon_xipai', 'shuffle', '洗牌道具'],
  ['icon_chehui', 'undo', '撤回道具'],
  ['icon_tishi', 'bulb', '提示道具'],
  ['icon_yichu', 'takeOut', '移除道具'],
] as const;

export default (
  <Node name="levelTool_qy" size={[750, 1334]}>
    <LevelTool />
    <Dialog title="获得道具" size={[600, 600]} colour="blue">
      <Node name="node_icoRoot" at={[0, 110]}>
        {tools.map(([name, sign, title]) => (
          <Node name={name} size={[170, 170]}>
            <Sprite frame={`round-button:${sign}:170`} />
            <Text name="title" text={title} letters={42} at={[0, -126]} />
          </Node>
        ))}
      </Node>
      <Text name="lab_dis" text="道具介绍" letters={32} size={[520, 50]} at={[0, -84]} />
      <TextButton name="btn_get" text="视频获得" icon="clapper-board" size={[350, 116]} at={[0, -190]} />
    </Dialog>
  </Node>
);
