import { Text } from '#art/parts';
import { Button, Layout, Node, Sprite } from '#engine';
import { DialogAboveAd } from '../dialog-above-ad.tsx';
import { moreGame as MoreGame } from './moreGame.ts';
import { PartnerTile } from './partner-tile.ts';

export default (
  <Node name="moreGame" size={[750, 1334]}>
    <MoreGame />
    <DialogAboveAd title="更多游戏" size={[680, 660]} colour="blue">
      <Node name="node_content" at={[0, 232]} anchor={[0.5, 1]} size={[600, 0]}>
        <Layout type="grid" spacingX={24} spacingY={24} resize />
      </Node>
      <Node name="node_item" size={[184, 226]}>
        <Button transition="scale" pressedScale={0.94} />
        <PartnerTile label="node_item/label" icon="icon" />
        <Node name="icon" at={[0, 26]} size={[168, 168]}>
          <Sprite />
        </Node>
        <Text name="label" text="" letters={30} size={[184, 40]} at={[0, -86]} />
      </Node>
    </DialogAboveAd>
  </Node>
);
