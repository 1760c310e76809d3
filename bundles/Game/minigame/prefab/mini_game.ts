/** Seven small games, one page at a time. The gallery lies over the settings, from where it is opened. */
import { G, log } from '#core';
import { Button, bundles, Component, Label, Node, Prefab, ref, register, tween } from '#engine';
import { staminaBar, type vit } from '../../screens/stamina/vit.ts';
import { hear } from '../shared/hear.ts';

const FADE_SECONDS = 0.2;

export class MiniGameView extends Component {
  img_left = ref(Node);
  img_right = ref(Node);
  /** Holds the page. */
  miniNode = ref(Node);
  /** Holds what pages are turned with. */
  buttonNode = ref(Node);
  /** On the bare table, where a page is missing. */
  words = ref(Label);
  number = ref(Label);

  curIndex = 0;
  /** In the order of the pages. */
  readonly gameArr = [
    'plusTen_game',
    'circularRing_game',
    'rod_game',
    'draw_game',
    'move_game',
    'shoes_game',
    'water_pipe_game',
  ];
  /** A page is on its way. */
  isClick = false;
  curNode: Node | null = null;
  private prefab: Prefab | null = null;
  /** It lies over everything, and is put back in the end. */
  private hiddenBar: vit | undefined;

  override onLoad(): void {
    if (staminaBar()?.node.active) this.hiddenBar = staminaBar();
    this.hiddenBar?.hide();
    this.refreshLeftOrRight();
    this.buttonNode.active = false;
    void this.loadMiniGame(() => {
      this.buttonNode.active = true;
    });
  }

  leftOnClick(): void {
    this.turn(-1);
  }

  rightOnClick(): void {
    this.turn(1);
  }

  private turn(step: number): void {
    if (this.isClick) return;
    hear('page');
    this.curIndex += step;
    this.refreshLeftOrRight();
    this.isClick = true;
    this.clearPage();
    this.words.text = '马上就来……';
    void this.loadMiniGame(() => {
      this.isClick = false;
    });
  }

  refreshLeftOrRight(): void {
    const last = this.gameArr.length - 1;
    this.img_left.getComponent(Button)!.interactable = this.curIndex > 0;
    this.img_right.getComponent(Button)!.interactable = this.curIndex < last;
    this.number.text = `${this.curIndex + 1} / ${last + 1}`;
  }

  /** Calls back when the page is there, and also when it does not come: then the player goes on to another. */
  async loadMiniGame(done?: () => void): Promise<void> {
    const path = `minigame/prefab/${this.gameArr[this.curIndex]}`;
    const page = await G.res.load(path, Prefab, 'game');
    if (!this.isValid) return;
    if (page) this.showPage(page);
    else this.missPage(path);
    done?.();
  }

  private showPage(page: Prefab): void {
    this.prefab = page;
    this.curNode = page.instantiate();
    this.curNode.opacity = 0;
    this.miniNode.addChild(this.curNode);
    tween(this.curNode)
      .to(FADE_SECONDS, { opacity: 255 })
      .call(() => {
        // Read once the page has put itself away.
        this.words.text = '这儿空了，翻一页接着玩';
      })
      .start();
  }

  private missPage(path: string): void {
    log('加载失败:', path);
    this.words.text = '这一页没来，翻走再翻回来试试';
  }

  private clearPage(): void {
    this.curNode?.destroy();
    this.curNode = null;
    if (this.prefab) bundles.get('Game')?.rest(this.prefab);
    this.prefab = null;
  }

  closeGame(): void {
    this.node.active = false;
    this.node.destroy();
  }

  override onDestroy(): void {
    this.clearPage();
    if (this.hiddenBar?.isValid) this.hiddenBar.show();
  }
}
register({ MiniGameView });
