/** A wedding room in which thirteen things are odd: some under the glass, some only for the camera. */
import { Animation, Node, type Point, ref, register } from '#engine';
import { ToolLevel } from '#levelCom';
import { kaitou, toastMsg } from '../lines.ts';

const BRIDELESS_PHOTO = 1;

export class Plorq_Level33 extends ToolLevel {
  override kaitou = kaitou;
  override toastMsg = toastMsg;
  override needFindCount = 13;
  override needCamearCheckId = [8, 9, 10, 11, 12];
  /** All but the photo, which the bare eye sees as it is once it is turned. */
  override needGlassCheckId = [2, 3, 4, 5, 6, 7, 13];
  override findSound = 'toast';

  /** Hangs the wrong way round; the first child is its front. */
  photo = ref(Node);
  /** The same under the glass. */
  magnifyingGlassPhoto = ref(Node);
  party = ref(Animation);

  override initOne(): void {
    super.initOne();
    const tools = [this.camearNode, this.magnifyingGlass];
    for (const node of [...tools, ...this.normalBgClickRoot.children, ...this.cameraClickRoot.children]) {
      this.initClick(node);
    }
  }

  override init(): void {
    this.initMap(this.node_fault_bg, true);
    super.init();
    for (const photo of [this.photo, this.magnifyingGlassPhoto]) photo.children[0]!.active = false;
    this.party.node.active = false;
  }

  override normalClick(_node: Node, point: Point): void {
    const isDecided =
      this.pickUpAt(point) || this.turnPhoto(point) || this.findOnPicture(point) || this.findInCamera(point);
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
    for (const photo of [this.photo, this.magnifyingGlassPhoto]) photo.children[0]!.active = true;
    void this.playEffect('fan');
    return true;
  }

  protected override canFind(id: number): boolean {
    return id !== BRIDELESS_PHOTO || this.isPhotoTurned;
  }

  // ---- what the scene does

  /** The friends who have done it all come out of their places. */
  protected override allFound(): void {
    super.allFound();
    this.refreshSelectItem(-1);
    this.party.node.active = true;
    this.party.play('start');
    this.sk_hero.play('xiao');
    void this.playEffect('naodongfang');
  }
}
register({ Plorq_Level33 });
