import { isFinalRefusal } from '@/api/classifyFailure';
import { PerformanceReportingHelper } from '@/features/analytics/performance/PerformanceReportingHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';
import { messageOf } from '@/store/request';
import { rememberShopperNow, shopperNow } from '@/store/shopperNow';
import { Logger } from '@/utils/Logger';
import { singleFlight } from '@/utils/singleFlight';
import { findBasketId } from '../currentCart';
import { CartSelector } from '../state/CartSelector';
import {
  type Article,
  addToExistingOrNewCart,
  buildAddRequest,
  describeAddError,
  updateLinesAndReport,
} from './addRequest';
import { changeCart } from './changeCart';
import { reloadOrOpenBasket, reloadOrReplaceBasket } from './mergeOrOpenCart';
import { sendWaitingRemovals } from './sendWaitingRemovals';
import { throwIfCartLocked } from './throwIfCartLocked';
import { sendUnlessAdded } from './unansweredAdds';

export interface AddOutcome {
  /** "unknown" when no definite answer came. The next try finds out, and never adds twice. */
  result: 'added' | 'refused' | 'unknown';
  /** The reason for the refusal, as shoppers read it. */
  reason: string;
  /** Number of added pieces, if the back end tells. The stock may allow fewer than were asked for. */
  quantityAdded?: number;
}

const countPieces = (): number => CartSelector.getBasketCount(getState());

async function reportAddError(error: unknown): Promise<void> {
  const report = await PerformanceReportingHelper.getCartAPIErrorModel(error);
  AnalyticsServiceHelper.trackInternalAPIError(report);
}

/**
 * Adds to the basket, or to the next one if it is gone. Services refuse changes of such a basket in many ways, so it is
 * read then.
 */
async function addToOpenBasket(articles: Article | readonly Article[]): Promise<number | undefined> {
  const basketId = await findBasketId();
  try {
    return await addToExistingOrNewCart(articles);
  } catch (error) {
    if (!basketId || !isFinalRefusal(error)) throw error;
    await reloadOrReplaceBasket();
    if ((await findBasketId()) === basketId) throw error;
  }
  await throwIfCartLocked(await findBasketId());
  return addToExistingOrNewCart(articles);
}

/**
 * Everything is added to the basket here: one article, or several of which all are added or none. Creates the basket
 * when there is none. A second press during the first counts as the same press.
 */
export const addToBasket = singleFlight(
  async (articles: Article | readonly Article[]): Promise<AddOutcome> => {
    const hasShopperChanged = rememberShopperNow();
    const add = {
      key: JSON.stringify(buildAddRequest(articles)),
      quantity: [articles].flat().reduce((sum, { quantity }) => sum + quantity, 0),
      getCartId: () => CartSelector.getCart(getState())?.code,
      countShownPieces: countPieces,
      async reloadAndCountPieces() {
        await reloadOrOpenBasket();
        return countPieces();
      },
    };
    let quantityAdded: number | undefined;
    try {
      // A waiting removal of the same line must not remove the new piece too.
      await sendWaitingRemovals.current()?.();
      quantityAdded = await changeCart({
        fallbackText: 'discovery:failedToAddCart',
        async send() {
          // An unread basket is read first: otherwise, an add with a lost answer would seem successful.
          if (!CartSelector.isPieceCountKnown(getState()) && (shopperNow() || (await findBasketId()))) {
            await reloadOrOpenBasket();
            await throwIfCartLocked(await findBasketId());
          }
          return sendUnlessAdded(add, () => addToOpenBasket(articles));
        },
      });
    } catch (error) {
      Logger.warn('Adding to the cart failed', messageOf(error));
      // The performance log knows only adds of one article.
      if (!Array.isArray(articles)) reportAddError(error);
      return {
        result: isFinalRefusal(error) ? 'refused' : 'unknown',
        reason: describeAddError(error, articles),
      };
    }
    // From now on, product lists open without advertisements.
    if (!hasShopperChanged()) dispatch(ExperimentActions.setExperiences({ hasListingAds: false }));
    // Only the answer about a single article tells the number.
    const addedArticles =
      quantityAdded === undefined ? articles : { ...(articles as Article), quantity: quantityAdded };
    await updateLinesAndReport(addedArticles, hasShopperChanged());
    return { result: 'added', reason: '', quantityAdded };
  },
  (articles) => JSON.stringify(buildAddRequest(articles)),
);
