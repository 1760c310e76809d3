import { system } from '#engine/system';
import { surroundings } from '../core/surroundings.ts';
import { vq } from '../facade/vq.ts';
import { isEmpty } from './string-util.ts';

const marketChannels = ['应用宝', 'miit', '巨量'];
const testChannels = ['测试', 'webDebug', 'webLine', 'miit', 'gmLite', 'gmFull'];

/** In an app of the game's own, or inside a host. */
export const isIos = (): boolean => system.isIos || vq.getSystemInfoSync().platform === 'ios';

let currentUser: string | number | undefined;

export const isMarketChannel = (channel: string): boolean => marketChannels.includes(channel);
export const isTestChannel = (channel: string): boolean => testChannels.includes(channel);
/** No channel lets guests in at present. */
export const isGuestChannel = (_channel: string): boolean => false;

export function initUserId(uid: string | number): void {
  currentUser = uid;
  onCustomEvent({ module: '用户', type: '用户登录', value: '', des: '' });
}

/** Events before the login have no user to belong to and are dropped. */
export function onCustomEvent(event: { module: string; type: string; value: unknown; des: unknown }): void {
  if (!isEmpty(currentUser)) vq.onCustomEvent({ uid: currentUser!, ...event });
}

export function restartGame(): void {
  surroundings.stopAudio();
  vq.restartGame();
}
