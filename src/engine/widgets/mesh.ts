/**
 * Shows a picture on a surface of one's own making: a page that curls, a flag in the wind.
 *
 *     flag.pieces = [{ points: [{ x: 0, y: 0 }, …], uvs: [{ x: 0, y: 1 }, …] }];
 *
 * Each piece is a convex polygon in the node's own space, y up; `uvs` are the same points in the picture, from 0, 0 in its
 * upper left corner to 1, 1. New pieces are drawn when they are set, not when they are changed.
 */
import { optionalFrame } from '../references.ts';
import { register } from '../registry.ts';
import { Drawing } from './drawing.ts';
import type { Piece } from './picture-pieces.ts';
import { PiecesMesh } from './pieces-mesh.ts';
import { properties } from './properties.ts';

export class Mesh extends Drawing {
  declare pieces: Piece[];

  frame = optionalFrame();

  draw(): void {
    const { frame, shown } = this;
    if (!frame) return this.show(null);
    const mesh = shown instanceof PiecesMesh ? shown : new PiecesMesh();
    mesh.texture = frame.texture;
    mesh.scale.y = -1;
    mesh.setPieces(this.pieces, 0, 0);
    this.show(mesh);
  }
}
properties(Mesh, { pieces: [] });
register({ Mesh });
