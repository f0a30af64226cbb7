/*
 * Asks for the address banner's experience when the configured country is 'sa', and renders
 * whatever banner the store's settings yield. The request goes out through the store and its
 * result returns through the selector, so the banner can change after the first render.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { addressBannerOf } from '@/features/home/personal/addressBannerOf';
import { NationalAddressBanner } from '@/features/home/personal/NationalAddressBanner';
import { navigateToUrl } from '@/navigation/openLink';

/** Before the delivery step asks for it, shoppers are told where to find their national address. */
export function AddressBanner() {
  const dispatch = useDispatch();
  const settings = useSelector(RecommendationSelector.getAddressBanner);
  // Lower-casing makes the match independent of how the country code is written.
  const isAsked = ConfigHelper.getCountryCode().toLowerCase() === 'sa';
  // Only the request depends on the country. It goes out on mount and again only if a dependency
  // changes, not on every render.
  useEffect(() => {
    if (isAsked) dispatch(RecommendationActions.getExperienceForKSABanner());
  }, [dispatch, isAsked]);
  return <NationalAddressBanner banner={addressBannerOf(settings)} openLink={(url) => navigateToUrl(url)} />;
}
