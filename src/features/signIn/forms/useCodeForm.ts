import { ErrorForShopper } from '@/api/ErrorForShopper';
import { useCodeEntry } from '@/components/form/shopper/useCodeEntry';
import { type OtpOrigin, OtpOriginSource } from '@/features/session/AuthConstants';
import { codeRefusalText, outcomeOf } from '@/features/session/codeOutcome';
import { AuthService } from '@/features/session/services/AuthService';
import type { CodeRequest, CodeResult } from '@/features/session/services/AuthServiceTypes';
import { OtpStatus } from '@/utils/constants/account';

export interface CodeFormProps {
  /** The number without its dialling code. */
  mobileNumber: string;
  otpOriginSource?: OtpOrigin;
  /** Confirms this phone, not the number. */
  verifyingDevice?: boolean;
  /** An order that is paid on delivery and waits for its confirmation. */
  orderId?: string;
  /** Opens a guest's order. */
  guestToken?: string;
  /** Tells whether the order needs no code any more. */
  isOrderConfirmed?: () => Promise<boolean>;
  isGiftCardVerification?: boolean;
  isLoggedInUser?: boolean;
  /** Seconds until a new code may be asked for, when one has just been sent. */
  resendAfter?: number;
  /** Called when a code was sent, and when one was checked. Only then it gets the code. */
  onSubmitSuccess?: (answer: CodeResult, mobileNumber: string, code?: string) => void;
}

/** The request for a code, with its purpose. */
const requestOf = ({ mobileNumber, orderId, ...props }: CodeFormProps): CodeRequest => ({
  mobileNumber,
  purpose: props.otpOriginSource ?? OtpOriginSource.OTHER,
  isForDevice: props.verifyingDevice,
  isAffirmed: true,
  order: orderId === undefined ? undefined : { orderId, guestToken: props.guestToken },
  giftCard: props.isGiftCardVerification ? { isSignedIn: props.isLoggedInUser ?? false } : undefined,
});

/** Checks a code. An earlier press may have confirmed the order already, although its answer was lost. */
async function checkCode(props: CodeFormProps, code: string): Promise<CodeResult> {
  const answer = AuthService.checkCode(requestOf(props), code);
  const isVerified = await answer.then((result) => outcomeOf(result) === 'verified').catch(() => false);
  const isConfirmed = !isVerified && (await props.isOrderConfirmed?.().catch(() => false));
  return isConfirmed ? { status: OtpStatus.COD_CONFIRMED } : answer;
}

/** Checks an entered code and sends new ones. */
export function useCodeForm(props: CodeFormProps) {
  const { onSubmitSuccess, mobileNumber } = props;
  return useCodeEntry({
    resendAfter: props.resendAfter,
    async check(code) {
      const answer = await checkCode(props, code);
      const text = codeRefusalText(answer);
      onSubmitSuccess?.(answer, mobileNumber, code);
      return text ? { text, keepsDigits: outcomeOf(answer) !== 'refused' } : undefined;
    },
    async resend() {
      const answer = await AuthService.sendCode(requestOf(props));
      onSubmitSuccess?.(answer, mobileNumber);
      const text = codeRefusalText(answer);
      if (text) throw new ErrorForShopper(text);
      return outcomeOf(answer) === 'sent' ? answer.resendExpiryCounterInSeconds : null;
    },
  });
}
