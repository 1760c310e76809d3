export * from './help-level.ts';
export * from './mood-meter.ts';
export * from './use-tool.ts';
