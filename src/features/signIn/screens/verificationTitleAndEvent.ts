import { type OtpOrigin, OtpOriginSource } from '@/features/session/AuthConstants';
import type { TextKey } from '@/i18n/TextKey';
import { MobileNumberViewMode as Mode, type NumberViewMode } from '../components/MobileNumberViewMode';

interface Names {
  title: TextKey;
  event: string;
}

const { SIGN_IN, SIGN_UP } = OtpOriginSource;

const verifyingNames: Names = { title: 'screenTitle:verifyYourNumber', event: 'phone_verification' };
const inUseNames: Partial<Record<OtpOrigin, Names>> = {
  [SIGN_IN]: { title: 'screenTitle:signIn', event: 'sign_in_number_in_use' },
  [SIGN_UP]: { title: 'screenTitle:signUp', event: 'sign_up_number_in_use' },
};
const profileInUseNames: Names = {
  title: 'screenTitle:mobileNumberAlreadyInUse',
  event: 'profile_number_in_use',
};

/** The screen's title, and the event that analytics knows it by. */
export function verificationTitleAndEvent(mode: NumberViewMode, purpose: OtpOrigin): Names {
  if (mode === Mode.VERIFY_MOBILE) return verifyingNames;
  if (mode === Mode.MOBILE_IN_USE) return inUseNames[purpose] ?? profileInUseNames;
  return {
    title: inUseNames[purpose]?.title ?? 'screenTitle:updateRequired',
    event: mode === Mode.CONFIRM_MOBILE ? 'add_phone' : 'device_verification',
  };
}
