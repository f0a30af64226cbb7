import type {
  BroadleafCart,
  CartItem,
  FulfillmentGroup,
  Money,
} from '@/features/cart/broadleaf/BroadleafCart';
import { InventoryType } from '@/utils/constants/catalogue';
import { readAmount, roundAmount } from '@/utils/money';
import type { CollectVoucher } from '../models/Order';
import type { PaymentRecord } from './paidBy';

/** An ordered article. Its prices stand with its pieces in the parcels. */
interface OrderItem extends Omit<CartItem, 'quantity' | 'unitPrice' | 'total' | 'dependentCartItems'> {
  quantity?: number;
  /** Warranties and care plans. */
  dependentOrderItems?: (CartItem & { totalPrice?: { subTotal: number } })[];
}

/** Pieces of an article that travel together. */
interface FulfilmentItem {
  orderItemId?: string;
  quantity: number;
  unitMerchandisePrice?: Money;
  merchandiseSubtotal?: Money;
  merchandiseTotal?: Money;
  /** What is paid back for them, or would be. */
  merchandiseRefundAmount?: Money;
  estimatedTotalToRefund?: Money;
}

/** A parcel, with its way and its place. */
export interface Fulfilment extends Omit<FulfillmentGroup, 'fulfillmentItems'> {
  id?: string;
  fulfillmentID?: string;
  status?: string;
  items?: FulfilmentItem[];
}

/** An order in the order service's form. Its totals are written as those of a cart. */
export interface BroadleafOrder
  extends Pick<BroadleafCart, 'id' | 'orderNumber' | 'cartPricing' | 'adjustments' | 'loyaltyPoints'> {
  submitDate?: string;
  orderItems: OrderItem[];
  orderFulfilments?: Fulfilment[];
  payments?: PaymentRecord[];
  paymentInfo?: PaymentRecord[];
  clickCollectVoucherDetails?: CollectVoucher;
}

/** What the pieces cost, or what is paid back where that is told of all of them. */
export function worthOf(pieces: FulfilmentItem[]): number {
  const refunds = pieces.map((one) => (one.merchandiseRefundAmount ?? one.estimatedTotalToRefund)?.amount);
  const totals = pieces.map(({ merchandiseTotal }) => merchandiseTotal?.amount);
  const amounts = refunds.every(Boolean) ? refunds : totals;
  return roundAmount(amounts.reduce<number>((sum, amount) => sum + (readAmount(amount) ?? 0), 0));
}

/** Some orders tell only what all pieces of a parcel cost before reductions. */
function unitPriceOf({ unitMerchandisePrice, merchandiseSubtotal, quantity }: FulfilmentItem) {
  if (unitMerchandisePrice || !merchandiseSubtotal) return unitMerchandisePrice;
  return { ...merchandiseSubtotal, amount: roundAmount(merchandiseSubtotal.amount / quantity) };
}

/** Colours are known by their label, all else by its value. */
function choicesOf({ attributeChoices = {} }: OrderItem): CartItem['attributeChoices'] {
  const { ShadeColor, Color, ...others } = attributeChoices;
  const textOf = (choice: (typeof attributeChoices)[string]) =>
    typeof choice === 'object' ? choice.value : choice;
  return {
    ...Object.fromEntries(Object.entries(others).map(([name, choice]) => [name, textOf(choice)])),
    Color: ShadeColor ?? Color,
  };
}

function cartItemOf(
  { dependentOrderItems = [], ...item }: OrderItem,
  parcels: readonly Fulfilment[],
): CartItem {
  const pieces = parcels.flatMap(({ items = [] }) => items);
  const unitPrice = pieces[0] && unitPriceOf(pieces[0]);
  const { vendorCode } = item.internalAttributes ?? {};
  return {
    ...item,
    vendorRef: vendorCode as string | undefined,
    internalAttributes: {
      ...item.internalAttributes,
      conceptDelivery: parcels.some(({ type }) => type === InventoryType.CONCEPT_DELIVERY),
    },
    quantity: item.quantity ?? pieces.reduce((sum, { quantity }) => sum + quantity, 0),
    unitPrice,
    total: { currency: '', ...unitPrice, amount: worthOf(pieces) },
    attributeChoices: choicesOf(item),
    dependentCartItems: dependentOrderItems.map(({ totalPrice, ...part }) => ({
      total: totalPrice && { amount: totalPrice.subTotal, currency: '' },
      ...part,
    })),
  };
}

/** The order in the form of the cart that it was, from which the pages' lines and sums are made. */
export function cartOf({ orderItems, orderFulfilments = [], ...order }: BroadleafOrder): BroadleafCart {
  /** The parcels that have pieces of an article, with these alone. */
  const parcelsWith = (id: string) =>
    orderFulfilments
      .map((parcel) => ({ ...parcel, items: parcel.items?.filter(({ orderItemId }) => orderItemId === id) }))
      .filter(({ items }) => items?.length);
  return {
    ...order,
    version: 0,
    cartItems: orderItems.map((item) => cartItemOf(item, parcelsWith(item.id))),
    fulfillmentGroups: orderFulfilments,
  };
}
