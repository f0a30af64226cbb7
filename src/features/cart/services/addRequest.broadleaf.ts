/*
 * Sends adds to the back end and does the follow-up work once they have succeeded.
 * `addToExistingOrNewCart` turns the articles into request items, looks up the basket's id and
 * picks the fitting call of `callAndStore`. `updateLinesAndReport` comes after it, because it
 * treats the articles as added. The `report` part of an article is kept out of the request and
 * serves that second stage only.
 */
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { findChoice, isSizeOption, variantOptionsOf } from '@/features/product/broadleaf/variants/options';
import { mediaTagsOf, type VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { isTagged } from '@/features/product/mediaTags';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import type { AddItemRequest } from '../broadleaf/BLCartRepository';
import type { BroadleafCart } from '../broadleaf/BroadleafCart';
import type { Article } from '../broadleaf/buildArticleToAdd';
import { callAndStore } from '../broadleaf/callAndStore';
import { VERSION_AHEAD } from '../broadleaf/createCartCaller';
import { setAsideStorage } from '../broadleaf/setAsideStorage';
import { findBasketId } from '../currentCart';
import { changeCart } from './changeCart';

export type { Article };

type Articles = Article | readonly Article[];

/**
 * One article becomes a list of one: `{ sku: 'A', quantity: 2, report }` gives `[{ sku: 'A',
 * quantity: 2 }]`.
 */
export const buildAddRequest = (articles: Articles): AddItemRequest[] =>
  [articles].flat().map(({ report: _report, ...item }) => item);

/** Loads the new cart, which also fetches the guest's token. If that fails, the next call tries again. */
function queueGuestCartRead({ id, version }: BroadleafCart): void {
  // Not awaited, so the add is complete without this read. The catch keeps a failure from ending
  // as an unhandled rejection.
  changeCart({
    send: () => callAndStore.getCart(id, { version: version + VERSION_AHEAD }),
  }).catch((error) => Logger.info('Reading the new cart failed', messageOf(error)));
}

async function createCartWith(item: AddItemRequest): Promise<void> {
  const { itemInternalAttributes } = item;
  const cart = await callAndStore.createCart({ addItemRequest: item, itemInternalAttributes });
  // The extra read is there for the guest's token, so signed-in shoppers skip it.
  if (!isSignedIn()) queueGuestCartRead(cart);
}

/** A step of `changeCart`. The back end adds all pieces, or none. */
export async function addToExistingOrNewCart(articles: Articles): Promise<undefined> {
  const items = buildAddRequest(articles);
  const cartId = await findBasketId();
  // A list, even of one article, takes the bulk call, and if there is no basket, an empty cart is
  // created first to get an id. A single article travels inside the creation request instead. An
  // empty id counts as no basket.
  if (Array.isArray(articles))
    await callAndStore.addManyItemToCart(cartId || (await callAndStore.createCart()).id, items);
  else if (cartId) await callAndStore.addItemToCart(cartId, items[0]);
  else await createCartWith(items[0]);
}

export const describeAddError = (error: unknown, _articles: Articles): string => messageOf(error);

function findChosenSize({ productData, selectedVariantOptions }: VariantChoice): string | undefined {
  const option = variantOptionsOf(productData).find(isSizeOption);
  // Stays undefined if the product has no size option. An empty label falls back to the value: ''
  // and 'M' give 'M'.
  const chosenSize = option && findChoice(selectedVariantOptions, option);
  return chosenSize?.label || chosenSize?.value;
}

/** The product with the chosen colour's picture and the chosen size's price in place of its usual ones. */
function findReportedProduct(choice: VariantChoice) {
  const { productData: product, productVariant } = choice;
  // The product's price steps in only for an undefined `priceInfo`, since defaults do not replace
  // null. `basePrice` has no such fallback and is undefined without a variant.
  const { priceInfo = product.priceInfo, defaultPrice: basePrice } = productVariant ?? {};
  const tags = mediaTagsOf(choice);
  const { primaryAsset, assets } = product;
  // The first image that carries any of the choice's tags wins. Without a match, the usual picture
  // stays.
  const picture = assets?.find((asset) => asset.type === 'IMAGE' && tags.some((tag) => isTagged(asset, tag)));
  return { ...product, primaryAsset: picture ?? primaryAsset, priceInfo, basePrice };
}

function reportAddedArticle({ quantity, sku, variantId, report }: Article): void {
  if (!report) return;
  // `source` is taken out of `facts`, so only the second report carries it.
  const { choice, source, ...facts } = report;
  const { productVariant, selectedVariantOptions } = choice;
  const product = findReportedProduct(choice);
  AnalyticsServiceHelper.trackAddToCart({ ...facts, product, quantity, selectedVariantOptions });
  AnalyticsServiceHelper.trackCdpCartUpdate({
    action: 'add',
    product,
    source,
    productVariant: sku || variantId,
    displayPrice: productVariant?.priceInfo?.price?.amount ?? 0,
    basePrice: productVariant?.defaultPrice?.amount ?? 0,
    total_quantity: quantity,
    size: findChosenSize(choice),
    isFromBasket: source === 'Cart',
  });
}

/** Strikes the articles off those set aside, and reports the add. */
export async function updateLinesAndReport(
  newArticles: Articles,
  _hasShopperChanged: boolean,
): Promise<void> {
  const articles = [newArticles].flat();
  // A failure is only logged: the goods are in the cart by now, so the add must still count as
  // done.
  await setAsideStorage
    .remove(articles.map(({ sku }) => sku))
    .catch((error) => Logger.warn('Striking off a set-aside line failed', messageOf(error)));
  articles.forEach(reportAddedArticle);
}
