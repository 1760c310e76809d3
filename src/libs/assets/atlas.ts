/** Reads the four forms in which packing tools describe a sprite sheet. */
import { SpriteFrame } from '#engine/assets/sprite-frame';

type PictureSource = SpriteFrame['texture']['source'];
type Entry = Record<string, unknown>;

export interface Sheet {
  metadata: { format: number; textureFileName: string; realTextureFileName?: string };
  frames: Record<string, Entry>;
}

/** A picture's outline, where the tool packed by outline: triangles over points on the screen and on the sheet. */
export interface Vertices {
  triangles: number[];
  x: number[];
  y: number[];
  u: number[];
  v: number[];
}

export class AtlasFrame extends SpriteFrame {
  vertices: Vertices | null = null;
}

/** Frames by name, without their file endings. */
export type Atlas = Map<string, AtlasFrame>;

interface Place {
  rotated: boolean;
  /** "{{x,y},{w,h}}", "{x,y}" and "{w,h}". */
  rectangle: string;
  offset: string;
  size: string;
}

const textOf = (entry: Entry, key: string): string => {
  const text = entry[key];
  if (typeof text !== 'string') throw new Error(`A frame of the sprite sheet has no ${key}`);
  return text;
};

function readPlace(format: number, entry: Entry): Place {
  switch (format) {
    case 0: {
      const { x, y, width, height, offsetX, offsetY, originalWidth, originalHeight } = entry;
      return {
        rotated: false,
        rectangle: `{{${x},${y}},{${width},${height}}}`,
        offset: `{${offsetX},${offsetY}}`,
        size: `{${originalWidth},${originalHeight}}`,
      };
    }
    case 1:
    case 2:
      return {
        rotated: !!entry.rotated,
        rectangle: textOf(entry, 'frame'),
        offset: textOf(entry, 'offset'),
        size: textOf(entry, 'sourceSize'),
      };
    case 3:
      return {
        rotated: !!entry.textureRotated,
        rectangle: textOf(entry, 'textureRect'),
        offset: textOf(entry, 'spriteOffset'),
        size: textOf(entry, 'spriteSourceSize'),
      };
    default:
      throw new Error(`Sprite sheets of format ${format} cannot be read`);
  }
}

const numbers = (text: string): number[] =>
  text
    .replace(/[{}]/g, '')
    .split(',')
    .map(piece => Number.parseFloat(piece) || 0);

/** The sheet tells where the cut-off picture's middle lies from the whole one's, y up; frames tell what was cut off. */
function makeFrame(name: string, place: Place, source: PictureSource): AtlasFrame {
  const [x = 0, y = 0, w = 0, h = 0] = numbers(place.rectangle);
  const [offsetX = 0, offsetY = 0] = numbers(place.offset);
  const [width = 0, height = 0] = numbers(place.size);
  const { rotated } = place;
  const info = {
    page: 0,
    x,
    y,
    w: rotated ? h : w,
    h: rotated ? w : h,
    rotated,
    width,
    height,
    pixels: 1,
    left: (width - w) / 2 + offsetX,
    top: (height - h) / 2 - offsetY,
  };
  return new AtlasFrame(name, info, { source, isLoaded: true, load: async () => {} });
}

const list = (text: unknown): number[] => String(text).trim().split(/\s+/).map(Number);
const everySecond = (values: number[], first: 0 | 1): number[] => values.filter((_, index) => index % 2 === first);

function readVertices({ triangles, vertices, verticesUV }: Entry): Vertices | null {
  if (!triangles) return null;
  const points = list(vertices);
  const places = list(verticesUV);
  return {
    triangles: list(triangles),
    x: everySecond(points, 0),
    y: everySecond(points, 1),
    u: everySecond(places, 0),
    v: everySecond(places, 1),
  };
}

export function buildAtlas({ metadata, frames }: Sheet, source: PictureSource): Atlas {
  const atlas: Atlas = new Map();
  for (const [entryName, entry] of Object.entries(frames)) {
    const name = entryName.replace(/\.[^.]*$/, '');
    const frame = makeFrame(name, readPlace(metadata.format, entry), source);
    frame.vertices = readVertices(entry);
    atlas.set(name, frame);
  }
  return atlas;
}
