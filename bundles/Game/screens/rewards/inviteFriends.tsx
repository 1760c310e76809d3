import { Progress, Text, TextButton, Title } from '#art/parts';
import { BlockInput, Button, Layout, Node, Sprite } from '#engine';
import { DialogAboveAd } from '../dialog-above-ad.tsx';
import { InviteRow } from './invite-row.ts';
import { inviteFriends as InviteFriends } from './inviteFriends.ts';
import { RewardIcon } from './reward-icon.tsx';

const SHEET: [number, number] = [680, 840];
const BUTTON: [number, number] = [160, 84];

const Row = () => (
  <Node name="node_item" size={[620, 140]}>
    <InviteRow
      goal="goal"
      reward="reward"
      progress="progress"
      count="count"
      claim="claim"
      invite="invite"
      claimed="claimed"
    />
    <Sprite frame="row:white:82" type="sliced" />
    <Text name="goal" text="成功邀请1人" letters={32} at={[-286, 28]} align="left" />
    <Progress name="progress" size={[270, 34]} at={[-151, -26]}>
      <Title name="count" text="0/1" letters={24} />
    </Progress>
    <RewardIcon size={84} at={[62, 12]} />
    <TextButton name="claim" text="领取" colour="green" size={BUTTON} at={[212, 0]} />
    <TextButton name="invite" text="邀请" colour="gold" size={BUTTON} at={[212, 0]} />
    <Text name="claimed" text="已领" letters={36} colour="#a9805f" at={[212, 0]} />
  </Node>
);

export default (
  <Node name="inviteFriends" size={[750, 1334]}>
    <InviteFriends />
    {/* Over any window: whoever taps beside the sheet leaves. */}
    <Node name="btn_shade" size={[2000, 2200]}>
      <Button />
    </Node>
    <DialogAboveAd title="邀请好友" size={SHEET} colour="green">
      <Node name="sheet" size={SHEET}>
        <BlockInput />
      </Node>
      <Node name="node_content" at={[0, 324]} anchor={[0.5, 1]} size={[620, 0]}>
        <Layout type="vertical" spacingY={14} resize />
      </Node>
      <Row />
      <Text text="仅限新用户或7天未登录用户" letters={28} colour="#a9805f" at={[0, -328]} />
      <Text
        name="node_offline"
        text="好友数暂时看不到，稍后再来"
        letters={28}
        colour="#d9534f"
        at={[0, -370]}
        active={false}
      />
    </DialogAboveAd>
  </Node>
);
