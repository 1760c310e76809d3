/** A device that carries an older marker, or none, is cleared once of what earlier builds left there. */
import { storage } from '#engine';
import { SqlUtil } from '#libs';

const MARKER_ITEM = '__';

/** What the publisher's services keep of who the player is and of orders that are paid but not delivered yet. */
const publisherItems = [
  'rksdkOpenid',
  'rksdkPtOpenid',
  'rksdkUnionid',
  'rksdkUserCode',
  'rksdkOpenCode',
  'ny_pay_params',
  'lostOrder',
  'TjPay',
];

const accountItems = ['login_uid', 'login_token', 'app_local_user_info'];
const SAVED_KEYS = 'local_data_key';

export const hasMarker = (): boolean => storage.getItem(MARKER_ITEM) !== null;

/** The player's account and progress outlive the clearing: `saveProgress` writes the record again at once. */
export function setLocalTime(marker: string, saveProgress: () => void): void {
  if (storage.getItem(MARKER_ITEM) === marker) return;
  const publisher = publisherItems.map(item => [item, storage.getItem(item)] as const);
  const savedKeys = SqlUtil.get<string[]>(SAVED_KEYS, []).map(key => `local_data_${key}`);
  const account = [...accountItems, SAVED_KEYS, ...savedKeys].map(key => [key, SqlUtil.get(key)] as const);
  storage.clear();
  storage.setItem(MARKER_ITEM, marker);
  for (const [item, value] of publisher) if (value !== null) storage.setItem(item, value);
  for (const [key, value] of account) if (value !== null) SqlUtil.set(key, value);
  saveProgress();
}
