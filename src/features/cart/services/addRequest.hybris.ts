import { ApiClientError } from '@/api/ApiClientError';
import { HttpStatusCode } from '@/api/HttpStatusCode';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';
import {
  buildCartCall,
  currentCartState,
  findBasketIds,
  storeMemberOrNewCart,
  toCartIds,
} from '../currentCart';
import { type CartCall, CartRepository } from '../hybris/CartRepository';
import { describeRefusal } from '../hybris/describeRefusal';
import { reportIfFails } from '../hybris/reportIfFails';
import { CartActions } from '../state/CartActions';
import type { CartIds, CartLevel } from '../state/CartRequests';
import { CartSelector } from '../state/CartSelector.hybris';
import { throwIfCartLocked } from './throwIfCartLocked';

export interface Article {
  /** A size, or a colour that has none. */
  code: string;
  quantity: number;
  regionCode?: string;
  /** The most pieces that one shopper may have, for the text of a refusal. */
  threshold?: number;
  getCartFields?: CartLevel;
  /** Added on the basket's page, which then shows the new line. */
  fromBasket?: boolean;

  // Reports only
  product?: object;
  selectedSize?: string;
  fromPage?: string;
  vueRecoInfo?: Record<string, unknown>;
  pageSource?: string;
  fromRecommendation?: boolean;
  searchTerm?: string;
  category?: string;
}

type Articles = Article | readonly Article[];

const isList = (articles: Articles): articles is readonly Article[] => Array.isArray(articles);

export function buildAddRequest(articles: Articles) {
  if (isList(articles)) {
    return {
      addToCartProductData: articles.map(({ code, quantity }) => ({ productCode: code, quantity })),
    };
  }
  const { code, quantity, regionCode } = articles;
  return { code, qty: quantity, ...(regionCode && { regionCode }) };
}

/** A response with a success status may still say that nothing was added. */
function throwIfNothingAdded(statusCode = '', soldOutText: TextKey, quantityAdded?: number): void {
  const texts: Partial<Record<string, TextKey>> = {
    NOSTOCK: soldOutText,
    'BUNDLEPROMOTION.NOTAVAILABLE': 'checkOut:oops',
  };
  const text = texts[statusCode.toUpperCase()];
  if (!text && Number(quantityAdded) !== 0) return;
  // Without a known reason, the basket has as many pieces as a shopper may buy.
  const errors = text ? [] : [{ type: 'CommerceCartModificationError', message: statusCode }];
  const details = { statusCode: HttpStatusCode.Ok, errors };
  throw new ApiClientError(text ? I18nService.t(text) : describeRefusal(details), details);
}

async function addProductOrThrow(call: CartCall) {
  const response = await CartRepository.addToCart(call);
  throwIfNothingAdded(response.statusCode, 'discovery:outOfStock', response.quantityAdded);
  return response;
}

/** The response tells no quantities: all products are added, or none. */
async function addProductsOrThrow(call: CartCall, products: readonly Article[]) {
  const piecesBefore = CartSelector.getBasketCount(getState());
  const { statusCode } = await CartRepository.addProducts(call);
  throwIfNothingAdded(statusCode, 'checkOut:productOutOfStockError');
  const totalQuantity = products.reduce((count, { quantity }) => count + quantity, piecesBefore);
  return { totalQuantity, quantityAdded: undefined };
}

/** The basket's ids. The first article opens it, unless the back end still gives out the cart that was just ordered. */
async function findOrOpenBasket(): Promise<CartIds> {
  const ids = (await findBasketIds()) ?? toCartIds(await storeMemberOrNewCart());
  await throwIfCartLocked(ids.cartId ?? '');
  return ids;
}

/** A step of `changeCart`. Resolves with the number of pieces that the stock allowed, if the back end tells. */
export async function addToExistingOrNewCart(articles: Articles): Promise<number | undefined> {
  const params = isList(articles)
    ? { isProductReference: true, fields: 'FULL' }
    : { fields: 'DEFAULT', opt: ConfigHelper.isAddToCartOptimized() };
  const ids = await findOrOpenBasket();
  const call = await buildCartCall(ids, params, buildAddRequest(articles));
  const { quantityAdded, totalQuantity } = await reportIfFails(
    isList(articles) ? addProductsOrThrow(call, articles) : addProductOrThrow(call),
  );
  const { cart } = currentCartState();
  // After an add only the count is known until the cart has been read again.
  if (cart?.code === ids.cartId)
    dispatch(CartActions.saveCart({ ...cart, totalUnitCount: totalQuantity }, 'BASIC'));
  return quantityAdded;
}

export function describeAddError(error: unknown, articles: Articles): string {
  const threshold = isList(articles) ? undefined : articles.threshold;
  const { details } = error as Partial<ApiClientError>;
  return details ? describeRefusal(details, threshold) : I18nService.t('discovery:failedToAddToCart');
}

function reportBasketViewed(): void {
  const cart = CartSelector.getCart(getState());
  // A basic answer has no lines, and would report an empty basket.
  if (cart?.entries.length) AnalyticsServiceHelper.trackMoengageBasketViewed(cart);
}

/** The lines are read where they are shown, or where the configuration asks for it. */
function pickReloadLevel({ fromBasket = false, getCartFields = 'BASIC' }: Article): CartLevel | undefined {
  if (fromBasket || !ConfigHelper.isAddToCartOptimized()) return getCartFields;
  return ConfigHelper.isATCFullCartEnabled() ? 'FULL' : undefined;
}

function reportAddedArticle(article: Article): void {
  const { product } = article;
  if (!product) return;
  const { potentialPromotions = [] } = product as { potentialPromotions?: { title: string; code: string }[] };
  AnalyticsServiceHelper.trackAddToCart({
    product,
    quantity: article.quantity,
    size: article.selectedSize,
    page: article.fromPage,
    vueRecoInfo: article.vueRecoInfo,
    pageSource: article.pageSource,
    isFromRecommendation: article.fromRecommendation,
    searchTerm: article.searchTerm,
    category: article.category,
    promotionDetails: potentialPromotions.map(({ title, code }) => ({ title, code })),
  });
}

/** Reads the cart as far as it is shown, and reports the add. */
export async function updateLinesAndReport(articles: Articles, hasShopperChanged: boolean): Promise<void> {
  if (hasShopperChanged) return;
  if (isList(articles)) {
    dispatch(CartActions.getCart({ fields: 'FULL' }));
    return;
  }
  const fields = pickReloadLevel(articles);
  if (fields)
    dispatch(CartActions.getCart({ fields, callback: ({ status }) => status && reportBasketViewed() }));
  else reportBasketViewed();
  reportAddedArticle(articles);
}
