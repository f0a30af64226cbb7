import { ConfigHelper } from '@/config/ConfigHelper';
import type { Profile } from '@/features/account/models/Profile';
import { hasNumberVerification } from '@/features/session/registrationRules';
import { isHybris } from '@/root';
import type { SignInType } from '@/storage/tokenStorage';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { MobileNumberViewMode as Mode, type NumberViewMode } from '../components/MobileNumberViewMode';
import type { Entry } from './reportStep';

const isOnNewPhone = ({ overview }: Profile): boolean =>
  isHybris && overview?.isDeviceVerified === false && ConfigHelper.isDeviceAuthenticationOptionEnabled();

/**
 * The next question after a sign-in or sign-up. Nothing is asked without a profile. Hybris asks for the number within
 * the sign-up.
 */
export function nextVerification(
  entry: Entry,
  profile: Profile | null,
  isFromBasket: boolean,
): 'number' | 'device' | undefined {
  if (!profile || (isHybris && entry === 'signUp')) return undefined;
  if (hasNumberVerification() && !profile.isNumberConfirmed) return 'number';
  const mayAsk = !isFromBasket || ConfigHelper.enableDeviceAuthenticationInBasket();
  return isOnNewPhone(profile) && mayAsk ? 'device' : undefined;
}

/** Parameters for confirming the shopper's own number, which Facebook and Apple don't know. */
export function confirmNumberParams(
  { mobileNumber, mobileNumberUnverified, phoneUsedByOtherCustomer }: Profile,
  type: SignInType,
): { mobileNumber: string; viewMode: NumberViewMode } {
  const profileNumber = type === 'email' ? mobileNumberUnverified || mobileNumber : '';
  const number = PhoneNumberUtils.removeIsdCodeFrom(profileNumber);
  const makeParams = (viewMode: NumberViewMode) => ({ mobileNumber: number, viewMode });
  if (isHybris || !number) return makeParams(Mode.CONFIRM_MOBILE);
  return makeParams(phoneUsedByOtherCustomer ? Mode.MOBILE_IN_USE : Mode.VERIFY_MOBILE);
}
