/** Where the level stands, and the layout around it. A new level comes from its prefab each time. */
import { type Node, type Prefab, view } from '#engine';
import { levelBase, levelMap, restOtherLevels, WindowCover } from '#game';

export interface StageNodes {
  node_level: Node;
  btn_scale: Node;
  node_above: Node;
  node_band: Node;
  node_fault_level: Node;
  node_full_level: Node;
  node_progress_level: Node;
  node_help_level: Node;
  node_difference_level: Node;
  node_watersort_level: Node;
}

const layouts = [
  'node_fault_level',
  'node_full_level',
  'node_progress_level',
  'node_help_level',
  'node_difference_level',
  'node_watersort_level',
] as const;

/** So much is free above and below a level without a picture that can be moved. */
const BESIDE = 207;
/** Width of the frame's line, which covers the edge of the picture. */
const FRAME_LINE = 10;

export class Stage {
  level: levelBase | null = null;

  private layout: Node;
  private covers: WindowCover[] = [];

  constructor(private readonly nodes: StageNodes) {
    this.layout = nodes.node_fault_level;
    this.chooseLayout();
  }

  /** It shows from the start of the level on. */
  chooseLayout(name = 'node_fault_level'): void {
    for (const layout of layouts) this.nodes[layout].active = false;
    this.layout = this.nodes[name as keyof StageNodes] ?? this.nodes.node_fault_level;
  }

  clear(): void {
    this.level?.unscheduleAll();
    this.level?.node.destroy();
    this.level = null;
    this.nodes.btn_scale.active = false;
    this.leaveAbove(BESIDE);
  }

  /** `bundles` names those whose pictures it shows. */
  open(prefab: Prefab, bundles: string[]): levelBase {
    this.clear();
    restOtherLevels(prefab, bundles);
    this.layout.active = true;
    const { node_level } = this.nodes;
    const node = prefab.instantiate();
    const level = node.getComponent(levelBase);
    if (!level) throw new Error(`The root of ${prefab.name} carries no level`);
    node.setPosition(0, 0);
    node.setSize(node_level.width, node_level.height);
    this.level = level;
    this.covers = node.getComponentsInChildren(WindowCover);
    node_level.addChild(node, -1);
    this.offerZoom();
    const picture = level.mapNode?.parent;
    if (picture) {
      this.fitAround(picture);
      picture.on('size', () => this.fitAround(picture));
    }
    return level;
  }

  /** As long as the picture is seen and the level lets the player zoom: into a whole one, and out of an enlarged one. */
  offerZoom(): void {
    const { btn_scale } = this.nodes;
    btn_scale.active = !!this.map?.canZoom && !this.covers.some(({ node }) => node.isActive);
    const [plus, minus] = btn_scale.children;
    plus!.active = !this.map?.isZoomed;
    minus!.active = !plus!.active;
  }

  private get map(): levelMap | null | undefined {
    return this.level?.mapNode?.getComponent(levelMap);
  }

  /** The layout's "frame" lies on the edge of the picture, what is "below" in layout or level hangs under it. */
  private fitAround(picture: Node): void {
    const { width, height } = picture;
    const { node_above } = this.nodes;
    const frame = this.layout.child('frame');
    frame?.setSize(width, height);
    // A picture that brings its own can be covered together with it, as by the news at the end of a story.
    if (frame) frame.active = !picture.child('frame');
    const lowerEdge = picture.toWorld({ x: 0, y: -height / 2 });
    const spare = Math.max(0, lowerEdge.y - view.safeArea.bottom - BESIDE);
    for (const root of [this.layout, this.level!.node]) {
      for (const below of root.children.filter(({ name }) => name === 'below')) {
        below.y = root.toLocal(lowerEdge).y - spare / 2;
      }
    }
    this.leaveAbove(-node_above.toLocal(picture.toWorld({ x: 0, y: height / 2 })).y);
    const { btn_scale } = this.nodes;
    const corner = {
      x: width / 2 - btn_scale.width / 2 - 2 * FRAME_LINE,
      y: btn_scale.height / 2 + 2 * FRAME_LINE - height / 2,
    };
    btn_scale.position = btn_scale.parent!.toLocal(picture.toWorld(corner));
  }

  /** What stands above the level spreads over so much height. */
  private leaveAbove(height: number): void {
    const { node_above, node_band } = this.nodes;
    node_above.height = height;
    node_band.y = node_band.parent!.toLocal(node_above.toWorld({ x: 0, y: -height })).y;
  }

  // ---- zoom

  zoom(): void {
    this.level?.playMapScaleAnim(!this.map?.isZoomed);
  }

  zoomOut(): void {
    if (this.map?.isZoomed) this.zoom();
  }
}
