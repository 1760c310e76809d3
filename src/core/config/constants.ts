/** The game's tuning: texts by key, compared as texts and turned into numbers or lists where they are read. */
import { GameData } from '../game-data.ts';
import type { ConstRow } from './tables.ts';

/** "1" or "0". With "1" the first eight switch their feature off; `offEndlessVit` and the last three switch on. */
export const switchKeys = [
  'offCdk',
  'offInvite',
  'offMiniGame',
  'offMoreGame',
  'offOnline',
  'offSign',
  'offTip',
  'offVit',
  'offEndlessVit',
  'isShowLevelLock',
  'skipChooseLevel',
  'startType',
] as const;

export const numberKeys = [
  'cachNum',
  'endlessVitVideoCount',
  'enterType',
  'enterTypeId',
  'initTipDifference',
  'levelMaskOpacity',
  'maxVit',
  'shareTime',
  'startTypeId',
  'unlockLevelVideoCount',
  'videoTip',
  'videoTipDifference',
  'videoTipDifferenceNext',
  'videoVit',
  'vitRecoveryTime',
] as const;

/** Comma lists that are read side by side; lists of one group are equally long. */
export const listGroups = [
  ['codeGift', 'codeGiftType', 'codeGiftGain'],
  ['inviteFriends', 'inviteFriendsType', 'inviteFriendsGain'],
  ['signType', 'signGain'],
  ['onlineTime', 'onlineVitGain'],
] as const;

export type ConstKey = (typeof switchKeys)[number] | (typeof numberKeys)[number] | (typeof listGroups)[number][number];

/** All keys are there: the bundle compiler sees to it. */
export type ConstInfo = Record<ConstKey, string>;

export function formatConstConfig(rows: readonly ConstRow[]): ConstInfo {
  return Object.fromEntries(rows.map(({ key, value }) => [key, value])) as ConstInfo;
}

/** Whether the switch stands at "1". */
export const constIsOn = (key: ConstKey): boolean => GameData.constInfo[key] === '1';

/** The fallback stands for an empty or missing value. */
export const constNumber = (key: ConstKey, fallback?: number): number => Number(GameData.constInfo[key] || fallback);

export const constList = (key: ConstKey): string[] => GameData.constInfo[key].split(',');

export const constNumbers = (key: ConstKey): number[] => constList(key).map(Number);
