/** Walks the nodes of a prefab and says, for each whose name begins with a known head, what it is to be bound as. */
import type { Node } from '#engine';

export interface BindingRules {
  heads: ReadonlySet<string>;
  /** Nodes with these heads are bound, but what is below them is left alone. */
  skipHeads: ReadonlySet<string>;
  skipNames: ReadonlySet<string>;
}

/** A node's name up to the first "_", or the whole name. */
const headOf = (name: string): string => name.split('_', 1)[0]!;

/** Children come before their parents, and a node with the head "break" stands for nothing with all below it. */
export function walkBound(root: Node, rules: BindingRules, bind: (node: Node, head: string) => void): void {
  for (const node of [...root.children]) {
    const head = headOf(node.name);
    if (head === 'break') continue;
    if (!rules.skipHeads.has(head) && !rules.skipNames.has(node.name)) walkBound(node, rules, bind);
    if (rules.heads.has(head)) bind(node, head);
  }
}
