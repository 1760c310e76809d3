/** The publisher's services, small enough to run in a test or beside the development server. */
import { base64ToText } from '#libs/utils/base64';
import { parseJson } from '#libs/utils/json';
import { signatureOf } from '#libs/utils/signature';
import type { AdConfig } from '../data/ad-config.ts';
import type { Fields } from '../host.ts';

export interface PaidOrder {
  id: string;
  payId: string;
  isPaid: boolean;
  isConsumed: boolean;
}

const player = { openid: 'the player', unionid: 'unionid', usercode: 'usercode' };

const served = (more: Fields = {}): Fields => ({ code: 200, ...more });
const refused = { code: 500, message: '拒绝' };

const interstitials =
  'pause load_msg active_plaqueA active_plaqueB back level_win level_fail game_out game_win extra_win game_fail ' +
  'level_up extra_fail';

/** Serves every position of the game. */
export const sampleAdConfig: AdConfig = {
  code: 200,
  adSource: [
    { sid: 1, code: 'unit-video', ecpm: 30, type: 'video' },
    { sid: 2, code: 'unit-plaque', ecpm: 20, type: 'plaque' },
    { sid: 3, code: 'unit-banner', ecpm: 5, type: 'banner' },
  ],
  strategys: [
    { name: 'video_waterfall', sids: [1], rates: [100] },
    { name: 'plaque_waterfall', sids: [2], rates: [100] },
    { name: 'banner_waterfall', sids: [3], rates: [100], interval: 30 },
  ],
  adPositions: [
    { name: 'home_mfzs', strategy: 'video_waterfall' },
    ...interstitials.split(' ').map(name => ({ name, strategy: 'plaque_waterfall' })),
  ],
  limit: { banner: 30, plaqueInterval: 0, videoInterval: 0 },
};

/** The record behind a request, in whichever of the forms it came. */
function recordIn(text: string): Fields {
  if (!text.startsWith('value=')) return (parseJson(text) as Fields) ?? fieldsIn(text);
  const inner = base64ToText(text.slice('value='.length));
  return (parseJson(inner) as Fields) ?? fieldsIn(inner);
}
const fieldsIn = (text: string): Fields => Object.fromEntries(text.split('&').map(pair => pair.split('=', 2)));

export class Publisher {
  /** Analytics, in the order of their arrival. */
  readonly records: Fields[] = [];
  readonly requests: { path: string; record: Fields }[] = [];
  readonly orders = new Map<string, PaidOrder>();
  /** What the host holds of the player's money, in units of the host. */
  balance = 0;
  adConfig: AdConfig = sampleAdConfig;
  trackRules: object[] = [];
  parameters: Fields = { tzcp: '60', ndcp: '60' };
  /** Replies in place of the usual ones, by path. */
  readonly replies = new Map<string, unknown>();

  constructor(private readonly appKey: string) {}

  /** The reply as it stands in JSON; undefined for an address that nobody serves. */
  answer(url: string, body?: string): unknown {
    const { pathname, search } = new URL(url);
    const record = recordIn(body ?? decodeURI(search).slice(1));
    this.requests.push({ path: pathname, record });
    if (this.replies.has(pathname)) return this.replies.get(pathname);
    if (record.sign && !this.isSigned(record)) return refused;
    return this.services[pathname]?.(record);
  }

  /** The host tells that it has taken a player's money: for an order, or for so much of its own currency. */
  take({ orderId, quantity }: { orderId?: unknown; quantity?: unknown }): void {
    const order = this.orders.get(String(orderId));
    if (order) order.isPaid = true;
    else this.balance += Number(quantity);
  }

  private isSigned({ sign, ...record }: Fields): boolean {
    return sign === signatureOf(record, this.appKey);
  }

  private readonly services: Record<string, ((record: Fields) => unknown) | undefined> = {
    '/v1/postLittleGameData': record => {
      this.records.push(record);
      return { res: 1 };
    },
    '/wxCodeToken/v2': () => player,
    '/tt/codeToken/v1': () => player,
    '/wxIconPush/v2': () => ({ gameConfig: { late_config: 'home_mfzs:1' } }),
    '/wx/share/v1/push': () => ({
      data: { level: [{ title: '这一关你会吗？', param1: 'from=share', imageUrlId: 'x', imageNumber: '7' }] },
      shareList: [{ title: '一起来找茬', imageUrl: '', query: 'from=menu' }],
    }),
    '/v2/littleGameExtend': () => this.adConfig,
    '/v4/reyunCfg': () => ({ errmsg: 'success', data: this.trackRules }),
    '/getTime': () => Date.now(),
    '/game_config/v4': () => served({ data: this.parameters }),
    '/code/v1/exchange': ({ code }) =>
      code === 'GIFT' ? served({ value: '100', message: '成功' }) : { code: 501, message: '兑换码无效' },
    '/xyx/pushmessage/v1/spiritNotice': () => served(),
    '/mail/v1/get': () => served({ data: [] }),
    '/forbidden/v1/get': () => served({ data: [] }),
    '/wxxyx/userinfo/update': () => served(),
    '/wxxyx/userinfo/getinfo': () => served({ data: { userInfo: { level: 3 } } }),
    ...Object.fromEntries(
      ['login', 'login/v2', 'report', 'report/v2'].map(command => [`/rkwx/game/${command}`, () => served()]),
    ),
    '/wx/getStorage': () => ({ list: [] }),
    '/wx/setStorage': () => ({ code: 0 }),
    '/pay/order/v1/generate': ({ payId }) => {
      const id = `order${this.orders.size + 1}`;
      this.orders.set(id, { id, payId: String(payId), isPaid: false, isConsumed: false });
      return served({ transactionId: id });
    },
    '/pay/order/v1/consume': ({ transactionId }) => {
      const order = this.orders.get(String(transactionId));
      if (!order?.isPaid || order.isConsumed) return refused;
      order.isConsumed = true;
      return served();
    },
    '/pay/order/v1/query': ({ transactionId }) => {
      const { isPaid, isConsumed } = this.orders.get(String(transactionId)) ?? {};
      return served({ isConsume: isConsumed, tradeState: isPaid ? 'SUCCESS' : 'NOTPAY' });
    },
    '/pay/order/v1/shipped': () => {
      const due = [...this.orders.values()].filter(({ isPaid, isConsumed }) => isPaid && !isConsumed);
      return served({ list: due.map(({ id, payId }) => ({ orderid: id, payId })) });
    },
    '/host/payment': payment => {
      this.take(payment);
      return served();
    },
    '/xyx/virtual/pay': ({ amt, openid }) => {
      if (openid !== player.openid || this.balance < Number(amt)) return refused;
      this.balance -= Number(amt);
      return served();
    },
  };
}
