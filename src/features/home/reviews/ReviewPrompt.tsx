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
  const wasAsked = useSelector(HomeSelector.isReviewModalShown);
  const isHidden = useSelector(HomeSelector.isReviewBannerHidden);
  const isKnown = useSelector(HomeSelector.reviewsDataReceived);
  const isOpen = useSelector(HomeSelector.productsToBeReviewed).length > 0;
  useEffect(() => {
    if (!isSignedIn || isKnown) return;
    LocalStorage.get(LocalStorageKeys.REVIEW_MODAL_SHOWN).then((mark) => {
      dispatch(HomeActions.updateReviewModalVisibility(Boolean(mark)));
      if (!mark) dispatch(HomeActions.fetchProductsToReview());
    });
  }, [dispatch, isSignedIn, isKnown]);
  if (!isSignedIn || !isOpen || isHidden || wasAsked !== false) return null;
  return <Banner isCard={isCard} />;
}

/** Drawn where editors have a place for it. */
export const ReviewCard = () => <ReviewPrompt isCard />;
