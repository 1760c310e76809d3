import type { SdkSettings } from '../settings.ts';

/** Without a base there is no address: the request then fails instead of going astray. */
const at = (base: string, path: string): string => (base ? base + path : '');

/** Full addresses of the publisher's services; those left out are set by the game while it runs. */
export const endpoints = (
  { analytics, service, configuration, userServices, accountServer }: SdkSettings,
  isDouyin: boolean,
) => ({
  tjUrl: at(analytics, '/v1/postLittleGameData'),
  loginUrl: at(service, isDouyin ? '/tt/codeToken/v1' : '/wxCodeToken/v2'),
  pushUrl: at(service, '/wxIconPush/v2'),
  shareUrl: at(service, '/wx/share/v1/push'),
  generateUrl: at(service, '/pay/order/v1/generate'),
  consumeUrl: at(service, '/pay/order/v1/consume'),
  queryOrderUrl: at(service, '/pay/order/v1/query'),
  shippedOrderUrl: at(service, '/pay/order/v1/shipped'),
  subscribeUrl: at(service, '/xyx/pushmessage/v1/spiritNotice'),
  onLineUrl: at(service, '/game_config/v4'),
  cdKeyUrl: at(service, '/code/v1/exchange'),
  getStorageUrl: at(service, '/wx/getStorage'),
  setStorageUrl: at(service, '/wx/setStorage'),
  reYunUrl: at(configuration, '/v4/reyunCfg'),
  adConfigUrl: at(configuration, '/v2/littleGameExtend'),
  timeStampUrl: at(configuration, '/getTime'),
  getMailUrl: at(userServices, '/mail/v1/get'),
  getBlackUrl: at(userServices, '/forbidden/v1/get'),
  gameSysUrl: at(accountServer, '/rkwx/game'),
  updateUrl: undefined as string | undefined,
  getInfoUrl: undefined as string | undefined,
  gameSysLoginUrl: undefined as string | undefined,
  gameSysReportUrl: undefined as string | undefined,
});
