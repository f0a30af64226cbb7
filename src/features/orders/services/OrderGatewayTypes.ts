import type { OrderOutcome } from '../orderOutcome';
import type { OrderSecrets } from '../orderSecrets';

/** An order as it is asked for. */
export interface OrderWish {
  cartId: string;
  guid: string;
  /** Code of the way to pay. */
  paymentMode: string;
  /** Of the card that pays, saved or typed just now. */
  paymentInfoId?: string;
  qrtInstallmentInfoData?: object;
  subscribeNewsLetter?: boolean;
  /** For reports. */
  appliedVouchers?: string[];
  bankName?: string;
  walletName?: string;
}

/** Placing an order, whichever back end takes it. */
export interface Gateway {
  /** Never fails: what the back end refuses and what it leaves open are outcomes too. */
  place(wish: OrderWish, secrets: OrderSecrets): Promise<OrderOutcome>;
  /** What became of a cart whose answer was lost: "refused" without a code means that it still is a cart. */
  lookUp(wish: OrderWish): Promise<OrderOutcome>;
}
