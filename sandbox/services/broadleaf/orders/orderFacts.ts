/*
 * Gathers what an order's answer tells beyond its cart: number, buyer, points, payments, parcels,
 * returns and refunds. The cart is priced again for its line ids, and the parcels refer to those
 * lines by position, so cart and order must belong together. Parcels are first read by the shared
 * parcelRecord, with this service's words and item form, and then renamed by fulfilment.
 */
import type { Cart } from '../../../cart/Cart';
import type { Language } from '../../../catalogue/types';
import { isCourteous } from '../../../courtesy';
import { earningsByTier } from '../../../loyalty/followOrder';
import { collectVoucher } from '../../../orders/collectVoucher';
import type { Order, Parcel } from '../../../orders/Order';
import { pieceState } from '../../../orders/returnsState';
import { isGone } from '../../../orders/worth';
import type { Means } from '../../../payment/payments';
import { chosenWay, pricedFor } from '../../../payment/tenders';
import { findAccount } from '../../../people/accounts';
import type { World } from '../../../world';
import { parcelRecord, type StepWords } from '../../parcelRecord';
import { refundRecord } from '../../refundRecord';
import { WALLET } from '../../returnCalls';
import { returnFacts } from '../../returnFacts';
import { codeOf } from '../wayCodes';

/**
 * The type asks for a word for every step, so a new parcel step won't compile until it has one
 * here.
 */
const WORDS: StepWords = {
  placed: 'Submitted',
  packed: 'Processing',
  shipped: 'Despatched',
  delivered: 'Delivered',
  'ready to collect': 'ReadyForCollection',
  // A collected parcel counts as delivered.
  collected: 'Delivered',
  cancelled: 'Cancelled',
  'not delivered': 'NDR',
  'not collected': 'NOT_PICKED',
};

/**
 * Works in two stages: orderFacts fixes the order and the way to find a line id, and the result
 * goes to parcelRecord as itemOf. The piece's id joins parcel and position, so position 2 in
 * parcel "77/1" becomes "77/1/2".
 */
const itemIn = (order: Order, lineOf: (at: number) => string) => (at: number, parcel: Parcel) => {
  // The code decides nearly everything below: CE allows cancelling, RE returning, RI is a
  // requested return and R a finished one. Other codes leave returnStatus undefined.
  const { code, open } = pieceState(order, parcel, at);
  return {
    id: `${parcel.id}/${at}`,
    orderItemId: lineOf(at),
    // Gift cards stay as they are here.
    cancellable: code === 'CE' && parcel.by !== 'virtual',
    returnable: code === 'RE',
    // Goods can be sent back only after they have arrived.
    maximumReturnableQuantity: code === 'CE' ? 0 : open,
    returnStatus: code === 'RI' ? 'RETURN_REQUESTED' : code === 'R' ? 'RETURNED' : undefined,
  };
};

/**
 * A means without an entry here is told by the code of the way to pay that the cart has chosen.
 */
const OWN_MONEY: Partial<Record<Means, string>> = {
  wallet: 'STORE_CREDIT',
  credit: 'STORE_CREDIT',
  points: 'LOYALTY_PAYMENT',
  giftCard: 'GIFT_CARD',
  creditVoucher: 'DCN_VOUCHER',
};

/** Mobile payments in Kuwait use the banks' own network. */
const knetPayment = ({ number, country, payments }: Order) =>
  country === 'kw' && payments.some(({ kind, state }) => kind === 'applePay' && state === 'paid')
    ? {
        status: 'CAPTURED',
        transactionContext: { knet_payment_id: `1002${number}`, knet_reference_id: `R${number}` },
      }
    : undefined;

/** A parcel, whose state this service tells only as a code. Whether it is collected, the order says. */
const fulfilment = (
  world: World,
  { code, progressStatus, statusDisplay, clickCollect, ...more }: ReturnType<typeof parcelRecord>,
) => ({
  fulfillmentID: code,
  status: progressStatus,
  ...(isCourteous(world) && { statusDisplay, clickCollect }),
  ...more,
});

/** Facts that an order has in addition to its cart. */
export function orderFacts(world: World, cart: Cart, order: Order, language: Language, url: string) {
  const { number, placedAt, parcels, payments } = order;
  // May find nobody. The answer then has no customer id and takes the name from the cart's
  // recipient, if there is one.
  const account = findAccount(world, cart.owner);
  const { lines } = pricedFor(world, cart);
  const { base, bonus } = earningsByTier(order);
  // The position in the order must exist among the priced lines of the cart; otherwise reading its
  // line throws.
  const read = { words: WORDS, language, url, itemOf: itemIn(order, (at) => lines[at].line.id) };
  // A code is asked for only while a payment awaits one and at least one parcel isn't gone.
  // Payment ids count from 0, so order 77 with two payments has "77-0" and "77-1"; reordering the
  // payments would change them. Amounts are sent as text.
  return {
    orderNumber: number,
    orderId: number,
    submitDate: new Date(placedAt).toISOString(),
    customerRef: {
      customerId: account?.id,
      fullName: account ? `${account.firstName} ${account.lastName}` : cart.recipient?.name,
    },
    loyaltyPoints: base + bonus,
    isCod: payments.some(({ kind }) => kind === 'cash'),
    isOtpRequiredForOrder: !parcels.every(isGone) && payments.some(({ state }) => state === 'awaits code'),
    clickCollectVoucherDetails: collectVoucher(cart, order),
    applePayViaKnetData: knetPayment(order),
    isVerifyingPayemnt: payments.some(({ state }) => state === 'on hold'),
    orderFulfilments: parcels.map((parcel) => fulfilment(world, parcelRecord(order, parcel, read))),
    paymentInfo: payments.map(({ kind, amount, cardNumber }, at) => ({
      id: `${number}-${at}`,
      type: OWN_MONEY[kind] ?? codeOf(chosenWay(cart)),
      gatewayType: kind === 'wallet' ? WALLET : 'PASSTHROUGH',
      amount: String(amount),
      cardNumber,
    })),
    ...returnFacts(order, language),
    refundData: refundRecord(world, order, codeOf),
  };
}
