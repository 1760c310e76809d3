/** The tray: tiles fly into it, find each other there, and leave it as a sign that flies into the text. */
import { NodePool } from '#bundles/Game/screens/always/node-pool';
import { Node, type Point, ref, Sprite, stopTweens, tween } from '#engine';
import { bounce } from '#kit';
import { directTarget, findSign, isBegun, placeInTray, relevantTargets, type Target } from '../rules.ts';
import { level_tarvu_word } from './level_tarvu_word.ts';
import { TileBoard } from './tile-board.ts';

/** Seconds of a tile's way into the tray. */
const moveSpeed = 0.25;
/** Places in the tray: their distance, and where the first one is. */
const mainWi = 90;
const leftWi = 60;

/** The colours of the text. */
const ink = { open: '#3a2a20', begun: '#1566d6', done: '#d3301c' } as const;
const onSeal = '#fff3cf';
/** How much larger than its picture a new sign shows itself. */
const PROUD = 1.7;

const LANDING = 3;

export abstract class TileTray extends TileBoard {
  wordAddPanel = ref(Node);
  /** Around the tray, when only one more tile has room. */
  full = ref(Node);
  burst = ref(Node);

  /** Its origin is where parts become a sign. */
  node_flyPos!: Node;
  node_fly_ico!: Node;
  /** For each stage a node with the signs of its text. */
  node_step_root!: Node;

  /** The last tile that was taken from the board: an undo brings it back. */
  lastOperationWord: level_tarvu_word | null = null;
  waitWin = false;

  private _poolMap!: NodePool;
  /** Tiles on their way into the tray, with the signs that they are by themselves. */
  private readonly landings = new Map<level_tarvu_word, Target | undefined>();

  /** The signs that stand in the text, by their places. */
  protected readonly written = new Set<number>();

  protected abstract checkWin(index: number): void;
  protected abstract lose(): void;

  override initOne(): void {
    this._poolMap = new NodePool(this.node_fly_ico);
  }

  get trayTiles(): level_tarvu_word[] {
    return this.wordAddPanel.children.map(node => node.getComponent(level_tarvu_word)!);
  }

  protected emptyTray(): void {
    this.landings.clear();
    this.written.clear();
    for (const icon of [...this.node_flyPos.children]) this.putAway(icon);
    this.wordAddPanel.destroyAllChildren();
    this.node_up_Layer.destroyAllChildren();
    this.lastOperationWord = null;
    this.reSetAddCom();
  }

  // ---- a tile comes

  addWordInPanel(tile: level_tarvu_word): void {
    const { node, wordId } = tile;
    const target = directTarget(this.compoundWordMap, wordId);
    if (target) this.complete(target);
    if (!this.nodeIsExNode(node)) this.lastOperationWord = tile;
    const place = target ? -1 : placeInTray(this.compoundWordMap, this.trayTiles, wordId);
    tile.isfly = true;
    node.moveTo(this.wordAddPanel);
    node.siblingIndex = place;
    void this.playEffect('ch');
    this.landings.set(tile, target);
    this.reSetAddCom(moveSpeed);
    tween(node)
      .tag(LANDING)
      .delay(moveSpeed)
      .call(() => this.land(tile))
      .start();
    this.arrangeAside();
    this.foreacAllPrefab();
  }

  /** What is on its way is there at once: whoever wants to use the tray has to know what is in it. */
  protected settleLandings(): void {
    for (const tile of [...this.landings.keys()]) {
      stopTweens(tile.node, LANDING);
      this.land(tile);
    }
  }

  private land(tile: level_tarvu_word): void {
    const target = this.landings.get(tile);
    this.landings.delete(tile);
    const landed = this.trayTiles.filter(other => !this.landings.has(other));
    const targets = relevantTargets(this.compoundWordMap, tile.wordId);
    const made = target ? { target, parts: [tile] } : findSign(targets, landed);
    if (made?.parts.length === 1 && findSign(targets, landed, parts => parts.length > 1)) this.explain(made.target);
    if (target) return this.becomeSign(tile, target);
    if (made) return this.winMethod(made.parts, made.target);
    if (landed.length >= this.maxAddCount && !this.waitWin) this.lose();
  }

  removeWord(tile: level_tarvu_word): void {
    if (tile === this.lastOperationWord) this.lastOperationWord = null;
    this.wordPrefabArr = this.wordPrefabArr.map(layer => layer.filter(other => other !== tile));
    tile.node.destroy();
  }

  /** Everything in the tray goes to its place, and the text shows the signs that it belongs to. */
  reSetAddCom(seconds = 0.1): void {
    const { trayTiles } = this;
    for (const [index, tile] of trayTiles.entries()) tile.flyTo({ x: index * mainWi + leftWi, y: 0 }, seconds);
    this.full.active = trayTiles.filter(tile => !this.landings.get(tile)).length >= this.maxAddCount - 1;
    for (const target of this.compoundWordMap) {
      if (!target.isComplete) this.signOf(target).color = isBegun(target, trayTiles) ? ink.begun : ink.open;
    }
  }

  /** Side by side between the stacks, the closer the more there are. */
  protected arrangeAside(): void {
    const tiles = this.node_up_Layer.children;
    const step = Math.min(mainWi, this.node_up_Layer.width / tiles.length);
    for (const [index, node] of tiles.entries()) {
      node.getComponent(level_tarvu_word)!.flyTo({ x: (index - (tiles.length - 1) / 2) * step, y: 0 }, 0.3);
    }
  }

  // ---- a sign is made

  /** Nobody needs to look for it any more, though it has still to come into the text. */
  private complete(target: Target): void {
    target.isComplete = true;
    this.signOf(target).color = ink.open;
  }

  /** The parts fly together and become the sign. */
  private winMethod(tiles: level_tarvu_word[], target: Target): void {
    this.complete(target);
    void this.playEffect('zhengque');
    for (const tile of tiles) {
      const icon = this.createFlyIco(tile.icoPath, tile.node);
      icon.child('seal')!.active = false;
      icon.child('sign')!.color = ink.done;
      tween(icon)
        .to(0.3, { x: 0, y: 0 }, { easing: 'quadIn' })
        .call(() => this.putAway(icon))
        .start();
      this.removeWord(tile);
    }
    this.reSetAddCom();
    const sign = this.createFlyIco(target.name, this.node_flyPos);
    sign.scale = 0;
    tween(sign)
      .delay(0.3)
      .call(() => this.flash())
      .to(0.2, { scale: PROUD }, { easing: 'backOut' })
      .delay(0.25)
      .call(() => this.flyToText(sign, target))
      .start();
  }

  /** The player has meant the tile for another sign, whose other parts lie in the tray. */
  private explain({ index }: Target): void {
    this.tip(`“${this.stage.word[index]!.des}”自己就是一个字，先填上啦`);
  }

  /** A tile that is a sign by itself. */
  private becomeSign(tile: level_tarvu_word, target: Target): void {
    const sign = this.createFlyIco(target.name, tile.node);
    void this.playEffect('zhengque');
    this.removeWord(tile);
    this.reSetAddCom();
    tween(sign)
      .to(0.3, { x: 0, y: 0, scale: PROUD }, { easing: 'quadOut' })
      .delay(0.25)
      .call(() => this.flyToText(sign, target))
      .start();
  }

  private flyToText(sign: Node, target: Target): void {
    const place = this.getFlyTargetWordNode(target.index);
    const { x, y } = this.node_flyPos.toLocal(place.worldPosition());
    tween(sign)
      .to(0.3, { x, y, scale: place.worldTransform().a }, { easing: 'quadIn' })
      .call(() => {
        this.putAway(sign);
        place.color = ink.done;
        bounce(place);
        this.written.add(target.index);
        this.checkWin(target.index);
      })
      .start();
  }

  private flash(): void {
    const { burst } = this;
    stopTweens(burst);
    burst.active = true;
    tween(burst)
      .set({ scale: 0.4, opacity: 255, angle: 0 })
      .to(0.45, { scale: 1.3, opacity: 0, angle: 25 }, { easing: 'quadOut' })
      .set({ active: false })
      .start();
  }

  /** A picture on a seal, at the place of the node. */
  createFlyIco(name: string, at: Node): Node {
    const place: Point = this.node_flyPos.toLocal(at.worldPosition());
    const icon = this._poolMap.take(this.node_flyPos, place);
    icon.scale = 1;
    icon.child('seal')!.active = true;
    const sign = icon.child('sign')!;
    sign.color = onSeal;
    this.setWorldImg(sign.getComponent(Sprite)!, name);
    return icon;
  }

  private putAway(icon: Node): void {
    stopTweens(icon);
    this._poolMap.giveBack(icon);
  }

  getFlyTargetWordNode(index: number): Node {
    return this.node_step_root.children[this.step]!.children[index]!;
  }

  private signOf({ index }: Target): Node {
    return this.getFlyTargetWordNode(index);
  }
}
