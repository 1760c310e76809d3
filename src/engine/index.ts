export * from './events.ts';
export * from './storage.ts';
export * from './system.ts';
