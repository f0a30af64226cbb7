import type { EmiPlan } from '@/components/payment/EmiPlansView';
import type { Cart } from '@/features/cart/models/Cart';
import type { OrderSubTotalSummary } from '@/features/cart/models/OrderSubTotalSummary';
import type { PaymentMode } from './offeredModes';

/** A card that can pay: a saved one, or one that was typed just now. */
export interface PayingCard {
  id: string;
  holder: string;
  /** "411111******1111" */
  number: string;
  bin: string;
  /** Its network, as pictures are named. */
  network: string;
  month: string;
  year: string;
  isExpired: boolean;
  isDefault: boolean;
  /** What the gateway told of it, for the one order that it pays. */
  isTyped?: boolean;
}

/** The shopper's own money. */
export interface Purse {
  kind: 'wallet' | 'credit';
  balance: number;
  used: number;
  account?: string;
}

export interface Points {
  available: number;
  /** What one of them pays. */
  worth: number;
  /** As many as this cart can take. */
  most: number;
  /** As an amount. */
  used: number;
}

/** Where the articles go. What comes by e-mail goes to a person only. */
export interface Destination {
  kind: 'home' | 'store' | 'point' | 'contact';
  /** Of the person, or of the store. */
  name: string;
  lines: string[];
}

/** A bank whose cards pay month by month. */
export interface EmiBank {
  code: string;
  name: string;
  plans: EmiPlan[];
}

/** Everything that the payment step shows, from whichever back end. */
export interface Checkout {
  cart: Cart;
  ids: { cartId: string; guid: string };
  /** What is left to pay. */
  total: number;
  /** What the order comes to without a fee for cash, whoever pays it: the limits of ways to pay go by it. */
  worth: number;
  /** What is left in US dollars, in which some providers charge; 0 where the back end does not say. */
  dollars: number;
  /** What the order lacks of free delivery; 0 where that is no question. */
  missingForFree: number;
  modes: PaymentMode[];
  /** The one that the back end prices the cart for. */
  mode: string;
  cards: PayingCard[];
  /** Of the card that the cart is priced for, as far as it is told. */
  cardId: string;
  /** First digits of that card; empty without a discount of its own. */
  pricedBin: string;
  cashFee: number;
  /** Some of its articles are never paid at the door. */
  isBarredFromCash: boolean;
  /** Vendors send some of it themselves, and take no cash. */
  isFromVendors?: boolean;
  /** Nobody pays in cash just now, whatever is in the cart. */
  isCashBlocked?: boolean;
  isCollected: boolean;
  /** Of the address in the shopper's book to which it is brought; empty for everything else. */
  addressId: string;
  /** The collection point takes no cash. */
  isCashlessPoint?: boolean;
  destination?: Destination;
  /** When what needs no appointment comes or is ready, where the articles do not say it themselves. */
  promise?: string;
  /** The seller sits in another country: banks may charge for that, and points do not pay there. */
  isFromAbroad?: boolean;
  /** Apple Pay has a merchant of its own for each of the two gateways. */
  isSecondGateway?: boolean;
  purse?: Purse;
  points?: Points;
  takesGiftCards: boolean;
  /** For shoppers who choose to pay in instalments first, and then the card. */
  emiBanks?: EmiBank[];
  /** What the card's bank takes off. */
  cardSaving: number;
  rows: OrderSubTotalSummary[];
}
