/**
 * What can be taken behind the buttons of a home screen. Each gift has a number, so that a new one is told from one that
 * was seen; 0 stands for none.
 */
import { constList, constNumbers, G_Playinfo, property } from '#core';
import { invitedFriends } from '../rewards/invited-friends.ts';

const SIGN_DAYS = 7;

/** An older record may hold something else. */
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

function signIn(): number {
  const [day, claimedToday] = G_Playinfo.getData(property.sign_day, property.sign_num);
  return claimedToday || day >= SIGN_DAYS ? 0 : day + 1;
}

/** Everybody is told the first code. */
function welcomeCode(): number {
  const [welcome] = constList('codeGift');
  return welcome && !listOf(G_Playinfo.getData(property.cdkey)).includes(welcome) ? 1 : 0;
}

/** The highest of the rewards for friends. */
function friends(): number {
  const claimed = listOf(G_Playinfo.getData(property.shareAwardList));
  const isDue = (needed: number, index: number) => invitedFriends() >= needed && !claimed.includes(index);
  return constNumbers('inviteFriends').map(isDue).lastIndexOf(true) + 1;
}

function online(): number {
  const [isReady, taken] = G_Playinfo.getData(property.is_can_get_online_vit, property.cur_online_vit_gain_count);
  return isReady ? taken + 1 : 0;
}

export const waitingGifts = {
  btn_sign: signIn,
  btn_change: welcomeCode,
  btn_friend: friends,
  btn_online_vit: online,
} as const;
