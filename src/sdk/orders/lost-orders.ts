/** Paid orders that were settled at a later start. The game gives what was bought, then takes them off this list. */
import { parseJson } from '#libs/utils/json';
import type { Rksdk } from '../rksdk.ts';
import type { OrderInfo } from './order-book.ts';

const ITEM = 'lostOrder';

function storedList({ data }: Rksdk): string[] {
  const list = parseJson(data.getItem(ITEM, ''));
  return Array.isArray(list) ? list.map(String) : [];
}

/** False when the device has no room for it. */
export function addLostOrder(sdk: Rksdk, { order_id, pay_id, user_data }: OrderInfo): boolean {
  const { data } = sdk;
  const record = `${order_id}#${pay_id}#${user_data}`;
  data.lostOrder = storedList(sdk);
  // An earlier start may have died right after adding it.
  if (data.lostOrder.includes(record)) return true;
  data.lostOrder.push(record);
  return data.setItem(ITEM, JSON.stringify(data.lostOrder));
}

export const lostOrders = (sdk: Rksdk) => ({
  getLostTradeInfoList(): string {
    const { data } = sdk;
    if (!data.getItem(ITEM, '')) return '';
    data.lostOrder = storedList(sdk);
    return data.lostOrder.length ? JSON.stringify(data.lostOrder).replaceAll('"', '') : '';
  },

  /** Takes an order's id or its whole record. */
  clearTradeInfoList(order: string): void {
    const { data } = sdk;
    const index = data.lostOrder?.findIndex(record => record === order || record.split('#')[0] === order) ?? -1;
    if (!data.lostOrder || index < 0) return;
    data.lostOrder.splice(index, 1);
    data.setItem(ITEM, JSON.stringify(data.lostOrder));
  },
});
