import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { type AppNavigation, useParams } from '@/navigation/useAppNavigation';
import { GA } from '@/utils/AppConstants';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking, startPerformanceTracking } from '@/utils/performance/traces';
import { useAdded } from '../hooks/useAdded';
import { useCity } from '../hooks/useCity';
import { useInteraction } from '../hooks/useInteraction';
import { useProductMoves } from '../hooks/useProductMoves';
import { useQuestion } from '../hooks/useQuestion';
import type { BLProductParams } from './BLProductParams';
import { addedOf } from './catalogueFacts';
import { useBLAddToBasket } from './useBLAddToBasket';
import { useBLLook } from './useBLLook';
import { useBLProduct } from './useBLProduct';
import { useBLSizeGuide } from './useBLSizeGuide';
import { useOtherSizes } from './useOtherSizes';

/** The page's behaviours, each of them told what the others know. */
export function useBLProductDetails(navigation: AppNavigation) {
  const params = useParams<BLProductParams>();
  const { skuId, objectId, productId, shouldDisallowAnalytics = false } = params;
  const dispatch = useDispatch();
  const interaction = useInteraction();
  const [quantity, setQuantity] = useState(1);
  const isRolledOut = useSelector(RecommendationSelector.getUIRevampDesignRollout);
  // The look stays as long as the page does.
  const [isTokenLook] = useState(Boolean(isRolledOut));

  const page = useBLProduct(() => {
    endPerformanceTracking(PagePerfBreakPoints.PLP_TO_PDP);
    endPerformanceTracking(PagePerfBreakPoints.PDP_PAGE_LOAD);
  });
  const { choice, references, loadStock } = page;

  useEffect(() => {
    startPerformanceTracking(PagePerfBreakPoints.PDP_PAGE_LOAD);
    if (!shouldDisallowAnalytics) dispatch(AnalyticsActions.trackScreenName({ ga: GA.product }));
  }, [dispatch, shouldDisallowAnalytics]);

  const isLargeItem =
    ConfigHelper.isAreaSelectionRequiredForGdms() && Boolean(choice?.productData.conceptDelivery);
  const city = useCity(isLargeItem);
  useEffect(() => {
    if (city.warehouse) loadStock(city.warehouse);
  }, [city.warehouse, loadStock]);

  const questions = useQuestion();
  const added = useAdded(navigation, questions);
  const { onPressBasket, recipientForm } = useBLAddToBasket({
    choice,
    quantity,
    city,
    interaction,
    ask: questions.ask,
    onAdded: (chosen) => added.show([addedOf(chosen)]),
  });
  const moves = useProductMoves(navigation, { skuId: skuId || objectId || productId || '' });
  const look = useBLLook({
    choice,
    references,
    interaction,
    ask: questions.ask,
    onAdded: added.show,
  });

  return {
    ...page,
    /** Another variant may be had in another number. */
    choose(...what: Parameters<typeof page.choose>): void {
      setQuantity(1);
      page.choose(...what);
    },
    quantity,
    setQuantity,
    isLoading: interaction.isLoading,
    city,
    look,
    moves,
    otherSizes: useOtherSizes(references, (sku, isExtendedPDP) =>
      moves.openProduct({ skuId: sku }, { isExtendedPDP }),
    ),
    added,
    questions,
    onPressBasket,
    recipientForm,
    onSizeGuidePress: useBLSizeGuide({ navigation, choice, isTokenLook, questions }),
  };
}
