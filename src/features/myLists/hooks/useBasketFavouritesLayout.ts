import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { experimentsOf } from '@/features/experiments/state/decisions';
import { Pages, ABTestSlotNode as Slots } from '@/features/experiments/vocabulary';
import { useOptionalData } from '@/store/useOptionalData';

const FORMS = [Slots.WishlistInCartTab, Slots.WishlistInCartList];

async function loadForm() {
  const answer = await RecommendationsService.engine.getABTestingData({
    pageType: Pages.BASKET,
    customVariables: [{ variable: 'ABTest', value: 'WishlistInCart' }],
  });
  const experiments = experimentsOf(answer, FORMS);
  return FORMS.find((slot) => experiments[slot].isVariant);
}

/** Place of the favourites on the basket page: below the basket, or on a tab. The tab wins where both are on. */
export const useBasketFavouritesLayout = (isNeeded: boolean): { isTabbed: boolean } => ({
  isTabbed: useOptionalData(loadForm, isNeeded ? 'all' : '') === Slots.WishlistInCartTab,
});
