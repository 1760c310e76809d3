/** People and things that stand in the light of their scene take its colour, and people an edge of light. */
import { channels } from '#art/palette';
import { Component, EdgeLight, type Node, register } from '#engine';
import { SceneLight } from './scene-light.ts';

export class InLight extends Component {
  as: 'people' | 'clues' = 'people';

  private light: SceneLight | null = null;

  override onEnable(): void {
    this.light = lightAround(this.node);
    this.light?.node.on('light', this.take, this);
    this.node.on('children', this.take, this);
    this.take();
  }

  override onDisable(): void {
    this.light?.node.events.targetOff(this);
    this.node.events.targetOff(this);
  }

  private take(): void {
    const { light, node } = this;
    if (!light) return;
    node.view.tint = light.colour(shining => shining[this.as]);
    if (this.as === 'clues') return;
    const colour = channels(light.colour(({ edge }) => edge.colour)).map(value => value / 255);
    const from = light.lengths(({ edge }) => edge.from);
    for (const one of node.children) edgeOf(one).shine(colour, from);
  }
}
register({ InLight });

/** Each has an edge of its own, also where they stand side by side. */
const edgeOf = (node: Node) => node.getComponent(EdgeLight) ?? node.addComponent(EdgeLight);

/** Of the same scene: beside the node, or beside what it lies in. */
function lightAround(node: Node): SceneLight | null {
  for (let place = node.parent; place; place = place.parent) {
    for (const child of place.children) {
      const light = child.getComponent(SceneLight);
      if (light) return light;
    }
  }
  return null;
}
