/** Where every bone of a figure is and what its slots show at one moment. Angles and matrices are y up. */
import { degreesToRadians, Transform } from '../geometry.ts';
import { ANGLE, type Animation, CHANNELS, type Rig } from './rig.ts';

const SIZE = CHANNELS.length;

export class Pose {
  readonly pictures: string[];
  /** a, b, c, d, tx, ty of each bone in the figure's space. */
  readonly matrices: Float32Array;
  private readonly values: Float32Array;
  /** What is faded out of, while it lasts. */
  private readonly before: Float32Array;

  constructor(private readonly rig: Rig) {
    const { data, rest } = rig;
    this.values = rest.slice();
    this.before = rest.slice();
    this.matrices = new Float32Array(data.bones.length * 6);
    this.pictures = data.slots.map(slot => slot.shows ?? '');
    // Who plays nothing stands as the first animation begins.
    const [first] = Object.keys(data.animations);
    if (first) this.set(rig.animation(first)!, 0);
    else this.solve();
  }

  /** Keeps the present pose, for the next animation to grow out of. */
  remember(): void {
    this.before.set(this.values);
  }

  /** `share` of the animation, the rest of the remembered pose. */
  set(animation: Animation, time: number, share = 1): void {
    const { rig, values, pictures } = this;
    values.set(rig.rest);
    animation.pose(time, values);
    if (share < 1) this.blend(share);
    for (const [index, slot] of rig.data.slots.entries()) pictures[index] = slot.shows ?? '';
    animation.dress(time, pictures);
    this.solve();
  }

  private blend(share: number): void {
    const { values, before } = this;
    for (let i = 0; i < values.length; i++) {
      let way = values[i]! - before[i]!;
      if (i % SIZE === ANGLE) way -= 360 * Math.round(way / 360);
      values[i] = values[i]! - way * (1 - share);
    }
  }

  /** Runs for every figure in every frame, hence no arrays in between. */
  private solve(): void {
    const { matrices: m, values, rig } = this;
    for (let bone = 0, i = 0, v = 0; bone < rig.parents.length; bone++, i += 6, v += SIZE) {
      const x = values[v]!;
      const y = values[v + 1]!;
      const angle = degreesToRadians(values[v + 2]!);
      const scaleX = values[v + 3]!;
      const scaleY = values[v + 4]!;
      const cos = Math.cos(angle);
      const sin = Math.sin(angle);
      const parent = rig.parents[bone]! * 6;
      const isRoot = parent < 0;
      const a = isRoot ? 1 : m[parent]!;
      const b = isRoot ? 0 : m[parent + 1]!;
      const c = isRoot ? 0 : m[parent + 2]!;
      const d = isRoot ? 1 : m[parent + 3]!;
      m[i] = (a * cos + c * sin) * scaleX;
      m[i + 1] = (b * cos + d * sin) * scaleX;
      m[i + 2] = (c * cos - a * sin) * scaleY;
      m[i + 3] = (d * cos - b * sin) * scaleY;
      m[i + 4] = a * x + c * y + (isRoot ? 0 : m[parent + 4]!);
      m[i + 5] = b * x + d * y + (isRoot ? 0 : m[parent + 5]!);
    }
  }

  /** From the bone's space to the figure's. */
  transform(bone: number): Transform {
    return new Transform(...(this.matrices.slice(bone * 6, bone * 6 + 6) as unknown as TransformParts));
  }
}

type TransformParts = [a: number, b: number, c: number, d: number, tx: number, ty: number];
