import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { saveConsent } from '@/features/session/consent/saveConsent';
import { UserSelector } from '@/features/session/state/UserSelector';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { paymentEvents } from '../paymentEvents';

const KEY = LocalStorageKeys.DATA_PROCESSING_CONSENT_GIVEN;

/** The shopper's word on the processing of personal data, in countries where an order needs it. */
export function useConsent() {
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const profile = useSelector(UserSelector.getUserProfile);
  const [isTicked, setTicked] = useState(false);
  const [wasGiven, setGiven] = useState(false);
  useEffect(() => {
    LocalStorage.get(KEY).then(
      (flag) => setGiven(flag === true),
      () => {},
    );
  }, []);
  // A guest is somebody else each time, whatever this phone has kept.
  const isKnown = isSignedIn && (wasGiven || profile?.dataProcessingConsent === true);
  const isAsked = ConfigHelper.showPdplConfigConsentPopup() && !isKnown;

  /** Nobody's order waits for it. */
  async function keep(): Promise<void> {
    if (!isAsked) return;
    const consent = { dataProcessingConsent: true, marketingConsent: profile?.receiveNewsletter ?? false };
    if (!isSignedIn) {
      AnalyticsServiceHelper.trackGuestCDPConsentEvent(consent);
      return;
    }
    try {
      await saveConsent();
      await LocalStorage.set(KEY, true);
      AnalyticsServiceHelper.trackCDPConsentEvent({ profile, ...consent });
    } catch (error) {
      Logger.warn('The consent is asked for again with the next order', messageOf(error));
    }
  }

  return {
    isAsked,
    isTicked,
    isGiven: !isAsked || isTicked,
    toggle(): void {
      setTicked(!isTicked);
      paymentEvents.consentTicked(!isTicked);
    },
    keep,
  };
}
