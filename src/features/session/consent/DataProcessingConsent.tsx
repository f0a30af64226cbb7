/*
 * Decides when a page opens the consent sheet. While consent is due, each focus of the page reads
 * two stored flags, and the sheet opens if neither the page's prompt nor a given consent is
 * recorded.
 */
import { useCallback, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { lazyPart } from '@/components/base/lazyPart';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys as Keys } from '@/storage/LocalStorageKeys';
import { UserSelector } from '../state/UserSelector';
import { PROMPTED_ON } from './consentKeys';

const Sheet = lazyPart(async () => (await import('./ConsentSheet')).ConsentSheet);

interface Props {
  page: keyof typeof PROMPTED_ON;
}

/** Asks for consent to data processing, in countries that demand it, until the shopper has agreed. */
export function DataProcessingConsent({ page }: Props) {
  const navigation = useAppNavigation();
  const profile = useSelector(UserSelector.getUserProfile);
  // A profile of null, as before it is loaded, means not due.
  const isDue =
    ConfigHelper.showPdplConfigConsentPopup() && profile !== null && !profile.dataProcessingConsent;
  const [isOpen, setOpen] = useState(false);

  const openSheetOnce = useCallback(async () => {
    const flags = await Promise.all(
      [PROMPTED_ON[page], Keys.DATA_PROCESSING_CONSENT_GIVEN].map(LocalStorage.get),
    );
    // Reading the flags takes time, so the focus is checked again afterwards.
    if (flags.some(Boolean) || !navigation.isFocused()) return;
    setOpen(true);
    // The prompt is recorded only once the sheet opens, so leaving early doesn't use it up.
    await LocalStorage.set(PROMPTED_ON[page], true);
  }, [page, navigation]);
  useEffect(() => {
    if (!isDue) return undefined;
    // A page that already has the focus gets no event for it, so the first check is made directly.
    if (navigation.isFocused()) openSheetOnce();
    return navigation.addListener('focus', openSheetOnce);
  }, [isDue, navigation, openSheetOnce]);

  return isOpen && isDue && <Sheet onClose={() => setOpen(false)} />;
}
