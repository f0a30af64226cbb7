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

export type DeliverToPage = 'home' | 'listing' | 'product';

const OPENED: Record<DeliverToPage, string> = {
  home: 'home_screen_select_area_clicked',
  listing: 'plp_select_area_clicked',
  product: 'home_screen_select_area_clicked',
};

const reportSheet = (action: string) => report('fulfil_from_store', action, 'na');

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
      if (!isSignedIn) reportSheet('guest_user_bottom_sheet_viewed');
      setOpen(true);
    },
    close() {
      reportSheet(
        isSignedIn ? 'signed_in_address_selection_close_button_clicked' : 'guest_user_bottom_sheet_clicked',
      );
      setOpen(false);
    },
    async signIn() {
      reportSheet('guest_user_sign_in_clicked');
      setOpen(false);
      const outcome = await signInFirst(page === 'home' ? 'HOME' : 'OTHER');
      if (outcome === 'signed in') setOpen(true);
    },
    chooseArea() {
      reportSheet(
        isSignedIn
          ? 'signed_in_address_selection_add_location_manually_clicked'
          : 'guest_user_manual_location_clicked',
      );
      setOpen(false);
      navigation.navigate('areaDelivery', {
        onCancel: remindOfArea,
      });
    },
    async chooseAddress(address: Address) {
      report('fulfil_from_store', 'signed_in_address_selection_clicked', address.regionAreaCode);
      const { chooseAreaOfAddress } = await import('./changeArea');
      if (await chooseAreaOfAddress(address)) setOpen(false);
      else if (!address.regionAreaCode) {
        setOpen(false);
        navigation.navigate('myAccountAddAddressScreen', {
          addressData: address,
          onCallback: chooseAreaOfAddress,
        });
      }
    },
  };
}
