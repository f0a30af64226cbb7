import { ConfigHelper } from '@/config/ConfigHelper';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import { hasCovers } from '@/features/product/broadleaf/covers';
import type { CatalogueProduct } from '@/features/product/broadleaf/variants/CatalogueProduct';
import { useOptionalData } from '@/store/useOptionalData';
import { DateUtil } from '@/utils/DateUtil';

const STARS = [1, 2, 3, 4, 5];

/** The reviews; undefined if there are some, but nothing is known about them. */
async function loadReviews(productId: string) {
  const [{ averageRating = 0, totalRatings, ratingCounts }, ratings] = await Promise.all([
    BrowseRepository.getProductReviewSummary(productId),
    BrowseRepository.getProductReviews(productId),
  ]);
  const writtenReviews = ratings.filter(({ title, reviewText }) => title || reviewText);
  if (ratings.length > 0 && writtenReviews.length === 0 && !totalRatings) return undefined;
  return {
    facts: {
      average: averageRating,
      ratings: totalRatings,
      stars: ratingCounts ? STARS.map((star) => ratingCounts[star] ?? 0) : [],
      hasMoreReviews: ratings.length >= ConfigHelper.getFetchReviewsPageSize(),
    },
    reviews: writtenReviews.map(({ id, title, reviewText, rating, nickName, createdOn }) => ({
      id,
      headline: title,
      comment: reviewText,
      rating,
      principalName: nickName,
      displayDate: DateUtil.dayMonthYear(createdOn),
    })),
  };
}

/** Data of other services about a product and its chosen article. The page never waits for them. */
export function useSideFacts(product: CatalogueProduct | undefined, article: string) {
  const { id = '', sku = '' } = product ?? {};
  const productReviews = useOptionalData(loadReviews, id);
  const features = useOptionalData(BrowseRepository.getProductFeatureBySku, sku);
  const messages = useOptionalData(
    (productId) => BrowseRepository.getProductMarketingMessages([productId], [sku], 'PDP'),
    id,
  );
  const gifts = useOptionalData(BrowseRepository.getFreeGiftItem, hasCovers() ? article : '');
  const message = messages?.[sku];
  const isCashback = message?.displayTitle.toLowerCase() === 'cashback';
  return {
    productReviews,
    features: features ?? [],
    gifts: gifts ?? [],
    /** Cashback appears beside the points, where the shop shows it. */
    offer: isCashback ? undefined : message,
    cashback: isCashback && ConfigHelper.isCashbackNudgeEnabled() ? message?.displayDescription : undefined,
  };
}

export type SideFacts = ReturnType<typeof useSideFacts>;
