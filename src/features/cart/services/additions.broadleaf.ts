/*
 * Puts articles into the cart, then tidies up and reports. `putIn` strips the articles down to
 * request items and hands `inCart` two functions: one that adds to a cart by its id, and one that
 * creates a cart. `afterAdd` belongs after a successful `putIn`: it strikes the articles off the
 * set-aside lines and sends the reports from the `report` part that the request left out.
 */
import { TokenAccessorService } from '@/api/broadleaf/TokenAccessorService';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { chosenOf, isSizeOption, variantOptionsOf } from '@/features/product/broadleaf/variants/options';
import type { VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import type { Article } from '../broadleaf/articleOf';
import type { AddItemRequest } from '../broadleaf/BLCartRepository';
import type { BroadleafCart } from '../broadleaf/BroadleafCart';
import { VERSION_AHEAD } from '../broadleaf/cartCaller';
import { cartCalls } from '../broadleaf/cartCalls';
import { linesSetAside } from '../broadleaf/linesSetAside';
import { inCart, priceCartRequest } from '../currentCart';
import { changeCart } from './changeCart';

export type { Article };

type Wanted = Article | readonly Article[];

/** Body of the request. */
export const bodyOf = (wanted: Wanted): AddItemRequest[] =>
  [wanted].flat().map(({ report: _report, ...item }) => item);

/** Loads the new cart, which also fetches the guest's token. If that fails, the next call tries again. */
function fetchGuestToken({ id, version }: BroadleafCart): void {
  // A signed-in user needs no guest token, so the read would be of no use.
  if (TokenAccessorService.isUserLoggedIn()) return;
  // Not awaited: the article is already in the cart, and a failed read must not turn the add into
  // a failure.
  changeCart({
    send: () => cartCalls.getCart(id, { version: version + VERSION_AHEAD }),
  }).catch((error) => Logger.info('Reading the new cart failed', messageOf(error)));
}

async function createWith(item: AddItemRequest): Promise<void> {
  // The attributes stay inside the item as well. Beside it they are sent only if present, so the
  // request has no undefined key.
  const { itemInternalAttributes } = item;
  const cart = await cartCalls.createCart({
    addItemRequest: item,
    priceCartRequest: priceCartRequest(),
    ...(itemInternalAttributes && { itemInternalAttributes }),
  });
  fetchGuestToken(cart);
}

/** A step of `changeCart`. */
export async function putIn(wanted: Wanted): Promise<void> {
  const items = bodyOf(wanted);
  const addAll = (cartId: string) => cartCalls.addManyItemToCart(cartId, items);
  // A list, even of one article, uses the bulk call. Creating a cart then takes two requests: an
  // empty cart for its id, and the same `addAll` on it.
  if (Array.isArray(wanted)) {
    await inCart(addAll, async () =>
      addAll((await cartCalls.createCart({ priceCartRequest: priceCartRequest() })).id),
    );
  } else {
    const [item] = items;
    // A single article needs only one request without a cart, because it goes along in the
    // creation.
    await inCart<unknown>(
      (cartId) => cartCalls.addItemToCart(cartId, item),
      () => createWith(item),
    );
  }
}

export const whyNot = (error: unknown, _wanted: Wanted): string => messageOf(error);

/** Size as shoppers read it. */
function sizeIn({ productData, selectedVariantOptions }: VariantChoice): string | undefined {
  // Products without a size option, and choices without a size, give undefined. An empty label
  // falls back to the value.
  const option = variantOptionsOf(productData).find(isSizeOption);
  const chosen = option && chosenOf(selectedVariantOptions, option);
  return chosen?.label || chosen?.value;
}

function sendReport({ quantity, sku, variantId, report }: Article): void {
  // An article without `report` is added like the others but leaves no trace in the reports.
  if (!report) return;
  const { choice, source, ...facts } = report;
  const { productData: product, productVariant, selectedVariantOptions } = choice;
  AnalyticsServiceHelper.trackAddToCart({ ...facts, product, quantity, selectedVariantOptions });
  // Missing prices are reported as 0, and an absent or empty `sku` is replaced by the variant's
  // id.
  AnalyticsServiceHelper.trackCdpCartUpdate({
    action: 'add',
    product,
    source,
    productVariant: sku || variantId,
    displayPrice: productVariant?.priceInfo?.price?.amount ?? 0,
    basePrice: productVariant?.defaultPrice?.amount ?? 0,
    total_quantity: quantity,
    size: sizeIn(choice),
    isFromBasket: source === 'Cart',
  });
}

export async function afterAdd(added: Wanted, _hasShopperChanged: boolean): Promise<void> {
  const articles = [added].flat();
  // Errors end here as a warning, so the reports below are sent even if the striking off fails.
  await linesSetAside
    .strikeOff(articles.map(({ sku }) => sku))
    .catch((error) => Logger.warn('Striking off a set-aside line failed', messageOf(error)));
  articles.forEach(sendReport);
}
