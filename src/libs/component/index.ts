export * from './custom-button.ts';
export * from './device-risk-config.ts';
