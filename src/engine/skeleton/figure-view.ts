/** The sprites of a figure: one for each slot, laid where the slot's bone is. */
import { reportError } from '../events.ts';
import { degreesToRadians, Transform } from '../geometry.ts';
import { Container, PixiSprite } from '../pixi.ts';
import type { SlotPicture } from './data.ts';
import type { Pose } from './pose.ts';
import type { Rig } from './rig.ts';

/** Placed by a matrix alone: taking it apart into angles and scales would cost more than all the rest. */
class Piece extends PixiSprite {
  override updateLocalTransform(): void {}

  place(a: number, b: number, c: number, d: number, x: number, y: number): void {
    this.localTransform.set(a, b, c, d, x, y);
    this._onUpdate();
  }
}

interface Slot {
  sprite: Piece;
  bone: number;
  isReadable: boolean;
  pictures: Record<string, SlotPicture>;
  shown: string;
  /** From the picture's pixels to the bone's space. */
  place: Transform;
}

export class FigureView {
  readonly container = new Container();
  private readonly slots: Slot[];

  constructor(
    private readonly rig: Rig,
    skin: string,
    /** A slot that stays empty. */
    without = '',
  ) {
    const { slots, skins } = rig.data;
    this.slots = slots.map(({ name, bone, pictures }) => ({
      sprite: new Piece({ anchor: 0.5, visible: false }),
      bone: rig.bone(bone),
      isReadable: !!rig.data.bones[rig.bone(bone)]?.isReadable,
      pictures: name === without ? {} : { ...pictures, ...skins[skin]?.[name] },
      shown: '',
      place: new Transform(),
    }));
    this.container.addChild(...this.slots.map(slot => slot.sprite));
  }

  /** `isMirrored` is asked only while there is something to read. */
  update(pose: Pose, isMirrored = () => false): void {
    const m = pose.matrices;
    for (const [index, slot] of this.slots.entries()) {
      if (slot.shown !== pose.pictures[index]) this.change(slot, pose.pictures[index]!);
      if (!slot.sprite.visible) continue;
      const { place, bone } = slot;
      const i = bone * 6;
      const c = m[i + 2]!;
      const d = m[i + 3]!;
      const side = slot.isReadable && m[i]! * d < m[i + 1]! * c !== isMirrored() ? -1 : 1;
      const a = m[i]! * side;
      const b = m[i + 1]! * side;
      // PixiJS has y pointing down.
      slot.sprite.place(
        a * place.a + c * place.b,
        -(b * place.a + d * place.b),
        -(a * place.c + c * place.d),
        b * place.c + d * place.d,
        a * place.tx + c * place.ty + m[i + 4]!,
        -(b * place.tx + d * place.ty + m[i + 5]!),
      );
    }
  }

  private change(slot: Slot, name: string): void {
    slot.shown = name;
    const picture = slot.pictures[name];
    const frame = picture && this.rig.data.source?.frame(picture.frame);
    slot.sprite.visible = !!frame;
    if (!frame) return;
    if (!frame.isLoaded) frame.load().catch(reportError);
    slot.sprite.texture = frame.texture;
    slot.place = placeOf(picture, frame.texture.orig);
  }
}

function placeOf(picture: SlotPicture, pixels: { width: number; height: number }): Transform {
  const turn = degreesToRadians(picture.angle ?? 0);
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  const [across, up] = [picture.width / pixels.width, picture.height / pixels.height];
  return new Transform(cos * across, sin * across, -sin * up, cos * up, picture.x, picture.y);
}
