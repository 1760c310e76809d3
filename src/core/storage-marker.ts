/** A device that carries an older marker, or none, is cleared once of what earlier builds left there. */
import { storage } from '#engine';
import { SqlUtil, updateItems } from '#libs';
import { isRecordItem } from './player/record-items.ts';

const MARKER_ITEM = '__';
/** When the game first started here, as its facade noted a moment ago. */
const FIRST_START = 'loginTime';

/** The framework's encrypted items with the account, and with the copies of what the game server keeps. */
const accountKeys = [
  ...['login_uid', 'login_token', 'login_owner', 'login_newcomer', 'login_card', 'share_invitation'],
  ...['app_local_user_info', 'local_data_owner'],
];
const COPIED_KEYS = 'local_data_key';

/** What the publisher's services know: who the player is, where he came from, and which paid orders are still due. */
const publisherItems = [
  ...['rksdkOpenid', 'rksdkPtOpenid', 'rksdkUnionid', 'rksdkUserCode', 'rksdkOpenCode'],
  ...['ny_pay_params', 'lostOrder', 'TjPay'],
  ...['rksdkPid', 'rksdkBuyAccount', 'rksdkBuyChannel', 'customChannel', 'rksdkChannel', 'rksdkQuery', 'rksdkInit'],
  ...['ptActive', 'ptRegister', 'ptClueToken', 'ptAdId', 'ptCreativeId', 'ptGdtVid', 'ptWeiXinAdInfo', 'ptAd'],
  ...['ptCreateId', 'callback', 'ksCampaignId', 'ksUnitId', 'ksCreativeId', 'ksChannel', 'trackId', 'accountid'],
  ...['campaignid', 'creativeid', 'local_Ip', 'systemInfo', 'adConfig', 'gameConfig', 'rksdkTrackConfig'],
  ...['launch_date', 'reyun_launch_time', 'track_active_flag_3'],
];
const publisherCounters = /^(track_type_|ny_ad_type_)/;

export const hasMarker = (): boolean => storage.getItem(MARKER_ITEM) !== null;

/** What stays is never taken away, so that a phone may give up at any moment. */
export function setLocalTime(marker: string): void {
  if (storage.getItem(MARKER_ITEM) === marker) return;
  const copies = SqlUtil.get<string[]>(COPIED_KEYS, []).map(key => `local_data_${key}`);
  const account = [...accountKeys, COPIED_KEYS, ...copies].map(SqlUtil.storageKey);
  const kept = new Set([...account, ...publisherItems, ...updateItems, FIRST_START]);
  for (const item of storage.keys()) {
    if (!kept.has(item) && !isRecordItem(item) && !publisherCounters.test(item)) storage.removeItem(item);
  }
  storage.setItem(MARKER_ITEM, marker);
}
