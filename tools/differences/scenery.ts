/** Puts the drawn parts of a place together in any state, as the phone does. */
import { readFile } from 'node:fs/promises';
import { promisify } from 'node:util';
import { inflate } from 'node:zlib';
import { pictureSize } from '#art/differences/size';
import type { State } from '#art/differences/state';
import type { Pixels } from '../bundles/draw.ts';
import type { Box } from './sight.ts';

export interface DrawnPart extends Pixels {
  name: string;
  /** Holds its compressed pixels: red, green, blue, alpha; colours are multiplied by alpha. */
  file: string;
}

/** Red, green, blue of each pixel, row by row. */
export type Shot = Uint8Array;

interface Part {
  left: number;
  top: number;
  width: number;
  height: number;
  /** Red, green, blue, alpha; colours are multiplied by alpha. */
  pixels: Uint8Array;
  /** Shown only while this piece has this look. */
  piece?: string;
  look: number;
}

export class Scenery {
  private constructor(private readonly parts: Part[]) {}

  static async load(drawn: DrawnPart[]): Promise<Scenery> {
    const inOrder = [...drawn].sort((one, other) => (one.name < other.name ? -1 : 1));
    return new Scenery(await Promise.all(inOrder.map(loadPart)));
  }

  shoot(state: State): Shot {
    const shot = new Uint8Array(pictureSize.width * pictureSize.height * 3);
    for (const part of this.parts) {
      if (part.piece === undefined || (state[part.piece] ?? 0) === part.look) lay(part, shot);
    }
    return shot;
  }

  /** Around all that is drawn of a piece in this state. */
  boxesOf(piece: string, state: State): Box[] {
    const shown = this.parts.filter(part => part.piece === piece && part.look === (state[piece] ?? 0));
    return shown.map(({ left, top, width, height }) => ({ x: left, y: top, width, height }));
  }

  /** How many pixels a look covers, its shadow aside. */
  sizeOf(piece: string, look: number): number {
    let covered = 0;
    for (const part of this.parts) {
      if (part.piece !== piece || part.look !== look) continue;
      for (let alpha = 3; alpha < part.pixels.length; alpha += 4) if (part.pixels[alpha]! > 127) covered += 1;
    }
    return covered;
  }
}

async function loadPart({ name, file, ...place }: DrawnPart): Promise<Part> {
  const [, piece, look] = name.split('/');
  return { ...place, piece, look: Number(look), pixels: await promisify(inflate)(await readFile(file)) };
}

function lay({ left, top, width, height, pixels }: Part, shot: Shot): void {
  for (let y = 0, from = 0; y < height; y++) {
    let to = ((top + y) * pictureSize.width + left) * 3;
    for (let x = 0; x < width; x++, from += 4, to += 3) {
      const seenThrough = 255 - pixels[from + 3]!;
      if (seenThrough === 255) continue;
      for (let channel = 0; channel < 3; channel++) {
        shot[to + channel] = pixels[from + channel]! + (shot[to + channel]! * seenThrough) / 255;
      }
    }
  }
}
