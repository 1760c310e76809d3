import { clock } from '#engine/clock';
import { vq } from '../facade/vq.ts';
import { LoginModel } from '../model/login-model.ts';
import { getDate } from '../utils/time-util.ts';

/** Friday, Saturday and Sunday, from eight to nine in the evening. */
const DAYS = [5, 6, 0];
const HOUR = 20;

/** By the law, minors may play only at certain hours; whoever has not proved to be an adult counts as one. */
export const isMinor = (): boolean => LoginModel.instance.needAuthentication && !LoginModel.instance.isAdult;

export function mayNotPlayNow(): boolean {
  // One channel is checked by people who set the device's clock.
  const now = vq.getChannel() === 'miit' ? new Date(clock.now()) : getDate();
  return isMinor() && !(DAYS.includes(now.getDay()) && now.getHours() === HOUR);
}
