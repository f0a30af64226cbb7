import { useSelector } from 'react-redux';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { subjectOf } from '@/features/experiments/state/subjectOf';
import { ClickEvents, Pages, PageTypeEvents } from '@/features/experiments/vocabulary';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import { useRailTabs } from '@/features/recommendations/components/useRailTabs';
import { VueRecommendation } from '@/features/recommendations/vue/VueRecommendation';
import { GACustomDimensionKey } from '@/utils/constants/gaCustomDimensions';
import { ListNamesForScreens } from '@/utils/constants/screens';
import { AlsoViewed } from '../../components/AlsoViewed';
import { useOwnRail } from '../../hooks/useOwnRail';
import { openFromRail } from '../../moves/openFromRail';
import type { PageFacts } from '../pageFacts';
import { AboveViewed } from './AdAt';
import { BoughtTogether } from './BoughtTogether';
import { RecentlyViewedRail } from './RecentlyViewedRail';

interface Props extends Pick<PageFacts, 'page' | 'product'> {
  /** True once the shopper has scrolled to the end of the page. */
  isReached: boolean;
}

const sellersEvents = {
  seen: ClickEvents.MARKETPLACE_RECOMMENDATION_PDP,
  pressed: ClickEvents.MARKETPLACE_RECOMMENDATION_CLICK_PDP,
  listType: GACustomDimensionKey.pdpReco,
};
const similarEvents = {
  pressed: PageTypeEvents.YOU_MAY_LIKE_EVENT,
  listType: GACustomDimensionKey.pdpReco,
};

/** The engine's recommendations, and recently viewed products. */
export function Rails({ page, product, isReached }: Props) {
  const { experiments, moves } = page;
  useRailTabs(Pages.PDP);
  const engineProduct = page.engineProductOf(product);
  const subject = subjectOf(engineProduct);
  const sellers = useOwnRail(RailSelector.marketPlaceProducts, subject);
  const similar = useOwnRail(RailSelector.youMayAlsoLikeRecommendations, subject);
  const isReplaced = experiments.mpProductRecommendationVariantB && sellers !== null;
  const isVueOn = useSelector(ExperimentSelector.isVueRecommendationEnabled);
  if (isVueOn && product.code) {
    return (
      isReached && (
        <>
          <VueRecommendation
            page="pdp"
            productId={product.colorVariantCode || product.code}
            isWithoutCrossSelling={experiments.boughtTogetherB}
            heartsOn={ListNamesForScreens.productDetails}
            onProductPress={openFromRail(moves)}
          />
          <RecentlyViewedRail product={product} onProductPress={openFromRail(moves)} />
        </>
      )
    );
  }
  return (
    <>
      {(product.isConLoc || product.isDropShip) && (
        <RecommendationRail
          rail={sellers}
          events={sellersEvents}
          isReached={isReached}
          heartsOn={ListNamesForScreens.productDetails}
          onProductPress={openFromRail(moves, sellers?.title)}
        />
      )}
      {!isReplaced && similar && (
        <RecommendationRail
          rail={similar}
          events={similarEvents}
          isReached={isReached}
          heartsOn={ListNamesForScreens.productDetails}
          onProductPress={openFromRail(moves, similar.title)}
        />
      )}
      {!isReplaced && !similar && isReached && (
        <AlsoViewed key={subject} product={engineProduct} isReached moves={moves} />
      )}
      {isReached && experiments.isBoughtTogetherShown && <BoughtTogether page={page} product={product} />}
      {isReached && <AboveViewed />}
      {isReached && <RecentlyViewedRail product={product} onProductPress={openFromRail(moves)} />}
    </>
  );
}
