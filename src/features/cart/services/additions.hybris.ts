/*
 * Adds one article or a list to the cart, words a refusal, and does what follows a success.
 * `putIn` sends the request through `inCart`, with `reportFailure` around it. For a single article
 * it also puts the new piece count into the store. `afterAdd` must come later, since it dispatches
 * the read that brings the lines up to date, and the reports of the add.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { ApiClientError } from '@/api/ApiClientError';
import { HttpStatusCode } from '@/api/HttpConstants';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { I18nService } from '@/i18n/I18nService';
import type { RequestCallback } from '@/store/request';
import { StoreProviderService } from '@/store/StoreProviderService';
import { rememberShopperNow } from '@/store/shopperNow';
import { callFor, inCart } from '../currentCart';
import { type CartCall, CartRepository } from '../hybris/CartRepository';
import { refusalText } from '../hybris/refusalText';
import { reportFailure } from '../hybris/reportFailure';
import { CartActions } from '../state/CartActions';
import type { CartLevel } from '../state/CartRequests';
import { CartSelector } from '../state/CartSelector.hybris';
import { collapseRetailMediaAds } from '../state/collapseRetailMediaAds';
import { cartOf } from '../state/sharedCartSelector';

/** The article to add. */
export interface Article {
  /** A size, or a colour that has none. */
  code: string;
  quantity: number;
  /**
   * Sent for a single article only; the body for a list leaves it out.
   */
  regionCode?: string;
  /** The most pieces that one shopper may have, for the text of a refusal. */
  threshold?: number;
  /**
   * Takes effect only with `fromBasket` or with optimized adds switched off. In the other cases
   * the configuration decides between a full read and none.
   */
  getCartFields?: CartLevel;

  // Reports only
  fromBasket?: boolean;
  product?: object;
  selectedSize?: string;
  fromPage?: string;
  vueRecoInfo?: Record<string, unknown>;
  pageSource?: string;
  fromRecommendation?: boolean;
  searchTerm?: string;
  category?: string;
}

type Wanted = Article | readonly Article[];

/**
 * A type predicate is needed because `Array.isArray` alone does not rule out a readonly array in
 * the other branch.
 */
const isList = (wanted: Wanted): wanted is readonly Article[] => Array.isArray(wanted);

const store = () => StoreProviderService.getStore();

/** Body of the request. */
export function bodyOf(wanted: Wanted) {
  // The two forms name their fields differently: a list with 2 of 'A' gives `{
  // addToCartProductData: [{ productCode: 'A', quantity: 2 }] }`, the single article `{ code: 'A',
  // qty: 2 }`.
  if (isList(wanted)) {
    return {
      addToCartProductData: wanted.map(({ code, quantity }) => ({ productCode: code, quantity })),
    };
  }
  const { code, quantity, regionCode } = wanted;
  return { code, qty: quantity, ...(regionCode && { regionCode }) };
}

/** Answers to an add of several products that added nothing. */
const REFUSALS = ['NOSTOCK', 'BUNDLEPROMOTION.NOTAVAILABLE'];

async function addAll(call: CartCall): Promise<void> {
  const { statusCode } = await CartRepository.addMultipleProducts(call);
  // Compared in upper case, so 'noStock' is recognised too. A code that is not among the refusals
  // counts as success.
  const code = statusCode.toUpperCase();
  if (!REFUSALS.includes(code)) return;
  const reason = code === 'NOSTOCK' ? 'checkOut:productOutOfStockError' : 'checkOut:oops';
  // The request itself succeeded, so the refusal has to be thrown here for `reportFailure` and the
  // caller to notice it.
  throw new ApiClientError(I18nService.t(reason), { statusCode: HttpStatusCode.Ok });
}

async function putInAll(wanted: readonly Article[]): Promise<void> {
  const params = { isProductReference: true, fields: 'FULL' };
  // The answer's count is not stored, as it is for a single article; the full read in `afterAdd`
  // brings the new state.
  await inCart(async (ids) => reportFailure(addAll(await callFor(ids, params, bodyOf(wanted)))));
}

/** A step of `changeCart`. */
export async function putIn(wanted: Wanted): Promise<void> {
  if (isList(wanted)) return putInAll(wanted);
  // Taken before the request: the shopper may change while it is under way, and the count must not
  // land in another shopper's cart.
  const hasShopperChanged = rememberShopperNow();
  const params = { fields: 'DEFAULT', opt: ConfigHelper.isAddToCartOptimized() };
  const { totalQuantity } = await inCart(async (ids) =>
    reportFailure(CartRepository.addToCart(await callFor(ids, params, bodyOf(wanted)))),
  );
  // Read after the answer, so that the count is laid over the cart as it is now, not as it was
  // before the request.
  const { cart } = cartOf(store().getState());
  // After an add only the count is known until the cart has been read again.
  if (cart && !hasShopperChanged()) {
    // Only the count changes: a cart with 2 pieces and a `totalQuantity` of 3 shows 3, while its
    // lines stay the old ones.
    store().dispatch(CartActions.getCartSuccess({ ...cart, basketItemsCount: totalQuantity }, 'BASIC'));
  }
}

export function whyNot(error: unknown, wanted: Wanted): string {
  // The limit belongs to one article, so a refused list gets its text without one. Errors that
  // have no `details` get the general text.
  const threshold = isList(wanted) ? undefined : wanted.threshold;
  const { details } = error as Partial<ApiClientError>;
  return details ? refusalText(details, threshold) : I18nService.t('discovery:failedToAddToCart');
}

function reportBasket(): void {
  const cart = CartSelector.getCart(store().getState());
  if (cart) store().dispatch(AnalyticsActions.trackMoengageBasketViewed(cart));
}

/** The lines are read where they are shown, or where the configuration asks for it. */
function readAfterAdd({ fromBasket = false, getCartFields = 'BASIC' }: Article): UnknownAction[] {
  // With optimized adds on and `fromBasket` unset, the result is a FULL read if the configuration
  // enables it, or no read. With optimized adds off, `getCartFields` applies, or BASIC if it is
  // unset.
  const isShown = fromBasket || !ConfigHelper.isAddToCartOptimized();
  if (!isShown && !ConfigHelper.isATCFullCartEnabled()) {
    // No read follows whose callback could report the basket, so it is reported at once from the
    // store.
    reportBasket();
    return [];
  }
  const fields = isShown ? getCartFields : 'FULL';
  // Waits for a successful read, so that the report shows the cart with the new piece.
  const callback: RequestCallback = ({ status }) => status && reportBasket();
  return [CartActions.getCart({ fields, fromBasket, callback })];
}

function eventsOfAdd(added: Article): UnknownAction[] {
  const { product } = added;
  // The event describes the product, so an add without one is not reported.
  if (!product) return [];
  const { potentialPromotions = [] } = product as { potentialPromotions?: { title: string; code: string }[] };
  return [
    AnalyticsActions.trackAddToCart({
      product,
      quantity: added.quantity,
      size: added.selectedSize,
      page: added.fromPage,
      vueRecoInfo: added.vueRecoInfo,
      pageSource: added.pageSource,
      isFromRecommendation: added.fromRecommendation,
      searchTerm: added.searchTerm,
      category: added.category,
      promotionDetails: potentialPromotions.map(({ title, code }) => ({ title, code })),
    }),
  ];
}

export async function afterAdd(
  added: Article | readonly Article[],
  hasShopperChanged: boolean,
): Promise<void> {
  // The cart in the store may belong to someone else now, so neither a read nor a report would fit
  // this add.
  if (hasShopperChanged) return;
  const actions = isList(added)
    ? [collapseRetailMediaAds(), CartActions.getCart({ fields: 'FULL' })]
    : [...readAfterAdd(added), collapseRetailMediaAds(), ...eventsOfAdd(added)];
  // Dispatched in list order, without waiting for the read to finish before the next action goes
  // out.
  actions.forEach(store().dispatch);
}
