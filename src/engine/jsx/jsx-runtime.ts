/**
 * What the compiler calls for every tag of a prefab or a drawing.
 *
 * A lower-case tag is a piece of SVG, a component class or `Node` is a piece of a prefab,
 * and any other function is called at once with its properties and gives one of these.
 */

import type { AudioClip } from '../assets/audio-clip.ts';
import type { SpriteFrame } from '../assets/sprite-frame.ts';
import type { Component } from '../component.ts';
import type { Handler, HandlerText } from '../handler.ts';
import type { Node, NodeProps } from '../node.ts';
import type { SkeletonData } from '../skeleton/data.ts';

export type Child = Element | string | number | boolean | null | undefined | Child[];

export interface Element {
  type: string | Function;
  props: Record<string, unknown>;
  children: (Element | string)[];
}

interface BuildingBlock extends Function {
  /** Set by `Node` and by the base of all components: these are built later, not called. */
  isBuildingBlock?: true;
}

export function jsx(type: string | BuildingBlock, { children, ...props }: Record<string, unknown>): Element {
  if (typeof type === 'function' && !type.isBuildingBlock) return type({ ...props, children });
  return { type, props, children: flatten(children as Child) };
}

export const jsxs = jsx;
export const jsxDEV = jsx;

/** Several elements side by side without one around them. */
export function Fragment({ children }: { children?: Child }): Element {
  return { type: '', props: {}, children: flatten(children) };
}

function flatten(child: Child): (Element | string)[] {
  if (Array.isArray(child)) return child.flatMap(flatten);
  if (child === null || child === undefined || typeof child === 'boolean') return [];
  if (typeof child !== 'object') return [String(child)];
  return child.type === '' ? child.children : [child];
}

/** How a property of a component is written in a prefab: nodes, components and assets by name, handlers by method. */
type Written<T> = T extends Handler
  ? HandlerText
  : T extends Named
    ? string
    : T extends (infer Item)[]
      ? Item extends Handler | Named
        ? Written<Item> | Written<Item>[]
        : T
      : T;
type Named = Node | Component | SpriteFrame | AudioClip | SkeletonData;

type ComponentProps<C> = {
  [K in keyof C as K extends keyof Component ? never : C[K] extends Function ? never : K]?: Written<C[K]>;
} & { enabled?: boolean };

type PropsOf<Type, Plain> = Type extends abstract new (
  ...args: never[]
) => infer Instance
  ? Instance extends Node
    ? NodeProps
    : ComponentProps<Instance>
  : Plain;

type SvgValue = string | number | undefined;

export namespace JSX {
  export type Element = import('./jsx-runtime.ts').Element;
  export type ElementType = string | Function;
  export interface ElementChildrenAttribute {
    children: unknown;
  }
  export type LibraryManagedAttributes<Type, Plain> = PropsOf<Type, Plain>;
  export interface IntrinsicElements {
    [svgTag: string]: { children?: Child } & { [attribute: string]: SvgValue | Child };
  }
}
