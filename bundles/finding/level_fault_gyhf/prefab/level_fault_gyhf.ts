/** A room for a wedding night. Of thirteen odd things a close look or the glass finds most, and the rest the camera. */
import { Animation, Node, type Point, ref, register } from '#engine';
import { ToolLevel } from '#kit';
import { about, jieju, kaitou, toastMsg } from '../lines.ts';

const BRIDELESS_PHOTO = 1;
/** Until he sees who it is. */
const CHEER_SECONDS = 0.6;
const HANDS_FULL = '照片挂反了？先放下手里的！';

export class Plorq_Level33 extends ToolLevel {
  override kaitou = kaitou;
  override toastMsg = toastMsg;
  override needFindCount = 13;
  override needCamearCheckId = [8, 9, 10, 11, 12];
  override findSound = 'toast';
  override reactions = { gown: about.xinniang, slippers: about.tuoxie, candles: about.lazhu };

  /** Hangs the wrong way round; the first child is its front. */
  photo = ref(Node);
  /** The same under the glass. */
  magnifyingGlassPhoto = ref(Node);
  /** The same in the camera. */
  cameraPhoto = ref(Node);
  party = ref(Animation);

  override initOne(): void {
    super.initOne();
    for (const spot of [...this.normalBgClickRoot.children, ...this.cameraClickRoot.children]) this.initClick(spot);
  }

  override init(): void {
    this.initMap(this.node_fault_bg, true);
    super.init();
  }

  override normalClick(_node: Node, point: Point): void {
    const isDecided =
      this.pickUpAt(point) ||
      this.turnPhoto(point) ||
      this.findOnPicture(point) ||
      this.findInCamera(point) ||
      this.needsHands(point) ||
      this.bringGlass(point);
    if (isDecided) return;
    void this.playEffect('dianji');
    this.showMiss(point);
  }

  override addFindItem(tool: number, from: Node): void {
    super.addFindItem(tool, from);
    void this.playEffect('shiqu');
  }

  // ---- the photo

  private get isPhotoTurned(): boolean {
    return this.photo.children[0]!.active;
  }

  private turnPhoto(point: Point): boolean {
    const canTurn = this.currSelectId === -1 && !this.isPhotoTurned && this.photo.worldBox().contains(point);
    if (!canTurn) return false;
    for (const photo of [this.photo, this.magnifyingGlassPhoto, this.cameraPhoto]) photo.children[0]!.active = true;
    // A double tap only turns it.
    this.normalBgClickRoot.child(`${BRIDELESS_PHOTO}`)!.appearAnew();
    void this.playEffect('fan');
    return true;
  }

  /** Nobody turns a picture with a tool in hand, but whoever tries is right. */
  private needsHands(point: Point): boolean {
    if (this.isPhotoTurned || !this.photo.worldBox().contains(point)) return false;
    this.showTipMsg(HANDS_FULL);
    return true;
  }

  protected override findUnderGlass(point: Point): boolean {
    return super.findUnderGlass(point) || this.needsHands(point);
  }

  protected override canFind(id: number): boolean {
    return id !== BRIDELESS_PHOTO || this.isPhotoTurned;
  }

  // ---- what the scene does

  /** The friends who have done it all come out of their places. */
  protected override allFound(): void {
    this.ending(async end => {
      await this.hearOut(end);
      this.refreshSelectItem(-1);
      this.party.node.active = true;
      this.party.play('start');
      this.sk_hero.play('xiao');
      void this.playEffect('naodongfang');
      await end.wait(CHEER_SECONDS);
      await end.say(jieju);
      this.gameWin(0.5);
    });
  }
}
register({ Plorq_Level33 });
