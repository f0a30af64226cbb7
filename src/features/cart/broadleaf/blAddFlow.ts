import { TokenAccessorService } from '@/api/broadleaf/TokenAccessorService';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import type { CatalogueProduct } from '@/features/product/broadleaf/variants/CatalogueProduct';
import { valueNamed } from '@/features/product/broadleaf/variants/defaultSelection';
import { sizeProductsOf } from '@/features/product/broadleaf/variants/extendedSizes';
import {
  attributeOf,
  chosenOf,
  getVariantDisplayOptions,
  isSizeOption,
} from '@/features/product/broadleaf/variants/options';
import {
  addItemRequestOf,
  choiceWith,
  type VariantChoice,
} from '@/features/product/broadleaf/variants/variantChoice';
import { messageOf } from '@/store/request';
import { ProductType } from '@/utils/AppConstants';
import { Logger } from '@/utils/Logger';
import { singleFlight } from '@/utils/singleFlight';
import { addInTurn } from '../services/addInTurn';
import { addToBasketOnce } from '../services/addToBasketOnce';
import { changeCart } from '../services/changeCart';
import type { AddItemRequest } from './BLCartRepository';
import type { BroadleafCart } from './BroadleafCart';
import { VERSION_AHEAD } from './cartCaller';
import { cartCalls } from './cartCalls';
import { inCart, priceCartRequest } from './currentCart';
import { heldCart } from './keepCart';
import { linesSetAside } from './linesSetAside';

/** What goes into the basket. The chosen variant comes along for reports. */
export type BasketItem = AddItemRequest & { selectedVariantData?: object };

/** Where and how something was added. */
export interface AddReport {
  product: CatalogueProduct;
  choice?: VariantChoice;
  page?: string;
  pageSource?: string;
  category?: string;
  searchTerm?: string;
  discoverySource?: string;
  isFromRecommendation?: boolean;
  /** For customer data: "PLP", "PDP", "Cart" or "MyList". */
  source?: string;
}

interface AddOptions {
  /** Which warehouse brings a large item. */
  warehouseCode?: string;
  /** Sent once the item is in the basket. */
  report?: AddReport;
}

interface ManyOptions extends Omit<AddOptions, 'report'> {
  /** One for each item, in their order. */
  reports?: readonly AddReport[];
}

export type AddOutcome =
  | { isAdded: true; cart: BroadleafCart }
  /** Why not, in the shopper's words. */
  | { isAdded: false; message: string; error: unknown };

const toSend = (
  { selectedVariantData: _forReports, ...item }: BasketItem,
  warehouseCode?: string,
): AddItemRequest => ({
  ...item,
  ...(warehouseCode && { itemInternalAttributes: { warehouseCode } }),
});

/** The item is in the new cart already: a token that does not come is asked for again with the next call. */
function openToGuest({ id, version }: BroadleafCart): void {
  if (TokenAccessorService.isUserLoggedIn()) return;
  changeCart({
    name: 'getCart',
    send: () => cartCalls.getCart(id, { version: version + VERSION_AHEAD }),
  }).catch((error) => Logger.info('The new cart was not read again', messageOf(error)));
}

async function createWith(item: AddItemRequest): Promise<BroadleafCart> {
  const { itemInternalAttributes } = item;
  const cart = await cartCalls.createCart({
    addItemRequest: item,
    priceCartRequest: priceCartRequest(),
    ...(itemInternalAttributes && { itemInternalAttributes }),
  });
  openToGuest(cart);
  return cart;
}

const putIn = (item: AddItemRequest): Promise<BroadleafCart> =>
  inCart(
    (cartId) => cartCalls.addItemToCart(cartId, item),
    () => createWith(item),
  );

/** All or none. */
async function putInMany(items: AddItemRequest[]): Promise<BroadleafCart> {
  const addAll = (cartId: string) => cartCalls.addManyItemToCart(cartId, items);
  const { cart } = await inCart(addAll, async () =>
    addAll((await cartCalls.createCart({ priceCartRequest: priceCartRequest() })).id),
  );
  return cart;
}

/** As the shopper reads it. */
function sizeIn({ productData, selectedVariantOptions }: VariantChoice): string | undefined {
  const option = getVariantDisplayOptions(productData).find(isSizeOption);
  const chosen = option && chosenOf(selectedVariantOptions, option);
  return chosen?.label || chosen?.value;
}

function sendReport(item: BasketItem, { product, choice, source, ...facts }: AddReport): void {
  const { quantity, sku, variantId, selectedVariantData } = item;
  const { priceInfo, defaultPrice } = choice?.productVariant ?? {};
  AnalyticsServiceHelper.trackAddToCart({
    ...facts,
    product,
    selectedVariantData,
    quantity,
    selectedVariantOptions: choice?.selectedVariantOptions,
  });
  AnalyticsServiceHelper.trackCdpCartUpdate({
    action: 'add',
    product,
    source,
    productVariant: sku || variantId,
    displayPrice: priceInfo?.price?.amount ?? 0,
    basePrice: defaultPrice?.amount ?? 0,
    total_quantity: quantity,
    size: choice && sizeIn(choice),
    isFromBasket: source === 'Cart',
  });
}

async function run(
  items: BasketItem[],
  send: () => Promise<BroadleafCart>,
  reports: readonly (AddReport | undefined)[],
): Promise<AddOutcome> {
  const pieces = items.reduce((sum, { quantity }) => sum + quantity, 0);
  try {
    const added = await addInTurn({
      name: 'addItemToCart',
      send: () => addToBasketOnce(items, pieces, send),
    });
    const cart = added ?? heldCart()!;
    await linesSetAside
      .strikeOff(items.map(({ sku }) => sku))
      .catch((error) =>
        Logger.warn('A line that is in the basket again may come once more', messageOf(error)),
      );
    for (const [at, report] of reports.entries()) if (report) sendReport(items[at], report);
    return { isAdded: true, cart };
  } catch (error) {
    return { isAdded: false, message: messageOf(error), error };
  }
}

/** A second press while the first is under way is the same press. */
const once = singleFlight(
  (_key: string, start: () => Promise<AddOutcome>) => start(),
  (key) => key,
);

/**
 * The Broadleaf root's way into the basket, from wherever it is: it finds the cart or makes one, and never adds twice.
 *
 *   const choice = await blAddFlow.begin(sku);
 *   if (!blAddFlow.isReady(choice)) ...   // the shopper chooses colour and size
 *   const outcome = await blAddFlow.addChoice(choice, 1, { report: { product, page } });
 *   if (!outcome?.isAdded) ...            // nothing: a choice is missing
 */
export const blAddFlow = {
  /** A product with what is chosen of it at first, in the named size if it has that; nothing when there is none. */
  async begin(sku: string, id: string = sku, size = ''): Promise<VariantChoice | undefined> {
    const [product] = await BrowseRepository.getProductBySku(sku);
    if (!product) return undefined;
    const option = getVariantDisplayOptions(product).find(isSizeOption);
    const wanted = option && valueNamed(option, [size]);
    return choiceWith(product, wanted ? { [attributeOf(option)]: wanted } : {}, { id });
  },
  /** Whether there is nothing to choose. */
  isReady(choice: VariantChoice): boolean {
    const { productType, variants = [] } = choice.productData;
    return (
      productType === ProductType.STANDARD || (variants.length < 2 && sizeProductsOf(choice).length === 0)
    );
  },

  add(item: BasketItem, { warehouseCode, report }: AddOptions = {}): Promise<AddOutcome> {
    const wanted = toSend(item, warehouseCode);
    return once(JSON.stringify(wanted), () => run([item], () => putIn(wanted), [report]));
  },
  /** Nothing while a choice is missing: the shopper gets what was chosen, or nothing. */
  async addChoice(
    choice: VariantChoice,
    quantity = 1,
    options: AddOptions = {},
  ): Promise<AddOutcome | undefined> {
    const item = addItemRequestOf(choice);
    return item && blAddFlow.add({ ...item, quantity }, options);
  },
  /** Several at once, such as a complete look. */
  async addMany(
    items: BasketItem[],
    { warehouseCode, reports = [] }: ManyOptions = {},
  ): Promise<AddOutcome | undefined> {
    if (items.length === 0) return undefined;
    const wanted = items.map((item) => toSend(item, warehouseCode));
    return once(JSON.stringify(wanted), () => run(items, () => putInMany(wanted), reports));
  },
};
