import { useRef } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import type { ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { subjectOf } from '@/features/experiments/state/subjectOf';
import { ClickEvents, PageTypeEvents } from '@/features/experiments/vocabulary';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import { VueRecomendation } from '@/features/recommendations/vue/VueRecomendation';
import type { SearchProduct } from '@/models/SearchProduct';
import { GACustomDimensionKey } from '@/utils/AppConstants';
import { AlsoViewed } from '../../components/AlsoViewed';
import type { PageFacts } from '../pageFacts';
import { RecentlyViewedRail } from './RecentlyViewedRail';

type Facts = Pick<PageFacts, 'page' | 'product'>;

interface Props extends Facts {
  /** The shopper has come to the end of the page. */
  isReached: boolean;
}

/** Those of the page's own product: the store holds the rails of one product, a page beneath that one keeps its own. */
function useOwnRail(
  read: (state: RootState) => ProductRecommendations | null,
  subject: string,
): ProductRecommendations | null {
  const isOwn = useSelector(RecommendationSelector.productOfRails) === subject;
  const held = useSelector(read);
  const rail = useRef<ProductRecommendations>(null);
  if (isOwn && held?.products.length) rail.current = held;
  return rail.current;
}

const {
  marketPlaceProducts,
  youMayAlsoLikeRecommendations: youMayAlsoLike,
  customersRecentlyBoughtRecommendations: recentlyBought,
} = RecommendationSelector;

/** What the engine recommends beside a product, and what the shopper has looked at before. */
export function Rails({ page, product, isReached }: Props) {
  const { experiments, moves } = page;
  const asked = page.askedOf(product);
  const subject = subjectOf(asked);
  const sellers = useOwnRail(marketPlaceProducts, subject);
  const similar = useOwnRail(youMayAlsoLike, subject);
  const bought = useOwnRail(recentlyBought, subject);
  const press =
    (rail: ProductRecommendations | null) =>
    ({ id, name, imagePortrait, price, wasPrice }: SearchProduct) =>
      moves.openTile(
        { code: id, name, picture: imagePortrait, price, wasPrice },
        { listId: '', listName: rail?.title, listType: GACustomDimensionKey.pdpReco },
      );
  const hasSellers = sellers !== null && (product.isConLoc || product.isDropShip);
  const isVueOn = useSelector(RecommendationSelector.isVueRecommendationEnabled);
  const isReplaced = experiments.mpProductRecommendationVariantB && sellers !== null;
  if (isVueOn && product.code) {
    return (
      <>
        {isReached && (
          <VueRecomendation
            page="pdp"
            productId={product.colorVariantCode || product.code}
            isWithoutCrossSelling={experiments.isBoughtTogetherShown}
            onProductPress={press(null)}
          />
        )}
        {isReached && <RecentlyViewedRail product={product} onProductPress={press(null)} />}
      </>
    );
  }
  return (
    <>
      {hasSellers && (
        <RecommendationRail
          rail={sellers}
          events={{
            seen: ClickEvents.MARKETPLACE_RECOMMENDATION_PDP,
            pressed: ClickEvents.MARKETPLACE_RECOMMENDATION_CLICK_PDP,
          }}
          isReached={isReached}
          onProductPress={press(sellers)}
        />
      )}
      {!isReplaced && similar && (
        <RecommendationRail
          rail={similar}
          events={{ seen: PageTypeEvents.YOU_MAY_LIKE_EVENT, pressed: PageTypeEvents.YOU_MAY_LIKE_EVENT }}
          isReached={isReached}
          onProductPress={press(similar)}
        />
      )}
      {!isReplaced && !similar && isReached && (
        <AlsoViewed key={subject} product={asked} isReached moves={moves} />
      )}
      {isReached && experiments.isBoughtTogetherShown && (
        <RecommendationRail
          rail={bought}
          events={{
            seen: PageTypeEvents.IMPRESSION_EVENT_pdp_GoesWellWith_monetate,
            pressed: PageTypeEvents.CLICK_EVENT_pdp_GoesWellWith_monetate,
          }}
          onProductPress={press(bought)}
        />
      )}
      {isReached && <RecentlyViewedRail product={product} onProductPress={press(null)} />}
    </>
  );
}
