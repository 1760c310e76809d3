export * from './authentication-config.ts';
export * from './dmp.ts';
export * from './login-model.ts';
export * from './share-config.ts';
