/** Paid orders that were settled at a later start. Whoever sold them gives what was bought, then clears them. */
import { parseJson } from '#libs/utils/json';
import type { Store } from '../data/store.ts';
import type { OrderInfo } from './order-book.ts';

const ITEM = 'lostOrder';

/** The list is read on first use. */
type Data = Store & { lostOrder?: string[] };

function storedList(data: Data): string[] {
  const list = parseJson(data.getItem(ITEM, ''));
  return Array.isArray(list) ? list.map(String) : [];
}

/** False when the device has no room for it. */
export function addLostOrder(data: Data, { order_id, pay_id, user_data }: OrderInfo): boolean {
  const record = `${order_id}#${pay_id}#${user_data}`;
  data.lostOrder = storedList(data);
  // An earlier start may have died right after adding it.
  if (data.lostOrder.includes(record)) return true;
  data.lostOrder.push(record);
  return data.setItem(ITEM, JSON.stringify(data.lostOrder));
}

export const lostOrders = (data: Data) => ({
  getLostTradeInfoList(): string {
    if (!data.getItem(ITEM, '')) return '';
    data.lostOrder = storedList(data);
    return data.lostOrder.length ? JSON.stringify(data.lostOrder).replaceAll('"', '') : '';
  },

  /** Takes an order's id or its whole record. */
  clearTradeInfoList(order: string): void {
    const index = data.lostOrder?.findIndex(record => record === order || record.split('#')[0] === order) ?? -1;
    if (!data.lostOrder || index < 0) return;
    data.lostOrder.splice(index, 1);
    data.setItem(ITEM, JSON.stringify(data.lostOrder));
  },
});
