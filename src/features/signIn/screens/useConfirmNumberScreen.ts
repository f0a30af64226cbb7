import { useEffect, useRef, useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { offerMembership } from '@/features/loyalty/services/offerMembership';
import { LoyaltyActions } from '@/features/loyalty/state/LoyaltyActions';
import { type OtpOrigin, OtpOriginSource } from '@/features/session/AuthConstants';
import { AuthService } from '@/features/session/services/AuthService';
import type { CodeResult } from '@/features/session/services/AuthServiceTypes';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import type { SignInType } from '@/storage/tokenStorage';
import { dispatch } from '@/store/dispatch';
import { MobileNumberViewMode, type NumberViewMode } from '../components/MobileNumberViewMode';
import { type Entry, setEntryDimensions } from './reportStep';
import { type AuthParams, useAuthJourney } from './useAuthJourney';
import { verificationTitleAndEvent } from './verificationTitleAndEvent';

const { t } = I18nService;
const { SIGN_IN, SIGN_UP, SIGN_UP_GUEST, PROFILE, OTHER } = OtpOriginSource;
const ENTRIES: Partial<Record<OtpOrigin, Entry>> = { [SIGN_IN]: 'signIn', [SIGN_UP]: 'signUp' };
const UNLINKED = 'UNLINKED_ACCOUNT';

interface Params extends AuthParams {
  viewMode?: NumberViewMode;
  otpOriginSource?: OtpOrigin;
  loginType?: SignInType;
  resendAfter?: number;
  mobileVerifiedCallback?: (verified: { mobileNumber: string; otp: string; displayName?: string }) => void;
  mobileNumberChangedCallback?: (mobileNumber: string) => void;
}

/** Reloads the shopper's data after a number was confirmed. */
async function reloadShopper(purpose: OtpOrigin): Promise<void> {
  // Another number may have another membership.
  if (purpose === PROFILE) dispatch(LoyaltyActions.resetLoyalty());
  if (isSignedIn() && (ENTRIES[purpose] || !isHybris)) await AuthService.reloadProfile();
}

/** Actions of the verification screen. */
export function useConfirmNumberScreen() {
  const journey = useAuthJourney<Params>();
  const { navigation, params, isFromBasket, finish } = journey;
  const { otpOriginSource: purpose = OTHER, loginType = 'email', mobileNumber = '' } = params;
  const { viewMode = MobileNumberViewMode.CONFIRM_MOBILE } = params;
  const [mode, updateMode] = useState(viewMode);
  const [isLoading, setLoading] = useState(false);
  const isVerified = useRef(false);
  const lastNumber = useRef(mobileNumber);

  const entry = ENTRIES[purpose];
  useEffect(() => {
    if (entry) setEntryDimensions(entry, isFromBasket, loginType);
  }, [entry, isFromBasket, loginType]);

  function dismissScreen(): void {
    const lastTyped = lastNumber.current;
    // After a verification the form already has the confirmed number, which may not be the last one typed.
    if (isHybris && lastTyped !== mobileNumber && purpose === SIGN_UP_GUEST && !isVerified.current)
      params.mobileNumberChangedCallback?.(lastTyped);
    // A guest goes back to the form that waits for the number.
    if (purpose === SIGN_UP_GUEST) journey.stepBack();
    else finish();
  }

  return {
    isLoading,
    title: t(verificationTitleAndEvent(mode, purpose).title),
    view: {
      mobileNumber,
      viewMode,
      otpOriginSource: purpose,
      resendAfter: params.resendAfter,
      updateMode,
      onNumberChanged(number: string) {
        lastNumber.current = number;
      },
      async onMobileNumberVerified(answer: CodeResult, number: string, otp: string) {
        isVerified.current = true;
        setLoading(true);
        const { accountEnquiryStatus, displayName = '' } = answer.loyaltyAccountInfo ?? {};
        const membership = accountEnquiryStatus === UNLINKED ? { displayName } : {};
        params.mobileVerifiedCallback?.({ ...membership, mobileNumber: number, otp });
        if (purpose !== SIGN_UP_GUEST) {
          await reloadShopper(purpose);
          // With a callback, the screen that opened this one continues with the number.
          if (!params.mobileVerifiedCallback) await offerMembership(navigation, { isNumberNew: true });
        }
        AnalyticsServiceHelper.setCustomDimension({ key: 'phone_profile', value: 'yes' });
        const { event } = verificationTitleAndEvent(mode, purpose);
        report(event, 'success', 'otp_verified');
        setLoading(false);
      },
      dismissScreen,
    },
    /** After a sign-in the number can wait. */
    onCloseClick() {
      if (!entry || isVerified.current) {
        dismissScreen();
        return;
      }
      AlertHelper.showAlert(
        t('myAccount:verifyLaterTitle'),
        t('myAccount:verifyLaterMessage'),
        { text: t('myAccount:verifyLater'), onPress: dismissScreen },
        { text: t('common:back') },
      );
    },
  };
}
