/** Orders that are kept on the device until they are done with, each under its id, in one text. */
import { parseJson } from '#libs/utils/json';
import { isObject } from '#libs/utils/type-util';
import type { Store } from '../data/store.ts';

export interface OrderInfo {
  pay_id: string;
  gift_price: string;
  pay_desc?: string;
  gift_id?: string;
  gift_type?: string;
  level_id?: string;
  token_type?: string;
  /** The game's own; it comes back with the result. */
  user_data: string;
  charge_money?: string;
  order_timestamp?: string;
  /** Given by the pay service. */
  order_id?: string;
  payment_status?: number;
  is_replenish?: number;
}

/** How a payment ended, for whoever asked the host for it. */
export type PayWord = 'success' | 'fail' | 'cancel';
export type PayHandler = (word: PayWord, info: OrderInfo, result?: unknown) => void;

export interface OrderEntry {
  info: OrderInfo;
  /** The host took the player's money. */
  isCharged?: boolean;
  /** The pay service was asked to settle it; its answer may have been lost. */
  isAsked?: boolean;
  /** Settled. What is left is to give the player what was bought. */
  isPaid?: boolean;
}

export class OrderBook {
  constructor(
    private readonly store: Store,
    private readonly item: string,
  ) {}

  all(): Record<string, OrderEntry> {
    const stored = parseJson(this.store.getItem(this.item, ''));
    return isObject(stored) ? (stored as Record<string, OrderEntry>) : {};
  }

  list(): OrderEntry[] {
    return Object.values(this.all()).filter(entry => entry?.info);
  }

  find(orderId: string | undefined): OrderEntry | undefined {
    const entry = orderId ? this.all()[orderId] : undefined;
    return entry?.info && entry;
  }

  /** False when the device has no room for it. */
  put(orderId: string, entry: OrderEntry): boolean {
    return this.write({ ...this.all(), [orderId]: entry });
  }

  /** Notes something about an order that is in the book. */
  note(orderId: string | undefined, notes: Partial<OrderEntry>): void {
    const entry = this.find(orderId);
    if (entry) this.put(orderId!, { ...entry, ...notes });
  }

  remove(orderId: string | undefined): void {
    if (!this.find(orderId)) return;
    this.write(Object.fromEntries(Object.entries(this.all()).filter(([id]) => id !== orderId)));
  }

  write(entries: Record<string, OrderEntry>): boolean {
    return this.store.setItem(this.item, JSON.stringify(entries));
  }
}

/** Orders of this device that the player may still have to get something for. */
export const openOrders = (store: Store): OrderBook => new OrderBook(store, 'ny_pay_params');
