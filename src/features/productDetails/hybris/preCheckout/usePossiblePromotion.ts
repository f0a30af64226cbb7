import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ABTestSlotNode, Pages } from '@/features/experiments/vocabulary';
import type { ProductDetail } from '@/models/ProductDetail';
import { isPossible, loadPromotionRow, type PromotionRow } from '../promotionProducts';

const SHOWN_PRODUCTS = 12;
const SLOT = ABTestSlotNode.PROMOTION_EXPOSURE_PREBASKET;

/** Other products of an offer that the article nearly qualifies for, for the shoppers who may see it. */
export function usePossiblePromotion(article: ProductDetail | undefined) {
  const dispatch = useDispatch();
  const [row, setRow] = useState<PromotionRow>();
  const promotion = article?.potentialPromotions.find(isPossible);
  useEffect(() => {
    if (!promotion) return;
    dispatch(
      ExperimentActions.fetchABTestDataFromMonetate({
        abTestData: { pageType: Pages.PRE_BASKET },
        slotNode: [SLOT],
        async callback(experiments) {
          if (!experiments?.[SLOT]?.isVariant) return;
          const promotionRow = await loadPromotionRow(promotion, SHOWN_PRODUCTS);
          // The message about what is missing for the offer says more than its title.
          setRow(
            promotionRow && { ...promotionRow, title: promotion.couldFireMessages[0] || promotionRow.title },
          );
        },
      }),
    );
  }, [promotion, dispatch]);
  return row;
}
