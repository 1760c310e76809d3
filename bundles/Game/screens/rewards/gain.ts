/** Shows what the player got, and lets it fly into the counters above. */
import { Event_key, G, GameData, gainType, UIView, viewType } from '#core';
import { frameRefs, type Label, type Node, register, type Skeleton, type Sprite, type SpriteFrame } from '#engine';
import { toastScreen, turnRays } from '#game';
import { staminaBar } from '../stamina/vit.ts';

export interface Gain {
  type: (typeof gainType)[keyof typeof gainType];
  /** Points, or the level that a role or a building has reached. */
  value: number;
}

const news: Partial<Record<Gain['type'], string>> = {
  [gainType.role]: '她现在是',
  [gainType.build]: '他们搬进了',
};

export class gain extends UIView<Gain> {
  override viewType = viewType.desc;

  /** Of stamina and hints. */
  pictures = frameRefs();
  /** By grade, from the first. */
  roles = frameRefs();
  buildings = frameRefs();

  node_light!: Node;
  img_gain!: Sprite;
  lab_count!: Label;
  /** Says what a new grade means, where others have their number. */
  lab_news!: Label;
  lab_desc!: Label;
  sk_huode!: Skeleton;
  btn_share!: Node;

  override initOne(): void {
    turnRays(this.node_light);
    this.btn_share.active = G.pf.pf.canShare;
  }

  override init(): void {
    const { type, value } = this.data;
    void G.audio.playEffect('gain', 'game');
    this.img_gain.frame = this.picture;
    const isCounted = type === gainType.vit || type === gainType.tip;
    this.lab_count.text = isCounted ? `x ${value}` : '';
    this.lab_news.text = news[type] ?? '';
    this.lab_desc.text = this.describe();
    if (type === gainType.role) G.event.emit(Event_key.check_gain_open);
    this.sk_huode.play('animation', false).on('complete', () => this.sk_huode.play('loop'));
  }

  /** Grades beyond the last picture keep that one. */
  private get picture(): SpriteFrame {
    const { type, value } = this.data;
    if (type === gainType.vit) return this.pictures[0]!;
    if (type === gainType.tip) return this.pictures[1]!;
    const grades = type === gainType.role ? this.roles : this.buildings;
    return grades[Math.min(value, grades.length) - 1]!;
  }

  private describe(): string {
    const { type, value } = this.data;
    if (type === gainType.vit) return '体力';
    if (type === gainType.tip) return '提示';
    const grades = type === gainType.role ? GameData.roleInfo : GameData.buildInfo;
    return grades[value]?.name ?? '';
  }

  async click_btn_share(): Promise<void> {
    await this.playShare();
  }

  override click_btn_close(): void {
    const { type, value } = this.data;
    void G.audio.playEffect('getGain', 'game');
    const start = this.node.toLocal(this.img_gain.node.worldPosition());
    const bar = staminaBar();
    if (bar && type === gainType.vit) toastScreen()?.showVitTip(start, bar.node_vitbg.worldPosition(), value);
    if (bar && type === gainType.tip) toastScreen()?.showTipTip(start, bar.node_hintbg.worldPosition(), value);
    if (type === gainType.build) G.event.emit(Event_key.update_build_grade);
    this.hideView();
  }
}
register({ gain });
