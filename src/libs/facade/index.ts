import './sdk-bridge.ts';

export * from './game-config.ts';
export * from './types.ts';
export * from './vq.ts';
