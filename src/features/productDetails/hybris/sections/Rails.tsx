import { useSelector } from 'react-redux';
import { PlacedAd } from '@/features/content/ads/PlacedAd';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { Pages } from '@/features/experiments/vocabulary';
import { useFetchRailTabs } from '@/features/recommendations/components/useFetchRailTabs';
import { VueRecommendation } from '@/features/recommendations/vue/VueRecommendation';
import { ListNamesForScreens } from '@/utils/constants/screens';
import { AlsoViewed } from '../../components/AlsoViewed';
import { EngineRail } from '../../components/EngineRail';
import { createTileOpener } from '../../history/createTileOpener';
import { useRailOfProduct } from '../../hooks/useRailOfProduct';
import type { PageFacts } from '../pageFacts';
import { BoughtTogether } from './BoughtTogether';
import { RecentlyViewedRail } from './RecentlyViewedRail';

interface Props extends Pick<PageFacts, 'page' | 'product'> {
  /** True once the shopper has scrolled to the end of the page. */
  isReached: boolean;
}

/** The engine's recommendations, and recently viewed products. */
export function Rails({ page, product, isReached }: Props) {
  const { experiments, history } = page;
  useFetchRailTabs(Pages.PDP);
  const { code, baseProductPK, colorVariantCode } = product;
  const sellers = useRailOfProduct(RailSelector.marketPlaceProducts, code);
  const similar = useRailOfProduct(RailSelector.youMayAlsoLikeRecommendations, code);
  const isReplaced = experiments.mpProductRecommendationVariantB && sellers !== null;
  const isVueOn = useSelector(ExperimentSelector.isVueRecommendationEnabled);
  if (isVueOn && code) {
    return (
      isReached && (
        <>
          <VueRecommendation
            page="pdp"
            productId={colorVariantCode || code}
            isWithoutCrossSelling={experiments.boughtTogetherB}
            heartsOn={ListNamesForScreens.productDetails}
            onProductPress={createTileOpener(history)}
          />
          <RecentlyViewedRail product={product} onProductPress={createTileOpener(history)} />
        </>
      )
    );
  }
  return (
    <>
      {(product.isConLoc || product.isDropShip) && (
        <EngineRail rail={sellers} events="sameSeller" isReached={isReached} history={history} />
      )}
      {!isReplaced && similar && (
        <EngineRail rail={similar} events="youMayLike" isReached={isReached} history={history} />
      )}
      {!isReplaced && !similar && isReached && (
        <AlsoViewed
          key={code}
          product={{ code, baseProductPK, colorVariantCode }}
          isReached
          history={history}
        />
      )}
      {isReached && experiments.isBoughtTogetherShown && <BoughtTogether page={page} product={product} />}
      {isReached && <PlacedAd page="pdp" place={4} style={{ paddingTop: 16 }} />}
      {isReached && <RecentlyViewedRail product={product} onProductPress={createTileOpener(history)} />}
    </>
  );
}
