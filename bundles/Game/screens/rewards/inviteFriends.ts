/** Rewards for friends who came through the player's invitation. */
import { constNumbers, property, UIView, viewType } from '#core';
import { cloneNode, type Node, register } from '#engine';
import { InviteRow } from './invite-row.ts';
import { countFriends } from './invited-friends.ts';
import { giveReward, type Reward, rewardsOf } from './rewards.ts';

export class inviteFriends extends UIView {
  override viewType = viewType.above;
  override shadeClose = true;

  node_content!: Node;
  node_item!: Node;
  /** Stands there when the server cannot tell who came. */
  node_offline!: Node;

  private rows: InviteRow[] = [];
  private friends = 0;

  override initOne(): void {
    const rewards = rewardsOf('inviteFriendsType', 'inviteFriendsGain');
    this.node_item.active = false;
    this.rows = constNumbers('inviteFriends').map((friends, index) => this.addRow(friends, rewards[index]!, index));
  }

  private addRow(friends: number, reward: Reward, index: number): InviteRow {
    const node = this.node_content.addChild(cloneNode(this.node_item));
    node.active = true;
    const row = node.getComponent(InviteRow)!;
    row.fill(friends, reward);
    row.claim.on('click', () => this.claim(index, reward), this);
    row.invite.on('click', () => void this.playShare(), this);
    return row;
  }

  override init(): void {
    this.render();
    void this.askServer();
  }

  private async askServer(): Promise<void> {
    const friends = await countFriends();
    this.node_offline.active = friends === null;
    this.friends = friends ?? 0;
    this.render();
  }

  /** An older record may hold something else. */
  private get claimed(): number[] {
    const claimed = this.playGet(property.shareAwardList);
    return Array.isArray(claimed) ? claimed : [];
  }

  private render(): void {
    const { claimed } = this;
    for (const [index, row] of this.rows.entries()) row.show(this.friends, claimed.includes(index));
  }

  private claim(index: number, { kind, amount }: Reward): void {
    if (this.claimed.includes(index)) return;
    this.playSet(property.shareAwardList, [...this.claimed, index], false);
    giveReward(kind, amount, property.shareAwardList);
    this.render();
  }
}
register({ inviteFriends });
