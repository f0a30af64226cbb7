import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Toast } from '@/components/notice/Toast';
import { report } from '@/features/analytics/services/report';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import type { Address } from '@/models/Address';
import { signInFirst } from '@/navigation/signInFirst';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { GAActions } from '@/utils/constants/gaActions';
import { GAEvents } from '@/utils/constants/gaEvents';
import { GALabel } from '@/utils/constants/gaLabel';

export type DeliverToPage = 'home' | 'listing' | 'product';

const OPENED: Record<DeliverToPage, string> = {
  home: GAActions.homeScreenSelectAreaClicked,
  listing: GAActions.plpSelectAreaClicked,
  product: GAActions.homeScreenSelectAreaClicked,
};

const reportSheet = (action: string) => report(GAEvents.ffs, action, GALabel.na);

/** Tells shoppers who skipped the area at the first launch how to choose it later. */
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
      reportSheet(OPENED[page]);
      if (!isSignedIn) reportSheet(GAActions.guestUserBottomSheetViewed);
      setOpen(true);
    },
    close() {
      const { SignedInAddressSelectionCloseButtonClicked, guestUserBottomSheetClicked } = GAActions;
      reportSheet(isSignedIn ? SignedInAddressSelectionCloseButtonClicked : guestUserBottomSheetClicked);
      setOpen(false);
    },
    async signIn() {
      reportSheet(GAActions.guestUserSignInClicked);
      setOpen(false);
      const outcome = await signInFirst(page === 'home' ? 'HOME' : 'OTHER');
      if (outcome === 'signed in') setOpen(true);
    },
    chooseArea() {
      const { SignedInAddressSelectionAddLocManuallyClicked, guestUserManualLocationClicked } = GAActions;
      reportSheet(
        isSignedIn ? SignedInAddressSelectionAddLocManuallyClicked : guestUserManualLocationClicked,
      );
      setOpen(false);
      navigation.navigate('areaDelivery', {
        onCancelCallBack: remindOfArea,
      });
    },
    async chooseAddress(address: Address) {
      report(GAEvents.ffs, GAActions.signedInAddressSelectionClicked, address.regionAreaCode);
      const { deliverToAddress } = await import('./changeArea');
      if (await deliverToAddress(address)) setOpen(false);
      else if (!address.regionAreaCode) {
        setOpen(false);
        navigation.navigate('myAccountAddAddressScreen', {
          addressData: address,
          onCallback: deliverToAddress,
        });
      }
    },
  };
}
