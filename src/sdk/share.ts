/** Sharing by the publisher's wording, and handing over the push configuration. */
import type { Fields } from './host.ts';
import { json } from './requests.ts';
import type { Rksdk } from './rksdk.ts';

/** A share as the host takes it; empty when there is no wording for the strategy. */
function shareOf(sdk: Rksdk, strategy: string): Fields {
  const { isValueEnable } = sdk.tools;
  const placement = sdk.data.getSharePlacement(strategy);
  const share = { ...placement };
  if (isValueEnable(share.param1)) share.query = share.param1;
  if (isValueEnable(share.imageUrlId)) share.imageUrlId = share.imageNumber;
  return share;
}

/** The members under which one host looks for picture and extras. */
export function withTemplate(share: Fields): Fields {
  return Object.assign(share, { templateId: share.imageNumber, extra: share.param2 });
}

export function shareAppMessage(sdk: Rksdk, strategy: string): void {
  const share = shareOf(sdk, strategy);
  sdk.pt?.shareAppMessage(share);
  sdk.rkCommonFunc.tjSendShareEvent('onShare', share);
}

/** From now on the host's own share menu offers this strategy, each time with another wording. */
export function shareFromMenu(sdk: Rksdk, strategy: string): void {
  sdk.pt?.onShareAppMessage(() => {
    const share = shareOf(sdk, strategy);
    if (sdk.pt === sdk.tt) withTemplate(share);
    sdk.rkCommonFunc.tjSendShareEvent('onShare', share);
    return share;
  });
}

export function pushConfig(sdk: Rksdk): void {
  const { data } = sdk;
  const deliver = (push: unknown) => sdk.answerGame('PushConfigCallBack', json(push));
  if (data.pushData) return deliver(data.pushData);
  data.onDataReceivedFunc = deliver;
  data.initPushData(data.appid);
}
