import { useEffect, useRef, useState } from 'react';
import { reasonForShopper } from '@/api/messageForShopper';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { type OtpOrigin, OtpOriginSource } from '@/features/session/AuthConstants';
import { codeRefusalText, outcomeOf } from '@/features/session/codeOutcome';
import { AuthService } from '@/features/session/services/AuthService';
import type { CodeResult } from '@/features/session/services/AuthServiceTypes';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';
import { OtpStatus } from '@/utils/constants/account';
import type { MobileNumberOtpFormProps } from '../forms/MobileNumberOtpForm';
import { MobileNumberViewMode as Mode, type NumberViewMode } from './MobileNumberViewMode';

const { t } = I18nService;

export interface VerificationProps
  extends Omit<MobileNumberOtpFormProps, 'verifyingDevice' | 'onSubmitSuccess' | 'onChangeMobileNumber'> {
  viewMode: NumberViewMode;
  /** Text about the order, shown once its code was right. */
  confirmedText?: string;
  /** The order's payment is still being checked. */
  isOrderOnValidation?: boolean;
  updateMode?: (mode: NumberViewMode) => void;
  onNumberChanged?: (mobileNumber: string) => void;
  onMobileNumberVerified?: (answer: CodeResult, mobileNumber: string, code: string) => unknown;
  /** Called once all is done. */
  dismissScreen?: () => void;
}

/** The final message of a verification, in place of its form. */
export interface FinalAnswer {
  heading?: string;
  text?: string;
}

function verifiedText({ loyaltyUpdate }: CodeResult, purpose: OtpOrigin): TextKey {
  if (purpose !== OtpOriginSource.PROFILE || !ConfigHelper.shouldEnableProfileLoyaltyChanges())
    return 'myAccount:mobileNumberVerified';
  return loyaltyUpdate === true
    ? 'myAccount:profileUpdatedAndMobileNoUpdatedInLoyaltyAsWell'
    : 'myAccount:profileUpdated';
}

/** Steps of confirming a number: entering it, sending a code and checking the code. */
export function useNumberVerification(props: VerificationProps) {
  const { otpOriginSource = OtpOriginSource.OTHER, orderId, updateMode, dismissScreen } = props;
  const [mode, setMode] = useState(props.viewMode);
  const [mobileNumber, setMobileNumber] = useState(props.mobileNumber);
  const [resendAfter, setResendAfter] = useState(props.resendAfter);
  const [finalAnswer, setFinalAnswer] = useState<FinalAnswer>();
  /** The right code for a number that another account has. */
  const [provenCode, setProvenCode] = useState('');
  const verifyingDevice = mode === Mode.VERIFY_DEVICE;
  // An order's code was sent with the order, and some callers have just sent one.
  const [isSending, setSending] = useState(
    (mode === Mode.VERIFY_MOBILE || verifyingDevice) &&
      orderId === undefined &&
      props.resendAfter === undefined,
  );

  const isOpen = useRef(true);

  const showMode = (nextMode: NumberViewMode) => {
    setMode(nextMode);
    updateMode?.(nextMode);
  };

  function confirmOrder({ status }: CodeResult): void {
    const isPaymentOpen =
      props.isOrderOnValidation || status === OtpStatus.EWALLET_OTP_CONFIRMED_ON_VALIDATION_ORDER;
    setFinalAnswer(
      isHybris && isPaymentOpen
        ? { heading: t('myAccount:mobileNumberVerifiedPaymentPending') }
        : { heading: t('myAccount:codOrderConfirmed'), text: props.confirmedText },
    );
    if (!isHybris) AlertHelper.success({ message: t('myAccount:codOrderConfirmed') });
    dismissScreen?.();
  }

  async function confirmNumber(answer: CodeResult, number: string, code: string): Promise<void> {
    AlertHelper.success({ message: t(verifiedText(answer, otpOriginSource)) });
    await props.onMobileNumberVerified?.(answer, number, code);
    dismissScreen?.();
  }

  function onAnswer(answer: CodeResult, number: string, code = ''): void {
    const outcome = outcomeOf(answer);
    if (outcome === 'sent') {
      setResendAfter(answer.resendExpiryCounterInSeconds);
      if (mode !== Mode.VERIFY_MOBILE && !verifyingDevice) showMode(Mode.VERIFY_MOBILE);
    }
    if (outcome === 'number in use') {
      setProvenCode(code);
      showMode(Mode.MOBILE_IN_USE);
    }
    if (outcome === 'verified') {
      if (orderId !== undefined) confirmOrder(answer);
      else confirmNumber(answer, number, code);
    }
    if (outcome === 'used up') setFinalAnswer({ text: codeRefusalText(answer) });
  }

  /** Returns the reason for a refusal; nothing when the code was sent. */
  async function requestCode(number: string, isAffirmed = false): Promise<string> {
    setMobileNumber(number);
    props.onNumberChanged?.(number);
    try {
      // Another number needs a proof of its own.
      const code = isAffirmed ? provenCode : '';
      const request = { mobileNumber: number, purpose: otpOriginSource, isAffirmed, isProven: code !== '' };
      const answer = await AuthService.sendCode({ ...request, isForDevice: verifyingDevice });
      onAnswer(answer, number, code);
      // A final answer is on the page already.
      return outcomeOf(answer) === 'used up' ? '' : codeRefusalText(answer);
    } catch (error) {
      return reasonForShopper(error);
    }
  }

  /** Sends a code for requests without a form, which can't show a refusal. */
  async function sendCode(isAffirmed = false): Promise<void> {
    setSending(true);
    const refusal = await requestCode(mobileNumber, isAffirmed);
    setSending(false);
    if (refusal && isOpen.current) AlertHelper.showAlert('', refusal);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the first render decides whether to send a code.
  useEffect(() => {
    if (isSending) sendCode();
    return () => {
      isOpen.current = false;
    };
  }, []);

  return {
    mode,
    mobileNumber,
    resendAfter,
    finalAnswer,
    isSending,
    verifyingDevice,
    onAnswer,
    requestCode,
    changeNumber: () => showMode(Mode.CONFIRM_MOBILE),
    /** The shopper insists on a number that another account has: its code decides. */
    insistOnNumber: () => sendCode(true),
  };
}
