/**
 * The pictures of a running scene as somebody would draw them with PixiJS alone: the same sprites, meshes and shapes in
 * the same places, each moved, turned, faded or hidden just when the scene did it.
 */
import { Container, Graphics, Matrix, Mesh, type MeshGeometry, PixiSprite, type Texture } from '#engine/pixi';

interface Look {
  texture: Texture | null;
  x: number;
  y: number;
  rotation: number;
  scaleX: number;
  scaleY: number;
  skewX: number;
  skewY: number;
  alpha: number;
  tint: number;
  visible: boolean;
}

const hidden = { visible: false } as Look;

interface Copy {
  display: Container;
  /** One for each recorded frame, or null where nothing has changed since the one before. */
  looks: (Look | null)[];
  last: Look | null;
}

/** What lies under one mask, or under none. */
interface Layer {
  root: Container;
  /** In drawing order. */
  order: Copy[];
  next: number;
}

export class BareCopy {
  readonly stage = new Container();
  private readonly copies = new Map<Container, Copy>();
  private readonly layers = new Map<Container, Layer>();
  private frames = 0;

  /** Takes down how the scene looks that has just been drawn. */
  record(scene: Container): void {
    const layer = this.layer(scene, this.stage);
    for (const known of this.layers.values()) known.next = 0;
    this.visit(scene, layer);
    for (const copy of this.copies.values()) {
      if (copy.looks.length === this.frames) this.note(copy, hidden);
    }
    this.frames += 1;
  }

  private layer(source: Container, root: Container): Layer {
    const layer = this.layers.get(source) ?? { root, order: [], next: 0 };
    this.layers.set(source, layer);
    return layer;
  }

  private visit(source: Container, layer: Layer): void {
    if (!source.visible || source.alpha === 0) return;
    const { mask } = source;
    const inside = mask instanceof Container ? this.masked(source, mask, layer) : layer;
    if (isDrawn(source)) this.note(this.copyOf(source, inside, copyOf), lookOf(source));
    for (const child of source.children) if (child !== mask) this.visit(child, inside);
  }

  private masked(source: Container, mask: Container, layer: Layer): Layer {
    const { display } = this.note(
      this.copyOf(source, layer, () => new Container()),
      still,
    );
    const inside = this.layer(source, display);
    const shape = this.note(this.copyOf(mask, inside, copyOf), lookOf(mask));
    if (display.mask !== shape.display) {
      display.setMask({ mask: shape.display, inverse: source._maskOptions?.inverse });
    }
    return inside;
  }

  /** A new one comes right above what was drawn before it. */
  private copyOf(source: Container, layer: Layer, make: (source: Container) => Container): Copy {
    const known = this.copies.get(source);
    if (known) {
      layer.next = layer.order.indexOf(known) + 1;
      return known;
    }
    const copy: Copy = { display: make(source), looks: Array(this.frames).fill(null), last: null };
    copy.display.visible = false;
    this.copies.set(source, copy);
    layer.root.addChildAt(copy.display, layer.next);
    layer.order.splice(layer.next, 0, copy);
    layer.next += 1;
    return copy;
  }

  private note(copy: Copy, look: Look): Copy {
    const { last } = copy;
    const isSame = last && (Object.keys(look) as (keyof Look)[]).every(key => last[key] === look[key]);
    copy.looks.push(isSame ? null : look);
    copy.last = look;
    return copy;
  }

  /** The recording as one would play it: for each frame, only what changes in it. */
  player(): (frame: number) => void {
    const copies = [...this.copies.values()];
    const frames = Array.from({ length: this.frames }, (_, frame) =>
      copies.flatMap(({ display, looks }) => (looks[frame] ? [{ display, look: looks[frame] }] : [])),
    );
    // Round and round: the first frame follows the last one.
    frames[0] = copies.map(({ display, looks }) => ({ display, look: looks[0] ?? hidden }));
    return frame => {
      for (const { display, look } of frames[frame % this.frames]!) show(display, look);
    };
  }
}

const isDrawn = (source: Container): boolean =>
  source instanceof PixiSprite || source instanceof Mesh || source instanceof Graphics;

function copyOf(source: Container): Container {
  if (source instanceof PixiSprite) return new PixiSprite({ texture: source.texture, anchor: source.anchor });
  if (source instanceof Graphics) return new Graphics(source.context.clone());
  if (source instanceof Mesh) {
    return new Mesh<MeshGeometry>({ geometry: source.geometry as MeshGeometry, texture: source.texture });
  }
  throw new Error(`The bare copy does not know ${source.constructor.name}`);
}

const place = new Matrix();
const parts = new Container();

function lookOf(source: Container): Look {
  place.copyFrom(source.worldTransform).decompose(parts);
  return {
    texture: source instanceof PixiSprite ? source.texture : null,
    x: parts.x,
    y: parts.y,
    rotation: parts.rotation,
    scaleX: parts.scale.x,
    scaleY: parts.scale.y,
    skewX: parts.skew.x,
    skewY: parts.skew.y,
    alpha: source.getGlobalAlpha(),
    tint: source.getGlobalTint(),
    visible: true,
  };
}

/** Of what only holds others. */
const still = lookOf(new Container());

function show(display: Container, look: Look): void {
  display.visible = look.visible;
  if (!look.visible) return;
  if (look.texture) (display as PixiSprite).texture = look.texture;
  display.position.set(look.x, look.y);
  display.scale.set(look.scaleX, look.scaleY);
  display.rotation = look.rotation;
  display.skew.set(look.skewX, look.skewY);
  display.alpha = look.alpha;
  display.tint = look.tint;
}
