/**
 * A poem is put together from the parts of its signs. The player takes tiles from a heap; in the tray those that make a
 * sign of the text become it. A tray that is full of other things is the end. A short line comes first, then the poem.
 */
import { Event_key, G, property } from '#core';
import { Animation, clock, type Label, Node, ref, register, tween } from '#engine';
import { bounce, levelController, SinglePress } from '#kit';
import { lineOf } from '../poem.ts';
import { adviseSign } from '../rules.ts';
import { layerCfg } from '../stages.ts';
import type { level_tarvu_word } from './level_tarvu_word.ts';
import { TileTray } from './tile-tray.ts';

const BUNDLE = 'level_tarvu';
/** As scores and records name the game. */
const SCENE = 1007;
const TRAY = 7;
/** Seconds until the last tile lies in its place. */
const DEALING = 1.8;
const MIXING = 1;
const HINTS = 5;
const MOVED_OUT = 3;

export const tool = { shuffle: 0, undo: 1, hints: 2, moveOut: 3 } as const;
type Tool = (typeof tool)[keyof typeof tool];

export class level_tarvu extends TileTray {
  /** Announces the poem. */
  diffUp = ref(Animation);
  /** What to do, for the first stage. */
  lesson = ref(Node);
  tray = ref(Node);

  node_touchMask!: Node;
  lab_tip_num!: Label;
  lab_left!: Label;
  btn_addB!: Node;

  passTime = 0;
  tipNum = 0;
  tipWordArr: level_tarvu_word[] = [];
  private readonly hintPress = new SinglePress();

  /** It is on no level screen that could be asked. */
  override getLevelId(): string {
    return BUNDLE;
  }

  override __addEvent(): void {
    G.event.on(Event_key.addTool_qy, this.addTool, this);
  }

  override onHide(): void {
    super.onHide();
    G.event.off(Event_key.addTool_qy, this.addTool, this);
  }

  // ---- a run

  override init(): void {
    this.justTrack('进入关卡_Runefest');
    if (this.playGet(property.enter_level_1007) !== 1) this.playSet(property.enter_level_1007, 1);
    this.restart();
  }

  private restart(): void {
    this.unscheduleAll();
    this.passTime = clock.uptime();
    this.step = 0;
    this.maxAddCount = TRAY;
    this.btn_addB.active = true;
    this.diffUp.node.active = false;
    this.initGame();
    G.audio.playMusic('audio/bgm', BUNDLE);
  }

  private initGame(): void {
    this.node_touchMask.active = true;
    this.waitWin = false;
    this.tipWordArr = [];
    this.setHints(0);
    for (const [step, text] of this.node_step_root.children.entries()) text.active = step === this.step;
    this.lesson.active = this.step === 0;
    this.dealTiles();
    this.emptyTray();
    this.showLeft();
    void this.playEffect('xipai');
    this.scheduleOnce(() => {
      this.foreacAllPrefab();
      this.node_touchMask.active = false;
    }, DEALING);
  }

  private get isOver(): boolean {
    return this.waitWin || this.compoundWordMap.every(({ isComplete }) => isComplete);
  }

  private showLeft(): void {
    this.lab_left.text = `${this.compoundWordMap.length - this.written.size}`;
  }

  /** After each sign that has come into the text. */
  protected checkWin(index: number): void {
    this.showLeft();
    if (this.waitWin) return;
    if (this.written.size < this.compoundWordMap.length) return this.praiseLine(index);
    this.waitWin = true;
    if (this.step === layerCfg.length - 1) return this.win();
    this.playDiffUpiSuotAnim();
    this.scheduleOnce(() => {
      this.step += 1;
      this.initGame();
    }, 1.5);
  }

  /** A line of the poem that is whole dances once. */
  private praiseLine(index: number): void {
    const line = this.step === 0 ? [] : lineOf(index);
    if (!line.length || !line.every(sign => this.written.has(sign))) return;
    void this.playEffect('hang');
    for (const [order, sign] of line.entries()) {
      this.scheduleOnce(() => bounce(this.getFlyTargetWordNode(sign)), 0.3 + order * 0.05);
    }
  }

  private playDiffUpiSuotAnim(): void {
    const { diffUp } = this;
    diffUp.node.active = true;
    diffUp.play('animation');
    diffUp.events.once('finished', () => {
      diffUp.node.active = false;
    });
  }

  private win(): void {
    this.log('玩家过关');
    this.justTrack('通过关卡_Runefest');
    const passTime = Math.floor((clock.uptime() - this.passTime) / 1000);
    levelController().reportIntegral(`${SCENE}`, `${passTime}`);
    const data = { bundleName: BUNDLE, path: 'image/new/02', passTime, levelType: SCENE };
    void G.viewMsg.showForSure('levelWin_qy', data);
  }

  protected lose(): void {
    this.waitWin = true;
    this.node_touchMask.active = true;
    this.tip('槽位已满');
    const { x } = this.tray;
    tween(this.tray)
      .to(0.06, { x: x - 12 })
      .to(0.1, { x: x + 12 })
      .to(0.1, { x: x - 8 })
      .to(0.06, { x })
      .start();
    this.scheduleOnce(() => void G.viewMsg.showForSure('levelLoset_qy'), 0.5);
  }

  // ---- help

  click_btn_random(): void {
    this.offer(tool.shuffle);
  }

  click_btn_chehui(): void {
    this.offer(tool.undo);
  }

  click_btn_yichu(): void {
    this.offer(tool.moveOut);
  }

  click_btn_tishi(): void {
    if (!this.hintPress.isNew()) return;
    if (this.tipNum > 0) this.showHint();
    else this.offer(tool.hints);
  }

  private offer(toolType: Tool): void {
    this.settleLandings();
    const refusal = this.refusalOf(toolType);
    if (refusal) this.tip(refusal);
    else this.showView('levelTool_qy', { toolType, refusal: () => this.refusalOf(toolType) });
  }

  /** Why the tool would do nothing now: nobody is to watch a video for that. */
  private refusalOf(toolType: Tool): string {
    if (this.isOver) return '当前无法使用,请稍后';
    if (toolType === tool.undo && !this.lastOperationWord) return '当前没有可以撤回的步骤';
    if (toolType === tool.moveOut && !this.trayTiles.length) return '当前无法进行移除操作';
    return '';
  }

  private addTool({ toolType }: { toolType: Tool }): void {
    this.settleLandings();
    if (this.refusalOf(toolType)) return;
    if (toolType === tool.shuffle) this.mix();
    if (toolType === tool.undo) this.undo();
    if (toolType === tool.hints) this.setHints(this.tipNum + HINTS);
    if (toolType === tool.moveOut) this.moveOut();
  }

  private mix(): void {
    void this.playEffect('xipai');
    this.node_touchMask.active = true;
    this.hideHint();
    this.mixTiles();
    this.scheduleOnce(() => {
      this.node_touchMask.active = false;
    }, MIXING);
  }

  private undo(): void {
    const tile = this.lastOperationWord!;
    this.lastOperationWord = null;
    void this.playEffect('ch');
    tile.node.moveTo(tile.lastParent);
    tile.isfly = false;
    tile.flyTo(tile.localPos, 0.3);
    this.reSetAddCom();
    this.foreacAllPrefab();
  }

  private moveOut(): void {
    void this.playEffect('ch');
    this.lastOperationWord = null;
    for (const tile of this.trayTiles.slice(-MOVED_OUT).reverse()) {
      tile.node.moveTo(this.node_up_Layer);
      tile.isfly = false;
    }
    this.arrangeAside();
    this.reSetAddCom();
  }

  private setHints(count: number): void {
    this.tipNum = count;
    this.lab_tip_num.text = `${count}`;
    // A nought in this hand is a 口, which the player looks for.
    this.lab_tip_num.node.parent!.active = count > 0;
  }

  private hideHint(): void {
    for (const tile of this.tipWordArr) if (tile.isValid) tile.hideTip();
    this.tipWordArr = [];
  }

  private showHint(): void {
    this.settleLandings();
    const { trayTiles } = this;
    const room = this.maxAddCount - trayTiles.length;
    const free = this.tiles.filter(tile => !tile.isfly && tile.localStt === 0);
    this.hideHint();
    const found = adviseSign(this.compoundWordMap, trayTiles, free, room);
    if (!found) return this.tip('当前没有找到可以合成的字');
    this.tipWordArr = found.parts;
    void this.playEffect('tishi');
    for (const tile of found.parts) tile.playTipAnim();
    this.setHints(this.tipNum - 1);
  }

  // ---- one more place in the tray

  async click_btn_addB(): Promise<void> {
    this.settleLandings();
    if (this.isOver) return this.tip('当前无法使用,请稍后');
    await this.playVideo('888-看视频获得道具', { levelId: BUNDLE, name: 'qy_addPos', reportName: 'qy_addPos' });
    this.justTrack('Runefest_视频获得道具', { type: 'qy_addPos' });
    this.maxAddCount = TRAY + 1;
    this.btn_addB.active = false;
    this.reSetAddCom();
  }
}
register({ level_tarvu });
