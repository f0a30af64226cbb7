/*
 * Turns a stored order into the order service's record. The cart is rebuilt from the order and
 * priced once, and that one result feeds the lines, the delivery groups and the parcels, so that
 * their ids and prices fit together. Cart lines are cut down to the fields an order shows, while
 * the prices of pieces come with the parcels. The second form has the same facts but renames some
 * fields and reshapes the free gifts' prices.
 */
import { find } from '../../../catalogue/catalogue';
import type { Language } from '../../../catalogue/types';
import { earningsByTier } from '../../../loyalty/followOrder';
import { cartOfOrder } from '../../../orders/cartOfOrder';
import { collectVoucher } from '../../../orders/collectVoucher';
import type { Order } from '../../../orders/Order';
import { isGone } from '../../../orders/worth';
import type { Means } from '../../../payment/payments';
import { chosenWay, pricedFor } from '../../../payment/tenders';
import { inSecondForm } from '../../../secondForms';
import type { World } from '../../../world';
import { refundRecord } from '../../refundRecord';
import { WALLET } from '../../returnCalls';
import { returnFacts } from '../../returnFacts';
import { picturesOf } from '../../search/pictureAddress';
import { cartRecord } from '../carts/cartRecord';
import { fulfillmentGroups } from '../carts/fulfillmentGroups';
import { moneyIn } from '../carts/moneyIn';
import { paymentPart } from '../carts/paymentPart';
import { codeOf } from '../wayCodes';
import { fulfilments } from './fulfilments';

/**
 * What an answer depends on besides the order: the state, the language of its texts, and the
 * address of the request, from which picture and tracking addresses are made.
 */
export interface Place {
  world: World;
  language: Language;
  url: string;
}

/**
 * Means that are missing here, such as applePay, fall back to the code of the cart's chosen way to
 * pay.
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

/**
 * Derived from cartRecord, so a field that is renamed there shows up here as a type error.
 */
type Item = ReturnType<typeof cartRecord>['cartItems'][number];
type Choices = Partial<Record<string, { label: string; value: string }>>;

/** Values by attribute name. Make-up has a shade for a colour. */
function choicesOf({ attributeChoices }: Item, colour: string) {
  // Color is taken out first because it keeps its label and value and changes only its key. For
  // the others the label becomes the value: with the key ShadeColor, a Color of label "Red" and
  // value "r1" stays as it is under ShadeColor, while a Size labelled "M" becomes label "Size",
  // value "M".
  const { Color, ...others } = attributeChoices as Choices;
  return {
    ...Object.fromEntries(
      Object.entries(others).map(([label, choice]) => [label, { label, value: choice?.label }]),
    ),
    ...(Color && { [colour]: Color }),
  };
}

/** A line of an order. Its prices are in the parcels, with its pieces. */
function orderItem(item: Item, isSecond: boolean) {
  const { id, sku, productId, name, quantity, imageAsset, itemAdjustments, attributes } = item;
  const { codCategoryRestrictedItem, isProductNonReturnable, isPreOrder, preOrderAvailableDate } = attributes;
  const { brandName, categoryNames } = attributes;
  const { inventoryType, concept, isFFSEnabled } = item.internalAttributes;
  // The sku must still be in the catalogue, or the whole record fails. The vendor may be absent;
  // its two fields are then undefined and vanish from the JSON.
  const { vendor } = find(sku)!.product.delivery;
  // The form of the answer alone picks the colour's key: the second form uses ShadeColor for every
  // line. It also tells a gift's total as a bare amount under totalPrice.
  return {
    id,
    sku,
    productId,
    name,
    quantity,
    imageAsset,
    attributeChoices: choicesOf(item, isSecond ? 'ShadeColor' : 'Color'),
    itemAdjustments,
    attributes: {
      brandName,
      categoryNames,
      codCategoryRestrictedItem,
      isProductNonReturnable,
      isPreOrder,
      preOrderAvailableDate,
    },
    internalAttributes: {
      inventoryType,
      concept,
      isFFSEnabled,
      vendorType: vendor?.type,
      vendorCode: vendor?.code,
    },
    dependentOrderItems: item.dependentCartItems.map(
      ({ id, name, imageAsset, total, internalAttributes }) => ({
        id,
        name,
        imageAsset,
        internalAttributes: { IS_FREE_GIFT_ITEM: internalAttributes.IS_FREE_GIFT_ITEM },
        ...(isSecond ? { totalPrice: { subTotal: total.amount } } : { total }),
      }),
    ),
  };
}

/** An order as the order service tells it. */
export function orderRecord({ world, language, url }: Place, order: Order) {
  const { number, placedAt, parcels, payments } = order;
  const cart = cartOfOrder(world, order);
  // The parcels pick their prices out of these lines by position, so the lines must keep the
  // order's sequence.
  const priced = pricedFor(world, cart);
  // Stock isn't looked up for an order: cartRecord gets 0 for every sku, so its stock figures mean
  // nothing here and shouldn't be passed on.
  const place = { language, address: picturesOf(url), stockOf: () => 0 };
  const { cartItems, cartPricing, adjustments } = cartRecord(cart, priced, place);
  const { base, bonus } = earningsByTier(order);
  const voucher = collectVoucher(cart, order);
  const isSecond = inSecondForm(world);
  const paid = payments.map(({ kind, amount, cardNumber }) => ({
    type: OWN_MONEY[kind] ?? codeOf(chosenWay(cart)),
    gatewayType: kind === 'wallet' ? WALLET : 'PASSTHROUGH',
    amount: String(amount),
    cardNumber,
  }));
  // Each parcel finds its delivery group by the cart line id of its first item, so the groups have
  // to come from the same cart as the lines.
  const orderFulfilments = fulfilments(order, {
    language,
    url,
    lines: priced.lines,
    groups: fulfillmentGroups(cart, priced, language),
  });
  // Both id and cartId are the cart's guid; the order's own number is only in orderNumber. The
  // fees total is written after the spread so that the order's cash fee replaces the one of the
  // rebuilt cart. The second form says paymentInfo for payments and fulfillmentID for a parcel's
  // id. A code is needed only while a payment awaits one and some parcel isn't gone.
  return {
    id: cart.guid,
    cartId: cart.guid,
    orderNumber: number,
    submitDate: new Date(placedAt).toISOString(),
    cartPricing: { ...cartPricing, feesTotal: moneyIn(order.country)(order.cashFee) },
    adjustments: [...adjustments, ...paymentPart(world, cart, language).cardAdjustments],
    [isSecond ? 'paymentInfo' : 'payments']: paid,
    orderItems: cartItems.map((item) => orderItem(item, isSecond)),
    orderFulfilments: isSecond
      ? orderFulfilments.map(({ id: fulfillmentID, ...one }) => ({ fulfillmentID, ...one }))
      : orderFulfilments,
    loyaltyPoints: base + bonus,
    isOtpRequiredForOrder: !parcels.every(isGone) && payments.some(({ state }) => state === 'awaits code'),
    isVerifyingPayemnt: payments.some(({ state }) => state === 'on hold'),
    clickCollectVoucherDetails: voucher && { offerDiscount: voucher.offerDiscount },
    applePayViaKnetData: knetPayment(order),
    ...returnFacts(order, language),
    refundData: refundRecord(world, order, codeOf),
  };
}
