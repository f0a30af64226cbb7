import { useState } from 'react';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import type { Cart } from '@/features/cart/models/Cart';
import { giveConsent } from '@/features/session/consent/giveConsent';
import { attempt } from '@/features/session/state/attempt';
import { UserSelector } from '@/features/session/state/UserSelector';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { useOptionalData } from '@/store/useOptionalData';
import { paymentEvents } from '../paymentEvents';

/** The shopper's consent to data processing, in countries where orders need it. */
export function useDataConsent() {
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const profile = useSelector(UserSelector.getUserProfile);
  const [isTicked, setTicked] = useState(false);
  const isStored =
    useOptionalData(() => LocalStorage.get(LocalStorageKeys.DATA_PROCESSING_CONSENT_GIVEN)) === true;
  // Each guest may be another person, whatever this phone has stored.
  const hasConsented = isSignedIn && (isStored || profile?.dataProcessingConsent === true);
  const isRequired = ConfigHelper.showPdplConfigConsentPopup() && !hasConsented;

  /** Orders don't wait for this. */
  function save(cart?: Cart): void {
    if (!isRequired) return;
    if (isSignedIn) {
      attempt('Storing the consent', giveConsent);
    } else {
      const consent = { dataProcessingConsent: true, marketingConsent: false };
      AnalyticsServiceHelper.trackGuestCDPConsentEvent({ ...consent, cart });
    }
  }

  return {
    isRequired,
    isTicked,
    isGiven: !isRequired || isTicked,
    toggle(): void {
      setTicked(!isTicked);
      paymentEvents.dataConsentToggled(!isTicked);
    },
    save,
  };
}
