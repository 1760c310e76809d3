/**
 * Draws the node, with all below it, through a function of one's own:
 *
 *     <Shader values={{ strength: 0 }} code="
 *       vec4 colour(vec2 at) {
 *         return mix(picture(at), picture(vec2(0.5)), strength);
 *       }" />
 *
 *     shader.set('strength', 0.4);
 *
 * `at` runs over the node's box from 0, 0 in its upper left corner to 1, 1; `picture` tells what is there. Colours are
 * multiplied by their opacity. A value is a number or a list of two to four. It costs a phone a lot: only while it is on.
 */
import { device } from '#device';
import { Component } from '../component.ts';
import { defaultFilterVert, Filter, Rectangle, UniformGroup } from '../pixi.ts';
import { register } from '../registry.ts';

export type ShaderValue = number | number[];

export class Shader extends Component {
  code = 'vec4 colour(vec2 at) { return picture(at); }';
  values: Record<string, ShaderValue> = {};

  private filter: Filter | null = null;

  override onEnable(): void {
    if (!device.screen) return;
    const { node, values, code } = this;
    const fields = Object.entries(values).map(([name, value]) => [name, { value, type: typeOf(value) }]);
    // A group without values is refused.
    const resources = fields.length ? { values: new UniformGroup(Object.fromEntries(fields)) } : {};
    this.filter = Filter.from({
      gl: { vertex: defaultFilterVert, fragment: fragment(code, values) },
      resources,
      resolution: 'inherit',
      clipToViewport: false,
    });
    node.view.filters = [this.filter];
    node.on('size', this.fit, this);
    this.fit();
  }

  private fit(): void {
    const { view, width, height, anchorX, anchorY } = this.node;
    view.filterArea = new Rectangle(-anchorX * width, (anchorY - 1) * height, width, height);
  }

  override onDisable(): void {
    this.node.events.targetOff(this);
    this.node.view.filters = [];
    this.filter?.destroy();
    this.filter = null;
  }

  set(name: string, value: ShaderValue): void {
    this.values = { ...this.values, [name]: value };
    if (this.filter) this.filter.resources.values.uniforms[name] = value;
  }
}
register({ Shader });

const typeOf = (value: ShaderValue) =>
  typeof value === 'number' ? 'f32' : (`vec${value.length as 2 | 3 | 4}<f32>` as const);

const declaration = ([name, value]: [string, ShaderValue]): string =>
  `uniform ${typeof value === 'number' ? 'float' : `vec${value.length}`} ${name};`;

const fragment = (code: string, values: Record<string, ShaderValue>): string => `
  in vec2 vTextureCoord;
  out vec4 finalColor;
  uniform sampler2D uTexture;
  uniform highp vec4 uInputSize;
  uniform vec4 uInputClamp;
  uniform highp vec4 uOutputFrame;
  ${Object.entries(values).map(declaration).join('\n')}

  vec4 picture(vec2 at) {
    return texture(uTexture, clamp(at * uOutputFrame.zw * uInputSize.zw, uInputClamp.xy, uInputClamp.zw));
  }
  ${code}
  void main() {
    finalColor = colour(vTextureCoord * uInputSize.xy / uOutputFrame.zw);
  }`;
