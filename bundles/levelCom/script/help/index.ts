export * from './countdown-bar.ts';
export * from './goal-board.ts';
export * from './help-level.ts';
export * from './mood-meter.ts';
export * from './offer.ts';
export * from './purse.ts';
export * from './show-how.ts';
export * from './use-tool.ts';
