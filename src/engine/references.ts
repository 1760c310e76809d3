/**
 * Fields that a prefab fills by name. A component declares them with a value that says what they hold:
 *
 *     wardrobe = ref(Node);           one node, or a component of it: ref(Label)
 *     cells = refs(Node);             several
 *     hand = optionalRef(Node);       may be left out: then null
 *     states = frameRefs();           pictures of the bundle
 *     done = handlers();              outputs, wired to methods
 *
 * A `ref` that the prefab does not mention takes the node that bears the field's name.
 *
 * Until the prefab is built the field holds a `Reference`; no hook ever sees one.
 */
import type { AudioClip } from './assets/audio-clip.ts';
import type { SpriteFrame } from './assets/sprite-frame.ts';
import type { Component } from './component.ts';
import { reportError } from './events.ts';
import type { Handler } from './handler.ts';
import type { Node } from './node.ts';
import type { SkeletonData } from './skeleton/data.ts';

export type ReferenceKind = 'node' | 'frame' | 'skeleton' | 'data' | 'clip' | 'handler';

export class Reference {
  constructor(
    readonly kind: ReferenceKind,
    /** For nodes: the class asked for, `Node` itself or a component's. */
    readonly type: Function | null,
    readonly many: boolean,
    readonly optional: boolean,
  ) {}

  get empty(): null | [] {
    return this.many ? [] : null;
  }
}

type Wanted<T> = abstract new (...args: never[]) => T;

const field = <T>(kind: ReferenceKind, type: Function | null, many: boolean, optional: boolean): T =>
  new Reference(kind, type, many, optional) as T;

export const ref = <T extends Node | Component>(type: Wanted<T>): T => field('node', type, false, false);
export const refs = <T extends Node | Component>(type: Wanted<T>): T[] => field('node', type, true, true);
export const optionalRef = <T extends Node | Component>(type: Wanted<T>): T | null => field('node', type, false, true);
export const frameRefs = (): SpriteFrame[] => field('frame', null, true, true);
export const optionalFrame = (): SpriteFrame | null => field('frame', null, false, true);
export const skeletonRef = (): SkeletonData | null => field('skeleton', null, false, true);
export const optionalClip = (): AudioClip | null => field('clip', null, false, true);
export const handlers = (): Handler[] => field('handler', null, true, true);

/** What nobody filled becomes null, or an empty list; from then on the components may use their fields and each other. */
export function completeFields(...components: Component[]): void {
  for (const component of components) {
    const fields = component as unknown as Record<string, unknown>;
    for (const [name, value] of Object.entries(fields)) if (value instanceof Reference) fields[name] = value.empty;
    component.isFilled = true;
  }
  for (const component of components) {
    try {
      component.onFilled();
    } catch (error) {
      reportError(error);
    }
  }
}
