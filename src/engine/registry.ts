/** Component classes by the names under which prefabs, handlers and scenes find them. */
import type { Component } from './component.ts';

export type ComponentClass<C extends Component = Component> = new () => C;
type AnyComponentClass = abstract new () => Component;

const classes = new Map<string, ComponentClass>();
const names = new Map<Function, string>();

/**
 * Called as `register({ Level27 })`: a minifier renames classes, but not the keys of an object.
 * Two different classes of one name are a mistake, except after a hot reload, when the newer one counts.
 */
export function register(entries: Record<string, AnyComponentClass>): void {
  for (const [name, type] of Object.entries(entries)) {
    classes.set(name, type as ComponentClass);
    names.set(type, name);
  }
}

export const classNamed = (name: string): ComponentClass | null => classes.get(name) ?? null;

/** The registered name of a class or component; of an unregistered one, that of its nearest registered base. */
export function nameOfClass(subject: Function | Component): string {
  let type: Function | null = typeof subject === 'function' ? subject : subject.constructor;
  while (type && !names.has(type)) type = Object.getPrototypeOf(type);
  return type ? names.get(type)! : '';
}

export const resolveClass = (type: string | AnyComponentClass): AnyComponentClass | null =>
  typeof type === 'string' ? classNamed(type) : type;
