import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { Pages, ABTestSlotNode as Slots } from '@/features/experiments/vocabulary';

const FORMS = [Slots.WishlistInCartTab, Slots.WishlistInCartList];

/** Place of the favourites on the basket page: below the basket, or on a tab. The tab wins where both are on. */
export function useBasketFavouritesLayout(hasFavourites: boolean): { isTabbed: boolean } {
  const dispatch = useDispatch();
  const experience = useSelector(ExperimentSelector.getWishlistInCart);
  useEffect(() => {
    if (!hasFavourites) return;
    dispatch(
      ExperimentActions.fetchABTestDataFromMonetate({
        abTestData: {
          pageType: Pages.BASKET,
          customVariables: [{ variable: 'ABTest', value: 'WishlistInCart' }],
        },
        slotNode: FORMS,
        callback(experiments) {
          const variant = FORMS.map((slot) => experiments?.[slot]).find((one) => one?.isVariant);
          dispatch(ExperimentActions.abTestForWishlistInCartResolved(variant?.action ?? null));
        },
      }),
    );
  }, [hasFavourites, dispatch]);
  return { isTabbed: experience?.slotNodeId === Slots.WishlistInCartTab };
}
