/*
 * Drives the screen that confirms a mobile number, for several openers told apart by `purpose`.
 * `useNumberVerification` handles the number and its code, and calls `completeVerification` once
 * the code is accepted. That tells the opener, refreshes loyalty and profile data where the
 * purpose needs it, reports the success and closes. Closing by hand takes another path, which may
 * first ask whether to verify later.
 */
import { useEffect, useRef, useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { offerMembership } from '@/features/loyalty/services/offerMembership';
import { LoyaltyActions } from '@/features/loyalty/state/LoyaltyActions';
import { type OtpOrigin, OtpOriginSource } from '@/features/session/AuthConstants';
import { AuthService } from '@/features/session/services/AuthService';
import type { CodeResult } from '@/features/session/services/AuthServiceTypes';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';
import type { SignInType } from '@/storage/tokenStorage';
import { dispatch } from '@/store/dispatch';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { MobileNumberViewMode, type NumberViewMode } from '../components/MobileNumberViewMode';
import type { AuthParams } from '../finishAuthJourney';
import { type Entry, setEntryDimensions } from './reportStep';
import { useAuthJourney } from './useAuthJourney';
import { useNumberVerification } from './useNumberVerification';
import { verificationTitleAndEvent } from './verificationTitleAndEvent';

const { t } = I18nService;
const { SIGN_IN, SIGN_UP, SIGN_UP_GUEST, PROFILE, OTHER } = OtpOriginSource;
/**
 * Other purposes have no entry. For them the screen sets no entry dimensions and closes without
 * the question about verifying later.
 */
const ENTRIES: Partial<Record<OtpOrigin, Entry>> = { [SIGN_IN]: 'signIn', [SIGN_UP]: 'signUp' };
const UNLINKED = 'UNLINKED_ACCOUNT';

export interface NumberParams extends AuthParams {
  viewMode?: NumberViewMode;
  otpOriginSource?: OtpOrigin;
  loginType?: SignInType;
  resendAfter?: number;
  mobileVerifiedCallback?: (verified: { mobileNumber: string; otp: string; displayName?: string }) => void;
  mobileNumberChangedCallback?: (mobileNumber: string) => void;
}

/**
 * The loyalty texts are for a profile change with that option enabled. There, a missing
 * `loyaltyUpdate` counts as not updated.
 */
function verifiedText({ loyaltyUpdate }: CodeResult, purpose: OtpOrigin): TextKey {
  if (purpose !== PROFILE || !ConfigHelper.shouldEnableProfileLoyaltyChanges())
    return 'myAccount:mobileNumberVerified';
  return loyaltyUpdate === true
    ? 'myAccount:profileUpdatedAndMobileNoUpdatedInLoyaltyAsWell'
    : 'myAccount:profileUpdated';
}

/** Actions of the verification screen. */
export function useConfirmNumberScreen() {
  const { navigation, params, isFromBasket, finish, stepBack } = useAuthJourney<'confirmMobileNumber'>();
  const { otpOriginSource: purpose = OTHER, loginType = 'email', mobileNumber = '' } = params;
  const [isLoading, setLoading] = useState(false);
  // A ref, so that `onCloseClick` sees the change at once, even from an earlier render.
  const isVerified = useRef(false);
  // `completeVerification` can be passed before its place in the code because function
  // declarations are hoisted.
  const verification = useNumberVerification({
    purpose,
    firstMode: params.viewMode ?? MobileNumberViewMode.CONFIRM_MOBILE,
    firstNumber: mobileNumber,
    resendAfter: params.resendAfter,
    onVerified: completeVerification,
  });
  // Taken from the current mode, not the first one, as the shopper may go from entering a number
  // to entering a code.
  const { title, event } = verificationTitleAndEvent(verification.mode, purpose);

  const entry = ENTRIES[purpose];
  useEffect(() => {
    if (entry) setEntryDimensions(entry, isFromBasket, loginType);
  }, [entry, isFromBasket, loginType]);

  /** A guest goes back to the form that waits for the number. */
  const close = () => (purpose === SIGN_UP_GUEST ? stepBack() : finish());

  async function completeVerification(answer: CodeResult, number: string, otp: string): Promise<void> {
    AlertHelper.success({ message: t(verifiedText(answer, purpose)) });
    // Set before the first `await`. Someone who closes the screen during the requests below is
    // then not asked to verify later.
    isVerified.current = true;
    setLoading(true);
    const { accountEnquiryStatus, displayName = '' } = answer.loyaltyAccountInfo ?? {};
    // For other statuses the key is left out altogether, so the opener can tell no unlinked
    // membership from one without a name, which arrives as an empty string.
    const membership = accountEnquiryStatus === UNLINKED ? { displayName } : {};
    // Called before the requests and before the screen closes, so a waiting form has the number
    // when the shopper returns to it.
    params.mobileVerifiedCallback?.({ ...membership, mobileNumber: number, otp });
    // Another number may have another membership.
    if (purpose === PROFILE) {
      // The old membership is cleared before the new one is requested. The wait makes sure that
      // the offer below comes after the answer.
      dispatch(LoyaltyActions.resetLoyalty());
      await dispatchAndWait((callback) => LoyaltyActions.getLoyalty({ callback }));
    }
    // Other openers have a callback, and continue with the number themselves.
    if (entry || purpose === PROFILE) {
      // Awaited, so that the membership offer starts with the reloaded profile.
      await AuthService.reloadProfile();
      await offerMembership(navigation, { isNumberNew: true, isFromBasket });
    }
    AnalyticsServiceHelper.setCustomDimension({ key: 'phone_profile', value: 'yes' });
    report(event, 'success', 'otp_verified');
    setLoading(false);
    close();
  }

  return {
    isLoading,
    title: t(title),
    verification,
    onCloseClick() {
      if (entry && !isVerified.current) {
        // After a sign-in the number can wait.
        AlertHelper.showAlert(
          t('myAccount:verifyLaterTitle'),
          t('myAccount:verifyLaterMessage'),
          { text: t('myAccount:verifyLater'), onPress: close },
          { text: t('common:back') },
        );
        // The screen stays open under the alert. It closes if the shopper chooses to verify later,
        // and not through the code below.
        return;
      }
      // A guest who opened the screen with 500 and typed 501 returns to a form that gets 501,
      // though unconfirmed. If nothing was changed, the form isn't called.
      const typedNumber = verification.mobileNumber;
      // After a verification the form already has the confirmed number, which may not be the last one typed.
      if (isHybris && typedNumber !== mobileNumber && purpose === SIGN_UP_GUEST && !isVerified.current)
        params.mobileNumberChangedCallback?.(typedNumber);
      close();
    },
  };
}
