import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { lazyPart } from '@/components/base/lazyPart';
import { UserSelector } from '@/features/session/state/UserSelector';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { HomeActions } from '../state/HomeActions';
import { HomeSelector } from '../state/HomeSelector';

const Banner = lazyPart(async () => (await import('./ReviewPromptBanner')).ReviewPromptBanner);

/** Asks once for a review of a purchase, in a line above the tabs or in a card on the page. */
export function ReviewPrompt({ isCard = false }: { isCard?: boolean }) {
  const dispatch = useDispatch();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const products = useSelector(HomeSelector.productsToReview);
  const isUnknown = isSignedIn && !products;
  useEffect(() => {
    if (!isUnknown) return;
    LocalStorage.get(LocalStorageKeys.REVIEW_MODAL_SHOWN).then((wasAsked) => {
      if (!wasAsked) dispatch(HomeActions.fetchProductsToReview());
    });
  }, [dispatch, isUnknown]);
  return products?.length ? <Banner purchases={products} isCard={isCard} /> : null;
}

/** Drawn where editors have a place for it. */
export const ReviewCard = () => <ReviewPrompt isCard />;
