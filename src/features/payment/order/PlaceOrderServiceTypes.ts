import type { CartState } from '@/features/cart/services/ordersAwaitingOutcome';
import type { ApplePayAnswer } from '@/platform/ApplePayTypes';
import type { PayingCard } from '../checkout/Checkout';
import type { OrderOutcome } from './orderOutcome';

/** Secrets for paying an order. They go from the payment step straight to the back end and are stored nowhere. */
export interface OrderSecrets {
  /** The card that pays, saved or just typed. */
  card?: PayingCard;
  /** Its security code. */
  cvv?: string;
  /** Signed response of the phone's payment sheet. */
  applePay?: ApplePayAnswer;
  /** The gateway's response for a card that was just typed. */
  gatewayRecord?: Record<string, unknown>;
}

/** The request for an order. */
export interface PlaceOrderRequest {
  cartId: string;
  guid: string;
  /** Amount on the button that was pressed. */
  total: number;
  /** What gift cards, wallet, points and credit pay. */
  ownMoney?: number;
  /** Code of the way to pay. */
  paymentMode: string;
  qrtInstallmentInfoData?: object;
  subscribeNewsLetter?: boolean;
  /** Promo codes, for reports, and for the next basket if the order fails. */
  appliedVouchers?: string[];
  /** Fields of the cart that its order needs, too. */
  cartFields?: Record<string, unknown>;
  /** Number of the order, if the shop has made it before its payment. */
  orderCode?: string;
  bankName?: string;
}

/** What a cart has become, with its order as the back end sends it. */
export interface SentCart {
  state: CartState;
  order?: Record<string, unknown>;
}

/** Places orders at either back end. */
export interface PlaceOrderService {
  /** Never rejects: refusals and open results are outcomes too. */
  place(request: PlaceOrderRequest, secrets: OrderSecrets): Promise<OrderOutcome>;
  /** Finds out what became of a sent cart. Never orders anything. Also finds a guest's cart after somebody has signed in. */
  readSentCart(request: PlaceOrderRequest, isGuestOrder: boolean): Promise<SentCart>;
  /** Reads an order that the shop has just confirmed. */
  readNewOrder(request: PlaceOrderRequest, isGuestOrder: boolean): Promise<Record<string, unknown>>;
  /** The token that opens a guest's order when its code is entered. */
  getGuestToken(cartId: string): Promise<string | undefined>;
}
