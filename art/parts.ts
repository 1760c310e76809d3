/**
 * Ready pieces of prefabs, all in the house style. Each is a node with its components; `children` are added to it,
 * and all that a `<Node>` takes can be given as well.
 */
export * from './parts/buttons.tsx';
export * from './parts/dialog.tsx';
export * from './parts/field.tsx';
export * from './parts/panels.tsx';
export * from './parts/text.tsx';
export * from './parts/things.tsx';
export * from './parts/town.tsx';
