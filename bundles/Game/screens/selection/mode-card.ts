/** One mode of play in the list of all. */
import { G, type ModeRow } from '#core';
import { Component, Node, RichText, ref, register, Skeleton, Sprite, SpriteFrame, tween } from '#engine';

const FADE_SECONDS = 0.15;

export type LockState = 'open' | 'opening' | 'locked';

export class ModeCard extends Component {
  picture = ref(Sprite);
  title = ref(Sprite);
  newMark = ref(Node);
  /** How many play it; only where it can be played. */
  players = ref(Node);
  playerCount = ref(RichText);
  /** Stands in their place on a mode that is still being made. */
  soon = ref(Node);
  /** What opens it. */
  goal = ref(Node);
  goalText = ref(RichText);
  padlock = ref(Skeleton);

  row!: ModeRow;

  fill(row: ModeRow): void {
    this.row = row;
    this.newMark.active = G.configData.getLevelTypeIsShowNew(row.id);
    this.playerCount.text = `<color=#ffff00>${row.roleNum}</color> 人在玩`;
    void this.showPictures();
  }

  private async showPictures(): Promise<void> {
    const path = 'Images/levelSelect/';
    const load = (name: string | number) => G.res.load(path + name, SpriteFrame, 'game');
    const { id } = this.row;
    // A card without its picture would be words floating in the sky.
    this.node.opacity = 0;
    [this.picture.frame, this.title.frame] = await Promise.all([load(id), load(`name${id}`)]);
    tween(this.node).to(FADE_SECONDS, { opacity: 255 }).start();
  }

  /** `passed` counts the levels of all modes. */
  showLock(state: LockState, passed: number): void {
    const { unlockNum } = this.row;
    this.goalText.text = `累计完成${unlockNum}关后解锁 <color=#ffff00>(${passed}/${unlockNum})</color>`;
    const { isOpen } = this.row;
    this.goal.active = state === 'locked' && !!isOpen;
    this.padlock.node.active = state !== 'open';
    this.players.active = false;
    this.soon.active = !isOpen;
    if (state === 'locked') this.padlock.play('daiji');
    else if (state === 'opening') this.padlock.play('kaisuo', false).on('complete', () => this.showOpen());
    else this.showOpen();
  }

  private showOpen(): void {
    this.padlock.node.active = false;
    this.players.active = !!this.row.isOpen;
  }
}
register({ ModeCard });
