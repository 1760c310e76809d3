export * from './custom-button.ts';
