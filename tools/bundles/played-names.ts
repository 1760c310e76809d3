/** Animations that a level's code plays by a name that nobody has. Only names written out in the code can be known. */
import type { Component } from '#engine/component';
import type { Node } from '#engine/node';
import { nameOfClass } from '#engine/registry';
import { Skeleton } from '#engine/skeleton/skeleton';
import { Animation } from '#engine/widgets/animation';

/** `this.cat.play("jump")` and `beat.play(this.cat, "jump", "idle")`: the field, and what stands behind it. */
const calls = [/this\.(\w+)\.play\(([^()]*)/g, /\w\.play\(\s*this\.(\w+)\s*,([^()]*)/g];
const text = /"([^"\\]+)"/g;

export function* unknownAnimations(root: Node): Generator<string> {
  for (const component of root.components) {
    for (const code of codeOf(component)) {
      for (const [, field, names] of calls.flatMap(call => [...code.matchAll(call)])) {
        const known = animationsOf(component, field!);
        for (const [, name] of known ? names!.matchAll(text) : []) {
          if (known!.includes(name!)) continue;
          yield `${nameOfClass(component)} plays "${name}" on "${field}", which has ${known!.join(', ') || 'none'}`;
        }
      }
    }
  }
}

/** Of its class and of those above, which play on fields that their heirs fill. */
export function* codeOf(component: Component): Generator<string> {
  for (let type = component.constructor; type.prototype; type = Object.getPrototypeOf(type)) yield String(type);
}

function animationsOf(component: Component, field: string): string[] | null {
  const value: unknown = (component as never)[field] ?? component.node.find(field)?.getComponent(Skeleton);
  if (value instanceof Skeleton) return Object.keys(value.data?.animations ?? {});
  return value instanceof Animation ? Object.keys(value.clips) : null;
}
