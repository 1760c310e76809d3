/**
 * A surface that gives each of its pixels a colour through a function of one's own: water in a glass, a page that curls.
 *
 *     const flag = new PaintedMesh({
 *       points: [0, 0, 0, 0, 0,  90, 0, 1, 0, 0,  90, 60, 1, 1, 0],
 *       triangles: [0, 1, 2],
 *       values: { red: new Float32Array(4) },
 *       code: 'vec4 colour(vec3 at) { return red * at.x; }',
 *     });
 *
 * Each point has its place, y up, and three numbers; `at` runs between them. Colours are multiplied by their opacity. A
 * value is a list of two to four, and is changed in place. It is cheap enough for many at once in each frame, which the
 * `Shader` component is not: that one draws anew what its node shows already.
 */
import {
  Buffer,
  BufferUsage,
  Geometry,
  GlProgram,
  type Matrix,
  Mesh,
  PixiShader,
  type Texture,
  UniformGroup,
} from './pixi.ts';

const NUMBERS = 5;
const BYTES = 4;

export interface Painting {
  /** Five numbers each. Those of a Float32Array can be changed in place, and `movePoints` called. */
  points: number[] | Float32Array;
  /** Three points each. */
  triangles: number[];
  values: Record<string, Float32Array>;
  /** The code reads each by its name, from 0, 0 in its upper left corner to 1, 1: `front(vec2(0.5))`. */
  pictures?: Record<string, Texture>;
  code: string;
  /** Small phones reckon with three digits unless they are told otherwise, which costs them time. */
  precise?: boolean;
}

export class PaintedMesh extends Mesh<Geometry, PixiShader> {
  private readonly buffer: Buffer;

  constructor({ points, triangles, values, pictures = {}, code, precise = false }: Painting) {
    const data = points instanceof Float32Array ? points : new Float32Array(points);
    const buffer = new Buffer({ data, usage: BufferUsage.VERTEX | BufferUsage.COPY_DST });
    const stride = NUMBERS * BYTES;
    const geometry = new Geometry({
      attributes: {
        aPosition: { buffer, format: 'float32x2', stride, offset: 0 },
        aAt: { buffer, format: 'float32x3', stride, offset: 2 * BYTES },
      },
      indexBuffer: new Uint16Array(triangles),
    });
    super({
      geometry,
      shader: new PixiShader({
        glProgram: program(values, pictures, code, precise),
        resources: resources(values, pictures),
      }),
    });
    this.buffer = buffer;
    this.scale.y = -1;
  }

  movePoints(): void {
    this.buffer.update();
  }

  override destroy(options?: Parameters<Mesh['destroy']>[0]): void {
    const { geometry, shader } = this;
    super.destroy(options);
    geometry.destroy(true);
    shader?.destroy();
  }
}

function resources(values: Painting['values'], pictures: Record<string, Texture>): Record<string, unknown> {
  const fields = Object.entries(values).map(([name, value]) => [name, { value, type: `vec${value.length}<f32>` }]);
  const places = Object.entries(pictures).map(
    ([name, { textureMatrix }]): [string, { value: Matrix; type: string }] => [
      `${name}Place`,
      { value: textureMatrix.mapCoord, type: 'mat3x3<f32>' },
    ],
  );
  return {
    values: new UniformGroup(Object.fromEntries([...fields, ...places])),
    ...Object.fromEntries(Object.entries(pictures).map(([name, { source }]) => [`${name}Page`, source])),
  };
}

/** The same code gives the same program: it is compiled once. */
const program = (
  values: Painting['values'],
  pictures: Record<string, Texture>,
  code: string,
  precise: boolean,
): GlProgram =>
  GlProgram.from({
    vertex,
    fragment: `
      in vec3 vAt;
      in vec4 vTint;
      out vec4 finalColor;
      ${Object.entries(values)
        .map(([name, { length }]) => `uniform vec${length} ${name};`)
        .join('\n')}
      ${Object.keys(pictures).map(reader).join('\n')}
      ${code}
      void main() {
        finalColor = colour(vAt) * vTint;
      }`,
    preferredFragmentPrecision: precise ? 'highp' : 'mediump',
  });

/** Pictures lie packed, and perhaps turned, on pages. */
const reader = (name: string): string => `
  uniform sampler2D ${name}Page;
  uniform mat3 ${name}Place;
  vec4 ${name}(vec2 at) { return texture(${name}Page, (${name}Place * vec3(at, 1.0)).xy); }`;

const vertex = `
  in vec2 aPosition;
  in vec3 aAt;
  out vec3 vAt;
  out vec4 vTint;
  uniform vec4 uColor;
  uniform vec4 uWorldColorAlpha;
  uniform mat3 uProjectionMatrix;
  uniform mat3 uWorldTransformMatrix;
  uniform mat3 uTransformMatrix;
  void main() {
    vAt = aAt;
    vTint = uColor * uWorldColorAlpha;
    vec3 place = uProjectionMatrix * uWorldTransformMatrix * uTransformMatrix * vec3(aPosition, 1.0);
    gl_Position = vec4(place.xy, 0.0, 1.0);
  }`;
