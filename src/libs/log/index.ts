export * as Logger from './logger.ts';
export * as RLog from './r-log.ts';
export * from './td-sdk.ts';
