/** The paper of a page that is being turned, and its shadow on the page below. All lengths are in widths of the page. */
import { type Node, PaintedMesh, type Point, type SpriteFrame, view } from '#engine';
import { paperColours } from './paper-colours.ts';

const NUMBERS = 5;
/** Never quite upright, where neither side is seen. */
const STEEPEST = 0.1;

/** The end of a piece, which is as high as the page. */
interface Side {
  place: Point;
  /** How far along the paper. */
  along: number;
  /** From 1 for paper that lies on its back, to -1 for paper that lies on its front; 0 is no paper. */
  slope: number;
}

export class PaperStrip extends PaintedMesh {
  private readonly points: Float32Array;
  private readonly values: Record<'edge' | 'size', Float32Array>;

  constructor(front: SpriteFrame, back: SpriteFrame, pointsCount: number) {
    const points = new Float32Array(4 * pointsCount * NUMBERS);
    const values = {
      /** Where the paper ends on the right, how dark its shadow is, and where its free end is, and how high. */
      edge: new Float32Array(4),
      /** Height of the page, and of a pixel. */
      size: new Float32Array(2),
    };
    super({
      points,
      triangles: Array.from({ length: pointsCount }, (_, piece) => [0, 1, 2, 1, 3, 2].map(n => 4 * piece + n)).flat(),
      values,
      pictures: { front: front.texture, back: back.texture },
      code: paperColours,
      precise: true,
    });
    this.points = points;
    this.values = values;
  }

  /** The chain begins at the spine. Each of its points lifts the whole page above it, and later ones lie over earlier ones. */
  lay(chain: readonly Point[], node: Node): void {
    const { width, anchorX, anchorY } = node;
    const { a, b } = node.worldTransform();
    this.position.set(-anchorX * width, anchorY * node.height);
    this.values.size.set([node.height / width, 1 / (view.pixelRatio * Math.hypot(a, b) * width)]);

    const places = chain.map(({ x, y }) => ({ x: x / width, y: y / width }));
    const right = Math.max(...places.map(({ x }) => x));
    const top = Math.max(...places.map(({ y }) => y));
    const free = places.at(-1)!;
    // The shadow goes as the paper comes to lie.
    this.values.edge.set([right, Math.min(1, 8 * top, 8 * right), free.x, free.y]);
    this.put(
      0,
      width,
      [0, 1].map(x => ({ place: { x, y: 0 }, along: x, slope: 0 })),
    );

    const pieces = places.length - 1;
    const slopes = places.slice(1).map(({ x }, piece) => (x - places[piece]!.x) * pieces);
    for (const [piece, slope] of slopes.entries()) {
      const face = slope > 0 ? 1 : -1;
      const sides = [piece, piece + 1].map(point => {
        const mean = ((slopes[point - 1] ?? slope) + (slopes[point] ?? slope)) / 2;
        return { place: places[point]!, along: point / pieces, slope: face * Math.max(STEEPEST, face * mean) };
      });
      this.put(piece + 1, width, sides);
    }
    this.movePoints();
  }

  /** A pixel higher and lower than the paper, for soft edges. */
  private put(piece: number, width: number, sides: readonly Side[]): void {
    const [height, pixel] = this.values.size as unknown as [number, number];
    for (const [end, { place, along, slope }] of sides.entries()) {
      for (const [edge, y] of [-pixel, height + pixel].entries()) {
        const point = [place.x * width, (place.y + y) * width, along, y, slope];
        this.points.set(point, NUMBERS * (4 * piece + 2 * edge + end));
      }
    }
  }
}
