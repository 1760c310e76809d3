/*
 * Gathers the pictures that a figure's slots can show, and turns each drawn part into a frame with
 * its place and size on a bone. show, hold and wear fill one shared map of layers and names; slots
 * and skin read it, so they give the full set only after all animations have asked. Frames are
 * kept once by name in `pictures`.
 */
import type { SkeletonData, SlotData, SlotPicture } from '#engine/skeleton/data';
import type { Picture } from '../picture.ts';
import { prop } from '../props.tsx';
import { charmJoint, faceCentre, maneJoint } from './bones.ts';
import { builds } from './build.ts';
import type { Look } from './looks.ts';
import type { Holding } from './motions.ts';
import { framed, type Part } from './part.tsx';
import { round } from './timeline.ts';
import { hangsLow, type Layer, layers, partNamed, wornBy } from './wardrobe.tsx';

/** Layers whose bone lies above the joint of the head. */
const lifts: Partial<Record<Layer, number>> = { mane: maneJoint, above: faceCentre, charm: charmJoint };

/** Collects the pictures that the animations ask for. */
export class Cast {
  readonly pictures: Record<string, Picture> = {};
  private readonly shown = new Map<Layer, Map<string, SlotPicture>>();
  private readonly held = new Set<string>();

  constructor(
    private readonly look: Look,
    private readonly scale: number,
    private readonly height: number,
  ) {}

  /** The picture's name, to be shown in that layer. */
  show(layer: Layer, wanted: string): string {
    // A look with nothing that hangs low needs no separate variant: 'torso-seated' becomes
    // 'torso'. The caller has to go on with the name that is returned.
    const name = /-(seated|covered)$/.test(wanted) && !hangsLow(this.look) ? wanted.split('-')[0]! : wanted;
    const pictures = this.picturesOf(layer);
    if (!pictures.has(name)) pictures.set(name, this.place(layer, name, partNamed(this.look, name)));
    return name;
  }

  hold(layer: Layer, { art, size = 15, angle = 0, at: [x, y] = [0, 0] }: Holding): string {
    // Sizes and offsets of a prop are hundredths of the height: at a height of 400 the usual 15
    // gives 60.
    const percent = this.height / 100;
    const side = size * percent;
    this.held.add(art);
    this.pictures[art] ??= prop(art, side);
    const shown = { frame: art, x: x * percent, y: y * percent, angle: -angle, width: side, height: side };
    this.picturesOf(layer).set(art, shown);
    return art;
  }

  /** What somebody of that look has on whatever he does. */
  wear(look: Look): void {
    for (const layer of wornBy(look)) {
      // For another look only the empty slot is made, so that skin finds the layer and can fill
      // it.
      if (look === this.look) this.show(layer, layer);
      else this.picturesOf(layer);
    }
  }

  slots(): SlotData[] {
    return (Object.keys(layers) as Layer[]).flatMap(name => {
      const pictures = this.shown.get(name);
      return pictures ? [{ name, bone: layers[name], pictures: Object.fromEntries(pictures) }] : [];
    });
  }

  /** The pictures of another look, where they differ. */
  skin(skin: string, look: Look): SkeletonData['skins'][string] {
    const changed: SkeletonData['skins'][string] = {};
    const worn = new Set(wornBy(look));
    for (const [layer, pictures] of this.shown) {
      for (const name of new Set([...pictures.keys(), ...(worn.has(layer) ? [layer] : [])])) {
        if (this.held.has(name)) continue;
        const part = partNamed(look, name);
        if (JSON.stringify(part) === JSON.stringify(partNamed(this.look, name))) continue;
        // The key stays the same and only the frame gets the skin's name, so an animation that
        // shows the key works for each skin.
        changed[layer] = { ...changed[layer], [name]: this.place(layer, `${name}@${skin}`, part) };
      }
    }
    return changed;
  }

  private picturesOf(layer: Layer): Map<string, SlotPicture> {
    const pictures = this.shown.get(layer) ?? new Map<string, SlotPicture>();
    this.shown.set(layer, pictures);
    return pictures;
  }

  private place(layer: Layer, frame: string, part: Part): SlotPicture {
    const [left, top, width, height] = part.box;
    const scale = this.scale * (part.isOnHead ? builds[this.look.build].head : 1);
    this.pictures[frame] ??= framed(part, scale);
    // From the corner of the box to its centre, with y turned upwards: top -236.2 and height 290
    // give 91.2 at scale 1. A lift of 180 is taken off, as the bone already sits that much higher.
    return {
      frame,
      x: round((left + width / 2) * scale),
      y: round(-(top + height / 2 + (lifts[layer] ?? 0)) * scale),
      width: round(width * scale),
      height: round(height * scale),
    };
  }
}
