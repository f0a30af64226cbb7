import type {
  BroadleafCart,
  CartItem,
  FulfillmentGroup,
  Money,
} from '@/features/cart/broadleaf/BroadleafCart';
import { InventoryType } from '@/utils/constants/catalogue';
import { readAmount, roundAmount } from '@/utils/money';
import type { CollectVoucher } from '../models/Order';
import type { PaymentRecord } from './splitPayments';

/** An ordered article. Its prices are in the parcels. */
interface OrderItem extends Omit<CartItem, 'quantity' | 'unitPrice' | 'total' | 'dependentCartItems'> {
  quantity?: number;
  /** Warranties and care plans. */
  dependentOrderItems?: (CartItem & { totalPrice?: { subTotal: number } })[];
}

/** Pieces of an article in one parcel. */
interface FulfilmentItem {
  orderItemId?: string;
  quantity: number;
  unitMerchandisePrice?: Money;
  merchandiseSubtotal?: Money;
  merchandiseTotal?: Money;
  /** Refund for the pieces, actual or estimated. */
  merchandiseRefundAmount?: Money;
  estimatedTotalToRefund?: Money;
}

/** A parcel, with its delivery method and address. */
export interface Fulfilment extends Omit<FulfillmentGroup, 'fulfillmentItems'> {
  id?: string;
  fulfillmentID?: string;
  status?: string;
  items?: FulfilmentItem[];
}

/** An order in the order service's form. Its totals have the form of a cart's. */
export interface BroadleafOrder
  extends Pick<BroadleafCart, 'id' | 'orderNumber' | 'cartPricing' | 'adjustments' | 'loyaltyPoints'> {
  submitDate?: string;
  orderItems: OrderItem[];
  orderFulfilments?: Fulfilment[];
  payments?: PaymentRecord[];
  paymentInfo?: PaymentRecord[];
  clickCollectVoucherDetails?: CollectVoucher;
}

/** Price of the pieces, or their refund if the back end states it for all of them. */
export function priceOfPieces(pieces: FulfilmentItem[]): number {
  const refunds = pieces.map((one) => (one.merchandiseRefundAmount ?? one.estimatedTotalToRefund)?.amount);
  const totals = pieces.map(({ merchandiseTotal }) => merchandiseTotal?.amount);
  const amounts = refunds.every(Boolean) ? refunds : totals;
  return roundAmount(amounts.reduce<number>((sum, amount) => sum + (readAmount(amount) ?? 0), 0));
}

/** Some orders only give the price of all pieces together, before discounts. */
function unitPriceOf({ unitMerchandisePrice, merchandiseSubtotal, quantity }: FulfilmentItem) {
  if (unitMerchandisePrice || !merchandiseSubtotal) return unitMerchandisePrice;
  return { ...merchandiseSubtotal, amount: roundAmount(merchandiseSubtotal.amount / quantity) };
}

/** Colours are known by their label, all else by its value. */
function choicesOf({ attributeChoices = {} }: OrderItem): CartItem['attributeChoices'] {
  const { ShadeColor, Color, ...otherChoices } = attributeChoices;
  const textOf = (choice: (typeof attributeChoices)[string]) =>
    typeof choice === 'object' ? choice.value : choice;
  return {
    ...Object.fromEntries(Object.entries(otherChoices).map(([name, choice]) => [name, textOf(choice)])),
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
    total: { currency: '', ...unitPrice, amount: priceOfPieces(pieces) },
    attributeChoices: choicesOf(item),
    dependentCartItems: dependentOrderItems.map(({ totalPrice, ...part }) => ({
      total: totalPrice && { amount: totalPrice.subTotal, currency: '' },
      ...part,
    })),
  };
}

/** Converts an order back to its cart, from which pages read lines and totals. */
export function cartOf({ orderItems, orderFulfilments = [], ...order }: BroadleafOrder): BroadleafCart {
  /** Parcels that contain an article, without their other articles. */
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
