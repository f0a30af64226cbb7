import { useState } from 'react';
import { useBusyPress } from '@/components/button/useBusyPress';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { LoyaltyService } from '@/features/loyalty/services/LoyaltyService';
import type { LookUp } from '@/features/loyalty/services/LoyaltyServiceTypes';
import type { OtpOrigin } from '@/features/session/AuthConstants';
import { codeRefusalText, outcomeOf } from '@/features/session/codeOutcome';
import { AuthService } from '@/features/session/services/AuthService';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { AccountEnquiryStatus } from '@/models/Loyalty';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { MobileNumberViewMode } from '../components/MobileNumberViewMode';
import { toButtonCase } from '../components/toButtonCase';

const { t } = I18nService;

interface NumberProof {
  isVerified: boolean;
  /** The confirmed number, or the one last typed on the code's page. */
  mobileNumber?: string;
  /** The code, which is sent with the registration. */
  otp?: string;
  /**
   * The membership that was found for the number is the shopper's own. Missing if nobody has looked for one: a new one
   * could replace it, with its points.
   */
  linksFoundAccount?: boolean;
}

/** A member whose number has just been confirmed. */
type Membership = Pick<LookUp, 'displayName'>;

/** Result of a verification, for the screen that opened it. */
interface VerifiedNumber extends Membership {
  mobileNumber: string;
  otp: string;
}

const NONE: NumberProof = { isVerified: false, linksFoundAccount: false };

/** Hybris names the membership when the code is right; Broadleaf has to be asked. */
async function findOpenMembership(verified: VerifiedNumber): Promise<Membership | undefined> {
  if (!ConfigHelper.shouldEnableGuestOtpVerificationOvantiFlow()) return undefined;
  if (isHybris) return verified.displayName === undefined ? undefined : verified;
  const { isdCode } = LocaleService.current();
  const member = await LoyaltyService.lookUp(PhoneNumberUtils.addIsdCodeTo(verified.mobileNumber, isdCode));
  return member.accountEnquiryResult === AccountEnquiryStatus.UnLinkedAccount ? member : undefined;
}

/**
 * Lets a guest confirm a mobile number by a code, on its own screen, before the account is created. A number that was
 * confirmed with an order needs no other code.
 */
export function useNumberProof(purpose: OtpOrigin, isVerifiedByOrder = false) {
  const navigation = useAppNavigation();
  const [proof, setProof] = useState<NumberProof>(isVerifiedByOrder ? { isVerified: true } : NONE);
  const [membership, setMembership] = useState<Membership>();

  const linkFoundAccount = (linksFoundAccount: boolean) =>
    setProof((current) => ({ ...current, linksFoundAccount }));

  /** Asks whether the membership that was found for the confirmed number is the shopper's. */
  const askWhoseAccount = ({ displayName }: Membership) =>
    AlertHelper.showAlert(
      t('myAccount:ovantiAccountFoundTitle'),
      t('myAccount:ovantiAccountFoundMessage', { name: displayName || t('myAccount:ovantiMember') }),
      { text: toButtonCase(t('myAccount:linkOvantiAlertTitle')), onPress: () => linkFoundAccount(true) },
      { text: toButtonCase(t('myAccount:notMyOvantiAlertTitle')), onPress: () => linkFoundAccount(false) },
    );

  const lookUp = useBusyPress(async (verified: VerifiedNumber) => {
    const findMembership = () => findOpenMembership(verified);
    // Tries twice: without the membership the account gets a new one, which has no points.
    const foundMembership = await findMembership()
      .catch(findMembership)
      .catch(() => undefined);
    setMembership(foundMembership);
    if (foundMembership) askWhoseAccount(foundMembership);
  });

  const verification = useBusyPress(async (mobileNumber: string) => {
    try {
      const answer = await AuthService.sendCode({ mobileNumber, purpose });
      // A shopper who has left the page has given up.
      if (!navigation.isFocused()) return;
      if (outcomeOf(answer) !== 'sent') {
        AlertHelper.showAlert('', codeRefusalText(answer) || t('myAccount:mobileNumberAlreadyInUse'));
        return;
      }
      const params = {
        mobileNumber,
        viewMode: MobileNumberViewMode.VERIFY_MOBILE,
        otpOriginSource: purpose,
        resendAfter: answer.resendExpiryCounterInSeconds ?? 0,
        mobileVerifiedCallback(verified: VerifiedNumber) {
          setProof({ ...NONE, isVerified: true, mobileNumber: verified.mobileNumber, otp: verified.otp });
          lookUp.onPress(verified);
        },
        mobileNumberChangedCallback: (number: string) => setProof({ ...NONE, mobileNumber: number }),
      };
      navigation.navigate('authStack', { screen: 'confirmMobileNumber', params });
      AlertHelper.success({ message: t('myAccount:otpSent') });
    } catch (error) {
      Logger.error('Error in guest sign up OTP flow', messageOf(error));
      if (navigation.isFocused()) AlertHelper.showAlert('', messageOf(error) || t('common:genericError'));
    }
  });

  return {
    proof,
    membership,
    isLoading: verification.isBusy || lookUp.isBusy,
    verify: verification.onPress,
    /** Opens the number for editing. It has to be confirmed again. */
    edit() {
      setMembership(undefined);
      setProof(NONE);
    },
    askWhoseAccount,
  };
}
