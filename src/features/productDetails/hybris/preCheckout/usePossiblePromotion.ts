import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { ABTestSlotNode, Pages } from '@/features/experiments/vocabulary';
import type { ProductDetail } from '@/models/ProductDetail';
import { isPossible, type PromotionRow, rowOfPromotion } from '../promotionProducts';

const SLOT = ABTestSlotNode.PROMOTION_EXPOSURE_PREBASKET;

/** What else belongs to an offer that the article could still get, for those shoppers who are to see it. */
export function usePossiblePromotion(article: ProductDetail | undefined) {
  const dispatch = useDispatch();
  const [row, setRow] = useState<PromotionRow>();
  const promotion = article?.potentialPromotions.find(isPossible);
  useEffect(() => {
    if (!promotion) return;
    dispatch(
      RecommendationActions.fetchABTestDataFromMonetate({
        abTestData: { pageType: Pages.PRE_BASKET },
        slotNode: [SLOT],
        async callback(experiments) {
          if (!experiments?.[SLOT]?.isVariant) return;
          const found = await rowOfPromotion(promotion);
          // What is still to be done for the offer says more than its name.
          setRow(found && { ...found, title: promotion.couldFireMessages[0] || found.title });
        },
      }),
    );
  }, [promotion, dispatch]);
  return row;
}
