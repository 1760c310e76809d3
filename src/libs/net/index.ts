export { type Answer, ErrorCode, type GameRequest, type NetError } from './game-server-client.ts';
export * from './http-helper.ts';
export * from './http-manager.ts';
export type { GameData, GameRecord } from './local-game-data.ts';
export type { LoginParams } from './login-request.ts';
export * from './orvgame-http.ts';
export * from './vq-http.ts';
export * from './ws-manager.ts';
