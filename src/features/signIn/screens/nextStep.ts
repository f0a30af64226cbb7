import { ConfigHelper } from '@/config/ConfigHelper';
import type { Profile } from '@/features/account/models/Profile';
import { type SignInKind, SignInType } from '@/features/session/AuthConstants';
import { shouldEnableVerifyOTP } from '@/features/session/registrationRules';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { MobileNumberViewMode as Mode, type NumberViewMode } from '../components/MobileNumberViewMode';
import type { Entry } from './reportStep';

const isOnNewPhone = ({ overview }: Profile): boolean =>
  isHybris && overview?.isDeviceVerified === false && ConfigHelper.isDeviceAuthenticationOptionEnabled();

/**
 * What a shopper who has just signed in or up is asked for. Without a profile there is nothing to ask about, and
 * the Hybris root asks for the number within its sign-up.
 */
export function nextStep(
  entry: Entry,
  profile: Profile | null,
  isFromBasket: boolean,
): 'number' | 'device' | undefined {
  if (!profile || (isHybris && entry === 'signUp')) return undefined;
  if (shouldEnableVerifyOTP() && !profile.isNumberProved) return 'number';
  const mayAsk = !isFromBasket || ConfigHelper.enableDeviceAuthenticationInBasket();
  return isOnNewPhone(profile) && mayAsk ? 'device' : undefined;
}

/** How the verification of the shopper's own number begins. Facebook and Apple know of no number. */
export function ownNumber(
  { mobileNumber, mobileNumberUnverified, phoneUsedByOtherCustomer }: Profile,
  type: SignInKind,
): { mobileNumber: string; viewMode: NumberViewMode } {
  const known = type === SignInType.email ? mobileNumberUnverified || mobileNumber : '';
  const number = PhoneNumberUtils.removeIsdCodeFrom(known, LocaleService.current().isdCode);
  const begin = (viewMode: NumberViewMode) => ({ mobileNumber: number, viewMode });
  if (isHybris || !number) return begin(Mode.CONFIRM_MOBILE);
  return begin(phoneUsedByOtherCustomer ? Mode.MOBILE_IN_USE : Mode.VERIFY_MOBILE);
}
