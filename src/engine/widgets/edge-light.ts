/** Light that falls on one side of what the node and its children show: a bright edge there. */
import { device } from '#device';
import { Component } from '../component.ts';
import { defaultFilterVert, Filter, UniformGroup } from '../pixi.ts';
import { register } from '../registry.ts';
import { view } from '../view.ts';

export class EdgeLight extends Component {
  private colour: readonly number[] = [1, 1, 1];
  private from: readonly number[] = [5, 3];

  private filter: Filter | null = null;

  override onEnable(): void {
    if (!device.screen) return;
    this.filter = Filter.from({
      gl: { vertex: defaultFilterVert, fragment },
      resources: {
        edge: new UniformGroup({
          edgeColour: { value: new Float32Array(3), type: 'vec3<f32>' },
          towards: { value: new Float32Array(2), type: 'vec2<f32>' },
        }),
      },
      resolution: 'inherit',
      padding: 2,
    });
    this.node.view.filters = [this.filter];
    this.shine(this.colour, this.from);
  }

  /** Red, green and blue from 0 to 1; `from` is where the light comes from, to the right and up, and as long as the edge is wide. */
  shine(colour: readonly number[], from: readonly number[]): void {
    Object.assign(this, { colour, from });
    const uniforms = this.filter?.resources.edge.uniforms;
    if (!uniforms) return;
    uniforms.edgeColour.set(colour);
    uniforms.towards.set(from.map(length => length * view.pixelRatio));
  }

  override onDisable(): void {
    this.node.view.filters = [];
    this.filter?.destroy();
    this.filter = null;
  }
}
register({ EdgeLight });

/** What has nothing beside it on the side of the light is bright there. */
const fragment = `
  in vec2 vTextureCoord;
  out vec4 finalColor;
  uniform sampler2D uTexture;
  uniform highp vec4 uInputSize;
  uniform vec4 uInputClamp;
  uniform vec3 edgeColour;
  uniform vec2 towards;

  float covered(float share) {
    vec2 at = vTextureCoord + vec2(towards.x, -towards.y) * share * uInputSize.zw;
    vec2 inside = clamp(at, uInputClamp.xy, uInputClamp.zw);
    return inside == at ? texture(uTexture, at).a : 0.0;
  }
  void main() {
    vec4 own = texture(uTexture, vTextureCoord);
    float open = 1.0 - 0.5 * covered(1.0) - 0.3 * covered(0.7) - 0.2 * covered(0.4);
    // Shadows on the ground, and all that one sees through, have no edge.
    float solid = smoothstep(0.4, 0.9, max(own.a, covered(-0.4)));
    finalColor = vec4(mix(own.rgb, edgeColour * own.a, open * solid), own.a);
  }`;
