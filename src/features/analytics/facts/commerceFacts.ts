import { ConfigHelper } from '@/config/ConfigHelper';
import { decodeAddress } from '@/utils/decodeAddress';
import { roundAmount } from '@/utils/money';
import type { BuyerRecord } from './buyerOf';

/**
 * Products, lines, baskets and orders in the form of all trackers, read from any model or answer of either root.
 * Fields without a reader here stay on the phone.
 */

interface Amount {
  value?: number;
  currencyIso?: string;
  amount?: number;
  currency?: string;
}
type Price = number | Amount | null;
type Named = { code?: string; name?: string };
/** A category with its path, such as "/Women/Shoes/c/women-shoes". */
type CategoryRecord = Named & { url?: string };

/** Each service nests the title in another way. */
interface Badge {
  title?: string;
  badges?: { title?: string } | null;
}

/** The fields that describe a product in models and answers. */
export interface ProductRecord {
  id?: string;
  code?: string;
  productId?: string;
  baseProduct?: string;
  baseProductPK?: string;
  baseProductId?: string;
  colorVariantCode?: string;
  sku?: string;
  name?: string;
  brand?: Named & { displayValue?: string };
  manufacturer?: string;
  concept?: string | Named;
  vendor?: Named;
  price?: Price;
  priceInfo?: { price?: Amount; priceTypeDetails?: { basePrice?: { bestPrice?: Amount } } };
  basePrice?: Amount;
  wasPrice?: Price;
  currencyCode?: string;
  selectedColor?: string;
  productVariantColor?: string;
  color?: string;
  selectedSize?: string;
  productVariantSize?: string;
  categories?: readonly CategoryRecord[];
  /** The same from the top down. */
  breadcrumb?: readonly CategoryRecord[];
  breadcrumbs?: readonly { label?: string; uri?: string }[];
  /** Codes only. */
  allCategories?: readonly string[];
  url?: string | Record<string, string>;
  conceptGroup?: string;
  conceptDepartment?: string;
  conceptClass?: string;
  season?: string;
  type?: string;
  stock?: { stockLevel?: number };
  badges?: readonly Badge[];
  imageUrl?: string;
  images?: readonly { url?: string }[];
  imagePortrait?: string;
  imageSquare?: string;
  primaryAsset?: { contentUrl?: string };
}

const amountOf = (price?: Price): number =>
  (typeof price === 'object' ? (price?.value ?? price?.amount) : price) ?? 0;
const currencyOf = (price?: Price): string =>
  (typeof price === 'object' && (price?.currencyIso || price?.currency)) || '';

const categoryPathOf = ({ url = '' }: CategoryRecord): string => `${url.split('/c/')[0]}/`;

/** The categories before a product's name in its address: "/Women/Bags/tote/p/907". */
function categoriesInAddress({ url = '', allCategories = [] }: ProductRecord) {
  const address = typeof url === 'string' ? url : (url[ConfigHelper.getLanguage()] ?? '');
  const path = /^\/(.+)\/[^/]+\/p\//.exec(address)?.[1];
  const names = path?.split('/').map(decodeAddress) ?? allCategories;
  return names.map((name, at) => ({ code: allCategories[at] ?? '', name }));
}

/**
 * Categories from the top level down to the product's own. Collections are left out: they say little about the
 * product.
 */
function categoriesOf(product: ProductRecord): { code: string; name: string }[] {
  const { categories = [], breadcrumb = [], breadcrumbs } = product;
  if (breadcrumbs) {
    return breadcrumbs.map(({ label = '', uri = '' }) => ({ code: uri.replace(/^\//, ''), name: label }));
  }
  const knownCategories = categories.length > 0 ? categories : [...breadcrumb].reverse();
  if (knownCategories.length === 0) return categoriesInAddress(product);
  const [ownCategory] = knownCategories;
  return knownCategories
    .filter((category) => categoryPathOf(ownCategory).startsWith(categoryPathOf(category)))
    .sort((one, other) => categoryPathOf(one).length - categoryPathOf(other).length)
    .map(({ code = '', name = '' }) => ({ code, name }));
}

export function productFacts(product: ProductRecord) {
  const { brand, concept, priceInfo, images = [] } = product;
  const price = priceInfo?.price ?? product.price;
  const currentPrice = amountOf(price);
  return {
    /** Code of the article or colour. */
    code: product.code || product.id || '',
    /** Code of the product that all colours and sizes belong to. */
    baseCode: product.baseProduct || product.baseProductId || product.productId || '',
    /** Hybris's own key of that product, the only one that its recommendation engine knows. */
    baseKey: product.baseProductPK ?? '',
    colourCode: product.colorVariantCode ?? '',
    sku: product.sku ?? '',
    name: product.name ?? '',
    brand: brand?.name || brand?.displayValue || product.manufacturer || '',
    concept: (typeof concept === 'object' ? concept.name : concept) ?? '',
    conceptCode: (typeof concept === 'object' ? concept.code : concept) ?? '',
    /** Empty where the shop itself sells it. */
    seller: product.vendor?.name ?? '',
    // Tiles of rails have none: all prices are in the shop's own currency.
    currency: currencyOf(price) || product.currencyCode || ConfigHelper.getISOCurrencyCode(),
    price: currentPrice,
    /** Never less than the price. */
    wasPrice: Math.max(
      currentPrice,
      amountOf(product.basePrice ?? priceInfo?.priceTypeDetails?.basePrice?.bestPrice),
      amountOf(product.wasPrice),
    ),
    colour: product.selectedColor || product.productVariantColor || product.color || '',
    size: product.selectedSize || product.productVariantSize || '',
    categories: categoriesOf(product),
    /** Where the shop's buyers place the product, from the group down to the type. Only Broadleaf's products say so. */
    assortment: [
      product.conceptGroup,
      product.conceptDepartment,
      product.conceptClass,
      product.season,
      product.type,
    ],
    stock: product.stock?.stockLevel,
    /** Labels on the product's picture. */
    tags: (product.badges ?? []).flatMap(({ title, badges }) => title || badges?.title || []),
    image:
      product.imageUrl ||
      images[0]?.url ||
      product.imagePortrait ||
      product.imageSquare ||
      product.primaryAsset?.contentUrl ||
      '',
  };
}

/** A line of a basket or of an order. A promotion of several products is one line that contains a line for each. */
export interface LineRecord {
  product?: ProductRecord | null;
  entries?: readonly LineRecord[];
  quantity?: number;
  totalPrice?: Amount | null;
  /** Of one piece. */
  basePrice?: Amount | null;
  color?: string;
  size?: string;
  promotionApplied?: boolean;
  potentialPromotion?: boolean | string;
}

export function lineFacts(line: LineRecord) {
  const { totalPrice, basePrice, quantity = 0 } = line;
  const product = productFacts(line.product ?? {});
  // A free line has a sum of 0. Parts of a bundle may have none, because they share one.
  const price = amountOf(totalPrice) / (quantity || 1) || (currencyOf(totalPrice) ? 0 : amountOf(basePrice));
  return {
    ...product,
    colour: line.color || product.colour,
    size: line.size || product.size,
    currency: currencyOf(totalPrice) || product.currency,
    quantity,
    /** Price after offers, without the rounding error of the division. */
    unitPrice: roundAmount(price, 6),
    hasOffer: Boolean(line.promotionApplied || line.potentialPromotion),
  };
}

/** Lines with a product each. */
const flatLines = (lines: readonly LineRecord[] = []): LineRecord[] =>
  lines.flatMap((line) => (line.entries?.length ? line.entries : [line]));

export interface CartRecord extends BuyerRecord {
  entries?: readonly LineRecord[];
  totalPrice?: Amount;
  cartPricing?: { total?: Amount };
  deliveryCost?: Amount;
  paymentCost?: Amount;
  deliveryMode?: Named;
  paymentMode?: Named;
  appliedVouchersInfo?: readonly { voucherCode?: string; name?: string; appliedValue?: Amount }[];
  totalWalletRedeemAmount?: Amount;
  storeCreditAmount?: Amount;
  loyaltyDiscount?: Amount;
  loyaltyRedeemedPointsAmount?: Amount;
  appliedGiftCards?: { giftCards?: readonly unknown[] };
  giftCardList?: readonly unknown[];
  totalLoyaltyPoints?: number;
}

/** Leaves out the basket's code and guid, which would open the basket of a guest. */
export function cartFacts(cart: CartRecord) {
  const { entries, totalPrice, appliedVouchersInfo = [] } = cart;
  const lines = flatLines(entries).map(lineFacts);
  return {
    lines,
    quantity: lines.reduce((sum, { quantity }) => sum + quantity, 0),
    currency: currencyOf(totalPrice) || ConfigHelper.getISOCurrencyCode(),
    /** Value of the whole basket, however it is paid. */
    total: amountOf(cart.cartPricing?.total) || amountOf(totalPrice),
    /** Amount still to pay, where the back end tells both. */
    left: amountOf(totalPrice),
    deliveryCost: amountOf(cart.deliveryCost),
    /** The fee for paying in cash. */
    paymentCost: amountOf(cart.paymentCost),
    deliveryMode: cart.deliveryMode?.name || (cart.deliveryMode?.code ?? ''),
    paymentMode: cart.paymentMode?.code ?? '',
    paymentName: cart.paymentMode?.name ?? '',
    /** Points that the order earns. */
    points: cart.totalLoyaltyPoints ?? 0,
    /** True when wallet or points have paid a part. */
    isWalletUsed: amountOf(cart.totalWalletRedeemAmount) + amountOf(cart.storeCreditAmount) > 0,
    arePointsUsed: amountOf(cart.loyaltyDiscount) + amountOf(cart.loyaltyRedeemedPointsAmount) > 0,
    isGiftCardUsed: Boolean(cart.appliedGiftCards?.giftCards?.length || cart.giftCardList?.length),
    vouchers: appliedVouchersInfo.map(({ voucherCode = '', name = '', appliedValue }) => ({
      code: voucherCode,
      name,
      amount: amountOf(appliedValue),
    })),
  };
}

export interface OrderRecord extends CartRecord {
  orderId?: string;
  orderNumber?: string;
  /** An order's number. A basket's code is never sent, because it opens the basket. */
  code?: string;
  totalTax?: Amount;
  newCustomerForSite?: boolean;
  newCustomerOverall?: boolean;
  status?: string;
  statusDisplay?: string;
}

export const orderFacts = (order: OrderRecord) => ({
  ...cartFacts(order),
  number: order.orderId || order.orderNumber || order.code || '',
  tax: amountOf(order.totalTax),
  status: order.status ?? '',
  statusText: order.statusDisplay ?? '',
  /** True for the buyer's first order in this shop, and in any shop of the group. */
  isFirstHere: order.newCustomerForSite ?? false,
  isFirstOfAll: order.newCustomerOverall ?? false,
});
