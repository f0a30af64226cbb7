import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Toast } from '@/components/notice/Toast';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import type { Address } from '@/models/Address';
import { signInFirst } from '@/navigation/signInFirst';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { GAActions, GAEvents, GALabel } from '@/utils/AppConstants';

export type DeliverToPage = 'home' | 'listing' | 'product';

const OPENED: Record<DeliverToPage, string> = {
  home: GAActions.homeScreenSelectAreaClicked,
  listing: GAActions.plpSelectAreaClicked,
  product: GAActions.homeScreenSelectAreaClicked,
};

const report = (eventAction: string, eventLabel: string = GALabel.na) =>
  AnalyticsServiceHelper.trackEvent({ event: GAEvents.ffs, eventAction, eventLabel });

/** Shoppers who skipped the area at the first launch are reminded once how to choose it. */
async function remindOfArea(): Promise<void> {
  if (await LocalStorage.get(LocalStorageKeys.ONBOARDING_LOCATION_SKIP)) {
    Toast.show(I18nService.t('common:areaNudge'));
  }
  await LocalStorage.set(LocalStorageKeys.IS_LOCATION_ENABLED, false);
}

/** The choice of where to deliver, as the pages offer it. */
export function useDeliverTo(page: DeliverToPage) {
  const navigation = useAppNavigation();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const [isOpen, setOpen] = useState(false);

  return {
    isOpen,
    open() {
      report(OPENED[page]);
      if (!isSignedIn) report(GAActions.guestUserBottomSheetViewed);
      setOpen(true);
    },
    close() {
      const { SignedInAddressSelectionCloseButtonClicked, guestUserBottomSheetClicked } = GAActions;
      report(isSignedIn ? SignedInAddressSelectionCloseButtonClicked : guestUserBottomSheetClicked);
      setOpen(false);
    },
    async signIn() {
      report(GAActions.guestUserSignInClicked);
      setOpen(false);
      const outcome = await signInFirst(page === 'home' ? 'HOME' : 'OTHER');
      if (outcome === 'signed in') setOpen(true);
    },
    chooseArea() {
      const { SignedInAddressSelectionAddLocManuallyClicked, guestUserManualLocationClicked } = GAActions;
      report(isSignedIn ? SignedInAddressSelectionAddLocManuallyClicked : guestUserManualLocationClicked);
      setOpen(false);
      navigation.navigate('areaDelivery', {
        onCancelCallBack: remindOfArea,
      });
    },
    async chooseAddress(address: Address) {
      report(GAActions.signedInAddressSelectionClicked, address.regionAreaCode);
      const { deliverToAddress } = await import('./deliverTo');
      if (await deliverToAddress(address)) setOpen(false);
      else if (!address.regionAreaCode) {
        setOpen(false);
        navigation.navigate('myAccountAddAddressScreen', {
          addressData: address,
          onCallback: (saved: { address: Address }) => deliverToAddress(saved.address),
        });
      }
    },
  };
}
