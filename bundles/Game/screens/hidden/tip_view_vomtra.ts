/** An invisible layer on which a tool can fly from one place to another. */
import { UIView, viewType } from '#core';
import { cloneNode, type Node, register, tween } from '#engine';

const SECONDS = 0.5;

export class tip_view_vomtra extends UIView {
  override viewType = viewType.desc;

  node_tool_dp_A!: Node;
  node_tool_znz_A!: Node;
  node_tool_ct_A!: Node;

  override isShowShade(): boolean {
    return false;
  }

  override get coversGame(): boolean {
    return false;
  }

  override initOne(): void {
    for (const tool of [this.node_tool_dp_A, this.node_tool_znz_A, this.node_tool_ct_A]) tool.active = false;
  }

  async playAddToolAnim(kind: string, from: Node, to: Node): Promise<void> {
    const template = { tool_dp_A: this.node_tool_dp_A, tool_znz_A: this.node_tool_znz_A }[kind] ?? this.node_tool_ct_A;
    const flying = this.node.addChild(cloneNode(template));
    flying.active = true;
    flying.setSize(from.width, from.height);
    flying.position = this.node.toLocal(from.worldPosition());
    const { x, y } = this.node.toLocal(to.worldPosition());
    await tween(flying)
      .to(SECONDS, { x, y, scale: to.width / from.width })
      .run();
    flying.destroy();
  }
}
register({ tip_view_vomtra });
