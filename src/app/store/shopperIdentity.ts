import type { Identity } from '@/features/analytics/trackers/identity';
import { UserSelector } from '@/features/session/state/UserSelector';
import { StoreProviderService } from '@/store/StoreProviderService';

/** Whoever is signed in, as the engagement services know a shopper. */
export function shopperIdentity(): Identity | undefined {
  const profile = UserSelector.getUserProfile(StoreProviderService.getStore().getState());
  if (!profile) return undefined;
  const { dateOfBirthDay, dateOfBirthMonth, overview } = profile;
  const [day, month] = [Number(dateOfBirthDay), Number(dateOfBirthMonth)];
  return {
    id: overview?.customerId || profile.id,
    email: profile.email || profile.displayUid || profile.uid,
    phone: profile.mobileNumber,
    firstName: profile.firstName,
    lastName: profile.lastName,
    name: profile.name,
    gender: profile.gender,
    birthday: day && month ? { day, month } : undefined,
    cardNumber: profile.loyaltyCardNumber || (overview?.loyalty?.cardNumber ?? ''),
    hasConsent: profile.dataProcessingConsent,
    wantsNews: profile.receiveNewsletter,
  };
}
