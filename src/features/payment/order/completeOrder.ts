import type { Cart } from '@/features/cart/models/Cart';
import type { SentOrder } from '@/features/cart/services/ordersAwaitingOutcome';
import { orderChoices } from '@/features/cart/state/orderChoices';
import { isCashWay } from '@/features/orders/waysToPay';
import { getChosenSlot } from '@/features/shipping/models/deliveryChoice';
import { writeModel } from '@/models/model';
import { isHybris } from '@/root';
import { mergeDeep } from '@/utils/mergeDeep';
import { pollUntil } from '@/utils/pollUntil';
import type { EndedOrder } from './orderOutcome';
import { PlaceOrderService } from './PlaceOrderService';
import { readOrderCode } from './readOrderOfCart';

type Json = Record<string, unknown>;

/** Offers, codes and payments that only the cart names at Hybris. */
const CART_FIELDS = [
  'hasPromotionApplied',
  'appliedProductPromotions',
  'appliedOrderPromotions',
  'appliedVouchersInfo',
  'productDiscounts',
  'loyaltyDiscount',
  'donationAmount',
];

/** The time that the shopper has chosen for large items. At Broadleaf, the order itself may not tell it. */
export function readChosenTime(cartId: string): Json {
  const { delivery } = orderChoices.of(cartId);
  const slot = delivery && getChosenSlot(delivery);
  return { customerReservedSlot: slot && [{ value: { date: slot.date, slot } }] };
}

/** Leaves out the numbers of gift cards, because the phone stores sent orders. */
export function readFieldsMissingInOrder(cart: Cart): Json {
  const json = writeModel(cart);
  const giftCards = cart.appliedGiftCards.giftCards.map(({ amount }) => ({ amount: writeModel(amount) }));
  return {
    ...Object.fromEntries(CART_FIELDS.map((name) => [name, json[name]])),
    appliedGiftCards: { giftCards },
  };
}

/**
 * The order with all that its confirmation needs. The shop's answer and the bank's page may leave out its number, its
 * codes, and what paid for it.
 */
export async function completeOrder(
  { request, shopper, orderAtBank }: SentOrder,
  { kind, order }: EndedOrder,
): Promise<Json | undefined> {
  const { total, ownMoney, appliedVouchers, paymentMode, cartFields } = request;
  const isGuestOrder = shopper === '';
  let knownOrder: Json = mergeDeep({}, orderAtBank, order);
  // Guests can't look up their orders at Hybris.
  if (kind === 'placed' && !readOrderCode(knownOrder) && !(isHybris && isGuestOrder)) {
    const newOrder = await pollUntil(
      () => PlaceOrderService.readNewOrder(request, isGuestOrder),
      (readOrder) => Boolean(readOrderCode(readOrder)),
    );
    knownOrder = mergeDeep(knownOrder, newOrder);
  }
  if (Object.keys(knownOrder).length === 0) return undefined;
  const paid = isHybris ? { totalPrice: { value: total } } : { actualCartTotal: { amount: total } };
  // Cash mostly waits for a code. At Broadleaf, only the order itself tells when it doesn't.
  const isOtpRequiredForOrder = !isHybris && isCashWay(paymentMode);
  return mergeDeep({ ownMoney, appliedVouchers, isOtpRequiredForOrder, ...paid }, knownOrder, cartFields);
}
