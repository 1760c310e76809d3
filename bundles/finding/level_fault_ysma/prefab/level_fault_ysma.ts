/** A plumber in an eerie bathroom. Of twelve odd things a close look or the glass finds most, and the rest the camera. */
import { Animation, Node, type Point, ref, register, tween } from '#engine';
import { type Beat, ToolLevel } from '#kit';
import { lines, toastMsg } from '../lines.ts';

const NO_TOOL = -1;
const CAMERA = 0;
/** Somebody stands behind the curtain. */
const BATHER = 10;
const RECENTRE_SECONDS = 0.15;

export class Plorq_Level35 extends ToolLevel {
  override kaitou = lines.kaitou;
  override toastMsg = toastMsg;
  override needFindCount = 12;
  override needCamearCheckId = [9, 10, 11, 12];
  override findSound = 'zhengque';

  /** The camera's view while the corpse sleeps, and once it is awake. */
  cameraViewBg1 = ref(Node);
  cameraViewBg2 = ref(Animation);
  /** A tap there wakes it. */
  corpseRect = ref(Node);
  /** Nobody can pull it, and everybody tries. */
  curtain = ref(Node);
  /** The crew, after the last find. */
  wrap = ref(Animation);

  override reactions = {
    leak: lines.loushui,
    puddle: lines.loushui,
    basin: lines.loushui,
    soap: lines.muyulu,
    bulb: lines.dengpao,
    mirror: lines.jingzi,
    awake: lines.xingle,
    cameraViewBg2: lines.xingle,
  };

  private isWarmthNoticed = false;

  override init(): void {
    this.initMap(this.node_fault_bg, false);
    super.init();
    this.playBGM();
  }

  // ---- taps

  override errClick(point: Point): void {
    this.checkBoxCollider(point);
  }

  override normalClick(_node: Node, point: Point): void {
    this.checkBoxCollider(point);
  }

  checkBoxCollider(point: Point): void {
    const isDecided =
      this.pickUpAt(point) ||
      this.findOnPicture(point) ||
      this.wakeCorpse(point) ||
      this.findInCamera(point) ||
      this.bringGlass(point);
    if (!isDecided) this.showMiss(point);
  }

  protected override wonder(point: Point): boolean {
    if (!this.isCurious(point)) return super.wonder(point);
    this.showMiss(point);
    this.remark(lines.lianzi);
    return true;
  }

  private isCurious(point: Point): boolean {
    const isHidden = this.cameraClickRoot.child(`${BATHER}`)!.opacity === 0;
    return isHidden && this.currSelectId === NO_TOOL && this.isHit(this.curtain, point);
  }

  // ---- tools

  override addFindItem(tool: number, from: Node): void {
    super.addFindItem(tool, from);
    void this.playEffect('fangdajing');
  }

  override refreshSelectItem(tool: number): void {
    if (tool === this.currSelectId && tool !== NO_TOOL) return;
    super.refreshSelectItem(tool);
    if (tool === NO_TOOL) return;
    void this.playEffect(tool === CAMERA ? 'paizhao' : 'fangdajing');
    if (tool === CAMERA) this.lookThroughCamera();
  }

  private lookThroughCamera(): void {
    tween(this.box_click).to(RECENTRE_SECONDS, { x: 0, y: 0 }).start();
    if (this.isWarmthNoticed) return;
    this.isWarmthNoticed = true;
    this.remark(lines.rede);
  }

  // ---- the corpse

  /** As the eye sees it, and the glass. */
  private get sleepers(): Node[] {
    return [this.node_fault_bg, this.magnifyingGlassView].map(picture => picture.find('awake')!);
  }

  /** Somebody has called him, and he is not up yet. */
  private isCalled = false;

  private wakeCorpse(point: Point): boolean {
    const sleeps = this.currSelectId === CAMERA && this.cameraViewBg1.active;
    if (!sleeps || !this.corpseRect.worldBox().contains(point)) return false;
    if (!this.isCalled) this.aside(beat => this.callCorpse(beat));
    this.isCalled = true;
    return true;
  }

  private async callCorpse(beat: Beat): Promise<void> {
    await beat.say({ ...lines.zhaohuola, who: 'hero', pose: 'jingxia' });
    this.cameraViewBg1.active = false;
    this.cameraViewBg2.node.active = true;
    for (const sleeper of this.sleepers) sleeper.active = true;
    void beat.sound('naer');
    await beat.play(this.cameraViewBg2, 'wake');
  }

  // ---- the end

  /** It was a film all along. */
  protected override allFound(): void {
    this.ending(async beat => {
      await this.hearOut(beat);
      this.refreshSelectItem(NO_TOOL);
      this.wrap.node.active = true;
      void beat.play(this.wrap, 'start');
      await beat.sound('shaqing');
      await beat.say({ ...lines.gongqian, who: 'hero' });
      this.gameWin(0.3);
    });
  }
}
register({ Plorq_Level35 });
