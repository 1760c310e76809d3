/** Names in a level's tables by which nothing is found: such a row never acts. */
import type { ToldLevel } from '#bundles/levelCom/script/told/told-level';
import type { Node } from '#engine/node';
import { nameOfClass } from '#engine/registry';
import { codeOf } from './played-names.ts';

export function* unknownNames(root: Node): Generator<string> {
  const draggable = new Set<string>();
  root.walk(node => node.components.some(component => 'dragParent' in component) && draggable.add(node.name));
  for (const component of root.components) {
    const { taps = [], swipes = [], drops = [], reactions = {}, misfits = {} } = component as Partial<ToldLevel>;
    const code = [...codeOf(component)].join('\n');
    /** Turns have rows of their own, which only the code knows. */
    const written = (key: string): string[] =>
      [...code.matchAll(RegExp(`\\b${key}: ("[^"]+")`, 'g'))].map(([, text]) => JSON.parse(text!));
    const places = [...taps, ...swipes, ...drops].flatMap(({ on }) => on);
    for (const name of new Set([
      ...places,
      ...Object.keys(reactions),
      ...['on', 'under', 'closeUp'].flatMap(written),
    ])) {
      if (!root.find(name)) yield `the tables of ${nameOfClass(component)} name "${name}", which is not there`;
    }
    const props = drops.map(({ prop }) => prop);
    for (const name of new Set([...props, ...Object.keys(misfits), ...written('prop')])) {
      if (!draggable.has(name)) yield `the tables of ${nameOfClass(component)} name "${name}", which nobody can drag`;
    }
  }
}
