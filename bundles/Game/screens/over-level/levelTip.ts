/** Hint and answer of the level's current step. The whole game stands still while they are read. */
import { G, G_Playinfo, property } from '#core';
import { type Label, loop, type Node, register, type Sprite, SpriteFrame } from '#engine';
import { levelProgress, levelScreen } from '#game';
import { trackWatched, videos } from '../level/rewarded-videos.ts';
import { answerPictures } from './answer-pictures.ts';
import { countLevelVideo, LevelPopup, videoFor } from './level-popup.ts';
import { presentHint } from './nudges.ts';
import { writeLarge } from './write-large.ts';

const HINT = 2;
const ANSWER = 3;
/** Where the hint lies; without an answer there is no button under it. */
const ABOVE_BUTTON = { y: 52, height: 560 };
const WHOLE_PANEL = { y: -16, height: 696 };

export class levelTip extends LevelPopup {
  /** What the player has seen so far decides which of these is shown. */
  node_1!: Node;
  node_2!: Node;
  node_3!: Node;

  /** The paper with the hint. */
  node_ts!: Node;
  lab_ts!: Label;
  /** Lights up the room that is left without a button. */
  node_bulb!: Node;
  btn_dn!: Node;

  /** The answer is either a text or some pictures. */
  lab_dn!: Label;
  node_dn!: Node;
  img_dn!: Sprite;
  node_idx!: Node;
  lab_idx!: Label;

  private pictures: string[] = [];
  /** From 0. */
  private page = 0;

  override initOne(): void {
    this.node.ignoresPause = true;
  }

  override init(): void {
    super.init();
    const level = levelScreen();
    const { videoAnswer = '', levelId } = level.getConfig();
    const step = level.getLevelStep();
    writeLarge(this.lab_ts, presentHint(level));
    const answer = level.level?.nextAnswer() || videoAnswer;
    writeLarge(this.lab_dn, answer);
    this.pictures = answer ? [] : answerPictures(step, name => G.res.checkExist(name, SpriteFrame, levelId));
    const hasPictures = this.pictures.length > 0;
    this.node_dn.active = hasPictures;
    this.node_idx.active = this.pictures.length > 1;
    this.btn_dn.active = hasPictures || !!answer;
    this.node_bulb.active = !this.btn_dn.active;
    Object.assign(this.node_ts, this.btn_dn.active ? ABOVE_BUTTON : WHOLE_PANEL);
    if (hasPictures) void this.turnTo(0);
    this.showStage();
  }

  private showStage(): void {
    const seen = levelScreen().getTipLv();
    for (const [index, stage] of [this.node_1, this.node_2, this.node_3].entries()) stage.active = seen === index + 1;
  }

  override viewAniEnd(opening: boolean): void {
    if (opening) loop.pause();
  }

  protected override leave(): void {
    loop.resume();
    super.leave();
  }

  /** Whatever took it away. */
  override onHide(): void {
    loop.resume();
    this.img_dn.frame?.rest();
  }

  // ---- pages

  private async turnTo(page: number): Promise<void> {
    const name = this.pictures[page];
    if (!name) return;
    this.page = page;
    this.lab_idx.text = `${page + 1}/${this.pictures.length}`;
    const frame = await G.res.load(name, SpriteFrame, levelScreen().getConfig().levelId);
    if (this.pictures[this.page] === name && frame) this.showPicture(frame);
  }

  /** As large as its place allows. Each is large: only one at a time lies on the graphics chip. */
  private showPicture(frame: SpriteFrame): void {
    if (this.img_dn.frame !== frame) this.img_dn.frame?.rest();
    const { width, height } = this.node_dn;
    const scale = Math.min(width / frame.width, height / frame.height);
    this.img_dn.frame = frame;
    this.img_dn.node.setSize(frame.width * scale, frame.height * scale);
  }

  click_btn_last(): void {
    void this.turnTo(this.page - 1);
  }
  click_btn_next(): void {
    void this.turnTo(this.page + 1);
  }

  // ---- videos

  async click_btn_ts(): Promise<void> {
    await this.watch('hint');
    this.unlock(HINT);
  }

  click_btn_ndn(): void {
    this.tip('请先查看提示');
  }

  async click_btn_dn(): Promise<void> {
    await this.watch('answer');
    countLevelVideo();
    this.unlock(ANSWER);
  }

  private async watch(video: 'hint' | 'answer'): Promise<void> {
    const { placement, name, reportName } = videos[video];
    await this.playVideo(placement, videoFor(name, reportName));
    trackWatched(video, levelScreen().getConfig(), (event, data) => this.justTrack(event, data));
  }

  private unlock(seen: typeof HINT | typeof ANSWER): void {
    const level = levelScreen();
    levelProgress(level.getConfig().id!)[level.getLevelStep()] = seen;
    G_Playinfo.save(property.obj_level);
    level.setTipLv(seen);
    this.showStage();
  }
}
register({ levelTip });
