import { type OtpOrigin, OtpOriginSource } from '@/features/session/AuthConstants';
import type { TextKey } from '@/i18n/TextKey';
import { GAEvents } from '@/utils/constants/gaEvents';
import { MobileNumberViewMode as Mode, type NumberViewMode } from '../components/MobileNumberViewMode';

interface Names {
  title: TextKey;
  event: string;
}

const { SIGN_IN, SIGN_UP } = OtpOriginSource;

const verifyingNames: Names = { title: 'screenTitle:verifyYourNumber', event: GAEvents.phoneVerification };
const inUseNames: Partial<Record<OtpOrigin, Names>> = {
  [SIGN_IN]: { title: 'screenTitle:signIn', event: GAEvents.signinNumberInUse },
  [SIGN_UP]: { title: 'screenTitle:signUp', event: GAEvents.signupNumberInUse },
};
const profileInUseNames: Names = {
  title: 'screenTitle:mobileNumberAlreadyInUse',
  event: GAEvents.profileNumberInUse,
};

/** The screen's title, and the event that analytics knows it by. */
export function verificationTitleAndEvent(mode: NumberViewMode, purpose: OtpOrigin): Names {
  if (mode === Mode.VERIFY_MOBILE) return verifyingNames;
  if (mode === Mode.MOBILE_IN_USE) return inUseNames[purpose] ?? profileInUseNames;
  return {
    title: inUseNames[purpose]?.title ?? 'screenTitle:updateRequired',
    event: mode === Mode.CONFIRM_MOBILE ? GAEvents.addPhone : GAEvents.deviceVerification,
  };
}
