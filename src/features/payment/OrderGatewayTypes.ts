import type { OrderOutcome } from './orderOutcome';

/** What the shopper sees of a saved card. */
export interface SavedCard {
  /** "411111******1111" */
  number: string;
  holder: string;
  month: string;
  year: string;
  network: string;
}

/** What pays an order. It goes from the payment step straight to the back end, and is kept nowhere. */
export interface OrderSecrets {
  /** Of the card. */
  cvv?: string;
  /** What the phone's payment sheet has signed. */
  applePay?: object;
  /** What the gateway told of a card that was just typed. */
  typedCard?: Record<string, unknown>;
  savedCard?: SavedCard;
}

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
  /** What became of a cart whose answer was lost: "placed", "pending", "open" or "unknown". Orders nothing. */
  lookUp(wish: OrderWish): Promise<OrderOutcome>;
}
