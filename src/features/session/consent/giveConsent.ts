import { profileChanges } from '@/features/account/services/profileChanges';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { getState } from '@/store/getState';
import { rememberShopperNow } from '@/store/shopperNow';
import { UserSelector } from '../state/UserSelector';
import { saveConsent } from './saveConsent';

/** Saves a member's consent to data processing in the account, and remembers it on this phone. */
export async function giveConsent(): Promise<void> {
  const hasShopperChanged = rememberShopperNow();
  await profileChanges.noteAfter(saveConsent(), () => ({ dataProcessingConsent: true }));
  // Whoever has signed in since hasn't been asked.
  if (hasShopperChanged()) return;
  await LocalStorage.set(LocalStorageKeys.DATA_PROCESSING_CONSENT_GIVEN, true);
  const profile = UserSelector.getUserProfile(getState());
  AnalyticsServiceHelper.trackCDPConsentEvent({
    profile,
    dataProcessingConsent: true,
    marketingConsent: profile?.receiveNewsletter ?? false,
  });
}
