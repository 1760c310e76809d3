export * from './report-manager.ts';
