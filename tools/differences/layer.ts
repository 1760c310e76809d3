/** Pixels of a drawn part: red, green, blue, alpha; colours are multiplied by alpha. */
export interface Layer {
  left: number;
  top: number;
  width: number;
  height: number;
  pixels: Uint8Array;
}

const CHANNELS = 4;

/** Smaller, or mirrored where a scale is negative, around the middle of its foot. */
export function scaled(layer: Layer, [x, y]: readonly [x: number, y: number]): Layer {
  if (x === 1 && y === 1) return layer;
  const width = Math.round(layer.width * Math.abs(x));
  const height = Math.round(layer.height * y);
  const pixels = new Uint8Array(width * height * CHANNELS);
  for (let row = 0; row < height; row++) {
    for (let column = 0; column < width; column++) {
      const from = { x: x < 0 ? width - 1 - column : column, y: row };
      const place = { x: ((from.x + 0.5) * layer.width) / width, y: ((from.y + 0.5) * layer.height) / height };
      pixels.set(colourAt(layer, place.x - 0.5, place.y - 0.5), (row * width + column) * CHANNELS);
    }
  }
  const left = Math.round(layer.left + (layer.width - width) / 2);
  return { left, top: layer.top + layer.height - height, width, height, pixels };
}

/** Between the middles of four pixels. */
function colourAt({ width, height, pixels }: Layer, x: number, y: number): number[] {
  const [left, top] = [Math.max(0, Math.floor(x)), Math.max(0, Math.floor(y))];
  const [right, bottom] = [Math.min(width - 1, left + 1), Math.min(height - 1, top + 1)];
  const [across, down] = [Math.max(0, x - left), Math.max(0, y - top)];
  const at = (column: number, row: number, channel: number) => pixels[(row * width + column) * CHANNELS + channel]!;
  const mix = (one: number, other: number, share: number) => one + (other - one) * share;
  return Array.from({ length: CHANNELS }, (_, channel) =>
    mix(
      mix(at(left, top, channel), at(right, top, channel), across),
      mix(at(left, bottom, channel), at(right, bottom, channel), across),
      down,
    ),
  );
}
