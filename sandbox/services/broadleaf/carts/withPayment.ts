import type { Cart } from '../../../cart/Cart';
import type { Language } from '../../../catalogue/types';
import { findOrder } from '../../../orders/orders';
import { isGone } from '../../../orders/worth';
import type { Account } from '../../../people/accounts';
import { inSecondForm } from '../../../secondForms';
import type { World } from '../../../world';
import type { cartRecord } from './cartRecord';
import { paymentPart } from './paymentPart';
import { secondForm } from './secondForm';

/** A cart's record with its payment data. */
export function withPayment(
  world: World,
  cart: Cart,
  basicRecord: ReturnType<typeof cartRecord>,
  language: Language,
  account?: Account,
) {
  const { fee, feesTotal, way, cardAdjustments, totals, attributes, internalAttributes } = paymentPart(
    world,
    cart,
    language,
    account,
  );
  const record = inSecondForm(world) ? secondForm(cart, basicRecord) : basicRecord;
  const order = findOrder(world, cart.order);
  const isOnHold = order?.payments.some(({ state }) => state === 'on hold');
  return {
    ...record,
    ...totals,
    cartPricing: { ...record.cartPricing, feesTotal },
    ...(cart.order && { orderNumber: cart.order }),
    // Some shops only tell by the order that it isn't paid.
    ...(isOnHold && !inSecondForm(world) && { status: 'AWAITING_PAYMENT_RESULT' }),
    ...(order?.parcels.every(isGone) && { status: 'CANCELLED' }),
    cartItems: [...record.cartItems, ...fee],
    adjustments: [...record.adjustments, ...cardAdjustments],
    fulfillmentGroups: record.fulfillmentGroups.map((group) => ({
      ...group,
      attributes: { ...group.attributes, ...way },
    })),
    attributes: { ...record.attributes, ...attributes },
    internalAttributes: { ...record.internalAttributes, ...internalAttributes },
  };
}
