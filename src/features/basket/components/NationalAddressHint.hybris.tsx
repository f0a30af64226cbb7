/*
 * Requests the address banner's experience where national addresses are in use, then draws the
 * banner from the settings in the store. The first render may come before the answer, and the
 * selector brings the banner up to date later.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { hasNationalAddresses } from '@/features/address/form/hasNationalAddresses';
import { addressBannerOf } from '@/features/content/personal/addressBannerOf';
import { NationalAddressBanner } from '@/features/content/personal/NationalAddressBanner';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { openPageLink } from '@/navigation/openLink';

/** Says where to find the national address, which the delivery step will ask for. */
export function NationalAddressHint() {
  const dispatch = useDispatch();
  const settings = useSelector(ExperimentSelector.getAddressBanner);
  const isNeeded = hasNationalAddresses();
  // Keeps the request out of rendering, and repeats it only if the need or dispatch changes. The
  // banner below is rendered regardless of isNeeded.
  useEffect(() => {
    if (isNeeded) dispatch(ExperimentActions.getExperienceForKSABanner());
  }, [dispatch, isNeeded]);
  return <NationalAddressBanner banner={addressBannerOf(settings)} openLink={(url) => openPageLink(url)} />;
}
