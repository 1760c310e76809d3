export * from './faces.ts';
export * from './looks.ts';
export * from './motions.ts';
export * from './person.ts';
export type * from './pose.ts';
