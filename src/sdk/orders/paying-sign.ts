/** The host's "支付中", which keeps the player from the game for as long as a purchase is undecided. */
import { PATIENCE_SECONDS } from '../ask-host.ts';
import type { Rksdk } from '../rksdk.ts';
import type { OrderInfo } from './order-book.ts';

export const payingSign = (sdk: Rksdk) => {
  const undecided = new Set<OrderInfo>();

  return {
    /** Anew at each step of the purchase. When one takes too long, the player goes on in the game meanwhile. */
    showPaying(purchase: OrderInfo): void {
      const { pt, wx, tt } = sdk;
      if (pt !== wx && pt !== tt) return;
      undecided.add(purchase);
      pt?.showLoading('支付中', PATIENCE_SECONDS, () => {
        undecided.clear();
        pt.hideLoading();
      });
    },

    /** The sign stays for a purchase that has begun since. */
    hidePaying(purchase: OrderInfo): void {
      undecided.delete(purchase);
      if (!undecided.size) sdk.pt?.hideLoading();
    },
  };
};
