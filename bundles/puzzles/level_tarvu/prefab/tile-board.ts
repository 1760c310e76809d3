/** The heap of tiles: how it is dealt and mixed, and which of them can be taken. */
import { cloneNode, frameRefs, Node, ref, type Sprite } from '#engine';
import { GameUtil, levelBase } from '#kit';
import { deal } from '../deal.ts';
import { coversOf, layersOf, type Place } from '../places.ts';
import { type Target, targetsOf } from '../rules.ts';
import { layerCfg, type Stage } from '../stages.ts';
import { level_tarvu_word } from './level_tarvu_word.ts';

export abstract class TileBoard extends levelBase {
  MainWordParent = ref(Node);
  wordItem = ref(Node);
  /** The pictures of all parts and signs. */
  pictures = frameRefs();

  /** Where tiles lie that were taken out of the tray. */
  node_up_Layer!: Node;

  step = 0;
  /** The tiles that are still in play, by their layers. */
  wordPrefabArr: level_tarvu_word[][] = [];
  compoundWordMap: Target[] = [];
  maxAddCount = 7;

  abstract addWordInPanel(tile: level_tarvu_word): void;
  abstract get trayTiles(): level_tarvu_word[];

  protected get stage(): Stage {
    return layerCfg[this.step]!;
  }

  protected get tiles(): level_tarvu_word[] {
    return this.wordPrefabArr.flat();
  }

  setWorldImg(sprite: Sprite, name: string): void {
    const path = `image/fontImg${this.step}/${name}`;
    sprite.frame = this.pictures.find(picture => picture.name === path) ?? null;
  }

  nodeIsExNode(node: Node): boolean {
    return node.parent === this.node_up_Layer;
  }

  // ---- the deal

  protected dealTiles(): void {
    this.MainWordParent.destroyAllChildren();
    this.wordPrefabArr = [];
    this.compoundWordMap = targetsOf(this.stage.word);
    const layers = layersOf(this.stage);
    const covers = coversOf(layers);
    const parts = this.stage.surname.flatMap(({ id, quantity }) => Array<string>(quantity).fill(id));
    const dealt = deal({ covers, parts, targets: this.compoundWordMap, capacity: this.maxAddCount });
    const left = dealt?.parts ?? GameUtil.shuffle(parts);
    for (const places of layers.places) this.createLayerWorld(places, left.splice(0, places.length));
    const { tiles } = this;
    for (const [index, above] of covers.entries()) tiles[index]!.innIdxMap = above.map(place => tiles[place]!);
  }

  private createLayerWorld(places: Place[], parts: string[]): void {
    const layer = this.MainWordParent.addChild(new Node(`layer${this.wordPrefabArr.length}`));
    const tiles = places.map(([x, y], index) => {
      const node = layer.addChild(cloneNode(this.wordItem));
      node.active = true;
      const tile = node.getComponent(level_tarvu_word)!;
      const part = this.stage.surname.find(({ id }) => id === parts[index])!;
      tile.onInit(this, part, { x, y });
      return tile;
    });
    this.wordPrefabArr.push(tiles);
  }

  foreacAllPrefab(): void {
    for (const tile of this.tiles) tile.checkIsGai();
  }

  // ---- the same tiles with other parts

  /** Mixed so that there is a way to the end from here, if the tray leaves one. */
  protected mixTiles(): void {
    const onBoard = this.tiles.filter(tile => tile.isOnBoard);
    const parts = onBoard.map(({ wordId: id, icoPath: name }) => ({ id, name }));
    const ids = parts.map(({ id }) => id);
    const dealt = deal({
      covers: onBoard.map(({ innIdxMap }) => innIdxMap.map(tile => onBoard.indexOf(tile)).filter(place => place >= 0)),
      parts: ids,
      targets: this.compoundWordMap,
      tray: this.trayTiles.map(({ wordId }) => wordId),
      aside: this.tiles.filter(tile => this.nodeIsExNode(tile.node)).map(({ wordId }) => wordId),
      capacity: this.maxAddCount,
    });
    for (const [index, id] of (dealt?.parts ?? GameUtil.shuffle([...ids])).entries()) {
      const tile = onBoard[index]!;
      tile.wordId = id;
      tile.icoPath = parts.find(part => part.id === id)!.name;
      tile.randAni();
    }
  }
}
