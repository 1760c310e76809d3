/** The components that take part in the frames: nodes enter them and take them out, the loop calls them. */
import type { Component } from './component.ts';

export const unstarted = new Set<Component>();
export const updating = new Set<Component>();
export const lateUpdating = new Set<Component>();

export function takePart(component: Component): void {
  if (!component.isStarted) unstarted.add(component);
  if (component.update) updating.add(component);
  if (component.lateUpdate) lateUpdating.add(component);
}

export function takeOut(component: Component): void {
  for (const components of [unstarted, updating, lateUpdating]) components.delete(component);
}
