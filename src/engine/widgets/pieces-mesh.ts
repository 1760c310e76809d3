/** Draws a picture as pieces; small ones go into the same batch as plain sprites. */
import { Mesh, MeshGeometry } from '../pixi.ts';
import type { Piece } from './picture-pieces.ts';

export class PiecesMesh extends Mesh<MeshGeometry> {
  constructor() {
    super({ geometry: new MeshGeometry({}) });
  }

  /** The mesh's origin becomes the middle of the box. */
  setPieces(pieces: Piece[], width: number, height: number): void {
    const positions: number[] = [];
    const uvs: number[] = [];
    const indices: number[] = [];
    for (const piece of pieces) {
      const first = positions.length / 2;
      for (const { x, y } of piece.points) positions.push(x - width / 2, y - height / 2);
      for (const { x, y } of piece.uvs) uvs.push(x, y);
      for (let corner = 2; corner < piece.points.length; corner++)
        indices.push(first, first + corner - 1, first + corner);
    }
    this.renderable = indices.length > 0;
    this.geometry.uvs = new Float32Array(uvs);
    this.geometry.indices = new Uint32Array(indices);
    this.geometry.positions = new Float32Array(positions);
  }
}
