/** Four levels on a table, of which the player picks one. */
import { G, G_Playinfo, GameData } from '#core';
import { Animation, Component, Label, type Node, register, Sprite } from '#engine';
import { levelController, levelRow } from '#game';
import { showLogo } from './level-logo.ts';

/** The cards lie mixed for a moment. */
const PAUSE = 0.5;

export class LevelCards extends Component {
  private ids: number[] = [];
  private isMoving = false;

  override onLoad(): void {
    for (const [index, card] of this.node.children.entries()) card.on('click', () => this.pick(index), this);
  }

  /** Levels that were offered stay in the mode's pool. */
  show(ids: number[]): void {
    this.ids = ids;
    for (const [index, card] of this.node.children.entries()) {
      const id = ids[index];
      card.active = id !== undefined;
      if (id === undefined) continue;
      this.fill(card, id, index + 1);
      G_Playinfo.addOneOutThreeOldLevel(id, GameData.curLevelType);
    }
  }

  private fill(card: Node, id: number, number: number): void {
    const { levelId, name } = levelRow(id);
    card.child(`lab_name_${number}`)!.getComponent(Label)!.text = name;
    void showLogo(card.child(`img_icon_${number}`)!.getComponent(Sprite)!, levelId);
  }

  /** Ends whatever movement a closed screen has left behind. */
  lie(): void {
    this.isMoving = false;
    this.unscheduleAll();
    this.move('ani_xiPai_idle');
  }

  /** From the heap to their places. */
  async spread(): Promise<void> {
    this.isMoving = true;
    await this.move('ani_xiPai_end');
    this.lie();
  }

  /** Turns them over and deals others. */
  async change(ids: number[]): Promise<void> {
    this.isMoving = true;
    void G.audio.playEffect('收和发牌', 'game');
    await this.move('ani_xiPai_start');
    this.show(ids);
    await new Promise<number>(resolve => this.scheduleOnce(resolve, PAUSE));
    await this.spread();
  }

  /** Never settles when another movement takes its place. */
  private move(clip: string): Promise<void> {
    const animation = this.getComponent(Animation)!;
    animation.events.off('finished');
    animation.play(clip);
    return new Promise(resolve => animation.events.once('finished', resolve));
  }

  private pick(index: number): void {
    if (this.isMoving) return;
    const id = this.ids[index]!;
    levelController().unlockLevel(id);
    void levelController().showLevelById(id);
  }
}
register({ LevelCards });
