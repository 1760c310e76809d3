import type { SlotData, SlotPicture } from '#engine/skeleton/data';
import type { Picture } from '../picture.ts';
import { prop } from '../props.tsx';
import { faceCentre, maneJoint } from './bones.ts';
import { builds } from './build.ts';
import type { Look } from './looks.ts';
import type { Holding } from './motions.ts';
import { framed, type Part } from './part.tsx';
import { round } from './timeline.ts';
import { hangsLow, type Layer, layers, partNamed } from './wardrobe.tsx';

/** Layers whose bone lies above the joint of the head. */
const lifts: Partial<Record<Layer, number>> = { mane: maneJoint, above: faceCentre };

/** Collects the pictures that the animations ask for. */
export class Cast {
  readonly pictures: Record<string, Picture> = {};
  private readonly shown = new Map<Layer, Map<string, SlotPicture>>();

  constructor(
    private readonly look: Look,
    private readonly scale: number,
    private readonly height: number,
  ) {}

  /** The picture's name, to be shown in that layer. */
  show(layer: Layer, wanted: string): string {
    const name = /-(seated|covered)$/.test(wanted) && !hangsLow(this.look) ? wanted.split('-')[0]! : wanted;
    this.add(layer, name, () => {
      const part = partNamed(this.look, name);
      return this.place(name, part, part.isOnHead ? this.headScale : this.scale, lifts[layer] ?? 0);
    });
    return name;
  }

  hold(layer: Layer, { art, size = 15, angle = 0, at = [0, 0] }: Holding): string {
    this.add(layer, art, () => {
      const side = (size * this.height) / 100;
      this.pictures[art] ??= prop(art, side);
      const [x, y] = at.map(part => (part * this.height) / 100) as [number, number];
      return { frame: art, x, y, angle: -angle, width: side, height: side };
    });
    return art;
  }

  private get headScale(): number {
    return this.scale * builds[this.look.build].head;
  }

  private add(layer: Layer, name: string, make: () => SlotPicture): void {
    const pictures = this.shown.get(layer) ?? new Map<string, SlotPicture>();
    this.shown.set(layer, pictures);
    if (!pictures.has(name)) pictures.set(name, make());
  }

  private place(frame: string, part: Part, scale: number, drop: number): SlotPicture {
    const [left, top, width, height] = part.box;
    this.pictures[frame] ??= framed(part, scale);
    return {
      frame,
      x: round((left + width / 2) * scale),
      y: round(-(top + height / 2 + drop) * scale),
      width: round(width * scale),
      height: round(height * scale),
    };
  }

  slots(shadow: boolean): SlotData[] {
    const { look } = this;
    const worn = {
      mane: look.rearHair,
      skull: true,
      features: true,
      beard: look.beard,
      moustache: look.moustache,
      hair: true,
      glasses: look.glasses,
      hat: look.hat,
      shadow,
    };
    for (const [layer, isWorn] of Object.entries(worn)) if (isWorn) this.show(layer as Layer, layer);
    return (Object.keys(layers) as Layer[]).flatMap(name => {
      const pictures = this.shown.get(name);
      if (!pictures) return [];
      return [
        { name, bone: layers[name], pictures: Object.fromEntries(pictures), ...(name in worn && { shows: name }) },
      ];
    });
  }
}
