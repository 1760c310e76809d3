export * from './share-util.ts';
