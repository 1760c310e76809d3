export * from './ad/index.ts';
export * from './core/index.ts';
export * from './facade/index.ts';
export * from './log/index.ts';
export * from './model/index.ts';
export * from './net/index.ts';
export * from './utils/index.ts';
